import type { Id } from '@/services';
import {
  queryAddBagByProgramIds,
  querySolutionExtraInfo,
  querySolutionStandardUpgrades,
} from '../actions/offers';
import { CaseWizardCache, PRICE_KEY, WizardCacheUtil } from '../CaseWizardCache';
import { CaseWizardState, type WizardRun } from '../CaseWizardState';
import type { CaseEntry } from '../types';
import { nextStep, type Offered, type PageStep, stepRoutes } from './stepMachine';
import type { WizardPage } from './WizardPage';

export interface CaseListParams {
  buildingId?: Id | null;
  customerHouseId?: Id | null;
  orderId?: Id | null;
  fromNative?: boolean;
  backProp?: boolean;
  isHideSelectCase?: boolean;
  orderState?: number | null;
  stepTrack?: number;
  onRefresh?: () => void;
  /** Back closes the page instead of the bundle. */
  isFromWholeOrderPage?: boolean;
  /** `caseModelInSelect` was chosen elsewhere. */
  byReplace?: boolean;
  caseModelInSelect?: CaseEntry;
}

/** Looks for upgrades and add-on packages afresh, so that the hard step never starts from an earlier choice. */
async function hasHardOffer(run: WizardRun): Promise<boolean> {
  CaseWizardCache.removeAddBagInfo(run);
  CaseWizardCache.removeUpdatePatchInfo(run);
  run.update({ price_update_patch: 0, price_add_bag: 0 });
  const hasUpgrades = await querySolutionStandardUpgrades(run);
  return (await queryAddBagByProgramIds(run)) || hasUpgrades;
}

const checks: Partial<Record<PageStep, (run: WizardRun) => Promise<boolean>>> = {
  [CaseWizardState.page_select_furni]: querySolutionExtraInfo,
  [CaseWizardState.page_select_hard]: hasHardOffer,
};

/** Opens the first step after `from` that has something to offer. */
async function advance(page: WizardPage, from: number, offered: Offered = {}): Promise<void> {
  if (!page.scope.isOpen) return;
  const step = nextStep(from, offered);
  const check = checks[step];
  if (offered[step] || !check) CaseStepAction.onTouchItem(page, { id: step });
  else await advance(page, from, { ...offered, [step]: await check(page.run) });
}

export class CaseStepAction {
  static initParams(run: WizardRun, params: CaseListParams): void {
    const { buildingId = null, customerHouseId = null, stepTrack, onRefresh } = params;
    run.update({ buildingId, customerHouseId, stepTrack: Number(stepTrack) || 0, onRefresh });
  }

  static pageStepManager(run: WizardRun, { id }: { id: number }): void {
    const pageStepManagerArr = run.state.pageStepManagerArr.map((mark) =>
      mark.id === id ? { id, visible: true } : mark,
    );
    run.update({ pageStep: id, pageStepManagerArr });
  }

  static onTouchItem(page: WizardPage, step: { id: PageStep }): void {
    CaseStepAction.pageStepManager(page.run, step);
    page.setState({ showPreLoading: false });
    // `navigate` would return to the step of an earlier run.
    page.props.navigation.push(stepRoutes[step.id]);
  }

  /** Goes on from a scheme whose rooms are settled. */
  static preStepToSecond(page: WizardPage, caseRowData: CaseEntry | null): Promise<void> {
    const { state, update } = page.run;
    WizardCacheUtil.remove(page.run, PRICE_KEY);
    update({
      caseRowData,
      suitId: caseRowData?.programListModel?.programId ?? state.suitId,
      contractAmount_step4: state.price_discount_case,
    });
    return advance(page, CaseWizardState.page_space_collocation);
  }

  static stepToUpgrade = (page: WizardPage): Promise<void> =>
    advance(page, CaseWizardState.page_select_furni);

  static onFooterClickCallBack(page: WizardPage, { buildingId, customerHouseId }: CaseListParams): void {
    page.props.navigation.push('SpaceListPage', {
      houseProJectId: buildingId ?? undefined,
      customerHouseId: customerHouseId ?? undefined,
    });
  }
}
