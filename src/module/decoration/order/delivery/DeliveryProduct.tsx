/*
 * Lays out one product as a card: picture, category with count and name, and whatever the caller
 * puts at the right. It has no press handling; the caller wraps it.
 */
import { PreDimens } from 'pre_box';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { GoodsPicture } from '@/shared/goodsOrder/GoodsPicture';
import { looks } from '@/shared/goodsOrder/looks';

export interface ShownProduct {
  categoryName?: string;
  productImage?: string;
  productName?: string;
  /**
   * With 2 the category is followed by "x2"; 0 or a missing count shows nothing.
   */
  count?: number;
}

/** A product with its delivery status, the children, at the right. */
export const DeliveryProduct = ({ children, ...product }: ShownProduct & { children: ReactNode }) => (
  <View style={[looks.block, looks.spread, styles.card]}>
    <GoodsPicture uri={product.productImage} />
    <View style={styles.texts}>
      <Text style={looks.title}>
        {product.categoryName}
        {product.count ? <Text style={[looks.note, styles.count]}>{`  x${product.count}`}</Text> : null}
      </Text>
      <Text numberOfLines={2} style={looks.note}>
        {product.productName}
      </Text>
    </View>
    <View style={styles.status}>{children}</View>
  </View>
);

/**
 * The texts take all the width that picture and status leave, so a longer status makes the name
 * wrap sooner.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: PreDimens.p16 },
  texts: { flex: 1, gap: PreDimens.p10 },
  count: { fontWeight: 'normal' },
  status: { alignItems: 'flex-end' },
});
