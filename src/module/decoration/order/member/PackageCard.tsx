import { clipboard } from '@kelvra/platform';
import { Press } from 'dovra-design/core';
import { PreColors, PreDimens, warn } from 'pre_box';
import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { DecorationModuleImages } from '@/component/res';
import { FunNativeUtils, listOf } from '@/services';
import { GoodsPicture } from '@/shared/goodsOrder/GoodsPicture';
import { looks } from '@/shared/goodsOrder/looks';
import { OrderGoodsRow } from '@/shared/goodsOrder/OrderGoodsRow';
import { OrderButton } from '../goods/OrderButton';
import type { MemberPackage, MemberProduct } from '../MemberOrder';

const WITHOUT_PRODUCTS = 1;
const SHIPPED = 2;

const copy = (text: string) =>
  clipboard.setString(text).then(() => FunNativeUtils.showToast('复制成功', 'center'), warn);

export function PackageCard({ item, onPress }: { item: MemberPackage; onPress(): void }) {
  const [isOpen, setIsOpen] = useState(true);
  const hasProducts = item.skuType !== WITHOUT_PRODUCTS;
  const isShipped = item.skuType === SHIPPED;

  const product = ({ headImg, skuName, skuCount, expressNo }: MemberProduct, index: number) => (
    <View key={index} style={styles.product}>
      <OrderGoodsRow
        picture={headImg}
        pictureSize={isShipped ? 80 : 70}
        name={skuName}
        nameLines={isShipped ? 1 : 2}
        count={`×${skuCount ?? 1}`}
      />
      {isShipped && expressNo ? (
        <View style={[looks.spread, styles.express]}>
          <Text style={looks.note}>物流单号 {expressNo}</Text>
          <OrderButton label="复制" look="outlined" onPress={() => copy(expressNo)} />
        </View>
      ) : null}
    </View>
  );

  return (
    <View style={looks.card}>
      <Press onPress={onPress} style={[looks.row, styles.head]}>
        <GoodsPicture uri={item.headImg} size={50} />
        <View style={looks.fill}>
          <Text style={looks.title}>{item.skuName}</Text>
          <Text numberOfLines={2} style={looks.note}>
            {item.skuRemark}
          </Text>
        </View>
        {hasProducts && (
          <Press
            aria-label={isOpen ? '收起' : '展开'}
            onPress={() => setIsOpen(!isOpen)}
            style={styles.toggle}
          >
            <Image
              source={isOpen ? DecorationModuleImages.arrow_up : DecorationModuleImages.arrow_down}
              resizeMode="contain"
              style={looks.arrow}
            />
          </Press>
        )}
      </Press>
      {hasProducts && isOpen && listOf(item.wzOrderItemProductVos).map(product)}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { gap: PreDimens.p20, paddingVertical: PreDimens.p24 },
  toggle: { padding: PreDimens.p20, marginRight: -PreDimens.p20 },
  product: { borderTopWidth: PreDimens.PIXEL, borderColor: PreColors.line },
  express: { paddingBottom: PreDimens.p16 },
});
