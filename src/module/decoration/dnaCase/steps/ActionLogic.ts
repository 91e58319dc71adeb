import { BackController } from '@/component/BackController';
import { amount } from '@/component/common/money/amount';
import { leavePage } from '@/component/leavePage';
import { CaseWizardCache, PRICE_KEY, WizardCacheUtil } from '../CaseWizardCache';
import { CaseWizardState, type WizardRun } from '../CaseWizardState';
import type { Scheme, SchemeDetail } from '../types';
import type { CaseListParams } from './CaseStepAction';
import { toChosenCase } from './chosenCase';
import { clearedOnBack, previousStep } from './stepMachine';
import type { WizardPage } from './WizardPage';

function routerDataBackManager(run: WizardRun): void {
  const { pageStep } = run.state;
  if (pageStep === CaseWizardState.page_dna_case_list) WizardCacheUtil.remove(run, PRICE_KEY);
  if (pageStep === CaseWizardState.page_select_furni) CaseWizardCache.removeUpdatePatchInfo(run);
  run.update(clearedOnBack(pageStep, run.state));
}

export class ActionLogic {
  /** Drops what the current step chose, and goes back one page. */
  static pageStep(page: WizardPage): void {
    if (!page.scope.isOpen) return;
    const { navigation } = page.props;
    routerDataBackManager(page.run);
    const { state, update } = page.run;
    const pageStep = previousStep(state.pageStep, state.pageStepManagerArr);
    if (pageStep) {
      page.setState({ showPopUpWindow: false });
      update({ pageStep });
    }
    const params: CaseListParams | undefined = navigation.state.params;
    if (pageStep || params?.isFromWholeOrderPage) leavePage(navigation, { to: 'pop' });
    else BackController.backNative();
  }

  static isCanSelectCase = (state: { isHideSelectCase?: boolean; isSelectLimit?: boolean }): boolean =>
    !state.isHideSelectCase && !state.isSelectLimit;

  static redirectDNACaseDetail(page: WizardPage, scheme: Scheme): void {
    const { name, programId, orderId } = scheme;
    const { orderType, customerHouseId, isCanSelect } = page.run.state;
    const params = {
      programId,
      orderId,
      isCanSelect,
      isFromDnaList: true,
      caseConfirmPassProps: { name, programId, selectedCaseModel: scheme, orderType, customerHouseId },
    };
    page.props.navigation.navigate('OptDNACaseDetailPage', params);
  }

  static replaceToDNACaseList(
    page: WizardPage,
    { buildingId, customerHouseId, orderId }: CaseListParams,
    detail: SchemeDetail,
  ): void {
    page.props.navigation.navigate('DNACaseList', {
      buildingId,
      customerHouseId,
      orderId,
      backProp: false,
      byReplace: true,
      caseModelInSelect: toChosenCase(detail, () => ''),
    });
  }

  static getCommitBannerImages({ state }: WizardRun): { id: string; url: string }[] {
    const scheme = state.selectCase?.programListModel;
    const urls =
      state.orderType === CaseWizardState.ORDER_SPACE
        ? scheme && [scheme.headImgUrl ?? '']
        : scheme?.allImages;
    return (urls ?? []).map((url) => ({ id: '', url }));
  }

  static showPrice = (value?: number | null): string =>
    amount(value, { decimals: 2, padsWhole: true, sign: 'nonZero', unit: '元', zero: '0元' });
}
