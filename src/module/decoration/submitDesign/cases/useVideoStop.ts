import '../models';
import { PreDimens } from 'pre_box';
import { useEffect } from 'react';
import { CASE_ROW_HEIGHT } from '../../designCase/components/CaseCard';
import { store } from '../../store';
import { STEP_HEADER_HEIGHT } from '../components/demandLooks';
import type { ListScroll } from '../components/listScroll';
import type { CaseListName } from '../models/theThirdEasyStepModel';

/** On mobile data the video stops once its card has been scrolled past. */
export function useVideoStop(scroll: ListScroll, list: CaseListName): void {
  useEffect(
    () =>
      scroll.subscribe(() => {
        const { theThirdEasyStepModel: cases, submitDesignDemandModel: root } = store.getState();
        const limit = STEP_HEADER_HEIGHT + cases.videoIsPlayIndex * CASE_ROW_HEIGHT + PreDimens.p200;
        if (root.isWifi || !cases.videoIsPlay || cases.videoList !== list || scroll.offset() < limit) return;
        store.dispatch.theThirdEasyStepModel.videoDidEndPlay();
      }),
    [scroll, list],
  );
}
