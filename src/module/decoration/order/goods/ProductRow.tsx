import { Press } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { Text, View } from 'react-native';
import { looks } from '@/shared/goodsOrder/looks';
import { OrderGoodsRow } from '@/shared/goodsOrder/OrderGoodsRow';
import type { ProductLine } from '@/shared/goodsOrder/ProductLine';

interface ProductRowProps {
  product: ProductLine;
  /** What stands before "x2". */
  priceText: string;
  onPress?(): void;
}

/** A product with its quantity and customisation. */
export function ProductRow({ product, priceText, onPress }: ProductRowProps) {
  const { headImage, productName, selectAttr, productAmount, customizedContent } = product;
  const row = (
    <OrderGoodsRow picture={headImage} pictureSize={PreDimens.p160} name={productName} detail={selectAttr}>
      <Text style={looks.text}>{productAmount ? `${priceText}x${productAmount}` : ''}</Text>
      {customizedContent ? (
        <View>
          <Text style={[looks.note, looks.amber]}>需要特色定制</Text>
          <Text style={looks.note}>定制内容:{customizedContent}</Text>
        </View>
      ) : null}
    </OrderGoodsRow>
  );
  return onPress ? <Press onPress={onPress}>{row}</Press> : row;
}
