/*
 * Shows the checklist of an order and offers the two decisions that belong to it: confirming the
 * scheme, from the title bar, and agreeing to the start of work, from the bottom button. Two
 * independent loads drive this: the checklist with its preConfirmFlag, and whether the order
 * awaits consent. Each button only sets the open question, and the matching dialog then carries
 * out the choice. A refresh event reloads both, so the buttons follow the new state of the order.
 */
import { PreStyles, type ScreenProps } from 'pre_box';
import { useState } from 'react';
import { View } from 'react-native';
import { TypeCode } from '@/component/common/constants/TypeCode';
import { TipDialog } from '@/component/dialog/TipDialog';
import { useLoad } from '@/component/load';
import { PageLoading, usePageScope } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { Title } from '@/component/title';
import type { Id } from '@/services';
import { useEvent } from '@/services/bus/useEvent';
import { Page } from '@/services/tracking';
import { WholeOrderActionService } from '../WholeOrderActionService';
import { ChecklistView } from './ChecklistView';
import { BottomButton, ConfirmSchemeWindow } from './parts';

export interface WholeListParams {
  orderId: Id;
  /** The route that the flow started from. */
  from?: string;
  /** The valet order page passes these three; they change nothing. */
  orderType?: number;
  programId?: Id;
  isFromWholeOrder?: boolean;
}

/** Everything that a whole-home order delivers; the owner confirms it and starts the work here. */
function WholeListPage(props: ScreenProps<WholeListParams>) {
  const [{ orderId, from }] = useState(() => paramsOf(props));
  const scope = usePageScope();
  // Until data arrives the page shows the loading view, which gets retry; refresh serves the event
  // below.
  const { data, retry, refresh } = useLoad(() => WholeOrderActionService.querySoftAndHardListById(orderId));
  // Loaded apart from the checklist, so the list can appear before this answer does. The bottom
  // button needs both, and a false or missing answer hides it.
  const consent = useLoad(() => WholeOrderActionService.awaitsConsent(orderId));
  // After a confirmation or a consent, the page offers the next step.
  useEvent(TypeCode.EMIT_REFRESH_HOME, () => {
    // Both are needed: the first updates the confirm button in the title, the second the start
    // button. Neither promise is awaited.
    void refresh();
    void consent.refresh();
  });
  // One state for both dialogs, so at most one can be open; undefined means neither.
  const [question, setQuestion] = useState<'scheme' | 'work'>();
  const dismiss = () => setQuestion(undefined);

  // The owner has agreed in the window by now, and the target page sends the confirmation on mount
  // because no fromNative is passed. Dismissing first keeps the window from being open again when
  // the owner returns to this page.
  function confirmScheme() {
    dismiss();
    scope.leave(() =>
      props.navigation.navigate('WholeConfirmPage', { orderId, phone: data?.homeAdviserMobile, from }),
    );
  }
  function handleConfirmWork() {
    dismiss();
    WholeOrderActionService.newDemandConfirmation({ props, scope }, orderId);
  }

  return (
    <View style={PreStyles.container}>
      <Title
        {...props}
        title="Tavora清单"
        isRightShow={Boolean(data?.preConfirmFlag)}
        rightShowType="text"
        rightText="确认方案"
        onRightClick={() => setQuestion('scheme')}
      />
      {data ? <ChecklistView checklist={data} /> : <PageLoading refreshListener={retry} />}
      {data && consent.data ? (
        <BottomButton text="确认开工" time={500} onPress={() => setQuestion('work')} />
      ) : null}
      <TipDialog
        showWindow={question === 'work'}
        title="温馨提示"
        content="同意开工后，我们将根据您的方案清单安排采购和施工计划。届时会有Kelvra专人管家与您确认详细事项。"
        leftText="同意开工"
        rightText="稍后再说"
        anewChoice={handleConfirmWork}
        close={dismiss}
      />
      <ConfirmSchemeWindow isOpen={question === 'scheme'} onCancel={dismiss} onConfirm={confirmScheme} />
    </View>
  );
}

export default Page({ name: 'Tavora清单' })(WholeListPage);
