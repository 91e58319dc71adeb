/*
 * Runs the full solution page: it shows the solution from the shared store and connects the foot
 * bar to visual selection, signing and payment. `useSolutionPage` supplies the params, the model
 * and the way back, `useSigning` the order steps and their dialogs, and `useRenderQueue` tells
 * whose rendering is waiting. The page itself keeps just the open sheet. Its handlers branch on
 * three situations: an activity, the experience mode and an ordinary visit.
 */
import { AlertModal, Toast } from 'dovra-design';
import { FootBar } from 'dovra-design/core';
import { PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { callParam } from '@/component/common/utils/callParam';
import { DURATION } from '@/component/toast/ToastView';
import { useBackPressed } from '@/component/useBackPressed';
import { useBackSwiped } from '@/component/useBackSwiped';
import { useMessage } from '@/services/bus/useMessage';
import { EventFunc } from '@/services/tracking';
import { BarButton, PriceBar } from '../components/PriceBar';
import { DEMO_ORDER_ID, isOn, type SolutionDetailParams } from '../SolutionDetailParams';
import { ON_SALE } from '../signing/barLayout';
import { SigningDialogs } from '../signing/SigningDialogs';
import { SolutionBottomBar } from '../signing/SolutionBottomBar';
import { SolutionNotices } from '../signing/SolutionNotices';
import { PriceProtectionSheet, SelectionDetailSheet } from '../signing/sheets';
import { useSigning } from '../signing/useSigning';
import { useSolution } from '../solutionStore';
import { openVisualPage, openVisualSelection } from './entries';
import { RenderFloat, unknownProgress } from './RenderFloat';
import { SolutionGuide } from './SolutionGuide';
import { SolutionScreen, shownSolution } from './SolutionScreen';
import { isRenderOver, useRenderQueue } from './useRenderQueue';
import { useSolutionPage } from './useSolutionPage';

/**
 * One state holds the open sheet, so opening one closes the other.
 */
type Sheet = 'selectionDetail' | 'saleDetail';

/** A design, room by room, with its price and the ways to change, sign and pay it. */
export default function SolutionDetailPage(props: ScreenProps<SolutionDetailParams>) {
  const page = useSolutionPage(props, 'full');
  const { navigation, params, isExperience } = page;
  const isActivity = isOn(params.isActivity);
  const solution = useSolution(shownSolution);
  const alert = useSolution((state) => state.publicAlertInfo);
  const waiting = useRenderQueue(params.programId);
  const signing = useSigning(page);

  const [sheet, setSheet] = useState<Sheet>();
  const closeSheet = () => setSheet(undefined);
  const toggle = (name: Sheet) => setSheet(sheet === name ? undefined : name);
  // A save of some other version leaves the open sheet alone.
  useMessage('refreshSolutionDetail', (saved) => page.showsVersion(saved.solutionVersionId) && closeSheet());
  // One back press undoes one layer: first the open sheet, then whatever `signing.dismiss` can
  // close, and the page is left only when neither had anything to close. The order matters, since
  // leaving first would skip the open layers.
  useBackPressed(navigation, () => {
    if (sheet) closeSheet();
    else if (!signing.dismiss()) page.backBtnPress();
  });
  // Without an open sheet this passes undefined rather than a handler.
  useBackSwiped(sheet && closeSheet);

  const selectVisually = async () => {
    EventFunc({ name: '点击方案选配', id: 'action_decoration_click_selection' })({
      page_title: '设计需求详情页',
    });
    // `waiting` can be out of date, so the queue is asked once more before the user is turned
    // away. Only a rendering of another solution blocks; one of this solution lets the user go on.
    // The click event above is sent in either case.
    if (waiting === 'other' && !(await isRenderOver())) {
      Toast.info('您有其他方案正在排队出图中，待完成后再进行选配吧', DURATION.LENGTH_LONG);
      return;
    }
    closeSheet();
    const source = '方案详情底部按钮';
    const hasSet = !!solution?.hasSet;
    // The activity is tested first, so it wins when both flags are set. In experience mode the
    // demonstration order is passed as text, and `hasSet` is left out.
    if (isActivity) openVisualSelection(page, { source, hasSet, isActivity });
    else
      openVisualSelection(
        page,
        isExperience ? { source, orderId: String(DEMO_ORDER_ID) } : { source, hasSet },
      );
  };
  const submit = () => {
    closeSheet();
    // An activity doesn't sign here: it goes on to a page of its own with the solution's ids. The
    // version of the loaded solution takes precedence over the one in the params.
    if (!isActivity) return signing.submitOrder();
    navigation.navigate('WelfareSelectKidsPage', {
      solutionId: solution?.solutionId,
      solutionVersionId: solution?.solutionVersionId ?? params.solutionVersionId,
    });
  };
  const showDetail = () => {
    // The event is reported for ordinary visits only, and also when there is no draft and the
    // sheet stays closed.
    if (!isActivity && !isExperience)
      EventFunc({ name: '方案详情-查看选配明细', id: 'action_solution_view_selection_detail' })();
    // Without the goods the sheet stays hidden, and would only take the next back press.
    if (page.state.draftData) toggle('selectionDetail');
  };
  const { choice } = params;
  // The page starts going back before the opener's callback runs.
  const choose = () => {
    page.backBtnPress();
    callParam(choice?.onChoose);
  };

  // The foot depends on the situation. With `choice` the bar offers only to pick this solution,
  // and the button is disabled if it is already picked. Otherwise the signing bar appears for an
  // activity, for the experience mode or for a solution whose status is `ON_SALE`, and any other
  // status gets a plain `FootBar`. Until the solution is loaded there is no foot at all. The
  // notices need an order id and are left out in experience mode.
  return (
    <View style={PreStyles.container}>
      <SolutionScreen page={page} onBack={page.backBtnPress}>
        {solution && !isExperience && !!params.orderId && (
          <SolutionNotices page={page} showDetailCallback={() => toggle('saleDetail')} />
        )}
        {solution && waiting === 'own' && (
          <RenderFloat
            {...unknownProgress}
            onPress={() => openVisualPage(page, '方案详情排队浮层')}
            style={styles.float}
          />
        )}
        <SelectionDetailSheet visible={sheet === 'selectionDetail'} onClose={closeSheet} />
        <PriceProtectionSheet visible={sheet === 'saleDetail'} onClose={closeSheet} />
      </SolutionScreen>
      {solution && choice && (
        <PriceBar price={solution.originalSolutionTotalSalePrice}>
          <BarButton
            text={choice.isSelected ? '已选' : '选这个'}
            disabled={choice.isSelected}
            onPress={choose}
          />
        </PriceBar>
      )}
      {solution &&
        !choice &&
        (isActivity || isExperience || solution.solutionStatus === ON_SALE ? (
          <SolutionBottomBar
            isActivity={isActivity}
            isDetailOpen={sheet === 'selectionDetail'}
            saveDraftCallback={selectVisually}
            commitOrderCallback={submit}
            showDetailCallback={showDetail}
            payCallback={signing.goOptPayOrderPage}
          />
        ) : (
          <FootBar />
        ))}
      <SolutionGuide />
      <SigningDialogs signing={signing} />
      <AlertModal
        visible={alert.visible}
        contain={alert.title}
        bottom={alert.bottom}
        close={() => page.model.closePublicAlert()}
      />
    </View>
  );
}

/**
 * Sets only the distance from the bottom; `RenderFloat` already pins itself to the right edge.
 */
const styles = StyleSheet.create({ float: { bottom: PreDimens.p290 } });
