/*
 * Loads plans, drafts and signing data and writes the answers into the state of the page that
 * asks. The plan list takes two steps: the user's houses are queried, one is chosen, and its plans
 * are loaded. Simple queries share `load`, which ignores failures and outdated answers, while the
 * signing calls share `signing`, which ends the overlay and reports failures. Operations that
 * change plans also refresh the home page, and some tell the plan record list through a message.
 */
import { Message, PageIndicatorStatus, type PageState, Toast } from 'dovra-design';
import { sum } from '@/component/common/money/sum';
import type { ChangingPage } from '@/component/page/ChangingPage';
import { type Envelope, failText, type HouseInfo, type Id, type ServiceCall, sameId } from '@/services';
import { refreshHome } from '@/services/host/refreshHome';
import { newestOf } from './actions/newestOf';
import { showFailure } from './actions/showFailure';
import { type DeleteDraftBody, DraftService } from './api/DraftService';
import { spacesOf } from './draft/spaces';
import type { DraftData, DraftSpace, OrderRights, PlanEntry, PlanList, SignResult } from './types';

export interface PlanListParams {
  houseInfo?: Partial<Pick<HouseInfo, 'orderId' | 'houseTypeId'>> | null;
  orderId?: Id;
}

/**
 * The omitted fields reach the state under other names or in another form, which `planListFields`
 * works out.
 */
export interface PlanListState
  extends Omit<PlanList, 'solutionEffectInfoList' | 'totalRecords' | 'signRecords' | 'preConfirmed'> {
  /**
   * `queryUserHouseList` reads the order from here and writes the chosen house back, so a later
   * reload can pass these params on to `queryDraftList`.
   */
  params: PlanListParams;
  queryType?: number;
  houseInfo?: PlanListParams['houseInfo'];
  data: PlanEntry[];
  totalCount?: number;
  signingNumber?: number;
  /**
   * All records less those being signed: 5 records of which 2 are signing leave 3.
   */
  draftNumber?: number;
  isConfirmed?: boolean;
  isNoHouseList?: boolean;
  /** True until a list has been shown. */
  firstIn: boolean;
  showLoading: boolean;
  refreshing: boolean;
  indicator: PageState;
}

type PlanListPage = ChangingPage<PlanListState>;

/**
 * The part of a page that `signing` needs, kept small so that pages of different states fit.
 */
interface Busy {
  updateLoadingStatus(isLoading: boolean): void;
}

const success = { status: PageIndicatorStatus.SUCCESS };

function refreshHomeAndPlans(): void {
  refreshHome();
  Message.sendMessage('MyPlanRecordRefresh', {});
}

/** A list that is on show stays; a first load ends in the error view. */
function failList(page: PlanListPage, { code }: Envelope): void {
  // Comes before the check of `firstIn`, so that the refresh indicator ends for a list on show as
  // well.
  page.setState({ refreshing: false });
  if (!page.state.firstIn) return;
  const status = code === -1 ? PageIndicatorStatus.NETWORK_ERROR : PageIndicatorStatus.BUSSINESS_ERROR;
  page.setState({ showLoading: false, indicator: { status } });
}

/**
 * Picks the fields by name, so whatever else the service sends stays out of the state. The counts
 * fall back to 0 only when they are undefined, and a missing list becomes an empty one.
 */
function planListFields({
  solutionEffectInfoList,
  totalRecords = 0,
  signRecords = 0,
  preConfirmed,
  ...list
}: PlanList) {
  const { orderStatus, orderSubStatus, isLoan, createOrderType, signEnter, allMoney, unAllMoneyAndUnLocked } =
    list;
  const { neighborProgramNum, bottomFlag, solutionBottomVo, hasPayed, hasTask } = list;
  return {
    orderStatus,
    orderSubStatus,
    isLoan,
    createOrderType,
    signEnter,
    allMoney,
    unAllMoneyAndUnLocked,
    neighborProgramNum,
    bottomFlag,
    solutionBottomVo,
    hasPayed,
    hasTask,
    data: solutionEffectInfoList ?? [],
    totalCount: totalRecords,
    signingNumber: signRecords,
    draftNumber: totalRecords - signRecords,
    isConfirmed: preConfirmed === 1 || orderStatus === 7,
  };
}

