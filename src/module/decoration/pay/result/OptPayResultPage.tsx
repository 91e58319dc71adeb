/*
 * Shows how a payment ended, going by the service's record as well as by what the host reported.
 * The route parameters are read once, and after a short wait a loader asks for the outcome and
 * puts it into the page state, from which everything is rendered. While the outcome is unconfirmed
 * or the request fails, the loader is asked again at intervals until a time limit. A settled
 * outcome also renews the order's dues and queries the customer's rights. The buttons then leave
 * through the functions of resultExits.ts.
 */
import { bottomInset } from '@kelvra/platform';
import { Message } from 'dovra-design';
import { NoWayBack } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { PersistentUtils } from '@/component/common/storage/PersistentUtils';
import { MainButton } from '@/component/form/buttons';
import { LabelRow } from '@/component/form/LabelRow';
import { texts } from '@/component/form/looks';
import { createLoader, type Loader } from '@/component/load';
import { PageLoading, useChangingPage } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { ResultView } from '@/component/page/views/ResultView';
import { ResImages } from '@/component/res';
import { Title } from '@/component/title/Title';
import { useBackAction } from '@/component/useBackAction';
import { ask, type Id } from '@/services';
import { paymentResultCall } from '@/services/request/FetchData';
import { isSessionRefused } from '@/services/session/baseRequest';
import { Page } from '@/services/tracking';
import type { MineRightsInfo } from '../../rights/Rights';
import { RightsAction } from '../../rights/RightsAction';
import { type BegunPayment, BOOKING_LIMIT, isBookedIn, PAUSE } from '../booking';
import payWait from '../images/pay_wait.png';
import { renewDues } from '../paymentHold';
import { GradeUpgradeDialog } from './GradeUpgradeDialog';
import { isUnpaid, type Outcome, outcomeOf } from './outcome';
import { complete, openOrder, payAgain } from './resultExits';

export interface PayResultParams {
  /** The host's verdict; absent when it doesn't know. */
  isSuccess?: unknown;
  /**
   * Shown in place of the standard description, but only when the outcome is "failed".
   */
  payResultMessage?: string;
  orderId?: Id;
  /** The order's grade before the payment. */
  gradeId?: Id;
  /** What was paid, if this bundle has begun the payment. */
  payment?: Pick<BegunPayment, 'amount' | 'paidAmount'>;
  localFrom?: string;
}

interface State {
  /**
   * Undefined until the first answer, which is what keeps the loading view on screen.
   */
  outcome?: Outcome;
  /**
   * Comes from storage and not from the service, so it can be missing. Its row is then left out.
   */
  lastPayment?: string | null;
  originGradeId?: Id;
  /**
   * This component only sets it to false. The page object that carries this state is handed to
   * `RightsAction.queryMineRightOnly`.
   */
  showVipDialog: boolean;
  gradeIdInfo?: MineRightsInfo;
}

/** Gives the payment provider time to notify the service. */
const BOOKING_TIME = 2000;

/**
 * The button text also chooses the action: `renderOutcome` compares it with '查看订单' to open the
 * order, and any other text pays again. Rewording a button here can therefore change what it does.
 * `satisfies` makes a new outcome kind without an entry a type error.
 */
const faces = {
  failed: {
    picture: ResImages.icon_pay_fail,
    title: '支付失败',
    description: '本次支付未完成',
    bottomText: '如已扣款，请勿重复支付，可联系置家顾问核实',
    button: '重新支付',
  },
  unconfirmed: {
    picture: payWait,
    title: '支付结果待确认',
    description: '暂未收到您的付款，请稍后在支付明细中核实',
    bottomText: '如已扣款，请勿重复支付，可联系置家顾问核实',
    button: '查看订单',
  },
  complete: {
    picture: ResImages.icon_pay_success,
    title: '支付成功',
    description: '本阶段款项已全部付清',
    bottomText: '您可以在订单中查看后续进度',
    button: '查看订单',
  },
  partial: {
    picture: ResImages.icon_pay_success,
    title: '本笔支付成功',
    description: '本阶段款项尚未付清',
    bottomText: '受银行限额影响，您可以分笔完成支付',
    button: '完成支付',
  },
  partialDeposit: {
    picture: ResImages.icon_pay_success,
    title: '定金支付成功',
    description: '我们已为您锁定设计名额',
    bottomText: '您可以继续补足定金，也可以先查看订单',
    button: '继续支付',
  },
} satisfies Record<Outcome['kind'], object>;

async function findOutcome({ orderId = '', isSuccess, payment }: PayResultParams): Promise<Outcome> {
  const result = await ask(paymentResultCall, { orderId });
  // Without `payment` this stays undefined, which lets the default in `outcomeOf` decide from the
  // reported success and the received amount. A definite false from `isBookedIn` does not trigger
  // that default, so a reported success cannot override it.
  const isPaid = payment && (await isBookedIn({ ...payment, orderId }, result.stageFillAmount));
  return outcomeOf(result, isSuccess, isPaid);
}

