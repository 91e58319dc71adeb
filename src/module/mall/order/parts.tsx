import { Button } from 'dovra-design';
import { PreDimens } from 'pre_box';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { OrderGoodsRow } from '@/shared/goodsOrder/OrderGoodsRow';
import { ProductStrip } from '@/shared/goodsOrder/ProductStrip';
import type { SampleProduct } from './sampleOrders';

/** A strip of several products, or one product's row with the children under its description. */
export function OrderProducts({ products, children }: { products: SampleProduct[]; children?: ReactNode }) {
  if (products.length > 1) {
    return (
      <ProductStrip
        products={products.map(({ imgUrl }) => ({ headImage: imgUrl }))}
        count={products.length}
      />
    );
  }
  const [{ imgUrl, name, description, quantity }] = products;
  return (
    <OrderGoodsRow picture={imgUrl} name={name} detail={description} count={`X${quantity}`}>
      {children}
    </OrderGoodsRow>
  );
}

/** The orders are samples, so there is nothing for these to act on. */
export const OrderButtons = () => (
  <>
    <Button type="second" style={styles.button} titleStyle={styles.label}>
      联系客服
    </Button>
    <Button style={styles.button} titleStyle={styles.label}>
      评价晒单
    </Button>
  </>
);

const styles = StyleSheet.create({
  button: { width: PreDimens.p170, height: PreDimens.p60, paddingHorizontal: 0, borderRadius: PreDimens.p30 },
  label: { fontSize: PreDimens.p26 },
});
