import { type ImageSourcePropType, Text, View } from 'react-native';
import { OrderService } from '@/component/common/constants/OrderService';
import { ResImages } from '@/component/res';
import { listOf } from '@/services';
import { looks } from '@/shared/goodsOrder/looks';
import type { OrderRow } from '../OrderListService';
import { getHasButton } from '../rowButtons';
import { CardFrame, CardLine, type CardProps, RowButtons } from './CardFrame';
import { ListedProducts } from './ListedProducts';

const { ruanzhuang, yingzhuang, tavora, wenlv } = OrderService.orderType;

const heads: Partial<Record<number, { icon: ImageSourcePropType; heading: string }>> = {
  [ruanzhuang]: { icon: ResImages.icon_fitment, heading: '软装' },
  [yingzhuang]: { icon: ResImages.icon_decorate, heading: '硬装' },
  [tavora]: { icon: ResImages.icon_tavora, heading: 'Tavora' },
  [wenlv]: { icon: ResImages.icon_wenlv, heading: '文旅' },
};

export function KindCard({ row, actions }: CardProps) {
  const head = heads[row.orderType ?? 0];
  return (
    <CardFrame {...head} status={row.stateDesc} onPress={() => actions.openDetail(row)}>
      {head && row.orderDetailRespList ? <Body {...row} /> : null}
      {getHasButton(row) && <View style={looks.hairline} />}
      <RowButtons row={row} actions={actions} />
    </CardFrame>
  );
}

function Body(row: OrderRow) {
  const { orderType } = row;
  const isUnpaid = row.state === OrderService.orderState.daifukuan;
  const project = <Text style={looks.note}>所属项目：{row.buildingName}</Text>;
  return (
    <>
      {(orderType === tavora || orderType === yingzhuang) && <View style={looks.hairline} />}
      {orderType === tavora && <CardLine left={<Text style={looks.text}>软装家具</Text>}>{project}</CardLine>}
      <ListedProducts products={listOf(row.orderDetailRespList)} />
      {orderType === wenlv ? (
        <CardLine>
          <Text style={looks.text}>
            {isUnpaid ? '需' : '实'}付款：
            <Text style={looks.amber}>￥{(isUnpaid ? row.actualPayMent : row.paidMoney) || 0}</Text>
          </Text>
        </CardLine>
      ) : (
        <CardLine left={<Text style={[looks.title, looks.amber]}>￥{row.totalPrice}</Text>}>
          {orderType === yingzhuang ? project : <Text style={looks.note}>共{row.productCount}件</Text>}
        </CardLine>
      )}
    </>
  );
}
