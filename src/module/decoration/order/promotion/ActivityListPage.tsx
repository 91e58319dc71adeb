import { PreColors, PreDimens, type ScreenProps } from 'pre_box';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PopUpWindow } from '@/component/dialog/PopUpWindow';
import { leavePage } from '@/component/leavePage';
import { loadingToast, usePageScope } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { Title } from '@/component/title';
import { useBackSwiped } from '@/component/useBackSwiped';
import type { Id } from '@/services';
import { refreshHome } from '@/services/host/refreshHome';
import { Page } from '@/services/tracking';
import { holdPayment } from '../../pay/paymentHold';
import { ItemActivityComponent } from './ItemActivityComponent';
import type { Promotion } from './Promotion';
import { PromotionAction } from './PromotionAction';
import { PromotionCode } from './PromotionCode';
import { afterTap, initialChoice } from './promotionChoice';

export interface ActivityListParams {
  orderId: Id;
  promotionList?: Promotion[];
  promotionCode?: number | string;
  obj?: { paidMoney?: number; actualPayMent?: number };
}

/** Lets the owner choose the promotions that the order joins. */
function ActivityListPage(props: ScreenProps<ActivityListParams>) {
  const [{ orderId, promotionList, promotionCode, obj }] = useState(() => paramsOf(props));
  const promotions = Array.isArray(promotionList) ? promotionList : [];
  const isReadOnly = Number(promotionCode) === PromotionCode.promotionCode_6;
  const scope = usePageScope();
  const [choice, setChoice] = useState(() => initialChoice(promotions));
  const [question, setQuestion] = useState<'leave' | 'pay'>();
  const dismiss = () => setQuestion(undefined);

  function leave() {
    dismiss();
    scope.leave(() => leavePage(props.navigation, {}, props.screenProps));
  }
  const back = () => (isReadOnly ? leave() : setQuestion('leave'));
  useBackSwiped(back);
  /** The page below shows the new price once the service has joined them. */
  function joinPromotion() {
    dismiss();
    const write = scope.write(() => PromotionAction.joinPromotion(orderId, choice.reqActCodes), {
      once: `join promotions ${orderId}`,
      onBusy: loadingToast,
      onSuccess: leave,
    });
    // Also when its response is lost, as the price may have changed.
    void write.then(refreshHome);
    void holdPayment(orderId, write);
  }
  const submit = () =>
    Number(obj?.paidMoney) < Number(obj?.actualPayMent) ? joinPromotion() : setQuestion('pay');

  return (
    <View style={styles.page}>
      <Title
        title="优惠活动"
        onLeftClick={back}
        isRightShow={!isReadOnly}
        rightShowType="text"
        rightText="确定"
        onRightClick={submit}
      />
      <ScrollView contentContainerStyle={styles.list}>
        {promotions.map((promotion) => (
          <ItemActivityComponent
            key={promotion.actCode}
            rowData={promotion}
            mutexPromotions={choice.nowMutexPromotions}
            onItemClick={(...tap) => setChoice((old) => afterTap(old, ...tap))}
          />
        ))}
      </ScrollView>
      <PopUpWindow
        showWindow={question === 'leave'}
        title="返回将不会保存您的变更，确认返回吗"
        leftText="取消"
        rightText="确认"
        leftClick={dismiss}
        rightClick={leave}
      />
      <PopUpWindow
        showWindow={question === 'pay'}
        title="您已付的金额已达到优惠后订单总价，点击确认会自动将订单支付完成"
        leftText="取消"
        rightText="确认"
        leftClick={dismiss}
        rightClick={joinPromotion}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PreColors.gray_five },
  list: { alignItems: 'center', gap: PreDimens.p20, paddingVertical: PreDimens.p20 },
});

export default Page({ name: '优惠活动' })(ActivityListPage);
