import { leavePage } from '@/component/leavePage';
import { paramsOf } from '@/component/page/paramsOf';
import '../../decorate/models';
import { phoneOS } from '@kelvra/platform';
import { Message, Toast } from 'dovra-design';
import { type Navigation, NavigatorStack, type ScreenProps } from 'pre_box';
import { useLayoutEffect, useState } from 'react';
import { newestOnly } from '@/component/load/newestOnly';
import { type PageScope, useOnReturn, usePageScope } from '@/component/page';
import { pagePart } from '@/component/page/pagePart';
import { FunNativeUtils, type Id, sameId } from '@/services';
import { hearMessages } from '@/services/bus/hearMessages';
import { SolutionType } from '../../decorate/DecorateConst';
import { closeSolution } from '../../decorate/SolutionApi';
import '../../appModel';
import { store, useVisitStore, type VisitStore } from '../../store';
import { isOn, type SolutionDetailParams } from '../SolutionDetailParams';
import { isInStaffApp } from '../solutionStore';
import { loadSolution, type PageKind, resetSolution } from './loadSolution';

/** Which design a detail page stands for, and its visit's models. */
export class SolutionPage {
  /** The version that the page was opened for, or the one last saved from it. */
  versionId?: Id;
  readonly isExperience: boolean;
  readonly stage = pagePart(() => this.model.queryOrderSolutionInfo(this.params));
  readonly rights = pagePart(() => this.model.queryRightsInfoByOrderId(this.params.orderId));
  /** With the solution itself, unless that is there. */
  readonly ordered = pagePart(() => {
    const { programId, orderId } = this.params;
    const ids = { programId, orderId, versionId: this.versionId };
    return this.state.solutionData ? this.model.loadOrdered(ids) : this.model.requestOrder(ids);
  });
  /** The design itself, again. */
  readonly record = pagePart(() => {
    const { programId, orderId } = this.params;
    return this.model.queryDataForSolution({ programId, orderId, versionId: this.versionId });
  });
  /** What is shown may have changed elsewhere: another version is the latest, or another design was signed. */
  private isOutdated = false;
  private readonly loads = newestOnly();
  private hasSignedOff = false;

  constructor(
    readonly kind: PageKind,
    readonly params: SolutionDetailParams,
    readonly navigation: Navigation<SolutionDetailParams>,
    readonly scope: PageScope,
    readonly visit: VisitStore,
  ) {
    this.versionId = params.solutionVersionId;
    this.isExperience = isOn(params.experienceVirtual);
  }

  get model() {
    return this.visit.dispatch.solutionDetailModel;
  }

  get state() {
    return this.visit.getState().solutionDetailModel;
  }

  /** Whether this page, or one that it opened, is in front. */
  get isInFront(): boolean {
    return store.current() === this.visit;
  }

  /** Returns the cleanup for the page's removal. */
  mount(): () => void {
    const subscription = hearMessages({
      refreshSolutionDetail: ({ solutionVersionId }) => {
        if (this.showsVersion(solutionVersionId)) void this.refresh(solutionVersionId);
        else this.isOutdated = true;
      },
      ACTION_DECORATION_IS_SOLUTIONDETAIL_PAGE: ({ orderId, solutionId, solutionVersionId }) =>
        this.isInFront &&
        this.openOther({ dataType: 'solution', orderId, programId: solutionId, solutionVersionId }),
      // The design above may have been signed, which changes what this one offers.
      SOLUTION_DETAIL_INFO_PAGE_BACK: () => {
        if (this.hasSignedOff) return;
        this.isOutdated = true;
        if (this.scope.isInFront) void this.renewOutdated();
      },
    });
    this.loadData();
    return () => {
      subscription.remove();
      this.signOff();
      this.model.clearData();
    };
  }

  loadData = async (): Promise<void> => {
    const isNewest = this.loads.begin();
    const isCurrent = () => isNewest() && this.scope.isOpen;
    resetSolution(this.model);
    await this.visit.dispatch.appModel.loadAppInfo().catch(() => undefined);
    if (isCurrent()) await loadSolution(this, isCurrent);
  };

  /** Saving puts the new version into the visit's models before it announces it to all pages. */
  showsVersion(versionId?: Id): boolean {
    return sameId(versionId, this.state.solutionVersionId);
  }

  /** The order may have been paid or signed meanwhile. A page that is loading asks for the stage itself. */
  loadStage = async (): Promise<unknown> =>
    (!this.state.orderStatus && !this.stage.failure()) || this.stage.load();

  /** A page that is loading, or shows what was ordered, has its record anyway. */
  renewOutdated = async (): Promise<unknown> => {
    const { dataType = SolutionType.solution } = this.params;
    const isDue = this.isOutdated && this.state.solutionData && dataType === SolutionType.solution;
    this.isOutdated = false;
    return !isDue || this.refresh(this.versionId);
  };

  /** What the person may use, asked for again if it is missing. */
  needRights = async () => {
    if (!this.state.rightsData) await this.rights.load();
    return this.state.rightsData;
  };

  openOther(params: SolutionDetailParams): void {
    this.navigation.push('SolutionDetailPage', { ...params, isFromSelf: true });
  }

  /** The plan guide closes together with the page that it led to. */
  backBtnPress = (): void =>
    this.scope.leave(() => {
      const routes = NavigatorStack.currentRoutes() ?? [];
      const below = routes.findIndex(({ key }) => key === this.navigation.state.key) - 1;
      const isFromGuide = !this.params.isFromSelf && routes[below]?.routeName === 'DecoratePlanGuidePage2';
      this.signOff();
      if (!isFromGuide) leavePage(this.navigation, { to: 'pop' });
      else if (below === 0) NavigatorStack.goBackHomePage();
      else this.navigation.goBack(routes[below].key);
    });

  private async refresh(versionId?: Id): Promise<unknown> {
    this.versionId = versionId;
    const cancelToast = this.scope.after(phoneOS() === 'android' ? 1000 : 200, () => Toast.loading());
    const isLoaded = await this.record.load();
    cancelToast();
    Toast.stop();
    return isLoaded;
  }

  private signOff(): void {
    if (this.hasSignedOff) return;
    this.hasSignedOff = true;
    const { programId: solutionId, isFromSelf } = this.params;
    if (solutionId && (this.kind === 'progress' || !isInStaffApp()))
      FunNativeUtils.fetchToken((token) => token && closeSolution({ solutionId }));
    if (isFromSelf) Message.sendMessage('SOLUTION_DETAIL_INFO_PAGE_BACK', {});
  }
}

export function useSolutionPage(props: ScreenProps<SolutionDetailParams>, kind: PageKind): SolutionPage {
  const scope = usePageScope();
  const visit = useVisitStore();
  const [page] = useState(() => new SolutionPage(kind, paramsOf(props), props.navigation, scope, visit));
  useLayoutEffect(() => page.mount(), [page]);
  useLayoutEffect(() => {
    const ends = [
      scope.keepFresh(page.loadStage, page.stage.failure),
      // The page that saved may lie in another root, whose end is no return.
      scope.keepFresh(page.renewOutdated),
      scope.keepWhole(page.rights),
      scope.keepWhole(page.ordered),
      scope.keepWhole(page.record),
    ];
    return () => ends.forEach((end) => void end());
  }, [page, scope]);
  useOnReturn(props.navigation, () => {
    void page.loadStage();
    void page.renewOutdated();
  });
  return page;
}
