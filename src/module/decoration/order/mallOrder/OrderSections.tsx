import { Press } from 'dovra-design/core';
import { type Navigation, PreColors, PreDimens } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { OrderService } from '@/component/common/constants/OrderService';
import { listOf } from '@/services';
import { AmountLine } from '@/shared/goodsOrder/AmountLine';
import { colors, looks } from '@/shared/goodsOrder/looks';
import type { ProductLine } from '@/shared/goodsOrder/ProductLine';
import { ProductStrip } from '@/shared/goodsOrder/ProductStrip';
import { ProductRow } from '../goods/ProductRow';
import { PromotionAction } from '../promotion/PromotionAction';
import { DeliveryRow } from './DeliveryRow';
import type { MallOrder } from './MallOrderService';
import { amountLinesOf, isAnyOf, kindLabels } from './mallOrderRules';
import { StatusBand } from './StatusBand';

const { yishupin, wenlv, doz } = OrderService.orderType;

interface SectionProps {
  order: MallOrder;
  navigation: Pick<Navigation, 'push'>;
}

export function OrderSections({ order, navigation }: SectionProps) {
  const { orderType } = order;
  return (
    <>
      <StatusBand order={order} />
      <DeliveryRow order={order} navigation={navigation} />
      <View style={[looks.block, styles.lines]}>
        <Text style={looks.text}>订单号：{order.orderNum}</Text>
        <Text style={looks.text}>订单类型：{kindLabels[orderType ?? 0]}</Text>
        {!isAnyOf(orderType, yishupin, doz, wenlv) && (
          <Text style={looks.text}>所属项目：{order.buildingName}</Text>
        )}
      </View>
      {orderType !== wenlv && (
        <View style={[looks.block, styles.lines]}>
          <View style={looks.spread}>
            <Text style={looks.text}>收货人：{order.receiverName}</Text>
            <Text style={looks.text}>{order.receiverTel}</Text>
          </View>
          <Text style={looks.text}>收货地址：{order.receiverAddress}</Text>
        </View>
      )}
      <Products order={order} navigation={navigation} />
      {orderType === wenlv && <View style={styles.codeBand} />}
      <View style={looks.block}>
        {amountLinesOf(order).map((line) => (
          <AmountLine key={line.label} {...line} />
        ))}
      </View>
    </>
  );
}

const openProduct = (product: ProductLine) => PromotionAction.skipToArtDetail(null, product);

function Products({ order, navigation }: SectionProps) {
  const { orderType, productCount } = order;
  const products = listOf(order.orderDetailRespList);
  const totalTxt = `共${productCount ?? ''}件`;
  if (orderType === yishupin && products.length > 2) {
    return (
      <Press
        guard={500}
        onPress={() => navigation.push('OrderProductList', { totalTxt, data: products })}
        style={[looks.block, styles.strip]}
      >
        <ProductStrip
          products={products}
          count={productCount}
          pictureSize={PreDimens.p160}
          onProductPress={openProduct}
        />
      </Press>
    );
  }

  const isFromMall = isAnyOf(orderType, yishupin, wenlv);
  const row = (product: ProductLine, index: number) => (
    <ProductRow
      key={index}
      product={product}
      priceText={isFromMall ? `￥${product.productPrice ?? ''}  ` : ''}
      onPress={isFromMall && !order.isTuanGou ? () => openProduct(product) : undefined}
    />
  );
  return (
    <View style={[looks.block, styles.products]}>
      {products.map(row)}
      {orderType !== wenlv && <Text style={[looks.text, styles.total]}>{totalTxt}</Text>}
    </View>
  );
}

const ruled = { borderBottomWidth: PreDimens.PIXEL, borderColor: PreColors.line };

const styles = StyleSheet.create({
  lines: { ...ruled, gap: PreDimens.p8, paddingVertical: PreDimens.p24 },
  products: { ...ruled, paddingTop: PreDimens.p8 },
  strip: { backgroundColor: PreColors.Grey.grey_8 },
  total: { paddingBottom: PreDimens.p20, textAlign: 'right' },
  codeBand: { height: PreDimens.p20, backgroundColor: colors.ground },
});
