import { Toast } from 'dovra-design';
import { ToastCore } from 'dovra-design/core';
import { MathUtils } from '@/component/common/money/MathUtils';
import { failureStatus } from '@/component/load';
import { newestOnly } from '@/component/load/newestOnly';
import { coverTime } from '@/component/page/PageScope';
import { ask, failText, type Id, ServiceError, sameId } from '@/services';
import { solutionCalls } from '../../decorate/api/solutionCalls';
import { basePrice } from '../../decorate/draft/prices';
import { selectionMapsOf } from '../../decorate/draft/selectionMaps';
import type { Solution, Space } from '../../decorate/types';
import '../../decorate/models';
import type { Dispatch, RootState } from '../../store';
import { chooseScheme, combinationOf, type PackageChoice, upgradeRoomOf } from '../packages/combinations';
import type { SampleSolution } from '../packages/packageSolutionTable';
import type { VisualSpace } from '../types';
import { firstTab, getDefaultSoftPrice, settled, setupDualImageMap, visualSpaces } from './spaces';
import { initialState, noChanges, type VisualState } from './visualState';

const bossSolutionIds = [121720, 20769, 20774];

export interface VisitParams {
  orderId?: Id;
  solutionId?: Id;
  /** Read only by a link: the visit's models know which version is on show. */
  solutionVersionId?: Id;
}

