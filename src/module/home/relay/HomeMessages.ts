/*
 * Connects the home feed with the rest of the app: actions from the bus become calls on the store,
 * the chat, the navigation or the broker client. Render progress takes the opposite way, from the
 * broker through relay to the waiting pages, the phone's render view, the shared memory and the
 * store. The end of a subscription is itself sent as a bus message, so the handler here and other
 * listeners learn of it in the same way. Nothing is heard before start, and stop releases the bus,
 * the chat and the broker.
 */
import type { Subscription } from '@kelvra/platform';
import { Message } from 'dovra-design';
import type { Navigation } from 'pre_box';
import { saveHouseDataAction } from '@/component/common/house/saveHouseDataAction';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { abandonRender } from '@/component/common/utils/abandonRender';
import { LogCore, MessageAction } from '@/services';
import { hearMessages, type MessageHandlers } from '@/services/bus/hearMessages';
import type { RenderStatus } from '@/services/bus/RenderStatus';
import { ImCore, ImDB } from '@/services/chat';
import { TrackingApi } from '@/services/tracking';
import { logInToAnalytics } from '../logInToAnalytics';
import { store } from '../store';
import { isTab } from '../tab/RouteConfig';
import { HomeMqtt } from './HomeMqtt';
import '../message/imModel';
import '../feed/model/homeModel';

const LISTEN = 'MQTT_HOME_DECORATION_LISTEN_TOPIC';
const STOP_LISTENING = 'MQTT_UNSUBCRIBE_TOPIC';
const PROGRESS = 'MQTT_HOME_DECORATION_MESSAGE';
/** A chat message that takes another one back. */
const RECALL = 10002;

/** What the render view on the phone's screen shows of a status, if anything. */
function progressText({ code, message }: RenderStatus): string | undefined {
  // For example 25 gives "25%" and a queue of 4 gives "4人"; code 4 has no text and leaves the view
  // as it is.
  if (code === 1) return `${message.expectRatio}%`;
  if (code === 2) return '完成';
  return code === 3 ? `${message.remainQueueCount}人` : undefined;
}

/**
 * The home feed's listeners: applies bus messages to the home, and relays render progress from the broker to the
 * pages that wait for it. The feed page starts it on mount and stops it on unmount.
 */
export class HomeMessages {
  /**
   * The broker client begins to listen for reconnection requests as soon as it is built, and stop
   * ends that for good, so a new mount needs a new instance.
   */
  private readonly broker = new HomeMqtt(
    (status) => this.relay(status),
    () => Message.sendMessage('MQTT_HOME_DECORATION_RESUMED', {}),
  );
  private messages?: Subscription;
  private recalls?: Subscription;

  constructor(private readonly page: { props: { navigation: Pick<Navigation, 'navigate'> } }) {}

  start(): void {
    this.messages = hearMessages(this.handlers);
    this.recalls = ImCore.toReceived((message) => {
      // Holds the id of the message to delete, and is falsy unless the type is a recall and an id
      // came with it.
      const taken = message?.msgType === RECALL && message.extras?.regetMsgId;
      if (taken) ImDB.deleteMessage(taken);
    });
  }

  stop(): void {
    this.messages?.remove();
    ImCore.off(this.recalls);
    this.broker.close();
  }

  private handlers: MessageHandlers = {
    // Uses the raw JSON in the second argument instead of the parsed payload.
    [MessageAction.MESSAGE_ACTION_HOME_PUSH]: (_, json) => store.dispatch.homeModel.messageAction(json),
    [MessageAction.MESSAGE_ACTION_HOME_REFRESH]: () => void store.dispatch.homeModel.queryUserHouseList(),
    [MessageAction.MESSAGE_ACTION_PAY_RESULT]: () => void store.dispatch.homeModel.queryUserHouseList(),
    [MessageAction.ACTION_SAVE_HOUSE_PROPERTY]: (payload) => this.showHouse(payload),
    [MessageAction.MESSAGE_ACTION_USER_LOGIN]: () => this.greet(),
    [MessageAction.MESSAGE_ACTION_USER_LOGOUT]: () => this.forgetUser(),
    [MessageAction.HOME_PAGE_TAB_CHANGE]: (payload) => this.changeTab(payload),
    [LISTEN]: (payload) => this.listen(payload),
    [STOP_LISTENING]: () => {
      this.broker.unSubscribeCurrentTopic();
      LogCore.debug('HomeMqtt', STOP_LISTENING);
    },
  };

  private showHouse({ customerHouseId }: BusMessages['action_save_house_property']): void {
    // The store gets the house first; the render that was pending is then given up, together with
    // its topic.
    store.dispatch.homeModel.showSavedHouse(customerHouseId);
    abandonRender();
    Message.sendMessage(STOP_LISTENING, {});
  }

  private greet(): void {
    // Drops what the store held for whoever was there before and loads the data of the new user.
    store.dispatch.homeModel.clearStoreModalOrCacheAndLoadData();
    store.dispatch.imModel.imLogin();
    logInToAnalytics();
  }

  private forgetUser(): void {
    ImCore.logout();
    store.dispatch.imModel.imLogout();
    store.dispatch.homeModel.clearStoreModalOrCacheAndLoadData();
    // An empty list overwrites the saved houses, so that the next user doesn't find those of the
    // last one.
    saveHouseDataAction([]);
    abandonRender();
    // Without this the broker would go on reporting the render of a user who has left.
    Message.sendMessage(STOP_LISTENING, {});
    LogCore.debug('HomeMqtt', `${STOP_LISTENING}-logout`);
    // Comes last, after the user's data is cleared, and a failure here must not reach the bus.
    try {
      TrackingApi.logout();
      TrackingApi.profileSet({ isLogin: false });
    } catch {
      // Analytics are optional.
    }
  }

  private changeTab({ tab = '' }: { tab?: string }): void {
    // Other bundles send the rest of a tab link with its query.
    const [routeName] = tab.split('?');
    // Only names of known tabs pass: "Life?x=1" opens Life, while a missing tab becomes an empty
    // name and is ignored.
    if (isTab(routeName)) this.page.props.navigation.navigate(routeName);
  }

  private listen({ topic }: { topic?: string }): void {
    // A message without a topic keeps the current subscription.
    if (topic) this.broker.listenTopic(topic);
    LogCore.debug('HomeMqtt', LISTEN);
  }

  private relay(status: RenderStatus): void {
    // The pages get the whole status; the steps after it pass on only parts or a serialized copy.
    Message.sendMessage(PROGRESS, status);
    const text = progressText(status);
    if (text) AppUtils.updatePopView({ type: 1, param: { msg: { status: status.code, text } } });
    AppUtils.setMemoryCache('MQTT_DECORATION_RECORD', JSON.stringify(status));
    // The store receives the news as the broker sent it, not the values derived from it.
    store.dispatch.homeModel.updateLineUpdate(status.message.uploadData);
  }
}
