// Drives an older home that no page shows, and keeps its names for the client's interface: see NewHomeService.ts.

import { host } from '@kelvra/platform';
import { DURATION, type ResponseEnvelope } from 'pre_box';
import { Code } from '@/component/common/constants/Code';
import { housesOf } from '@/component/common/house/HouseInfo';
import { saveHouseDataAction } from '@/component/common/house/saveHouseDataAction';
import { StoredFlags } from '@/component/common/storage/StoredFlags';
import { readJson } from '@/component/common/utils/readJson';
import type { ChangingPage } from '@/component/page/ChangingPage';
import { isHouseIncomplete } from '@/component/row/isHouseIncomplete';
import { FunNativeUtils, sameId } from '@/services';
import { DecorateService } from '../decorate/DecorateService';
import type { DraftContent } from '../decorate/types';
import type { HouseInfo, Id } from '../house/HouseInfo';
import { HomeFrameConst } from '../mainFrame/HomeFrameConst';
import type { NodeData } from '../mainFrame/MainFrame';
import { MainFrameService } from '../mainFrame/MainFrameService';
import { constructorShowSoftData, querySoftListByOrderId } from '../mainFrame/softList';
import { WholeOrderActionService } from '../order/WholeOrderActionService';
import type { AnsweredQuestion } from '../submitDesign/record/StyleRecord';
import { noteRightsOrder } from './core/fillHome';
import { clearScrollData, getHouseInfo, showHouse } from './core/houses';
import { openPage } from './core/openPage';
import {
  getRightMine,
  getUnhandledTimeChange,
  queryEffectiveActivityByAccessTokenAndLocation,
} from './core/orderNews';
import { endRefresh } from './core/refreshing';
import { adjustBankCard, cancelRightPopup, getValidVoucher, judgeRightPopup } from './core/rights';
import { submitCheck } from './core/submitCheck';
import { updateLoadingStatus } from './core/updateLoadingStatus';
import { cancelOldDesign, createNewDesignOrder } from './designOrder';
import type { HomeView, NodeHomeState } from './HomeView';

type Page = HomeView<NodeHomeState>;
type HouseEnvelope = ResponseEnvelope<{ houseList?: HouseInfo[] }>;

/**
 * `node_show_will` is the answer for a node while no data is loaded. The other two are node
 * numbers, not places in the strip; `focusOf` replaces one by the other.
 */
const { node_show_will, preChooseDesign, selectStyle } = HomeFrameConst;

/** The nodes that the strip shows, by the places in it, which count from 1. */
const stripNodes = [0, 2, 3, 5, 6, 7, 8, 9];

/** The loading view has to mount before it can be given the error. */
const viewDelay = 50;

/**
 * A missing code, as from an envelope that was not kept, falls back to the general response error.
 */
function showFailure(page: Page, code: number = Code.RSP_ERROR): void {
  page.update({ showLoading: true });
  // The ref is read when the timer fires, not before; if there is still no view by then, the call
  // does nothing.
  setTimeout(() => page.refs.loading?.processContentCode(code), viewDelay);
}

/** Throws on a text that is no JSON. */
const parse = <Value>(json = 'null'): Value | null => JSON.parse(json);

/**
 * The two envelopes are texts inside the outer JSON and so are parsed a second time. Whatever
 * throws on the way gives undefined, which makes the caller load from the service. An envelope
 * that is merely absent becomes null instead, and the caller shows that as a failure.
 */
async function readHomeData() {
  try {
    const json = await host.NativeUtil?.getHomeData?.();
    // Without kept data the text is empty, which `JSON.parse` rejects, so this case ends in the
    // same `catch` as broken data.
    const { houseInfo, mainFrame, orderId } = JSON.parse(json ?? '');
    return {
      houses: parse<HouseEnvelope>(houseInfo),
      frame: parse<ResponseEnvelope<NodeData>>(mainFrame),
      orderId: orderId as Id | undefined,
    };
  } catch {
    return undefined;
  }
}

function fetchOrderNews(page: Page, orderId?: Id | null): void {
  getUnhandledTimeChange(page, orderId);
  getRightMine(page, orderId);
}

/**
 * `data` is stored as it came, even when the caller passes another focus. So
 * `state.data.focusNode` is the service's node number, while `state.focusNode` is a place in the
 * strip; don't compare the two.
 */
function showNodeData(page: Page, data: NodeData, focusNode = data.focusNode): void {
  noteRightsOrder(page, data);
  // Node 5 stands at index 3 and gets place 4. A node outside the strip, or none, is not found,
  // and -1 + 1 gives 0, which is no place.
  page.update({
    focusNode: stripNodes.indexOf(focusNode ?? -1) + 1,
    data,
    adviserMobile: data.homeAdviserMobile,
    userFlag: data.userFlag,
    showLoading: false,
  });
  endRefresh(page, '刷新成功');
}

/** A draft that can't be read is not kept as none, or the next save would replace it. */
function keepDraft(orderId: Id | null | undefined, { selectDesignDraft }: NodeData): void {
  // No text counts as an empty draft, which is saved too and so replaces what was kept for the
  // order.
  const draft = selectDesignDraft ? readJson<DraftContent>(selectDesignDraft) : {};
  if (orderId && draft) DecorateService.saveSolutionDraftCache(orderId, draft);
}

