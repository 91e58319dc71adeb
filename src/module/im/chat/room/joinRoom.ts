import type { Subscription } from '@kelvra/platform';
import { Toast } from 'dovra-design';
import { warn } from 'pre_box';
import { AppState } from 'react-native';
import { ApiConfigs } from '@/services';
import { hearMessages } from '@/services/bus/hearMessages';
import { ImCore } from '@/services/chat';
import { store } from '../../store';
import { type ChatMessage, ConnectStatus, IMessageType, LoadStatus, TransformStatus } from '../ChatMessage';
import { queryDovraChatSession } from '../ChatService';
import { chatLog } from '../chatLog';
import { ImNativeUtils } from '../ImNativeUtils';
import '../imModel';
import { MessageUtils } from '../MessageUtils';
import { stopVoice } from './voices';

const { imModel } = store.dispatch;

/** The rooms that are mounted. Only the newest one is in use. */
let rooms: object[] = [];
/** What the rooms hear together, as long as there is one. */
let subscriptions: (Subscription | undefined)[] = [];

/** What keeps the person from seeing the bundle: the app is away, or a page of another bundle covers it. */
type Cover = 'app' | 'bundle';
const covers = new Set<Cover>();
/** How many rooms lie below another page of the chat, which may be a newer room. */
let hiddenRooms = 0;
/** The account was used on another phone, which ended the connection of this one. */
let isKickedOut = false;

const isSeen = () => !covers.size && hiddenRooms < rooms.length;

function look(): void {
  imModel.setRoomStatus(isSeen());
  if (!isSeen()) return;
  if (isKickedOut) enterAgain();
  else imModel.readMessagesFromBack();
}

function cover(by: Cover): void {
  covers.add(by);
  look();
}

function uncover(by: Cover): void {
  covers.delete(by);
  look();
}

/** Called when another page of the chat covers a room. Returns what to call when that has gone, or the room. */
export function hideRoom(): () => void {
  hiddenRooms += 1;
  look();
  return () => {
    hiddenRooms -= 1;
    look();
  };
}

/** Some hosts don't say when the chat is in front again, but only then does it get touches and the back key. */
export function noteTouch(): void {
  if (covers.has('bundle')) uncover('bundle');
}

function onReceive(message?: ChatMessage | null): void {
  if (!message) return;
  const { id, msgType, content, extras } = message;
  if (MessageUtils.checkMsgIsSysInfo(msgType)) imModel.receiveSysInfo(message);
  if (!MessageUtils.checkMsgIsChat(msgType)) return;
  if (id && store.getState().imModel.messages.some((shown) => shown.id === id)) {
    // Delivered once more: after a lost receipt, or as a voice message that now has its transcript.
    if (msgType === IMessageType.VOICE && content)
      imModel.updateVoiceContent({ id, content, isTransforming: TransformStatus.END });
    return;
  }
  if (msgType === IMessageType.MSG_WITHDRAW) void imModel.withdrawMessage({ msgId: extras?.regetMsgId });
  imModel.receiveMessage(message);
}

function onKickedOut(): void {
  isKickedOut = true;
  imModel.changeConnectStatus(ConnectStatus.FAILED);
  Toast.info('您的账号已在其他设备登录');
}

function handleAppStateChange(state: string): void {
  chatLog.info(`app state : ${state}`);
  if (state === 'background') cover('app');
  if (state === 'active') uncover('app');
}

function onHidden(action: string): void {
  chatLog.info(`onMessage : ${action}`);
  stopVoice();
}

function followHost(): void {
  // It stays when the room is left, as what is under way may still fail.
  ImCore.toMessageStatus((report) => report?.msgId && imModel.noteDelivery(report));
  subscriptions = [
    ImCore.toReceived(onReceive),
    ImCore.toConnectStatus((status) =>
      imModel.changeConnectStatus(status?.connected ? ConnectStatus.SUCCESS : ConnectStatus.FAILED),
    ),
    ImCore.toKickOther(onKickedOut),
    AppState.addEventListener('change', handleAppStateChange),
    hearMessages({
      action_activity_pause: () => onHidden('action_activity_pause'),
      action_im_bundle_disappear() {
        onHidden('action_im_bundle_disappear');
        cover('bundle');
      },
      action_im_bundle_appear: () => uncover('bundle'),
      action_user_login: enterAgain,
    }),
  ];
}

/** With the session's own token, whatever the link says: anybody can write a link. */
async function enter(room: object, mayGoOn = false): Promise<void> {
  isKickedOut = false;
  // At once: a room that comes in front meanwhile must not go on with what is there.
  if (!mayGoOn) imModel.updateLoadStatus(LoadStatus.LOADING);
  const token = await ImNativeUtils.getToken();
  if (room !== rooms.at(-1)) return;
  // The same person is connected already, and reads on.
  if (mayGoOn && token === store.getState().imModel.token) {
    imModel.showMissed().catch(warn);
    return look();
  }
  stopVoice();
  imModel.enterRoom(token);
  imModel.setRoomStatus(isSeen());
}

/** The token may be another one by now. */
export function enterAgain(): void {
  const room = rooms.at(-1);
  if (room) void enter(room);
}

const isInUse = () => !isKickedOut && store.getState().imModel.loadStatus === LoadStatus.SUCCESS;

/** Enters the room and follows the host's events. Returns the function that leaves it. */
export function joinRoom(): () => void {
  const room = {};
  rooms.push(room);
  covers.clear();
  const goesOn = isInUse();
  void enter(room, goesOn);
  // Whoever opens the chat is led to the log-in if the session has ended, and only the service knows of that.
  if (goesOn)
    queryDovraChatSession(ApiConfigs.tessikApi, String(store.getState().imModel.user.id)).catch(warn);
  if (rooms.length === 1) followHost();
  return () => {
    const wasNewest = room === rooms.at(-1);
    rooms = rooms.filter((other) => other !== room);
    if (!rooms.length) for (const subscription of subscriptions) subscription?.remove();
    // The host may start the room again before it has unmounted the one that was left.
    if (!wasNewest) return;
    stopVoice();
    // A double tap on a link opens two rooms, one above the other.
    const below = rooms.at(-1);
    if (below) void enter(below, isInUse());
    else imModel.leaveRoom();
  };
}