/** The effects that bring a solution into the model: an owner's, the demonstration's or that of some packages. */
export function loadEffects(dispatch: Dispatch, getState: () => RootState) {
  const model = () => dispatch.visualSelectModel;
  const state = () => getState().visualSelectModel;
  const shown = () => getState().solutionDetailModel;
  const loads = newestOnly();

  function install(designs: Space[], spaces: VisualSpace[], fields: Partial<VisualState>): void {
    const lists = { designs, spaceDesignList: spaces, defaultSpaceDesignList: spaces };
    const dualSightImageMap = setupDualImageMap(designs);
    model().merge(settled({ ...state(), ...noChanges, ...lists, dualSightImageMap, ...fields }));
    model().spaceTabClick(firstTab(spaces));
  }

  function installSample(solution: Solution): void {
    const { solutionId, solutionName = '', solutionTotalSalePrice = 0 } = solution;
    const designs = solution.spaceDesignList ?? [];
    const defaultSoftPrice = Math.round(getDefaultSoftPrice(designs));
    install(designs, visualSpaces(designs, solution), {
      draft: null,
      solutionId,
      solutionName,
      solutionGlobalViewURL: solution.solutionGlobalViewURL ?? null,
      basePrice: solutionTotalSalePrice,
      defaultSoftPrice,
      defaultHardPrice: MathUtils.minus(solutionTotalSalePrice, defaultSoftPrice),
    });
  }

  async function loadExperience(isNewest: () => boolean) {
    const envelope = await solutionCalls.querySolutionDetail({ experienceVirtual: true });
    const demo = envelope.code === 1 ? envelope.obj : undefined;
    if (!isNewest()) return;
    const { draftData, solutionData, spaceDesignList: designs } = shown();
    if (draftData && designs) {
      install(designs, visualSpaces(designs, { solutionGraphicDesignUrl: demo?.solutionGraphicDesignUrl }), {
        solutionId: solutionData?.solutionId,
        solutionName: solutionData?.solutionName ?? '',
        basePrice: draftData.draftContent.totalPrice || (demo?.solutionTotalSalePrice ?? 0),
      });
    } else if (demo) installSample(demo);
    else throw new ServiceError(envelope, failText(envelope));
  }

  async function loadOwn(
    { orderId, solutionId, solutionVersionId: versionId }: VisitParams,
    isNewest: () => boolean,
  ) {
    // Only a link comes without the solution's own page below.
    if (!shown().solutionData && solutionId)
      await dispatch.solutionDetailModel.queryDataForSolution({ programId: solutionId, orderId, versionId });
    if (!isNewest()) return;
    const { solutionData: solution, spaceDesignList: designs, origin } = shown();
    if (!solution || !designs) throw new Error('No solution is on show');
    if (!shown().draftData) dispatch.solutionDetailModel.constructDraftFromSolutionAndSpaceDesignList();
    const draft = shown().draftData?.draftContent ?? {};
    const maps = selectionMapsOf(draft);
    install(designs, visualSpaces(designs, solution, maps), {
      draft,
      origin,
      maps,
      savedMaps: maps,
      basePrice: basePrice(draft),
      solutionId: solution.solutionId,
      bossWhiteList: bossSolutionIds.some((id) => sameId(id, solution.solutionId)),
    });
  }

  function tabAfterSwitch({ tabTitle, tabIndex }: VisualState, spaces: Space[]): number {
    const named = spaces.findIndex(
      ({ spaceUsageName: name }) =>
        !!tabTitle && !!name && (name.includes(tabTitle) || tabTitle.includes(name)),
    );
    if (named >= 0) return named;
    return tabIndex < 2 || tabIndex >= spaces.length ? firstTab(spaces) : tabIndex;
  }

  /** The changes are part of the new solution: a failure leaves the one on show with its packages. */
  async function reload(ids: SampleSolution, changes: Partial<VisualState> = {}): Promise<void> {
    const isNewest = loads.begin();
    Toast.loading();
    // What is chosen meanwhile would go with the old solution.
    const isCovered = state().spaceDesignList.length > 0;
    if (isCovered) ToastCore.Cover();
    const limit = isCovered ? setTimeout(ToastCore.Uncover, coverTime) : undefined;
    model().merge({ failure: undefined, showChoosePop: false, showPricePop: false });
    const answer = await ask(solutionCalls.querySolutionDetail, ids).then(
      (solution) => ({ solution }),
      (error) => ({ error }),
    );
    clearTimeout(limit);
    if (!isNewest()) return;
    Toast.stop();
    if (isCovered) ToastCore.Uncover();
    if ('error' in answer) {
      Toast.info(failText(answer.error));
      model().merge(
        isCovered ? { schemeIds: {}, ...state().shownPackages } : { failure: failureStatus(answer.error) },
      );
      return;
    }
    const before = { ...state(), ...changes };
    model().merge(changes);
    installSample(answer.solution);
    const { schemeIds, hardMode, spaceDesignList } = state();
    model().merge({ shownPackages: { schemeIds, hardMode } });
    model().spaceTabClick(tabAfterSwitch(before, spaceDesignList));
  }

  return {
    clearModel(): void {
      loads.begin();
      model().merge({ ...initialState, solutionId: undefined, shownPackages: undefined });
    },

    /** Rejects when the solution can't be loaded. */
    async querySpaceDesignList(params: VisitParams): Promise<void> {
      const isNewest = loads.begin();
      model().merge({ failure: undefined });
      try {
        await (shown().experienceVirtual ? loadExperience(isNewest) : loadOwn(params, isNewest));
      } catch (error) {
        if (isNewest()) model().merge({ failure: failureStatus(error) });
        throw error;
      }
    },

    reloadSolution: (ids: SampleSolution): Promise<void> => reload(ids),

    saveSchemeIdsByPackages(choice: PackageChoice): void {
      const schemeIds = chooseScheme(state().schemeIds, choice);
      if (schemeIds) model().merge({ schemeIds });
      else Toast.info('您还未选择软装套餐');
    },

    calculateSolutionId(callback: (found: boolean) => void): void {
      const { schemeIds } = state();
      const ids = combinationOf(schemeIds, true);
      // The page that opens is the one that loads.
      callback(!!ids);
      if (ids) void reload(ids, { hardMode: !schemeIds.softBase, tabTitle: upgradeRoomOf(schemeIds) });
    },

    solutionHardSoftChange(withSoft: boolean): void {
      const ids = combinationOf(state().schemeIds, withSoft);
      if (ids) void reload(ids, { hardMode: !withSoft, tabTitle: '' });
    },
  };
}
