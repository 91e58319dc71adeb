import { PageIndicatorStatus, Toast } from 'dovra-design';
import { DURATION } from '@/component/toast/ToastView';
import { type Envelope, FunNativeUtils, failText } from '@/services';
import { SolutionType } from '../../decorate/DecorateConst';
import { isInStaffApp } from '../solutionStore';
import type { SolutionPage } from './useSolutionPage';

/** The page that can sign, and the light one that follows a render. */
export type PageKind = 'full' | 'progress';

/** Nothing of an earlier load may be shown or signed while the design loads again. */
export function resetSolution(model: SolutionPage['model']): void {
  model.merge({
    indicator: { status: PageIndicatorStatus.LOADING },
    solutionData: null,
    solutionDataInfo: null,
    draftData: null,
    draftChange: false,
    draftErrorCode: 0,
    productData: [],
    orderData: null,
    orderDraft: null,
    rightsData: null,
  });
  model.setOrderStatus({});
}

const showFailure = (envelope: Envelope) => Toast.info(failText(envelope, '服务异常'), DURATION.LENGTH_LONG);

/** `isCurrent` says whether this is still the page's newest load. */
export async function loadSolution(page: SolutionPage, isCurrent: () => boolean): Promise<void> {
  const { kind, model, isExperience, versionId } = page;
  const { programId, orderId, dataType = SolutionType.solution } = page.params;
  const ids = { programId, orderId, versionId };
  const open = () => programId && model.openSolution({ solutionId: programId, versionId });
  const loadOrderInfo = () => {
    void page.stage.load();
    void page.rights.load();
  };
  model.setDataType(dataType);
  model.setExperienceVirtual(isExperience);
  FunNativeUtils.sendTracker(`/方案详情页_${programId}`);

  if (isExperience) {
    model.queryDataForSolution({ programId, versionId });
    open();
  } else if (dataType === SolutionType.order) {
    loadOrderInfo();
    await page.ordered.load();
  } else if (dataType !== SolutionType.solution) {
    return;
  } else if (isInStaffApp()) {
    model.queryDataForSolution(kind === 'full' ? { programId, versionId } : ids);
    if (kind === 'progress') open();
  } else {
    if (kind === 'full') await model.queryDataForSolution(ids);
    else model.queryDataForSolution({ ...ids, errorCallback: showFailure });
    if (!isCurrent()) return;
    loadOrderInfo();
    open();
  }
}
