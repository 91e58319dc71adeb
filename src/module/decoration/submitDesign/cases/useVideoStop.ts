import '../models';
import { PreDimens } from 'pre_box';
import { useEffect } from 'react';
import { CASE_ROW_HEIGHT } from '../../designCase/components/CaseCard';
import { useVisitStore } from '../../store';
import { STEP_HEADER_HEIGHT } from '../components/demandLooks';
import type { ListScroll } from '../components/listScroll';
import type { CaseListName } from '../models/theThirdEasyStepModel';

/** On mobile data the video stops once its card has been scrolled past. */
export function useVideoStop(scroll: ListScroll, list: CaseListName): void {
  const { dispatch, getState } = useVisitStore();
  useEffect(
    () =>
      scroll.subscribe(() => {
        const { theThirdEasyStepModel: cases, submitDesignDemandModel: root } = getState();
        const limit = STEP_HEADER_HEIGHT + cases.videoIsPlayIndex * CASE_ROW_HEIGHT + PreDimens.p200;
        if (root.isWifi || !cases.videoIsPlay || cases.videoList !== list || scroll.offset() < limit) return;
        dispatch.theThirdEasyStepModel.videoDidEndPlay();
      }),
    [scroll, list, dispatch, getState],
  );
}
