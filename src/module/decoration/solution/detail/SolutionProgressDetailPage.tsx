import { phoneOS, statusBarHeight } from '@kelvra/platform';
import { AlertModal } from 'dovra-design';
import { PreDimens, type ScreenProps } from 'pre_box';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { readJson } from '@/component/common/utils/readJson';
import { useBackPressed } from '@/component/useBackPressed';
import { useBackSwiped } from '@/component/useBackSwiped';
import type { RenderStatus } from '@/services/bus/RenderStatus';
import { useMessage } from '@/services/bus/useMessage';
import { useNewest } from '@/services/bus/useNewest';
import { EventFunc } from '@/services/tracking';
import type { SolutionDetailParams } from '../SolutionDetailParams';
import { ON_SALE } from '../signing/barLayout';
import { openVisualPage } from './entries';
import { progressOf, RenderFloat, type RenderProgress } from './RenderFloat';
import { SolutionScreen } from './SolutionScreen';
import { useRenderQueue } from './useRenderQueue';
import { useSolutionPage } from './useSolutionPage';

/** Commands to the host's own progress float. */
const PopView = { hide: 2, pageOnTop: 3, show: 4 } as const;

/** A design to look at while its new pictures are being rendered. */
export default function SolutionProgressDetailPage(props: ScreenProps<SolutionDetailParams>) {
  const page = useSolutionPage(props, 'progress');
  const [progress, setProgress] = useState<RenderProgress>({ text: '' });
  const [backTipsModal, setBackTipsModal] = useState(false);

  const updateProgressInfo = (record?: Partial<RenderStatus>) =>
    setProgress((last) => progressOf(record) ?? last);
  const waiting = useRenderQueue(page.params.programId, async () => {
    if (!page.scope.isOpen) return;
    AppUtils.updatePopView({ type: PopView.hide, param: {} });
    updateProgressInfo(readJson(await AppUtils.getMemoryCache('MQTT_DECORATION_RECORD')));
  });
  useMessage('MQTT_HOME_DECORATION_MESSAGE', updateProgressInfo);
  useMessage('DECORATION_RANK_TO_SELECTION_NOTIFICATION', () => page.isInFront && openVisualPage(page));

  const handBackFloat = useNewest(() => {
    if (!page.params.isFromSelf)
      AppUtils.updatePopView({ type: PopView.pageOnTop, param: { isCurrentPage: false } });
    if (waiting !== 'nobody') AppUtils.updatePopView({ type: PopView.show, param: {} });
  });
  useEffect(() => {
    AppUtils.updatePopView({ type: PopView.pageOnTop, param: { isCurrentPage: true } });
    return handBackFloat;
  }, [handBackFloat]);

  useBackPressed(page.navigation, page.backBtnPress);
  const backBtnPressJudge = () => {
    const { draftChange, solutionData } = page.state;
    if (draftChange && solutionData?.solutionStatus === ON_SALE) setBackTipsModal(true);
    else page.backBtnPress();
  };
  useBackSwiped(backBtnPressJudge);
  const stay = () => setBackTipsModal(false);
  const leave = () => {
    stay();
    page.backBtnPress();
  };
  const pressFloat = () => {
    openVisualPage(page);
    EventFunc({ name: '点击渲染进度浮窗', id: 'action_decoration_click_progress' })({
      page_name: '方案详情页面',
      render_status: progress.text,
    });
  };

  return (
    <SolutionScreen page={page} onBack={backBtnPressJudge}>
      {waiting === 'own' && <RenderFloat {...progress} onPress={pressFloat} style={styles.float} />}
      <AlertModal
        visible={backTipsModal}
        title="温馨提示"
        contain="您调整过这套方案，确定要离开吗？"
        close={stay}
        bottom={[
          { title: '离开', onPress: leave },
          { title: '继续查看', onPress: stay },
        ]}
      />
    </SolutionScreen>
  );
}

const styles = StyleSheet.create({
  float: { top: PreDimens.fill_height / 2 + (phoneOS() === 'android' ? statusBarHeight() : 0) },
});
