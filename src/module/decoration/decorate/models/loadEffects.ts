import { Message, PageIndicatorStatus, Toast } from 'dovra-design';
import { newestOnly } from '@/component/load/newestOnly';
import { type Envelope, FunNativeUtils, type Id, payloadOf, sameId } from '@/services';
import { TrackingApi } from '@/services/tracking';
import { HttpDecorateApi } from '../api/HttpDecorateApi';
import '../../appModel';
import { isStaffApp } from '@/services/session/isStaffApp';
import type { Dispatch, RootState } from '../../store';
import { solutionCalls as calls } from '../api/solutionCalls';
import { SolutionType } from '../DecorateConst';
import { mapSpaceDesignListBySolutionData } from '../draft/applyVersion';
import { mapSpaceDesignListToSoftHardArr, mergeHardAndSoftSkuList } from '../draft/productList';
import { filterSpaceDesignList, filterSpaceDesignListFromSolutionDetail } from '../SolutionApi';
import type { OrderedDesign, Solution, Space } from '../types';
import { listVersions } from './listVersions';
import { initialState } from './solutionDetailState';

export interface SolutionIds {
  programId?: Id;
  orderId?: Id;
  versionId?: Id | null;
}

const { SUCCESS, BUSSINESS_ERROR } = PageIndicatorStatus;
const onSale = 4;

const detailBody = ({ programId, orderId, versionId }: SolutionIds) => ({
  solutionId: programId,
  orderNum: orderId,
  ...(versionId ? { solutionVersionId: String(versionId) } : {}),
});

/** These requests carry the solution's id as the version. */
const firstVersionBody = (ids: SolutionIds) => ({ ...detailBody(ids), solutionVersionId: ids.programId });

const isLoggedIn = () =>
  new Promise<boolean>((resolve) => FunNativeUtils.fetchToken((token) => resolve(Boolean(token))));

function trackView(programId: Id | undefined, solution: Solution, isSigned: boolean): void {
  TrackingApi.trackViewScreen('设计方案详情页', {
    programId,
    program_version: `v${solution.firstVersionNum}.${solution.secondVersionNum}`,
    is_sign: isSigned,
    is_replace: !isSigned,
  });
}

