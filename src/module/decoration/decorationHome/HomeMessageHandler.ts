/*
 * Turns events into operations on the home, and a press on a link into a route with its
 * parameters. `handleHomeMsg` is the entry for events; its callbacks read the page's state when
 * they run, and a refresh goes on to `refreshHomeDataAction`. The redirects shown here end in
 * `openPage`, and those that accept a `CallingView` can serve a dialog or another part of the home
 * as well as the page itself.
 */
import { phoneOS } from '@kelvra/platform';
import { log } from 'pre_box';
import { TypeCode } from '@/component/common/constants/TypeCode';
import { PersistentUtils } from '@/component/common/storage/PersistentUtils';
import { StoredFlags } from '@/component/common/storage/StoredFlags';
import { FunNativeUtils } from '@/services';
import type { HouseInfo, Id } from '../house/HouseInfo';
import { HomeFrameConst } from '../mainFrame/HomeFrameConst';
import type { FrameContent } from '../mainFrame/MainFrame';
import { fillHome } from './core/fillHome';
import { headerMotion } from './core/headerMotion';
import { listenToHome } from './core/homeEvents';
import { openPage } from './core/openPage';
import { checkWorkTime } from './core/orderNews';
import { clearScrollNodeComponentData, refreshWithHost, setSelectItemView } from './core/refreshing';
import { adjustBankCard, rightsModal } from './core/rights';
import type { FrameHomeState, HomeView } from './HomeView';
import { NewHomeService } from './NewHomeService';

type Page = HomeView<FrameHomeState>;

/** The part of the home that opens another page. */
export interface CallingView {
  props: Pick<Page['props'], 'navigation'> & {
    houseInfo?: HouseInfo | null;
    /** Closes the view, if it is a dialog. */
    onClose?: () => void;
  };
  data?: FrameContent | null;
}

/** Orders that staff placed on a customer's behalf. */
const valetOrder = 6;
const { localFrom, PURCHASE_TYPE } = HomeFrameConst;

/** Connects the decoration home to host and bundle events, and opens the pages that it links to. */
export const HomeMessageHandler = {
  ...headerMotion,
  ...rightsModal,
  fillHome,
  adjustBankCard,
  setSelectItemView,
  clearScrollNodeComponentData,
  checkWorkTime,

  // Must stay below `...headerMotion`, whose method of the same name it replaces in order to log
  // the values first. It calls `headerMotion` directly, since a call through this object would
  // come back here.
  handleMoveAction(page: Page, height: number, moved: number): void {
    log(height, moved);
    headerMotion.handleMoveAction(page, height, moved);
  },

  handleHomeMsg(page: Page): void {
    listenToHome(page, {
      refresh(order) {
        // What the event brings is only logged; the reload that follows doesn't depend on it.
        log(order);
        HomeMessageHandler.refreshHomeDataAction(page);
      },
      // Without a focused node the id is undefined, and 0 is passed instead.
      selectFocusedNode: () => setSelectItemView(page.state.focusNodeId ?? 0, page),
      checkWorkTime: () => checkWorkTime(page),
      showRights: () => rightsModal.showRightsModalNotificationAction(page),
    });
  },

  /** Reloads at once, and on Android again each time the host calls for it. */
  refreshHomeDataAction(page: Page): void {
    // The callback runs this whole method again, which loads and then waits for the next call. On
    // iOS it does nothing, or each reload would start another.
    refreshWithHost(page, () => {
      if (phoneOS() === 'android') HomeMessageHandler.refreshHomeDataAction(page);
    });
    NewHomeService.refreshHomeData(page);
  },

  redirectOptPayOrderPage(view: CallingView, orderId: Id): void {
    // Both saves start before the page opens. A source of 6 is stored as true; 1, or no house at
    // all, as false.
    StoredFlags.savePayFlag();
    PersistentUtils.saveIsValetOrder(view.props.houseInfo?.orderSource === valetOrder);
    openPage(view, 'OptPayOrderPage', { orderId, ...localFrom });
    FunNativeUtils.sendEventTracker('去交定金_进入支付定金页', '', '');
  },

  /** Without a house a new one is registered. */
  redirectEditApartmentPage(
    page: Page,
    houseInfo = page.state.houseInfo,
    finishAction: number = page.state.houseDialogFinishAction ?? TypeCode.GO_PAY,
  ): void {
    // A `houseInfo` left out has already become the selected house, so it is empty here only if
    // null was passed or none is selected. The `finishAction` argument is then ignored. House 7
    // with action 3 gives `{ customerHouseId: 7, finishAction: 3 }`.
    const purpose = houseInfo
      ? { customerHouseId: houseInfo.customerHouseId, finishAction }
      : { finishAction: TypeCode.GO_TO_NEXT_PAGE };
    openPage(page, 'EditApartmentPage', { ...purpose, ...localFrom });
  },

  redirectStylePage(
    view: CallingView,
    orderId: Id,
    hasRecords: boolean,
    isConfirmed?: boolean,
    allMoney?: number | null,
  ): void {
    view.props.onClose?.();
    // Only the page of records receives `allMoney` and `isConfirmed`; callers without records can
    // leave both out.
    if (hasRecords) {
      openPage(view, 'StyleSubmitRecordPage', { orderId, allMoney, isConfirmed, ...localFrom });
    } else {
      openPage(view, 'SubmitDemandGuidePage', { orderId, ...localFrom });
    }
    const label = hasRecords ? '查看设计方案记录' : '查看设计宣导页';
    FunNativeUtils.sendEventTracker(TypeCode.GA_EVENT_CLICK, label, String(orderId));
  },

  /** What staff bought for the customer has no pages of a design: its list of goods opens. */
  redirectSolutionDetailPage(
    view: CallingView,
    orderId: Id,
    programId: Id | undefined,
    kind?: number | null,
    isNeedConfirm = false,
  ): void {
    if (kind === PURCHASE_TYPE.goodsValet) {
      const leaveRoomDays = view.data?.confirmSolutionInfo?.leaveRoomDays;
      openPage(view, 'WholeDetailedListPage', { orderId, ...localFrom, isNeedConfirm, leaveRoomDays });
    } else {
      // A `kind` that is null or missing ends here too. `programId` is used only on this path,
      // `isNeedConfirm` only on the other.
      openPage(view, 'SolutionDetailPage', { programId, orderId, houseInfo: {} });
    }
  },
};
