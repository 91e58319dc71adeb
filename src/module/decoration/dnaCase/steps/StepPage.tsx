import { type Navigation, PrePopUpWindow, PreStyles } from 'pre_box';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { BusyOverlay } from '@/component/page/views/BusyOverlay';
import { Title } from '@/component/title';
import { useBackAction } from '@/component/useBackAction';
import { ActionDNACaseRouter } from './ActionDNACaseRouter';
import { ActionLogic } from './ActionLogic';
import { CaseStepAction } from './CaseStepAction';
import { useFocus, type WizardPage } from './WizardPage';

export const DISCARD_QUESTION = {
  title: '退回到上一步，所有更改将不会被保存，确定吗？',
  leftText: '取消',
  rightText: '确定',
};

const StepBackConfirmPopUp = ({ cnx }: { cnx: WizardPage }) => (
  <PrePopUpWindow
    {...DISCARD_QUESTION}
    showWindow={cnx.state.showPopUpWindow}
    leftClick={() => cnx.setState({ showPopUpWindow: false })}
    rightClick={() => ActionLogic.pageStep(cnx)}
  />
);

/** Keeps `pageStep` on the page in front, and returns the page's back action. */
export function useStep(page: WizardPage, id: number): () => void {
  // The marks of an earlier scheme stay, so going back may have named a step that this one skipped.
  const enter = () => CaseStepAction.pageStepManager(page.run, { id });
  useFocus(page, enter);
  const back = () => {
    // An order that is being placed still has to show its result.
    if (page.scope.isHeld) return;
    if (page.state.isShowActionSheet) return page.setState({ isShowActionSheet: false });
    enter();
    ActionDNACaseRouter.backPressed(page);
  };
  useBackAction(page.props.navigation as Navigation, back);
  return back;
}

interface StepPageProps {
  page: WizardPage;
  step: number;
  title: string;
  children?: ReactNode;
}

/** The frame of a step: title bar, back handling with its question, and the loading overlay. */
export function StepPage({ page, step, title, children }: StepPageProps) {
  const back = useStep(page, step);
  return (
    <View style={PreStyles.container}>
      <Title title={title} onLeftClick={back} />
      {children}
      <StepBackConfirmPopUp cnx={page} />
      <BusyOverlay isBusy={page.state.showPreLoading} />
    </View>
  );
}
