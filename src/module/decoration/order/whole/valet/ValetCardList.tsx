/*
 * Lays out the cards of the valet order page in one fixed column. The order is handed to each
 * card, and several of them decide for themselves to render nothing, so this list only tests the
 * conditions of the cards it builds inline. Whether the order is cancelled switches between the
 * refund and the payment card, and adds the cancellation details at the end. Opening pages is done
 * by `exits`, while actions that need a prompt first travel back to the page through the `on...`
 * callbacks.
 */
import type { Navigation } from 'pre_box';
import { Text } from 'react-native';
import { Code } from '@/component/common/constants/Code';
import { ResImages } from '@/component/res';
import { ActivityComponent } from '../../promotion/ActivityComponent';
import type { Activity } from '../../promotion/Promotion';
import { Card, CardRow, cardText, More } from '../cards/Card';
import { IncrementItemComponent } from '../lists/IncrementItemComponent';
import { isCancelled } from '../stage/orderStage';
import type { WholeOrder } from '../WholeOrder';
import { PaymentCard, RefundCard } from './moneyCards';
import { HardCard, SoftCard, SoftProductsCard } from './progressCards';
import { SchemeCard } from './SchemeCard';
import { ValetOrderCard } from './ValetOrderCard';
import type { ValetExits } from './valetExits';

interface ValetCardListProps {
  order: WholeOrder;
  activities?: Activity[];
  navigation: Pick<Navigation, 'navigate'>;
  exits: ValetExits;
  onStartWork(): void;
  onChooseAgain(): void;
  onExplainRefund(): void;
}

/**
 * Joined activities take precedence over available ones. If one of three is joined, the title
 * names it and only that one goes to the exit, which then opens its detail page. With two joined
 * the title reads "2项优惠活动" after its prefix and the exit opens the overview page. With none
 * joined, the whole list is passed on as available.
 */
function ActivityBanner({ activities = [], exits }: Pick<ValetCardListProps, 'activities' | 'exits'>) {
  // This check also protects the exit, which reads the first entry of the list it gets and so
  // needs at least one.
  if (activities.length === 0) return null;
  const joined = activities.filter(({ isIn }) => isIn);
  const joinedText = joined.length > 1 ? `${joined.length}项优惠活动` : (joined[0]?.activityName ?? '');
  const open = () =>
    joined.length > 0
      ? exits.activities(joined, 'inActivity')
      : exits.activities(activities, 'availableActivity');
  const title = joined.length > 0 ? `已参加${joinedText}` : '您有优惠活动可参加';
  return <Card icon={ResImages.icon_gift} title={title} titleLines={1} right={<More />} onPress={open} />;
}

export function ValetCardList(props: ValetCardListProps) {
  const { order, navigation, exits } = props;
  // A missing state becomes 0, so the comparison below works on a number.
  const { state = 0, addBagInfo, orderRefundInfo } = order;
  // Beyond signing the checklist card shows whatever the flag says. Exactly at `state_sign` it
  // also needs `confirmationFlag`, and in a lower state it stays hidden.
  const hasChecklist = state > Code.state_sign || (state === Code.state_sign && order.confirmationFlag);
  return (
    <>
      <ValetOrderCard order={order} />
      {isCancelled(state) ? (
        <RefundCard order={order} exits={exits} onExplain={props.onExplainRefund} />
      ) : (
        <PaymentCard order={order} exits={exits} onStartWork={props.onStartWork} />
      )}
      <ActivityComponent
        data={order.promotionInfo}
        orderId={order.orderId ?? ''}
        obj={order}
        navigation={navigation}
      />
      <HardCard order={order} exits={exits} />
      <SoftCard order={order} />
      {order.homeCarnivalFlag ? (
        <Card icon={ResImages.home_carnival_icon} title="已参加Kelvra2017年1219礼拜年">
          <Text style={cardText.note}>报名时间：{order.homeCarnivalTime}</Text>
        </Card>
      ) : null}
      <SchemeCard order={order} exits={exits} onChooseAgain={props.onChooseAgain} />
      {addBagInfo?.length ? (
        <Card
          icon={ResImages.icon_package}
          title={`已选择${addBagInfo.length}项Tavora高级选配包`}
          right={<More text="点击查看" />}
          onPress={exits.addBags}
        />
      ) : null}
      <SoftProductsCard order={order} exits={exits} />
      <IncrementItemComponent obj={order} navigation={navigation} />
      {hasChecklist ? (
        <Card
          icon={ResImages.tab_furniture_list}
          title="Tavora清单"
          right={<More text="点击查看" />}
          onPress={exits.checklist}
        />
      ) : null}
      <ActivityBanner activities={props.activities} exits={exits} />
      {isCancelled(state) && orderRefundInfo ? (
        <Card title="取消详情" isRuled>
          <CardRow label="订单编号：">{order.orderNum}</CardRow>
          <CardRow label="取消时间：">{orderRefundInfo.orderCancelTime}</CardRow>
        </Card>
      ) : null}
    </>
  );
}