/** The effects of `solutionDetailModel` that send requests. A response writes nothing once a newer load has begun. */
export function loadEffects(dispatch: Dispatch, getState: () => RootState) {
  const model = () => dispatch.solutionDetailModel;
  const state = () => getState().solutionDetailModel;

  // The stage and the rights are asked beside the design, before or after it, so each counts its own requests.
  const requests = { design: newestOnly(), stage: newestOnly(), rights: newestOnly() };
  const caseToasts = newestOnly();

  /** Undefined for a failure, and for a response that came too late. */
  async function current<Payload>(isNewest: () => boolean, pending: Promise<Envelope<Payload>>) {
    const payload = payloadOf(await pending);
    return isNewest() ? payload : undefined;
  }

  function showSpaces(spaces: Space[]): void {
    model().merge({ spaceDesignList: spaces, productData: mapSpaceDesignListToSoftHardArr(spaces) });
    model().constructDraftFromSolutionAndSpaceDesignList();
  }

  /** With the one on show, which the list may still lack after its save. Undefined when they can't be read. */
  async function versionIds(solution: Solution, orderId?: Id): Promise<string[] | undefined> {
    if (!orderId || !(await isLoggedIn())) return undefined;
    const versions = await listVersions(orderId, solution).catch(() => undefined);
    return versions && [solution, ...versions].map(({ solutionVersionId }) => String(solutionVersionId));
  }

  function showSolution(solution: Solution, orderId?: Id): void {
    model().setImageToSelectionPage({ solutionData: solution });
    model().merge({
      solutionData: solution,
      tenantId: solution.tenantId ?? null,
      hasSet: !!solution.hasSet,
      solutionDesignIdeaHidden: !!solution.solutionDesignIdea,
      isLatestVersion: !!solution.isLatestMinorVersion,
      origin: { versionId: solution.solutionVersionId, versionIds: versionIds(solution, orderId) },
    });
    model().setSolutionVersionId(solution.solutionVersionId);
    model().querySpaceDesignListByNoDraft({ spaceDesignList: solution.spaceDesignList });
    const bottom = [{ title: '我知道了', onPress: () => model().closePublicAlert() }];
    model().merge({
      indicator: { status: SUCCESS },
      showLoading: false,
      publicAlertInfo:
        solution.solutionStatus === onSale
          ? initialState.publicAlertInfo
          : { visible: true, title: '该设计方案已下架', bottom },
    });
  }

  function showOrder(orderData: OrderedDesign, solution: Solution): void {
    model().merge({ orderData, orderTotalPrice: orderData.totalPrice ?? 0 });
    showSpaces(mapSpaceDesignListBySolutionData(orderData.spaceDesignList, solution));
  }

  async function loadStatusInfo(ids: SolutionIds, { apartmentId }: Solution): Promise<void> {
    // The service has chosen the version, and what a save has told of the one before is over.
    if (!ids.versionId) model().setSolutionInfoData(null);
    if (!ids.orderId || !ids.versionId || !ids.programId || isStaffApp(getState().appModel.appInfo)) return;
    const isNewest = requests.design.follow();
    if (!(await isLoggedIn())) return;
    const info = await current(isNewest, calls.querySolutionStatusInfo({ apartmentId, ...detailBody(ids) }));
    if (info) model().setSolutionInfoData(info);
  }

  function loadSpaces(solutionId: Id | undefined, spaceIdList: Id[]) {
    return current(
      requests.design.follow(),
      HttpDecorateApi.querySpaceDesignList.send({ spaceIdList, solutionId }),
    );
  }

  const roomIds = (solution: Solution | null) =>
    state().dataType === SolutionType.solution
      ? filterSpaceDesignListFromSolutionDetail(solution)
      : filterSpaceDesignList(state().draftData?.draftContent);

  return {
    /** Also drops the responses that are still under way, and the loading toast that may wait for one. */
    clearData(): void {
      for (const each of Object.values(requests)) each.begin();
      Toast.stop();
      model().merge(initialState);
    },

    /** A failure leaves the design on show as it is. Resolves with false then. */
    async queryDataForSolution({
      errorCallback,
      ...ids
    }: SolutionIds & { errorCallback?(envelope: Envelope): void }): Promise<boolean> {
      const isNewest = requests.design.begin();
      const envelope = await calls.querySolutionDetail(
        state().experienceVirtual ? { experienceVirtual: true } : detailBody(ids),
      );
      const solution = payloadOf(envelope);
      if (!isNewest()) {
        Toast.stop();
      } else if (solution) {
        loadStatusInfo(ids, solution);
        showSolution(solution, ids.orderId);
        trackView(ids.programId, solution, false);
        Message.sendMessage('MyPlanRecordRefreshButNoScrollToTop', {});
      } else {
        Toast.stop();
        if (!state().solutionData) model().setIndicator(BUSSINESS_ERROR);
        errorCallback?.(envelope);
        return false;
      }
      return true;
    },

    querySpaceDesignListByNoDraft({ spaceDesignList }: { spaceDesignList?: Space[] | null }): void {
      Toast.stop();
      const spaces = mapSpaceDesignListBySolutionData(spaceDesignList, state().solutionData);
      model().merge({ spaceDesignListTotalData: { spaceDesignList: spaces }, cacheSpaceData: spaces });
      showSpaces(spaces);
    },

    /** Resolves with false when what was ordered could not be loaded. */
    async requestOrder(ids: SolutionIds): Promise<boolean> {
      const isNewest = requests.design.begin();
      const solution = await current(isNewest, calls.querySolutionDetail(detailBody(ids)));
      if (!solution) {
        Toast.stop();
        if (isNewest()) model().setIndicator(BUSSINESS_ERROR);
        return true;
      }
      // Another version of the same solution has the same rooms, and its pictures would win over the order's.
      dispatch.decorateModel.setSpaceImages(new Map());
      model().setSolutionVersionId(ids.versionId);
      model().merge({
        indicator: { status: SUCCESS },
        solutionDesignIdeaHidden: !!solution.solutionDesignIdea,
        solutionData: solution,
        showLoading: false,
      });
      model().calculateHardSoftNum();
      trackView(ids.programId, solution, true);
      Toast.loading();
      const isLoaded = await model().loadOrdered(ids);
      Toast.stop();
      return isLoaded;
    },

    /** What was ordered of the solution that is shown. Resolves with false when it failed. */
    async loadOrdered({ orderId: orderNum }: SolutionIds): Promise<boolean> {
      const isNewest = requests.design.follow();
      const order = await current(isNewest, calls.queryFamilyOrderList({ orderNum }));
      const { solutionData } = state();
      if (!order || !solutionData) return !isNewest();
      showOrder(order, solutionData);
      // Once the work has begun, the bar offers the selection detail only with this draft.
      model().setOrderDraft(state().draftData?.draftContent ?? null);
      return true;
    },

    async requestSolutionData(ids: SolutionIds): Promise<void> {
      const solutionData = await current(
        requests.design.begin(),
        calls.querySolutionDetail(firstVersionBody(ids)),
      );
      if (!solutionData) return;
      model().merge({ solutionData, origin: undefined, showLoading: false });
      model().calculateHardSoftNum();
      model().compareDraftImagesWithSolution(state().solutionData);
    },

    async queryFamilyOrderList(orderId: Id): Promise<void> {
      const orderData = await current(requests.design.follow(), calls.queryFamilyOrderList({ orderId }));
      if (!orderData) return;
      model().setOrderData(orderData);
      showSpaces(orderData.spaceDesignList ?? []);
    },

    async querySpaceDesignList(solutionId?: Id): Promise<void> {
      const ids = roomIds(state().solutionData);
      const designs = ids.length ? await loadSpaces(solutionId, ids) : undefined;
      if (!designs) return;
      const spaces = designs.spaceDesignList ?? [];
      model().merge({ productData: mapSpaceDesignListToSoftHardArr(spaces), cacheSpaceData: spaces });
    },

    /**
     * Keeps the held case while it loads, but never beside another case's rooms or after that one's failure. Resolves
     * with false when it failed.
     */
    async queryDataForSolutionForWeb({ programId }: SolutionIds): Promise<boolean> {
      const isNewest = requests.design.begin();
      const ownsToast = caseToasts.begin();
      Toast.loading();
      const solutionData = await current(
        isNewest,
        calls.queryProgramDetailNew(firstVersionBody({ programId })),
      );
      const holdsOtherCase = !sameId(state().solutionData?.solutionId, programId);
      if (isNewest() && holdsOtherCase)
        model().merge({ solutionData: null, productData: [], spaceDesignList: [] });
      let isWhole = false;
      if (solutionData) {
        model().setSolutionData(solutionData);
        isWhole = await model().querySpaceDesignListByNoDraftForWeb({ programId, solutionData });
      }
      if (ownsToast()) Toast.stop();
      return isWhole || !isNewest();
    },

    /** Resolves with false without the rooms. */
    async querySpaceDesignListByNoDraftForWeb({
      programId,
      solutionData,
    }: SolutionIds & { solutionData: Solution }): Promise<boolean> {
      const designs = await loadSpaces(programId, filterSpaceDesignListFromSolutionDetail(solutionData));
      if (!designs) return false;
      const spaces = designs.spaceDesignList ?? [];
      const productData = mergeHardAndSoftSkuList(mapSpaceDesignListToSoftHardArr(spaces), spaces);
      model().merge({ productData, spaceDesignList: spaces, cacheSpaceData: spaces });
      return true;
    },

    /** Resolves with false when it failed. */
    async queryDataForOffLineSolution(orderNum: Id): Promise<boolean> {
      const isNewest = requests.design.begin();
      const record = await current(isNewest, calls.querySolutionDetail({ orderNum }));
      if (record) model().setOfflineSolutionData(record);
      else if (isNewest()) model().setIndicator(BUSSINESS_ERROR);
      return record !== undefined || !isNewest();
    },

    /** Resolves with false when the stage could not be loaded. */
    async queryOrderSolutionInfo(ids: SolutionIds): Promise<boolean> {
      const isNewest = requests.stage.begin();
      if (!ids.orderId || !(await isLoggedIn())) return true;
      const stage = await current(isNewest, calls.queryOrderSolutionInfo(firstVersionBody(ids)));
      if (!stage) return !isNewest();
      model().setOrderStatus(stage);
      if (state().indicator.status !== BUSSINESS_ERROR) model().setIndicator(SUCCESS);
      return true;
    },

    /** Resolves with false when the rights could not be loaded. */
    async queryRightsInfoByOrderId(orderId?: Id): Promise<boolean> {
      const isNewest = requests.rights.begin();
      if (!orderId || !(await isLoggedIn())) return true;
      const rights = await current(isNewest, calls.queryRightsInfoByOrderId({ orderId }));
      if (rights) model().setRightsData(rights);
      return rights !== undefined || !isNewest();
    },

    async openSolution({ solutionId, versionId }: { solutionId?: Id; versionId?: Id | null }): Promise<void> {
      if (await isLoggedIn()) calls.openSolution({ solutionId, solutionVersionId: versionId ?? undefined });
    },

    async queryOnceReplaceOrNot(body: Parameters<typeof calls.queryOnceReplaceOrNot>[0]): Promise<void> {
      const isOffered = await current(requests.design.follow(), calls.queryOnceReplaceOrNot(body));
      if (isOffered) model().setOnceReplaceOrNot(isOffered);
    },

    setImageToSelectionPage({ solutionData }: { solutionData: Solution }): void {
      const rooms = (solutionData.roomList ?? []).map(
        ({ roomId, roomPicListNew }) =>
          [String(roomId), { pictureList: roomPicListNew?.flatMap(({ url }) => url ?? []) }] as const,
      );
      dispatch.decorateModel.setSpaceImages(new Map(rooms));
    },
  };
}
