import { phoneOS } from '@kelvra/platform';
import { PreRouterUtils } from 'pre_box';
import { TypeCode } from '@/component/common/constants/TypeCode';
import { FunNativeUtils } from '@/services';
import { hearEvents } from '@/services/bus/hearEvents';
import { hearMessages } from '@/services/bus/hearMessages';
import type { HomeView } from '../HomeView';
import { type RefreshOrder, resetHouse } from './refreshing';

export interface HomeActions {
  refresh(order?: RefreshOrder): void;
  selectFocusedNode(): void;
  checkWorkTime(): void;
  showRights(): void;
  /** Called with each event, for logging. */
  onEvent?(text: string): void;
}

/** After a payment the owner returns to the home, which needs a refresh. */
export function returnAfterPayment(page: HomeView, { refresh, onEvent }: HomeActions): void {
  onEvent?.('收到支付成功消息');
  PreRouterUtils.popToTop(page.props.navigation);
  if (phoneOS() === 'android') FunNativeUtils.hideTabBar(false);
  refresh();
}

/** Subscribes to the events that other pages and the host send to the home. */
export function listenToHome(page: HomeView, actions: HomeActions): void {
  const { onEvent } = actions;
  page.listeners = [
    hearEvents({
      [TypeCode.EMIT_REFRESH_HOME]: (order) => {
        if (phoneOS() === 'ios') page.update({ isShowBindBankCardModal: false });
        resetHouse(page, order);
        actions.refresh(order);
      },
      setMessageCount: (message) => {
        onEvent?.(`给我刷新消息1${message?.messageCount}`);
        page.update({ messageCount: message?.messageCount ?? 0 });
      },
      refreshNodeStatus: () => {
        onEvent?.('给我重置滑动状态1');
        actions.selectFocusedNode();
      },
      [TypeCode.EMIT_POP_TO_TOP]: () => returnAfterPayment(page, actions),
      [TypeCode.EMIT_CHECK_TIME_LINE]: actions.checkWorkTime,
      [TypeCode.RIGHTS_NOTIFICATION]: actions.showRights,
    }),
    // Most pages tell of a change by a message, which reaches the home feed too.
    hearMessages({ [TypeCode.EMIT_REFRESH_HOME]: () => actions.refresh() }),
  ];
}

/** On unmount: removes the listeners and drops pending responses. */
export function leaveHome(page: HomeView): void {
  for (const listener of page.listeners) listener.remove();
  page.listeners = [];
  clearTimeout(page.refreashTimer);
  page.settle?.(true);
  for (const request of Object.values(page.requests)) request.begin();
}