/** What went off the shelf or changed its price since the draft was saved. */
function draftSummary({ draftContent }: DraftData) {
  const spaces = spacesOf(draftContent);
  // Each name is followed by a space, the last one too, and no match gives an empty text.
  const names = (has: (space: DraftSpace) => boolean) =>
    spaces
      .filter(has)
      .map((space) => `${space.selected?.spaceUsageName} `)
      .join('');
  const isOffShelf = (space: DraftSpace) => space.selected?.compareStatus === 1;
  // For these spaces `message` carries the amount of the change. A text that is no number counts
  // as 0, so '120' and 'n/a' add up to 120.
  const isRepriced = (space: DraftSpace) => space.selected?.compareStatus === 2;
  return {
    hasSpaceShelves: spaces.some(isOffShelf),
    spaceShelvesName: names(isOffShelf),
    spaceChangePriceName: names(isRepriced),
    spaceChangePrice: sum(spaces.filter(isRepriced).map((space) => Number(space.selected?.message) || 0)),
    spaceSkuShelvesName: names((space) => space.insideSkuStatus === 1),
    spaceSkuChangePriceName: names((space) => space.insideSkuStatus === 3),
  };
}

/**
 * All fields are optional because a query fills either `draftData` or `data`, depending on
 * `compareOnly`.
 */
type DraftInfoState = Partial<ReturnType<typeof draftSummary>> & {
  draftData?: DraftData;
  data?: DraftData;
  drawingData?: DraftSpace[];
  showLoading?: boolean;
  indicator?: PageState;
};

/** Sends a request whose payload becomes state. A failure changes nothing. */
function load<Params, Payload, State>(
  page: ChangingPage<State>,
  call: ServiceCall<Params, Payload> & { path: string },
  params: Params,
  toState: (payload: Payload) => Partial<State>,
): void {
  // Taken before the request goes out and keyed by path, so different queries of one page do not
  // outdate each other.
  const isNewest = newestOf(page, call.path);
  // No failure callback is passed, and an answer without a payload is dropped too.
  call(page, params, ({ obj }) => {
    if (obj && isNewest()) page.setState(toState(obj) as State);
  });
}

/** An operation that ends the loading overlay which its caller began. */
const signing =
  <Params, Payload>(call: ServiceCall<Params, Payload>) =>
  (
    page: Busy,
    body: Params,
    onResult: (payload: Partial<Payload>) => void,
    onFailure: (envelope: Envelope) => void = showFailure,
  ): void => {
    // Ends the overlay before either callback runs, so a callback may begin a new one. A success
    // without a payload hands over an empty object, which is why `onResult` must expect each field
    // to be missing.
    const end = (envelope: Envelope<Payload>) => {
      page.updateLoadingStatus(false);
      if (envelope.code === 1) onResult(envelope.obj ?? {});
      else onFailure(envelope);
    };
    // The same function serves both outcomes, since it tells them apart by the code.
    call(page, body, end, end);
  };

/** The requests about plans, drafts and signing. Each writes its response into the calling page. */
export class SolutionDraftService {
  /** Finds the house of the params' order, else takes the first, and loads its plans. */
  static queryUserHouseList(page: PlanListPage, done?: () => void): void {
    // `queryDraftList` uses the same key, so a plan load started meanwhile outdates this query,
    // and its answer no longer switches the house.
    const isNewest = newestOf(page, 'plans');
    const onSuccess = ({ obj }: Envelope<{ houseList?: HouseInfo[] }>) => {
      if (!isNewest()) return;
      const houses = obj?.houseList ?? [];
      // `sameId` lets the text '10013902' from the route match the number 10013902.
      const houseInfo = houses.find(({ orderId }) => sameId(orderId, page.state.params.orderId)) ?? houses[0];
      if (!houseInfo) {
        // Having no house is a finished load and no error, hence the success indicator. `done` is
        // not called on this path.
        page.setState({
          isNoHouseList: true,
          showLoading: false,
          refreshing: false,
          data: [],
          indicator: success,
        });
        return;
      }
      const params = { ...page.state.params, houseInfo };
      page.setState({ params, houseInfo, isNoHouseList: false });
      // Gets the new params directly, because the state just set may not be readable yet.
      SolutionDraftService.queryDraftList(page, params, done);
    };
    DraftService.queryUserHouseList(
      page,
      { type: 3 },
      onSuccess,
      (envelope) => isNewest() && failList(page, envelope),
    );
  }

  /** The service returns the whole list, so every load replaces the rows. */
  static queryDraftList(page: PlanListPage, { houseInfo }: PlanListParams, done?: () => void): void {
    const isNewest = newestOf(page, 'plans');
    // Handles success and failure alike. A success code without a payload is treated as a failure,
    // and `done` runs only after a list has been put into the state.
    const show = (envelope: Envelope<PlanList>) => {
      if (!isNewest()) return;
      if (envelope.code !== 1 || !envelope.obj) failList(page, envelope);
      else
        page.setState(
          {
            ...planListFields(envelope.obj),
            firstIn: false,
            showLoading: false,
            refreshing: false,
            indicator: success,
          },
          done,
        );
    };
    const body = {
      orderNum: houseInfo?.orderId ?? '',
      apartmentId: houseInfo?.houseTypeId,
      queryType: page.state.queryType,
    };
    DraftService.querySolutionList(page, { ...body, version: 2 }, show, show);
  }

