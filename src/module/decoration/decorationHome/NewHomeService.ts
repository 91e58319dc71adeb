import { host } from '@kelvra/platform';
import { DURATION, Logger, type ResponseEnvelope, warn } from 'pre_box';
import { Code } from '@/component/common/constants/Code';
import { housesOf } from '@/component/common/house/HouseInfo';
import { saveHouseDataAction } from '@/component/common/house/saveHouseDataAction';
import { CacheStorage } from '@/component/common/storage/CacheStorage';
import { ArrayHelper } from '@/component/common/utils/ArrayHelper';
import { readJson } from '@/component/common/utils/readJson';
import { isHouseIncomplete } from '@/component/row/isHouseIncomplete';
import { ask, BaseService, FunNativeUtils, sameId } from '@/services';
import { BankCardAction } from '../bankCard/BankCardAction';
import type { HouseInfo, Id } from '../house/HouseInfo';
import type { FrameContent, MainFrame } from '../mainFrame/MainFrame';
import { MainFrameService } from '../mainFrame/MainFrameService';
import { fillHome } from './core/fillHome';
import { headerHeight, headerMotion } from './core/headerMotion';
import { clearScrollData, getHouseInfo, listedHouse, showHouse, showNoHouse } from './core/houses';
import {
  getRightMine,
  getUnhandledTimeChange,
  queryEffectiveActivityByAccessTokenAndLocation,
} from './core/orderNews';
import { endRefresh, noteFailure, resetTimeline } from './core/refreshing';
import { submitCheck } from './core/submitCheck';
import type { FrameHomeState, HomeView } from './HomeView';

type Page = HomeView<FrameHomeState>;

interface FrameQuery {
  orderId?: Id | null;
}

interface NodeQuery extends FrameQuery {
  nodeId?: Id;
}

const queryContent = BaseService.operation('/mainPage/v530/getNodeContent')<
  NodeQuery & { houseProjectId?: Id | null; houseTypeId?: Id | null },
  FrameContent
>();

/** What the host keeps from the last visit. The first two are envelopes as JSON text. */
interface HomeData {
  mainFrame?: string;
  houseInfo?: string;
  orderId?: Id;
}

const nodeAnimatedKey = 'cacheNodeAnimated';

/** The blocks of a frame that may come later than the frame itself. */
const laterBlocks = [
  'solutionInfo',
  'solutionDraftInfo',
  'designDemandInfo',
  'confirmSolutionInfo',
  'loanInfo',
  'exclusiveSolutionInfo',
] as const;

