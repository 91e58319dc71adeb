import { host } from '@kelvra/platform';
import { Picture } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useMessage } from '@/services/bus/useMessage';
import { looks } from '@/shared/mall/looks';
import { ActionBar, ActionButton } from '../common/ActionBar';
import { fetchToken } from '../common/token';
import { store } from '../store';
import { SpecChoices, type SpecChoicesProps } from './SpecChoices';
import { describeChoice } from './skuChoice';
import './cart';

const CHECKOUT_PAGE = 12;

interface SpecSheetProps extends SpecChoicesProps {
  idField: 'specificationId' | 'skuId';
  /** Its picture and price show while no SKU is chosen. */
  goods: { name?: string; picture?: string; price?: number; specialFlag?: number };
  onAddCart?(): void;
  onBuy?(): void;
  onPayComplete(): void;
}

/** The choice of a SKU, for the cart or for the host's checkout. */
export function SpecSheet({ idField, goods, onAddCart, onBuy, onPayComplete, ...choices }: SpecSheetProps) {
  const { chooseProduct: sku, number, noStock } = choices.choice;
  const price = sku ? sku.price : goods.price;
  const isAtCheckout = useRef(false);
  useMessage('artPayResultSuccess', () => {
    if (!isAtCheckout.current) return;
    isAtCheckout.current = false;
    onPayComplete();
  });

  function addCart() {
    if (!sku) return;
    store.dispatch.cart.addCart({ goodsId: sku[idField], goodsAmount: number });
    onAddCart?.();
  }
  async function buy() {
    if (!(await fetchToken()) || !sku) return;
    const record = {
      goodsName: goods.name,
      goodsImage: sku.picUrl,
      goodsPrice: sku.price,
      goodsDescription: describeChoice(choices.choice),
      goodsAmount: number,
      goodsType: 1,
      skuId: sku[idField],
      specialFlag: goods.specialFlag,
    };
    isAtCheckout.current = true;
    host.NativeUtil?.jumpNative?.(CHECKOUT_PAGE, JSON.stringify({ productList: [record] }), () => {});
    onBuy?.();
  }

  return (
    <>
      <View style={[looks.hairline, styles.head]}>
        <Picture
          source={{ uri: sku ? sku.picUrl : goods.picture }}
          resizeMode="cover"
          style={styles.picture}
        />
        <View style={styles.texts}>
          {price !== undefined && <Text style={[looks.price, styles.price]}>￥{price}</Text>}
          <Text style={looks.note}>选择款式类别</Text>
        </View>
      </View>
      <SpecChoices {...choices} />
      <ActionBar>
        {noStock ? (
          <ActionButton label="缺货中" look="grey" />
        ) : (
          <>
            <ActionButton label="加入购物车" look={sku ? 'second' : 'grey'} onPress={addCart} />
            <ActionButton label="立即购买" look={sku ? 'main' : 'grey'} onPress={buy} />
          </>
        )}
      </ActionBar>
    </>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'flex-end', gap: PreDimens.p30, padding: PreDimens.p30 },
  picture: { width: PreDimens.p280, height: PreDimens.p280, borderRadius: PreDimens.p12, overflow: 'hidden' },
  texts: { gap: PreDimens.p12 },
  price: { fontSize: PreDimens.p44, fontWeight: 'bold' },
});
