import type { ScreenProps } from 'pre_box';
import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { PopUpWindow } from '@/component/dialog/PopUpWindow';
import { useLoad } from '@/component/load';
import { PageLoading, refreshPages, usePageScope } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { Title } from '@/component/title/Title';
import { Dialog } from '@/component/toast/Dialog';
import { useBack } from '@/component/useBack';
import { ask, FunNativeUtils, type Id } from '@/services';
import { ChatEntry } from '@/services/chat';
import { Page } from '@/services/tracking';
import { BottomBar } from '@/shared/goodsOrder/BottomBar';
import { looks } from '@/shared/goodsOrder/looks';
import { asArtOrder } from '../goods/asArtOrder';
import { OrderButton, type OrderButtonLook } from '../goods/OrderButton';
import { openReviews } from '../review/openReviews';
import { type MallOrder, MallOrderService } from './MallOrderService';
import { actionsOf, hasPayDeadline, type MallAction } from './mallOrderRules';
import { OrderSections } from './OrderSections';
import { PayCountdown } from './PayCountdown';

export interface OrderDetailParams {
  orderId: Id;
  saleType?: Id;
  /** Passed by the host, but unused. */
  accessToken?: string;
}

async function fetchData({ orderId, saleType }: OrderDetailParams) {
  const record = await ask(MallOrderService.orderDetail, { orderId, saleType });
  return { ...asArtOrder(record), loadedAt: Date.now() };
}

function OrderDetail(props: ScreenProps<OrderDetailParams>) {
  const { navigation } = props;
  const params = paramsOf<OrderDetailParams>(props);
  const scope = usePageScope();
  const { data: order, refresh } = useLoad(() => fetchData(params), [params.orderId], {
    failure: 'keepLoading',
  });
  const [isAsking, setIsAsking] = useState(false);
  const [isCancelling, setIsCancelling] = useState(false);
  const back = useBack({ navigation, screenProps: props.screenProps });
  useEffect(() => FunNativeUtils.sendTracker('/订单详情'), []);

  function cancleOrder({ orderId, orderType, state }: MallOrder) {
    setIsAsking(false);
    scope.write(
      () => ask(MallOrderService.cancleOrder, { orderId, orderType, state }, { mayBeEmpty: true }),
      {
        once: `cancel order ${orderId}`,
        onBusy: setIsCancelling,
        done: '订单取消成功',
      },
    );
  }

  const pay = (flag: 0 | 1) => (shown: MallOrder) =>
    FunNativeUtils.redirectNativePay(shown.orderId, shown.orderType, flag, () => void refreshPages());
  const buttons: Record<MallAction, OrderButtonLook & { run(shown: MallOrder): void }> = {
    invite: {
      label: '邀请好友赢奖励',
      look: 'filled',
      run: ({ orderId }) => FunNativeUtils.shareDozVoucherPic(orderId),
    },
    service: { label: '联系客服', run: () => ChatEntry.push('订单详情') },
    cancel: { label: '取消订单', run: () => setIsAsking(true) },
    pay: { label: '去支付', look: 'filled', run: pay(0) },
    payRest: { label: '继续支付', look: 'filled', run: pay(1) },
    reviews: { label: '查看评价', run: (shown) => openReviews(navigation, shown) },
  };

  return (
    <View style={looks.page}>
      <Title title="订单详情" onLeftClick={back} />
      {order ? (
        <>
          <ScrollView>
            <OrderSections order={order} navigation={navigation} />
          </ScrollView>
          {hasPayDeadline(order) && (
            <PayCountdown
              lastPayTime={Number(order.lastPayTime)}
              loadedAt={order.loadedAt}
              // The list below offers the payment too.
              onEnd={() => void refreshPages()}
            />
          )}
          <BottomBar>
            {actionsOf(order).map((action) => (
              <OrderButton key={action} {...buttons[action]} onPress={() => buttons[action].run(order)} />
            ))}
          </BottomBar>
          <PopUpWindow
            showWindow={isAsking && actionsOf(order).includes('cancel')}
            title="确定要取消订单吗?"
            viceTtitle="取消后，已付金额将退回至付款账户，预计需要2-3个工作日，Kel积分可正常退回。"
            leftText="再想一想"
            rightText="我意已决"
            leftClick={() => setIsAsking(false)}
            rightClick={() => cancleOrder(order)}
          />
        </>
      ) : (
        <PageLoading refreshListener={refresh} />
      )}
      <Dialog visible={isCancelling} text="取消中" />
    </View>
  );
}

export default Page<ScreenProps<OrderDetailParams>>({
  name: '订单详情-Kel商城',
  value: ({ navigation }) => ({ orderId: navigation.state.params?.orderId ?? '' }),
})(OrderDetail);