/** Loads the decoration home: at its start from what the host kept, then from the service. */
export const NewHomeService = {
  getHouseInfo,
  saveHouseDataAction,
  clearScrollData,
  fetchDialogData,
  getUnhandledTimeChange,
  getRightMine,
  queryEffectiveActivityByAccessTokenAndLocation,

  loadHomeData(page: Page): void {
    FunNativeUtils.fetchToken((token) => {
      page.update({ token });
      if (token) {
        NewHomeService.getFirstMainFrameData(page);
        return;
      }
      page.update({ houseList: [], houseInfo: null });
      NewHomeService.mainFrame(page, { orderId: page.state.orderId });
    });
  },

  refreshHomeData(page: Page): void {
    Logger.log('NewHomeService:', '需要刷新了');
    FunNativeUtils.fetchToken((token) => page.update({ token }));
    resetTimeline(page);
    NewHomeService.fetchHouseInfo(page);
  },

  /** Loads again behind the content, as after a write. Resolves with whether it has arrived. */
  renew(page: Page): Promise<boolean> {
    page.settle?.(true);
    return new Promise((resolve) => {
      page.settle = resolve;
      NewHomeService.fetchHouseInfo(page);
    });
  },

  /** The owner wants to see another house. */
  selectHouse(page: Page, house: HouseInfo): void {
    clearScrollData(page);
    // The other house's panels begin at their top, without a scroll event that would open the header.
    headerMotion.handleMoveAction(page, headerHeight, 0);
    page.update({ isClickSelectHouse: true, isCanRefresh: true });
    showHouse(page, house);
    saveHouseDataAction(page.state.houseList, house.orderId);
    NewHomeService.mainFrame(page, { orderId: house.orderId });
    fetchDialogData(page, page.state.orderId);
  },

  async getFirstMainFrameData(page: Page): Promise<void> {
    const isNewest = page.requests.houses.begin();
    const json = await host.NativeUtil?.getHomeData?.().catch(() => '');
    // A refresh has started meanwhile and will bring newer data.
    if (!isNewest()) return;
    const { mainFrame, houseInfo, orderId } = readJson<HomeData>(json) ?? {};
    const houses = readJson<ResponseEnvelope<{ houseList?: HouseInfo[] }>>(houseInfo);
    const frame = readJson<ResponseEnvelope<MainFrame>>(mainFrame);
    const isLinked = page.state.linkedHouse || page.state.orderId;
    if (orderId && !isLinked) page.update({ orderId });
    if (houses?.code === Code.RSP_OK) {
      const houseList = housesOf(houses.obj);
      // The host may have read its list before the house was added.
      const house = listedHouse(houseList, page.state);
      if (house) {
        showHouse(page, house, houseList);
        const frameOrder = frame?.obj?.contentResponse?.masterOrderInfo?.orderId ?? house.orderId;
        // The host may have fetched it for a house that is no longer there.
        if (frame?.code === Code.RSP_OK && sameId(frameOrder, house.orderId))
          NewHomeService.fetchHomeNodeDataByCache(page, frame);
      }
    } else {
      page.update({ houseList: [], houseInfo: null });
    }
    NewHomeService.fetchHouseInfo(page);
  },

  fetchHomeNodeDataByCache(page: Page, { obj }: ResponseEnvelope<MainFrame>): void {
    if (obj) fillHome(page, obj);
  },

  fetchHouseInfo(page: Page): void {
    const isNewest = page.requests.houses.begin();
    page.failure = undefined;
    const loadFrame = () => NewHomeService.mainFrame(page, { orderId: page.state.orderId });
    FunNativeUtils.fetchToken((token) => {
      if (!isNewest()) return;
      if (!token) {
        showNoHouse(page);
        page.update({ isShowBindBankCardModal: false });
        saveHouseDataAction([]);
        loadFrame();
        return;
      }
      MainFrameService.loadHouseInfo(
        page,
        { type: 2 },
        ({ obj }) => {
          if (!isNewest()) return;
          const houseList = housesOf(obj);
          const house = listedHouse(houseList, page.state) ?? getHouseInfo(houseList, page.state.orderId);
          if (house) showHouse(page, house, houseList);
          else {
            showNoHouse(page);
            page.update({ orderId: null });
          }
          if (obj) saveHouseDataAction(houseList, house?.orderId);
          loadFrame();
          if (obj) fetchDialogData(page, page.state.orderId);
        },
        () => {
          if (!isNewest()) return;
          noteFailure(page);
          // A failed request doesn't mean that there are no houses. Without a house, the frame is that of a visitor.
          if (page.state.houseInfo) loadFrame();
          else showFailure(page);
        },
      );
    });
  },

  mainFrame(page: Page, { orderId }: FrameQuery): void {
    const isNewest = page.requests.order.begin();
    const fail = () => isNewest() && showFailure(page);
    FunNativeUtils.fetchToken((token) => {
      const query = { orderId: token ? orderId : null, version: 2 } as const;
      MainFrameService.queryFrame(
        page,
        query,
        ({ obj }) => {
          if (!obj) return fail();
          if (!isNewest()) return;
          fillHome(page, obj);
          page.settle?.(true);
        },
        fail,
      );
    });
  },

  /** What the timeline's nodes show, for a frame that came without it. */
  getNodeContent(
    page: Page,
    body: NodeQuery,
    onData: (content: FrameContent) => void,
    onFailure?: (answer: ResponseEnvelope<FrameContent>) => void,
  ): void {
    const isNewest = page.requests.order.follow();
    FunNativeUtils.fetchToken((token) => {
      if (!token) return;
      const { houseProjectId, houseTypeId } = page.state.data?.contentResponse?.masterOrderInfo ?? {};
      queryContent(
        page,
        { ...body, houseProjectId, houseTypeId },
        ({ obj }) => {
          if (!obj || !isNewest()) return;
          const { data } = page.state;
          if (data?.contentResponse) {
            const contentResponse = { ...data.contentResponse, solutionInfo: obj.solutionInfo };
            page.update({ data: { ...data, contentResponse } });
          }
          onData(obj);
        },
        (answer) => isNewest() && onFailure?.(answer),
      );
    });
  },

  /** Adds late blocks to the frame without overwriting. */
  fillMainFrameModel(page: Page, content?: FrameContent | null): void {
    const { data } = page.state;
    if (!content || ArrayHelper.isJsonObjNull(content) || !data) return;
    const known: FrameContent = { ...data.contentResponse };
    for (const name of laterBlocks) {
      const block = content[name];
      if (ArrayHelper.isJsonObjNull(known[name]) && !ArrayHelper.isJsonObjNull(block)) {
        Object.assign(known, { [name]: block });
      }
    }
    const { mainPageExtData } = content;
    if (ArrayHelper.isJsonObjNull(known.mainPageExtData) && !ArrayHelper.isJsonObjNull(mainPageExtData)) {
      known.mainPageExtData = { hasProgramRecord: mainPageExtData?.hasProgramRecord };
    }
    page.update({ data: { ...data, contentResponse: known } });
  },

  confirmTimeChange(page: Page, orderId?: Id | null): void {
    page.requests.dates.begin();
    page.update({ workData: null });
    // Not a write: each refusal would load the home again, and with it the dialog that was just closed.
    void page.scope.run(() => ask(MainFrameService.confirmTimeChange, { orderId }, { mayBeEmpty: true }), {
      key: 'new dates',
      onError: warn,
    });
  },

  checkHouseInfo(
    _page: Page,
    house: HouseInfo | null | undefined,
    onComplete: () => void,
    onIncomplete: () => void,
  ): void {
    if (house && !isHouseIncomplete(house)) onComplete();
    else onIncomplete();
  },

  submitCheck(page: Page, comment: string, confirm: 0 | 1, onDone?: () => void): void {
    void submitCheck(page, comment, confirm, onDone);
  },

  /** Whether the nodes' entrance animation has run; null until then. */
  getIsNodeAnimated(callback: (isAnimated: boolean | null) => void): void {
    CacheStorage.read<boolean>(nodeAnimatedKey, callback);
  },

  saveIsNodeAnimated(isAnimated: boolean): void {
    CacheStorage.save(nodeAnimatedKey, isAnimated);
  },
};

function showFailure(page: Page): void {
  noteFailure(page);
  endRefresh(page, '刷新失败，请稍后再试');
  page.refs.loading?.stop();
  page.settle?.(false);
}

/** Loads the data of the home's dialogs for an order. Failures leave them unchanged. */
function fetchDialogData(page: Page, orderId: Id | null): void {
  getUnhandledTimeChange(page, orderId);
  getRightMine(page, orderId);
  BankCardAction.getBankCardDetail({
    showToast: (text) => page.refs.toast?.show(text, DURATION.LENGTH_SHORT),
    adjustBankCard: () => page.adjustBankCard?.(),
    onLoadError: () => noteFailure(page),
    setState(values, callback) {
      page.update(values);
      callback?.();
    },
  });
  queryEffectiveActivityByAccessTokenAndLocation(page);
}

declare global {
  interface ServiceCalls {
    queryNodeContent: typeof queryContent;
  }
}
