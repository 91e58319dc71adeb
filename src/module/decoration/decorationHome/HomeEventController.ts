/*
 * Routes host callbacks and bundle events into the home's operations, all through one set of
 * actions built for the given page. `willMountInit` starts the listening, adds the host's
 * callbacks on Android and then begins the first load. A host callback registers itself again for
 * as long as the page is open, so one start is enough for the page's life. Members call each other
 * through `HomeEventController`, not `this`, so each can be passed on alone.
 */
import { phoneOS } from '@kelvra/platform';
import { Logger } from 'pre_box';
import { saveHouseDataAction } from '@/component/common/house/saveHouseDataAction';
import { StoredFlags } from '@/component/common/storage/StoredFlags';
import { FunNativeUtils } from '@/services';
import { headerMotion } from './core/headerMotion';
import { type HomeActions, leaveHome, listenToHome, returnAfterPayment } from './core/homeEvents';
import { checkWorkTime } from './core/orderNews';
import {
  clearScrollNodeComponentData,
  handleRefreash,
  handleRefreshTimer,
  isOpen,
  refreshWithHost,
  resetTimeline,
  setSelectItemView,
} from './core/refreshing';
import { rightsModal } from './core/rights';
import { updateLoadingStatus } from './core/updateLoadingStatus';
import { DecorationHomeService } from './DecorationHomeService';
import type { HomeView, NodeHomeState } from './HomeView';

type Page = HomeView<NodeHomeState>;

/**
 * Each action reads the page when it runs, not when the set is built. `selectFocusedNode`
 * therefore takes the `focusNode` of that moment, even if the listener got its actions long
 * before.
 */
const actionsOf = (page: Page): HomeActions => ({
  refresh: () => HomeEventController.refreshHomeDataAction(page),
  selectFocusedNode: () => setSelectItemView(page.state.focusNode, page),
  checkWorkTime: () => checkWorkTime(page),
  showRights: () => rightsModal.showRightsModalNotificationAction(page),
  onEvent: (text) => Logger.log('homePage', text),
});

type Moment = 'refreshNodeStatus' | 'popToTop' | 'checkTimeLine' | 'showDialogView';

/** Registers a callback for a host event. The host calls it only once, so it registers again after each call. */
const onMoment =
  (moment: Moment, act: (actions: HomeActions, page: Page) => void) =>
  (page: Page): void => {
    const wait = () =>
      FunNativeUtils[moment](() => {
        // Stands before both the action and the new registration: once the page is closed, the
        // call is ignored and the chain of registrations ends here.
        if (!isOpen(page)) return;
        act(actionsOf(page), page);
        // Comes after the action, so an action that throws also ends the chain.
        wait();
      });
    wait();
  };

const refreshNodeStatus = onMoment('refreshNodeStatus', ({ selectFocusedNode }) => selectFocusedNode());

/** Connects the home with the older timeline to host and bundle events. @public */
export const HomeEventController = {
  ...headerMotion,
  ...rightsModal,
  saveHouseDataAction,
  updateLoadingStatus,
  handleRefreshTimer,
  handleRefreash,
  setSelectItemView,
  clearScrollNodeComponentData,
  checkWorkTime,

  willMountInit(page: Page): void {
    StoredFlags.clearPayFlag();
    listenToHome(page, actionsOf(page));
    if (phoneOS() === 'android') {
      // Only arms the later reloads on Android. The first content comes from the load at the end
      // of this method.
      HomeEventController.refreshHomeDataAction(page);
      HomeEventController.setMessageCount(page);
      HomeEventController.refreshNodeStatus(page);
      HomeEventController.popToTop(page);
      HomeEventController.checkTimeLine(page);
      HomeEventController.showDialogView(page);
    }
    DecorationHomeService.loadHomeData(page);
  },
  willUnmountFun: leaveHome,

  /** On Android the host says when to reload; iOS reloads at once. */
  refreshHomeDataAction(page: Page): void {
    refreshWithHost(page, () => {
      resetTimeline(page);
      DecorationHomeService.loadData(page);
      // Arms the next reload. On iOS, where the reload runs at once, the same call would start one
      // reload after another without end.
      if (phoneOS() === 'android') HomeEventController.refreshHomeDataAction(page);
    });
  },

  refreshNodeStatus,
  /** The count itself comes with an event of that name. */
  setMessageCount: refreshNodeStatus,
  popToTop: onMoment('popToTop', (actions, page) => returnAfterPayment(page, actions)),
  checkTimeLine: onMoment('checkTimeLine', ({ checkWorkTime }) => checkWorkTime()),
  showDialogView: onMoment('showDialogView', ({ showRights }) => showRights()),

  // The service takes the two arguments the other way round.
  submitOrder: (page: Page, value: unknown): Promise<void> => DecorationHomeService.submitOrder(value, page),
};
