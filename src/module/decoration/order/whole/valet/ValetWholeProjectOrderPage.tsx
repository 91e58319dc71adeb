/*
 * Ties the valet order page together: it loads the order, shows its cards and action bar, and owns
 * the prompts that stand before paying, starting work and choosing again. A successful load
 * triggers a second query that receives `page`, whose state supplies the activities and the flag
 * checked before payment. Children never change the order; they call an exit or a callback, and
 * the order is loaded again after a home refresh event or a payment result. Both ways of going
 * back run through one function, so the refund sheet is closed before the page is left.
 */
import { Logger, PreDimens, redact, type ScreenProps } from 'pre_box';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { TypeCode } from '@/component/common/constants/TypeCode';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { PopUpWindow } from '@/component/dialog/PopUpWindow';
import { LoadView, useLoad } from '@/component/load';
import { useChangingPage } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { Step } from '@/component/row/Step';
import { ActionSheet } from '@/component/sheet/ActionSheet';
import { HouseAddressPrompt } from '@/component/sheet/HouseAddressPrompt';
import { Title } from '@/component/title';
import { useBackPressed } from '@/component/useBackPressed';
import { useEvent } from '@/services/bus/useEvent';
import { useMessage } from '@/services/bus/useMessage';
import { refreshHome } from '@/services/host/refreshHome';
import { Page } from '@/services/tracking';
import { WholeOrderActionService } from '../../WholeOrderActionService';
import { pageColor } from '../cards/Card';
import { orderIdOf, type WholeOrderParams } from '../orderParams';
import { type OrderExtras, ProgramOrderAction } from '../ProgramOrderAction';
import { isCancelled } from '../stage/orderStage';
import type { WholeOrder } from '../WholeOrder';
import { ValetActionBar } from './ValetActionBar';
import { ValetCardList } from './ValetCardList';
import { valetExits } from './valetExits';

/** The stage bar shows 0 as cancelled. An order that was only created has reached no stage yet. */
const shownStage = (state?: number) => (isCancelled(state) ? 0 : state || -1);

/** A whole-home order that staff placed for the customer. */
function ValetWholeProjectOrderPage(props: ScreenProps<WholeOrderParams>) {
  const { navigation } = props;
  // The initialiser runs on the first render only, so the parameters and the order id taken from
  // them stay the same for the life of the page.
  const [params] = useState(() => paramsOf(props));
  const orderId = orderIdOf(params);
  const page = useChangingPage<OrderExtras>({});
  const { scope } = page;
  const load = useLoad(() => ProgramOrderAction.loadAllProductOrderDetailById(orderId), [], {
    // The activities are asked for only once the order is there, since the query takes the order
    // as an argument.
    onSuccess: (order) => ProgramOrderAction.queryEffectiveActivitiesByOrderId(page, order),
  });
  useEvent(TypeCode.EMIT_REFRESH_HOME, () => load.refresh());
  useMessage('payResult', () => load.refresh());

  // One value for three prompts means that at most one can be open; undefined means none.
  const [prompt, setPrompt] = useState<'house' | 'work' | 'afresh'>();
  const closePrompt = () => setPrompt(undefined);
  // Builds a press handler instead of acting at once. The prompt is closed before `next` runs, so
  // it is not left standing over a page that `next` may open.
  const closeAnd = (next: () => void) => () => {
    closePrompt();
    next();
  };

  const typeRefund = useRef<ActionSheet>(null);
  function back() {
    // With the refund sheet open, the first back press only closes it and the next one leaves. The
    // ref is empty until the sheet has mounted, in which case the page is left directly.
    if (typeRefund.current?.state.isOpen) typeRefund.current.close();
    else scope.leave(() => ProgramOrderAction.listenAndroidBack(navigation, params));
  }
  // Registers the same function that the title's left button uses, so the system back action also
  // respects an open sheet.
  useBackPressed(navigation, back);

  // Exits capture the order they are built from, so they are made anew from the order at hand on
  // each render. `load.refresh` goes along for the pages that report back.
  const exitsOf = (order: WholeOrder) => valetExits(navigation, order, params.fromName, load.refresh);
  function pay(order: WholeOrder) {
    // When the house details are still needed, payment stops here and the prompt offers the
    // `completeHouse` exit instead. The order page stays in place, and nothing is logged for this
    // attempt.
    if (page.state.isNeedGoApartment) return setPrompt('house');
    // The parameters pass through `redact` before they reach the log; keep it that way when adding
    // to the message.
    Logger.log('ValetWholeProjectOrderPage', `代客下单：${redact(params)}`);
    scope.leave(exitsOf(order).cashier);
  }
  // Runs only from the confirming button of the 'work' prompt, which tells the customer that the
  // list can no longer be changed afterwards.
  const consent = () => WholeOrderActionService.demandConfirmation({ scope }, orderId);
  // Reached through the 'afresh' prompt, because going on cancels the current scheme.
  // `refreshHome` is handed over as a callback, not called here.
  const chooseAgain = () => ProgramOrderAction.queryAfreshChooseData(scope, orderId, refreshHome);

  return (
    <View style={styles.page}>
      <Title
        title="Tavora订单"
        onLeftClick={back}
        isRightShow
        rightShowType="text"
        rightText="服务流程"
        onRightClick={() => navigation.navigate('ServiceFlowPage')}
      />
      <LoadView {...load}>
        {(order) => (
          <>
            <Step stepArr={AppUtils.getStepArr(shownStage(order.state))} />
            <ScrollView contentContainerStyle={styles.column}>
              <ValetCardList
                order={order}
                activities={page.state.availableActivityList}
                navigation={navigation}
                exits={exitsOf(order)}
                onStartWork={() => setPrompt('work')}
                onChooseAgain={() => setPrompt('afresh')}
                onExplainRefund={() => typeRefund.current?.open()}
              />
            </ScrollView>
            <ValetActionBar order={order} exits={exitsOf(order)} onPay={() => pay(order)} />
            <HouseAddressPrompt
              showWindow={prompt === 'house'}
              onClickClose={closePrompt}
              onRightClick={closeAnd(exitsOf(order).completeHouse)}
            />
          </>
        )}
      </LoadView>
      <ActionSheet
        ref={typeRefund}
        type="type_refund"
        refundDescList={load.data?.orderRefundInfo?.refundDescList ?? []}
      />
      <PopUpWindow
        showWindow={prompt === 'work'}
        title="同意开工后,我们将为您排期施工,清单一经确认,将无法再次修改"
        leftText="稍后再说"
        rightText="同意开工"
        leftClick={closePrompt}
        rightClick={closeAnd(consent)}
      />
      <PopUpWindow
        showWindow={prompt === 'afresh'}
        title="重选后当前方案将被取消，是否继续？"
        leftText="取消"
        rightText="确认"
        leftClick={closePrompt}
        rightClick={closeAnd(chooseAgain)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: pageColor },
  column: { paddingBottom: PreDimens.p30 },
});

export default Page<ScreenProps<WholeOrderParams>>({
  name: '订单详情-代客下单',
  // Derives the order id from the props with the same two helpers as the page, so tracking and
  // loading refer to the same order.
  value: (props) => ({ orderId: orderIdOf(paramsOf(props)) }),
})(ValetWholeProjectOrderPage);
