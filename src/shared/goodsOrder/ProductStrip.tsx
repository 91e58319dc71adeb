/*
 * Draws products as one row, with up to three pictures on the left and the total with an arrow on
 * the right. A picture becomes a button only when the caller passes a press handler; without one
 * the strip adds no touch targets of its own.
 */
import { Press } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { ResImages } from '@/component/res';
import { GoodsPicture } from './GoodsPicture';
import { looks } from './looks';
import type { ProductLine } from './ProductLine';

const shownPictures = 3;

interface ProductStripProps {
  products: ProductLine[];
  /**
   * Comes from the caller and is not derived from `products`: five products with a count of 8 show
   * three pictures and 共8件. Undefined or 0 hides both the text and the arrow.
   */
  count?: number;
  pictureSize?: number;
  onProductPress?(product: ProductLine): void;
}

/** The pictures of the first products, and how many there are. */
export function ProductStrip({ products, count, pictureSize, onProductPress }: ProductStripProps) {
  const picture = (product: ProductLine, index: number) =>
    onProductPress ? (
      <Press key={index} aria-label={product.productName} onPress={() => onProductPress(product)}>
        <GoodsPicture uri={product.headImage} size={pictureSize} />
      </Press>
    ) : (
      <GoodsPicture key={index} uri={product.headImage} size={pictureSize} />
    );
  return (
    <View style={styles.strip}>
      <View style={styles.pictures}>{products.slice(0, shownPictures).map(picture)}</View>
      {count ? (
        <View style={looks.row}>
          <Text style={[looks.text, looks.grey]}>共{count}件</Text>
          <Image source={ResImages.icon_tran} resizeMode="contain" style={looks.arrow} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center', paddingVertical: PreDimens.p16 },
  pictures: { flex: 1, flexDirection: 'row', gap: PreDimens.p20, overflow: 'hidden' },
});