/** An owner who has paid and has designs to choose from is a step further than the service says. */
function focusOf(
  house: HouseInfo | null,
  { focusNode, paidMoney = 0, solutionCount = 0 }: NodeData,
): number | undefined {
  // Absent amounts count as 0 and fail the test. With 0.01 paid, one design and a house that needs
  // no completion, it passes.
  const canChoose = house && !house.needComplete && paidMoney > 0 && solutionCount > 0;
  // Just the `selectStyle` node is moved on; an order at another node keeps the service's focus.
  return focusNode === selectStyle && canChoose ? preChooseDesign : focusNode;
}

/** The home with the older timeline of ten nodes, and what other pages ask of the home. */
export const DecorationHomeService = {
  getHouseInfo,
  saveHouseDataAction,
  clearScrollData,
  getUnhandledTimeChange,
  getRightMine,
  queryEffectiveActivityByAccessTokenAndLocation,
  judgeRightPopup,
  cancelRightPopup,
  getValidVoucher,
  adjustBankCard,
  querySoftListByOrderId,
  constructorShowSoftData,
  createNewDesignOrder,
  cancelOldDesign,

  // The token goes into the state even when it is empty; nothing is loaded in that case.
  loadHomeData(page: Page): void {
    FunNativeUtils.fetchToken((token) => {
      page.update({ token });
      if (token) DecorationHomeService.getFirstMainFrameData(page);
    });
  },

  /** Reloads everything from the service. */
  loadData: (page: Page): void => DecorationHomeService.fetchHouseInfo(page),

  // Shows what the native side has kept and then brings it up to date from the service. A kept
  // envelope with a failing code leads to the error view without a new request, whereas unreadable
  // data starts a full load.
  async getFirstMainFrameData(page: Page): Promise<void> {
    // Taken before the native read, because `fetchHouseInfo` uses the same counter: if such a load
    // starts during the read, the kept data is dropped and can't cover the newer.
    const isNewest = page.requests.houses.begin();
    const kept = await readHomeData();
    if (!isNewest()) return;
    if (!kept) {
      DecorationHomeService.loadData(page);
      return;
    }
    const { houses, frame, orderId } = kept;
    if (houses?.code !== Code.RSP_OK) {
      showFailure(page, houses?.code);
      return;
    }
    DecorationHomeService.catchHouseInfo(page, houses, orderId);
    // An answer whose house list is empty or absent is loaded anew, and the kept order data is
    // then left unused.
    if (houses.obj && !houses.obj.houseList?.length) DecorationHomeService.loadData(page);
    else if (frame?.code === Code.RSP_OK) {
      DecorationHomeService.fetchHomeNodeDataByCache(page, frame);
      // The kept order's id goes along so that its data, shown a line earlier, is not requested
      // again while the house still has the same order.
      DecorationHomeService.fetchHouseInfo(page, orderId);
    } else showFailure(page, frame?.code);
  },

  // Requests neither the order's data nor a save of the houses; the caller goes on with those
  // steps.
  catchHouseInfo(page: Page, { obj }: HouseEnvelope, cachedOrderId?: Id): void {
    if (!obj) return;
    const house = getHouseInfo(housesOf(obj), cachedOrderId);
    if (house) showHouse(page, house, obj.houseList);
    // Runs even when no house was found, then with an empty order id.
    DecorationHomeService.aboutUs(page, house?.orderId ?? '');
    queryEffectiveActivityByAccessTokenAndLocation(page);
    fetchOrderNews(page, house?.orderId);
  },

  /** Requests the order's data only when the page doesn't show it already. */
  fetchHouseInfo(page: Page, cachedOrderId?: Id): void {
    // Each call makes the earlier ones outdated, and their answers and failures then change
    // nothing on the page.
    const isNewest = page.requests.houses.begin();
    MainFrameService.loadHouseInfo(
      page,
      { type: 2 },
      ({ obj }) => {
        // The page's current order guides the choice of the house. `cachedOrderId` has no part in
        // it and only decides below whether to go on.
        const house = getHouseInfo(housesOf(obj), page.state.orderId);
        if (!house || !isNewest()) return;
        showHouse(page, house, obj?.houseList);
        // Takes the list from the page's state, so it has to stay after `showHouse`, which
        // receives the new list.
        saveHouseDataAction(page.state.houseList, house.orderId);
        // With 10013633 as the cached id and the same order on the house, this ends here; with
        // 10012987 the order's data and news are requested. `loadData` passes no id.
        if (sameId(house.orderId, cachedOrderId)) return;
        DecorationHomeService.loadMainFrame(page, house.orderId);
        fetchOrderNews(page, house.orderId);
      },
      () => isNewest() && page.update({ showLoading: false }),
    );
  },

  loadMainFrame: (page: Page, orderId?: Id | null): void =>
    DecorationHomeService.fetchHomeNodeData(page, orderId),

  fetchHomeNodeData(page: Page, orderId?: Id | null): void {
    // Counts apart from the house requests, so reloading the houses alone does not make a running
    // order request outdated.
    const isNewest = page.requests.order.begin();
    // Serves a failed request and an answer without `obj` alike. An outdated request stays silent,
    // as the newer one ends the refresh itself.
    const fail = () => {
      if (!isNewest()) return;
      page.update({ showLoading: false });
      endRefresh(page, '刷新失败，请稍后再试');
    };
    MainFrameService.loadMainFrame(
      page,
      { orderId },
      ({ obj }) => {
        if (!obj) fail();
        else if (isNewest()) {
          // Reads the house when the answer arrives, so the house has to be shown before; without
          // one the focus stays as the service gave it.
          showNodeData(page, obj, focusOf(page.state.houseInfo, obj));
          // Filed under the requested order id, while the cached path has to rely on the `orderId`
          // inside the data.
          keepDraft(orderId, obj);
        }
      },
      fail,
    );
  },

  // Takes the focus as it was kept, without `focusOf`; the step further appears once fresh data
  // arrives.
  fetchHomeNodeDataByCache(page: Page, { obj }: ResponseEnvelope<NodeData>): void {
    if (!obj) return;
    showNodeData(page, obj);
    keepDraft(obj.orderId, obj);
  },

  fetchShowNodeItem({ state: { data } }: Page, nodeId: number): number {
    if (!data) return node_show_will;
    // A node can be listed more than once, so entries without a status are passed over. A status
    // of 0 is passed over too, with the same result, because the fallback is 0.
    const node = data.orderNodeList?.find((entry) => entry.nodeId === nodeId && entry.status);
    return node?.status ?? 0;
  },

  aboutUs(page: Page, orderId: Id): void {
    MainFrameService.loadAboutUs(page, { orderId }, ({ obj }) => {
      if (obj) page.update({ homeAboutUs: obj });
    });
  },

  judgeOrderRightPopup(page: Page, orderNum: Id, gradeId: number): void {
    const isNewest = page.requests.windows.follow();
    MainFrameService.judgeOrderRightPopup(
      page,
      { orderNum, gradeId },
      ({ obj }) => {
        if (!isNewest()) return;
        page.update({ showLoading: false });
        if (!obj) return;
        const isShowRightsModal = obj.popupFlag === 1;
        page.update({
          isShowRightsModal,
          showRightsModalOrderId: obj.orderNum,
          showRightsModalGradeId: obj.gradeId,
        });
        // Optional, since a page need not have this animation.
        if (isShowRightsModal) page.startRightBgAnimation?.();
        // Follows each current answer that has an `obj`, whether or not the popup shows, and uses
        // the requested ids, not the answer's.
        judgeRightPopup(page, { orderNum, gradeId });
      },
      () => isNewest() && page.update({ showLoading: false }),
    );
  },

  /** Opens the cashier once the house's address is complete enough for the contract. */
  checkHouseInfo(page: Page): void {
    // No house is treated like an incomplete one: the dialog opens, and the pay flag below is not
    // saved.
    const { houseInfo } = page.state;
    if (!houseInfo || isHouseIncomplete(houseInfo)) {
      page.update({ showHouseDialog: true });
      return;
    }
    const { orderId, customerHouseId: houseId } = houseInfo;
    StoredFlags.savePayFlag();
    openPage(page, 'OptPayOrderPage', { orderId, houseId, ...HomeFrameConst.localFrom });
  },

  // Returns at once; progress and failure reach the page through the two callbacks.
  demandConfirmation(page: Page, orderId: Id, feedBack = ''): void {
    void WholeOrderActionService.demandConfirmation(page, orderId, feedBack, {
      onBusy: (isBusy) => updateLoadingStatus(page, isBusy),
      onError: () => page.refs.toast?.show('确认失败,请稍后再试', DURATION.LENGTH_SHORT),
    });
  },

  submitCheck(page: Page, comment: string, confirm: 0 | 1): void {
    // Inside the method the bare name means the imported function, so this is no recursion. The
    // reload reads the order id when it runs, not when the check was submitted.
    void submitCheck(page, comment, confirm, () =>
      DecorationHomeService.loadMainFrame(page, page.state.orderId),
    );
  },

  // The first argument is ignored, but callers must still pass it, because the page is expected
  // second.
  submitOrder: (_value: unknown, page: Page): Promise<void> => createNewDesignOrder(page),

  /** The answered questions of a design demand, for the page that shows them. */
  queryQuestionAnwserDetail(page: QuestionPage, commitRecordId: Id = '', orderId: Id = ''): void {
    // An answer without `obj` leaves the questions that the page already has, and a failure only
    // ends the loading.
    MainFrameService.queryQuestionAnwserDetail(
      page,
      { commitRecordId, orderId },
      ({ obj }) =>
        page.setState(({ questionList }) => ({ showLoading: false, questionList: obj ?? questionList })),
      () => page.setState({ showLoading: false }),
    );
  },
};

type QuestionPage = ChangingPage<{ showLoading: boolean; questionList: AnsweredQuestion[] }>;
