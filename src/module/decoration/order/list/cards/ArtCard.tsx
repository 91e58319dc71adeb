import { Text } from 'react-native';
import { OrderService } from '@/component/common/constants/OrderService';
import { listOf } from '@/services';
import { colors, looks } from '@/shared/goodsOrder/looks';
import { ProductStrip } from '@/shared/goodsOrder/ProductStrip';
import { CardFrame, CardLine, type CardProps, RowButtons } from './CardFrame';
import { ListedProducts } from './ListedProducts';

const { daifukuan, yiquxiao } = OrderService.orderState;

export function ArtCard({ row, actions }: CardProps) {
  const products = listOf(row.orderDetailRespList);
  const amount = row.state === yiquxiao ? 0 : row.actualPayMent || '0.00';
  return (
    <CardFrame
      heading={row.createTime}
      status={row.stateDesc}
      statusColor={row.stateDesc === '已取消' ? colors.grey : colors.amber}
      onPress={() => actions.openDetail(row)}
    >
      {products.length > 1 ? (
        <ProductStrip products={products} count={row.productCount} />
      ) : (
        <ListedProducts products={products} />
      )}
      <CardLine>
        <Text style={looks.text}>
          {row.state === daifukuan ? '需付' : '实付'} ￥ {amount}
        </Text>
      </CardLine>
      <RowButtons row={row} actions={actions} />
    </CardFrame>
  );
}
