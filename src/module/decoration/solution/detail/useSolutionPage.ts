import { host, phoneOS } from '@kelvra/platform';
import { Message, Toast } from 'dovra-design';
import { type Navigation, NavigatorStack, type ScreenProps } from 'pre_box';
import { useLayoutEffect, useState } from 'react';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { newestOnly } from '@/component/load/newestOnly';
import { type PageScope, usePageScope } from '@/component/page';
import { FunNativeUtils, type Id, sameId } from '@/services';
import { hearMessages } from '@/services/bus/hearMessages';
import { RouteStackHelper } from '@/shell/RouteStackHelper';
import type { SolutionType } from '../../decorate/DecorateConst';
import { closeSolution } from '../../decorate/SolutionApi';
import type { Solution } from '../../decorate/types';
import '../../appModel';
import { store } from '../../store';
import { isOn, type SolutionDetailParams } from '../SolutionDetailParams';
import { isInStaffApp, solutionModel, solutionState } from '../solutionStore';
import { loadSolution, type PageKind, resetSolution } from './loadSolution';

/** Lowest first. They share one model, so only the last one loads into it and obeys the bus. */
const openPages: SolutionPage[] = [];

/** Which design a detail page stands for, and its turn at the shared model. */
export class SolutionPage {
  /** The version that the page was opened for, or the one last saved from it. */
  versionId?: Id;
  readonly isExperience: boolean;
  /** Kept, because a page above this one changes the model's. */
  private readonly dataType: SolutionType;
  private readonly loads = newestOnly();
  private isSelfbackSoluton = false;

  constructor(
    readonly kind: PageKind,
    readonly params: SolutionDetailParams,
    readonly navigation: Navigation<SolutionDetailParams>,
    readonly scope: PageScope,
  ) {
    this.versionId = params.solutionVersionId;
    this.isExperience = isOn(params.experienceVirtual);
    this.dataType = params.dataType ?? solutionState().dataType;
  }

  get isOnTop(): boolean {
    return openPages.at(-1) === this;
  }

  /** Whether the model holds a version that another page has put there. */
  showsOtherVersion(solution: Solution | null): boolean {
    const isStacked = this.params.isFromSelf || this.isSelfbackSoluton;
    return !!isStacked && !!this.versionId && !sameId(this.versionId, solution?.solutionVersionId);
  }

  /** Returns the cleanup for the page's removal. */
  mount(): () => void {
    openPages.push(this);
    host.NativeUtil?.gesturesEnabled?.(false);
    const subscription = hearMessages({
      SOLUTION_DETAIL_INFO_PAGE_BACK: () => {
        if (!this.isOnTop) return;
        this.isSelfbackSoluton = true;
        this.loadData();
      },
      refreshSolutionDetail: ({ solutionVersionId }) => this.isOnTop && this.refresh(solutionVersionId),
      ACTION_DECORATION_IS_SOLUTIONDETAIL_PAGE: ({ orderId, solutionId, solutionVersionId }) =>
        this.isOnTop &&
        this.openOther({ dataType: 'solution', orderId, programId: solutionId, solutionVersionId }),
    });
    this.loadData();
    return () => {
      subscription.remove();
      this.signOff();
      // Not before the page has slid out, or it would leave empty.
      if (!openPages.length) solutionModel.clearData();
    };
  }

  loadData = async (): Promise<void> => {
    const isNewest = this.loads.begin();
    const isCurrent = () => isNewest() && this.isOnTop;
    resetSolution();
    await store.dispatch.appModel.loadAppInfo().catch(() => undefined);
    if (!isCurrent()) return;
    const { kind, dataType, isExperience, versionId, params } = this;
    const { programId, orderId } = params;
    await loadSolution({ kind, dataType, isExperience, programId, orderId, versionId }, isCurrent);
  };

  openOther(params: SolutionDetailParams): void {
    this.navigation.push('SolutionDetailPage', { ...params, isFromSelf: true });
  }

  /** The plan guide closes together with the page that it led to. */
  backBtnPress = (): void =>
    this.scope.leave(() => {
      const guide = !this.params.isFromSelf && RouteStackHelper.goBackJumpPage('DecoratePlanGuidePage2');
      this.signOff();
      if (!guide) NavigatorStack.goBack(this.navigation);
      else if (guide === NavigatorStack.currentRoutes()?.[0]?.key) NavigatorStack.goBackHomePage();
      else this.navigation.goBack(guide);
    });

  private async refresh(versionId?: Id): Promise<void> {
    this.versionId = versionId;
    const { programId, orderId } = this.params;
    const cancelToast = this.scope.after(phoneOS() === 'android' ? 1000 : 200, () => Toast.loading());
    await solutionModel.queryDataForSolution({ programId, orderId, versionId });
    cancelToast();
    Toast.stop();
  }

  private signOff(): void {
    if (!openPages.includes(this)) return;
    const wasOnTop = this.isOnTop;
    openPages.splice(openPages.indexOf(this), 1);
    const { programId: solutionId } = this.params;
    if (solutionId && (this.kind === 'progress' || !isInStaffApp()))
      FunNativeUtils.fetchToken((token) => token && closeSolution({ solutionId }));
    if (!openPages.length) host.NativeUtil?.gesturesEnabled?.(true);
    else if (wasOnTop) Message.sendMessage('SOLUTION_DETAIL_INFO_PAGE_BACK', {});
  }
}

export function useSolutionPage(props: ScreenProps<SolutionDetailParams>, kind: PageKind): SolutionPage {
  const scope = usePageScope();
  const [page] = useState(
    () => new SolutionPage(kind, AppUtils.getParams({ props }), props.navigation, scope),
  );
  useLayoutEffect(() => page.mount(), [page]);
  return page;
}