function OptPayResultPage(props: ScreenProps<PayResultParams>) {
  const navigation = props.navigation as ScreenProps['navigation'];
  // Kept from the first render, so that the loader, which is also created once, and the buttons
  // work with the same order throughout.
  const [params] = useState(() => paramsOf<PayResultParams>(props));
  const { orderId = '', localFrom } = params;
  const page = useChangingPage<State>({ showVipDialog: false, originGradeId: params.gradeId ?? undefined });
  const { scope, state } = page;
  const [query] = useState(() => {
    // The first request starts only after `BOOKING_TIME`, so that wait is added and does not use
    // up the time for repeated questions.
    const limit = Date.now() + BOOKING_TIME + BOOKING_LIMIT;
    let cancel = () => {};
    function askLater(isNeeded = () => true) {
      // Cancelling the earlier timer first leaves at most one repeat pending, however often this
      // is called. Past the limit nothing new is scheduled, and the last outcome stays.
      cancel();
      // `isNeeded` runs when the timer fires, not when it is set, so it sees what has happened in
      // between.
      if (Date.now() < limit) cancel = scope.after(PAUSE, () => isNeeded() && query.refresh());
    }
    const query: Loader<Outcome> = createLoader(() => findOutcome(params), {
      scope,
      onChange: ({ data }) => page.setState({ outcome: data }),
      onSuccess({ kind }) {
        // Returning here keeps the dues and rights untouched while the payment is open. A "failed"
        // outcome does pass on to both calls below.
        if (kind === 'unconfirmed') return void askLater();
        renewDues(orderId);
        RightsAction.queryMineRightOnly(page, orderId);
      },
      onError() {
        // Remembers this particular failure. If another load has meanwhile succeeded or failed
        // anew, the comparison no longer holds and this timer asks nothing.
        const failure = query.failure();
        // An ended session would open its log-in each time; after that the loading view asks.
        askLater(() => query.failure() === failure && !isSessionRefused());
      },
    });
    return query;
  });

  useEffect(() => {
    if (localFrom === 'MyPlanRecordPage') Message.sendMessage('MyPlanRecordRefresh', {});
    // Returning the result of `scope.after` hands React the cancel function, so leaving within the
    // two seconds starts neither the storage read nor the request. The message above has already
    // gone out by then.
    return page.scope.after(BOOKING_TIME, () => {
      PersistentUtils.getLastPayAmount((lastPayment) => page.setState({ lastPayment }));
      query.load();
    });
  }, [page, query, localFrom]);

  // After that time the person's tap or return asks again. A reported refusal may be revoked as well.
  useEffect(() => {
    // An unpaid outcome is a successful load, yet it is presented as a failure here so that it
    // counts as something to ask for again. "partial", "complete" and "partialDeposit" give
    // undefined.
    const failure = () => {
      const { data } = query.state;
      return data && isUnpaid(data) ? data : undefined;
    };
    return scope.keepWhole({ load: query.refresh, failure });
  }, [scope, query]);

  // Shared by the title bar's button and the back action, so both ways out end on the same page.
  const finish = () => scope.leave(() => complete(navigation));
  useBackAction(navigation, finish);
  const showOrder = () => openOrder(navigation, scope, orderId, localFrom);
  const hideDialog = () => page.setState({ showVipDialog: false });
  const openRights = (): void => {
    // Hidden before the push, so that the dialog is not still open when the person comes back from
    // the rights page.
    hideDialog();
    navigation.push('MineRightsPage', { orderId });
  };

  function renderOutcome(outcome: Outcome) {
    // `totalPaid` is what the stage has received for every kind, while `remaining` belongs to the
    // deposit for "partialDeposit" and to the stage otherwise. With 6000.1 received and 0.1 of the
    // deposit left, the rows read 6000.1 and 0.1.
    const { kind, totalPaid, remaining } = outcome;
    const { picture, title, description, bottomText, button } = faces[kind];
    // A partly paid deposit gets two extras: the row with the last payment, and a second button to
    // the order, since its main button continues paying.
    const isDeposit = kind === 'partialDeposit';
    return (
      <>
        <ResultView
          picture={picture}
          title={title}
          subTitle={(kind === 'failed' && params.payResultMessage) || description}
        >
          <View style={styles.amounts}>
            {isDeposit && state.lastPayment ? (
              <LabelRow label="本次支付定金：" value={`￥${state.lastPayment}`} />
            ) : null}
            <LabelRow label="累计已付金额：" value={`￥${totalPaid}`} />
            {remaining > 0 && kind !== 'unconfirmed' ? (
              <LabelRow label="剩余应付金额：" value={`￥${remaining}`} valueStyle={texts.accent} />
            ) : null}
          </View>
        </ResultView>
        <View style={styles.bottom}>
          <Text style={[texts.note, styles.bottomText]}>{bottomText}</Text>
          <MainButton
            text={button}
            onPress={button === '查看订单' ? showOrder : () => payAgain(navigation, scope, orderId, outcome)}
          />
          {isDeposit ? <MainButton text="查看订单" isOutlined onPress={showOrder} /> : null}
        </View>
      </>
    );
  }

  return (
    <View style={PreStyles.container}>
      <Title
        title="支付结果"
        isLeftShow={false}
        isRightShow
        rightShowType="text"
        rightText="完成"
        onRightClick={finish}
      />
      {state.outcome ? (
        renderOutcome(state.outcome)
      ) : (
        // The title bar's own button leads on; there is nothing to go back to. A retry does nothing before the first load.
        <NoWayBack>
          <PageLoading text="支付结果确认中，请稍候" refreshListener={query.retry} />
        </NoWayBack>
      )}
      <GradeUpgradeDialog
        showDialog={state.showVipDialog}
        rightsLevel={state.gradeIdInfo?.gradeId}
        closeVipDialog={hideDialog}
        handleBtn={openRights}
      />
    </View>
  );
}

const { p16, p20, p30, p40, p60 } = PreDimens;

/**
 * Evaluated once when the module loads, so the bottom inset is the one reported at that moment.
 */
const styles = StyleSheet.create({
  amounts: {
    alignSelf: 'stretch',
    marginTop: p60,
    paddingHorizontal: p30,
    paddingVertical: p16,
    borderRadius: p16,
    backgroundColor: PreColors.Grey.grey_8,
  },
  bottom: { gap: p20, paddingHorizontal: p60, paddingBottom: p40 + bottomInset() },
  bottomText: { textAlign: 'center' },
});

export default Page({ name: '支付结果' })(OptPayResultPage);
