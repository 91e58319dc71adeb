import type { ScreenProps } from 'pre_box';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ResImages } from '@/component/res';
import { Title } from '@/component/title/Title';
import type { Id } from '@/services';
import { listOf } from '@/services';
import { Page } from '@/services/tracking';
import { looks } from '@/shared/goodsOrder/looks';
import { OrderGoodsRow } from '@/shared/goodsOrder/OrderGoodsRow';
import type { ProductLine } from '@/shared/goodsOrder/ProductLine';
import { OrderButton } from '../goods/OrderButton';
import type { ReviewParams } from './ReviewService';

function OrderEvaluationList({ navigation }: ScreenProps<ReviewParams>) {
  const { orderId = '', data } = navigation.state.params ?? {};
  const [reviewed, setReviewed] = useState<(Id | undefined)[]>([]);
  const updateProduct = (fidProduct?: Id) => setReviewed((ids) => [...ids, fidProduct]);

  function row(product: ProductLine, index: number) {
    const params = { orderId, data: [product] };
    const view = () => navigation.navigate('MyEvaluation', params);
    const write = () => navigation.navigate('PublishEvaluation', { ...params, callBack: updateProduct });
    return (
      <View key={index} style={looks.block}>
        <OrderGoodsRow picture={product.headImage} name={product.productName}>
          <View style={styles.button}>
            {product.commentResultTag || reviewed.includes(product.fidProduct) ? (
              <OrderButton label="查看评价" look="outlined" icon={ResImages.icon_ping} onPress={view} />
            ) : (
              <OrderButton label="评价晒单" look="filled" icon={ResImages.icon_camera} onPress={write} />
            )}
          </View>
        </OrderGoodsRow>
        <View style={looks.hairline} />
      </View>
    );
  }

  return (
    <View style={looks.page}>
      <Title title="评价晒单" navigation={navigation} />
      <ScrollView>{listOf(data).map(row)}</ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ button: { marginTop: 'auto', alignSelf: 'flex-end' } });

export default Page({ name: '评价晒单' })(OrderEvaluationList);
