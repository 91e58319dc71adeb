import type { ScreenProps } from 'pre_box';
import { ScrollView, View } from 'react-native';
import { Title } from '@/component/title/Title';
import { listOf } from '@/services';
import { Page } from '@/services/tracking';
import { looks } from '@/shared/goodsOrder/looks';
import type { ProductLine } from '@/shared/goodsOrder/ProductLine';
import { ProductRow } from '../goods/ProductRow';
import { PromotionAction } from '../promotion/PromotionAction';

export interface OrderProductListParams {
  data: ProductLine[];
  /** Passed by the order detail, but not shown. */
  totalTxt?: string;
}

function OrderProductList({ navigation }: ScreenProps<OrderProductListParams>) {
  const row = (product: ProductLine, index: number) => (
    <View key={index} style={looks.block}>
      <ProductRow
        product={product}
        priceText={`￥${product.productPrice ?? ''} `}
        onPress={() => PromotionAction.skipToArtDetail(null, product)}
      />
      <View style={looks.hairline} />
    </View>
  );
  return (
    <View style={looks.page}>
      <Title title="商品清单" navigation={navigation} />
      <ScrollView>{listOf(navigation.state.params?.data).map(row)}</ScrollView>
    </View>
  );
}

export default Page({ name: '商品清单' })(OrderProductList);