  static deleteSolutionCraftVersion(
    page: ChangingPage<Pick<PlanListState, 'data'>>,
    body: DeleteDraftBody,
    index: number,
  ): void {
    // The row is remembered before the request, because by the time of the answer the index may
    // point to another one.
    const row = page.state.data[index];
    const onDeleted = () => {
      // Compares by identity: if the list was reloaded in between, its rows are new objects and
      // none is removed here.
      page.setState(({ data }) => ({ data: data.filter((each) => each !== row) }));
      refreshHome();
      Toast.info('删除成功');
    };
    DraftService.deleteSolutionCraft(page, body, onDeleted, (envelope) => Toast.info(failText(envelope)));
  }

  /**
   * With `compareOnly` just the summary and `draftData` are written, so the page's `data`,
   * drawings and loading view stay as they are. Otherwise the first two spaces become the
   * drawings.
   */
  static queryDraftInfo(
    page: ChangingPage<DraftInfoState>,
    ids: { orderNum?: Id; draftProfileNum?: Id },
    compareOnly?: boolean,
  ): void {
    load(
      page,
      DraftService.queryDraftInfo,
      { orderId: ids.orderNum, draftProfileNum: ids.draftProfileNum },
      (data) => ({
        ...draftSummary(data),
        ...(compareOnly
          ? { draftData: data }
          : {
              data,
              drawingData: spacesOf(data.draftContent).slice(0, 2),
              showLoading: false,
              indicator: success,
            }),
      }),
    );
  }

  static compareOrderToDraft(
    page: ChangingPage<{ compareOrderToDraft?: boolean }>,
    { draftId, orderNum }: { draftId?: Id; orderNum?: Id },
  ): void {
    load(page, DraftService.compareOrderToDraft, { draftId, orderId: orderNum }, ({ result }) => ({
      compareOrderToDraft: result,
    }));
  }

  static queryAppOrderBaseInfo(page: ChangingPage<OrderRights>, orderId: Id): void {
    load(page, DraftService.queryAppOrderBaseInfo, { orderId }, ({ gradeId, upGradeCouponAmount }) => ({
      gradeId,
      upGradeCouponAmount,
    }));
  }

  static queryLoanPermissionInfo(
    page: ChangingPage<{ supportLoan?: boolean; loanCount?: number }>,
    orderId?: Id,
  ): void {
    load(page, DraftService.queryLoanPermissionInfo, { orderId }, ({ loanAble, loanCount }) => ({
      supportLoan: loanAble,
      loanCount,
    }));
  }

  static queryOrderSubmitDesignDemandNowStatus(
    page: ChangingPage<{ canSubmitDesign?: boolean }>,
    body: { orderId?: Id },
  ): void {
    // This `code` is a field of the payload, not the envelope's: 0 means that a demand can be
    // submitted.
    load(page, DraftService.queryOrderSubmitDesignDemandNowStatus, body, ({ code }) => ({
      canSubmitDesign: code === 0,
    }));
  }

  /**
   * These three are functions built once with the class. The caller must begin the overlay itself,
   * and may pass its own failure handler in place of `showFailure`.
   */
  static queryPreSignInfo = signing(DraftService.queryPreSignInfo);
  static queryPreSignInfoVersion = signing(DraftService.queryPreSignInfoForVersion);
  static createFamilyOrder = signing(DraftService.createFamilyOrder);

  static createOrUpdateFamilyOrder(
    page: ChangingPage<SignResult & { generalResultVisible?: boolean }> & Busy,
    draftId: Id,
    type: number,
    customerHouseId: Id,
    draftLatestTotalPrice: number,
    orderId: Id,
  ): void {
    const body = { draftId, type, customerHouseId, draftLatestTotalPrice, orderId };
    signing(DraftService.createOrUpdateFamilyOrder)(page, body, ({ signInfoList, downCount, allMoney }) => {
      refreshHomeAndPlans();
      // Opens the result view even if the payload was empty; its fields are then undefined.
      page.setState({ signInfoList, downCount, allMoney, generalResultVisible: true });
    });
  }

  /**
   * The refresh is passed as the success callback, so home and plans are reloaded only after the
   * service has answered.
   */
  static readDraft(page: unknown, draftId?: Id): void {
    DraftService.readDraft(page, { draftId }, refreshHomeAndPlans);
  }
}
