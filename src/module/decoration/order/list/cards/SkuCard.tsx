import { Text } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import { listOf } from '@/services';
import { looks } from '@/shared/goodsOrder/looks';
import { OrderButton } from '../../goods/OrderButton';
import { isAnyOf } from '../../mallOrder/mallOrderRules';
import { SkuGoodRow, skuAmount } from '../../skuOrder/SkuGoodRow';
import { SKU_UNPAID } from '../../skuOrder/SkuOrderApi';
import { CardFrame, CardLine, type CardProps } from './CardFrame';

export function SkuCard({ row, actions }: CardProps) {
  const info = row.skuOrderInfoDto ?? {};
  return (
    <CardFrame
      heading={info.orderTime}
      status={info.appOrderStatusName}
      onPress={() => actions.redirectGoodsDetail(row)}
    >
      {listOf(info.commodityList).map((good, index) => (
        <SkuGoodRow key={good.skuId ?? index} good={good} />
      ))}
      <CardLine>
        <Text style={looks.text}>
          <Text style={looks.grey}>{`总价 ${skuAmount(info.totalPrice)}  `}</Text>
          实付 {skuAmount(info.receivedAmount)}
        </Text>
      </CardLine>
      {info.appOrderStatus === SKU_UNPAID && (
        <CardLine left={<OrderButton label="取消订单" look="text" onPress={() => actions.cancelSku(row)} />}>
          <OrderButton label="去支付" look="outlined" onPress={() => actions.paySku(row)} />
        </CardLine>
      )}
      {isAnyOf(info.appOrderStatus, 2, 3, 4) && (
        <CardLine>
          <DebouncedTouchable onPress={actions.service}>
            <Text style={looks.note}>
              如有疑问，<Text style={looks.amber}>联系客服</Text>
            </Text>
          </DebouncedTouchable>
        </CardLine>
      )}
    </CardFrame>
  );
}
