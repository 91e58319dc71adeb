import type { ChatLogIn } from '@kelvra/platform';
import { warn } from 'pre_box';
import { serviceTimeText } from '@/component/time';
import { ApiConfigs } from '@/services';
import { firstPageTime, ImCore, ImDB } from '@/services/chat';
import { logInExpired, reactToCode } from '@/services/request/answerReactions';
import { failText } from '@/services/request/failText';
import { ServiceError } from '@/services/request/ServiceError';
import { ofPerson } from '@/services/session/ofPerson';
import { createModel } from '@/shell';
import { addModel, type Dispatch, type RootState } from '../store';
import {
  type ChatMessage,
  type ChatUser,
  ConnectStatus,
  IMessageType,
  LoadStatus,
  MSG_ORIGIN,
} from './ChatMessage';
import { listSyncImChatMessage, queryDovraChatSession, setAuthorization } from './ChatService';
import { chatLog } from './chatLog';
import * as storage from './chatStorage';
import { ImNativeUtils } from './ImNativeUtils';
import { type DeliveryReport, imReducers, initialState, PAGE_SIZE } from './imReducers';
import { isSameAccount, MessageUtils } from './MessageUtils';

const CONNECT_DELAY = 200;
const LOGIN_DELAY = 300;
const LOGIN_ATTEMPTS = 20;
const LOGIN_UNDER_WAY = 1;
const RECEIPTS_ON_RETURN = 10;
/** How long the room may wait for its history, so that it renders once, with the messages. */
const HISTORY_PATIENCE = 50;

/** Own messages that are shown once the room is entered: the host may not have stored them. */
const waiting = ofPerson((): ChatMessage[] => []);

const isUnsent = ({ localStatus }: ChatMessage) => MessageUtils.isShowMsgTip(localStatus);
const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

async function historyBefore(time: number): Promise<ChatMessage[]> {
  return listSyncImChatMessage(ApiConfigs.tessikApi, {
    current: 1,
    msgOrigin: MSG_ORIGIN,
    sessionIds: [String(await storage.loadSessionId())],
    size: PAGE_SIZE,
    endTime: serviceTimeText(time),
    sort: 'desc',
  });
}

export const imModel = createModel({
  state: initialState,
  reducers: imReducers,
  effects: (dispatch: Dispatch, getState: () => RootState, requests) => ({
    /** Each entry outdates what the one before still waits for. */
    enterRoom(token?: string): void {
      chatLog.info('enterRoom');
      requests.begin();
      dispatch.imModel.updateLoadStatus(LoadStatus.LOADING);
      dispatch.imModel.setRoomStatus(true);
      const { messages } = getState().imModel;
      waiting.current = [...messages, ...waiting.current].filter(isUnsent);
      dispatch.imModel.clearMsg();
      if (!token) {
        dispatch.imModel.failToLoad('您暂未登录，请先登录');
        reactToCode(logInExpired);
        return;
      }
      dispatch.imModel.saveToken(token);
      void dispatch.imModel.connectServer({ token });
    },

    leaveRoom(): void {
      requests.begin();
      waiting.current = [...getState().imModel.messages, ...waiting.current].filter(isUnsent);
      dispatch.imModel.exitRoom();
    },

    async connectServer({ token }: { token: string }): Promise<void> {
      const isCurrent = requests.follow();
      let ownerSaved: Promise<void> | undefined;
      let history: Promise<void> | undefined;
      try {
        await wait(CONNECT_DELAY);
        const connection = await ImCore.connect(ApiConfigs.imSocketServer, ApiConfigs.tessikPort);
        chatLog.info(`connect result : ${JSON.stringify(connection)}`);
        if (!connection?.value) throw new Error('not connected');
        const login = await dispatch.imModel.loginTessik({ token });
        if (!isCurrent()) return;
        if (!login?.tessikUserId) throw new Error('not logged in');
        setAuthorization(login.token ?? '');
        ownerSaved = dispatch.imModel.loadOwnerUser(login);

        const session = await queryDovraChatSession(ApiConfigs.tessikApi, login.tessikUserId);
        chatLog.info(`queryDovraChatSession result : ${JSON.stringify(session)}`);
        if (!isCurrent()) return;
        if (session.code !== 1 || !session.data) throw new ServiceError(session, failText(session));
        const assistant = { id: session.data.fromImAccount, avatar: session.data.headImg };
        dispatch.imModel.saveOther(assistant);
        await Promise.all([storage.saveSessionId(session.data.id), storage.saveXiaoKelInfo(assistant)]);
        // On a first visit the owner is stored only now, and without it there would be no history.
        history = ownerSaved.then(() => (isCurrent() ? dispatch.imModel.showHistory() : undefined));
        await Promise.race([history, wait(HISTORY_PATIENCE)]);
        if (!isCurrent()) return;
        dispatch.imModel.changeConnectStatus(ConnectStatus.SUCCESS);
        dispatch.imModel.updateLoadStatus(LoadStatus.SUCCESS);
        dispatch.imModel.readAll();
      } catch (error) {
        chatLog.error('im connect error : ', error);
        const refusal = error instanceof ServiceError ? error.message : undefined;
        if (isCurrent()) dispatch.imModel.failToLoad(refusal);
      }
      await ownerSaved;
      if (!history && isCurrent()) await dispatch.imModel.showHistory();
      await history;
      if (isCurrent()) dispatch.imModel.showWaiting();
    },

    /** While the room is entered it waits: a message that comes before the history's first page replaces that. */
    showOwn(message: ChatMessage): void {
      const { loadStatus } = getState().imModel;
      if (loadStatus === LoadStatus.LOADING) waiting.current = [message, ...waiting.current];
      else dispatch.imModel.receiveMessage(message);
    },

    /** Each at its time. What is older than the loaded pages comes with its own, as these are asked for by time. */
    showWaiting(): void {
      const { messages, user, hasEarlier } = getState().imModel;
      const shown = new Set(messages.flatMap(({ id, clientMsgId }) => [id, clientMsgId]));
      const start = hasEarlier ? (messages.at(-1)?.createTime ?? Infinity) : 0;
      const isDue = ({ createTime = 0 }: ChatMessage) => createTime >= start;
      const isMissing = ({ from, id, clientMsgId }: ChatMessage) =>
        isSameAccount(from, user.id) && !shown.has(clientMsgId) && !(id && shown.has(id));
      dispatch.imModel.insertMessages(waiting.current.filter(isDue).filter(isMissing));
      waiting.current = waiting.current.filter((message) => !isDue(message));
    },

    /** What the host has stored while the app slept. */
    async showMissed(): Promise<void> {
      const isCurrent = requests.follow();
      const newest = (await ImDB.queryChatBodys(firstPageTime(), PAGE_SIZE, false)) ?? [];
      if (!isCurrent()) return;
      const idsOf = ({ id, clientMsgId }: ChatMessage) => [id, clientMsgId].filter(Boolean);
      const shown = new Set(getState().imModel.messages.flatMap(idsOf));
      const missed = newest.filter((message) => !idsOf(message).some((id) => shown.has(id)));
      // There may be more between these and what is shown, which no page would bring.
      if (missed.length === PAGE_SIZE) return;
      dispatch.imModel.insertMessages(missed);
      for (const { msgType, extras } of missed)
        if (msgType === IMessageType.MSG_WITHDRAW)
          void dispatch.imModel.withdrawMessage({ msgId: extras?.regetMsgId });
    },

    noteDelivery(report: DeliveryReport): void {
      dispatch.imModel.updateMessage(report);
      const { msgId, id, localStatus } = report;
      waiting.current = waiting.current.map((message) =>
        MessageUtils.getMessageId(message) === msgId ? { ...message, id, localStatus } : message,
      );
    },

    /** The latest messages, if anybody has been in the room. */
    async showHistory(): Promise<void> {
      const { owner } = await dispatch.imModel.loadChatInfo();
      if (owner?.id) await dispatch.imModel.queryMessageHistory({ isFirst: true, time: firstPageTime() });
      else dispatch.imModel.endLoadingEarlier();
    },

    async loginTessik({ token }: { token: string }): Promise<ChatLogIn | undefined> {
      for (let attempt = 0; attempt < LOGIN_ATTEMPTS; attempt += 1) {
        const login = await ImCore.login(ApiConfigs.tessikApi, MSG_ORIGIN, token);
        chatLog.info(`login result : ${JSON.stringify({ ...login, token: undefined })}`);
        if (login?.loginStatus !== LOGIN_UNDER_WAY) return login;
        await wait(LOGIN_DELAY);
      }
      return undefined;
    },

    async loadOwnerUser({ tessikUserId }: ChatLogIn): Promise<void> {
      const user = await ImNativeUtils.fetchUserInfo().catch((error) =>
        chatLog.error('fetchUserInfo ', error),
      );
      const owner = { id: String(tessikUserId), avatar: user?.avatar ?? '' };
      dispatch.imModel.saveUser(owner);
      await storage.saveOwnerInfo(owner);
    },

    async loadChatInfo(): Promise<{ owner?: ChatUser; other?: ChatUser }> {
      try {
        const [owner, other] = await Promise.all([storage.loadOwnerInfo(), storage.loadXiaoKelInfo()]);
        if (owner) dispatch.imModel.saveUser(owner);
        if (other) dispatch.imModel.saveOther(other);
        return { owner, other };
      } catch (error) {
        chatLog.error('loadChatInfo ', error);
        return {};
      }
    },

    async loadEarlier(): Promise<void> {
      const isCurrent = requests.follow();
      const time = getState().imModel.messages.at(-1)?.createTime ?? firstPageTime();
      await dispatch.imModel.queryMessageHistory({ isFirst: false, time });
      if (isCurrent()) dispatch.imModel.showWaiting();
    },

    /** Pages through the phone's store first, and through the service where that ends. */
    async queryMessageHistory({ isFirst, time }: { isFirst: boolean; time: number }): Promise<void> {
      chatLog.debug('queryMessageHistory');
      const isCurrent = requests.follow();
      dispatch.imModel.updateLoadDataStatus();
      let data: ChatMessage[];
      try {
        data = (await ImDB.queryChatBodys(time, PAGE_SIZE, false)) ?? [];
      } catch {
        if (isCurrent()) dispatch.imModel.loadMessages({ isFirst, data: [] });
        return;
      }
      if (!isCurrent()) return;
      const shown = new Set(getState().imModel.messages.map(({ id }) => id));
      if (data.every(({ id }) => shown.has(id))) return dispatch.imModel.queryMessageFromHttp();
      dispatch.imModel.loadMessages({ isFirst, data });
      // Whatever has come before the first page keeps that out, and may be older than some of it.
      if (isFirst && shown.size) dispatch.imModel.insertMessages(data.filter(({ id }) => !shown.has(id)));
      if (isFirst && data.length < PAGE_SIZE) await dispatch.imModel.checkMessageMoreFromHttp(data);
    },

    async queryMessageFromHttp(): Promise<void> {
      const isCurrent = requests.follow();
      const oldest = getState().imModel.messages.at(-1);
      const endTime = oldest ? oldest.createTime : firstPageTime();
      const data = endTime ? await historyBefore(endTime).catch(() => undefined) : undefined;
      if (!isCurrent()) return;
      if (data) dispatch.imModel.loadMessagesFromHttp({ data });
      else dispatch.imModel.endLoadingEarlier();
    },

    /** Fills the phone's store without showing the rows. */
    async checkMessageMoreFromHttp(rows: ChatMessage[]): Promise<void> {
      const isCurrent = requests.follow();
      const endTime = rows.at(-1)?.createTime;
      const older = endTime ? await historyBefore(endTime).catch(() => undefined) : undefined;
      if (older && isCurrent()) {
        // The service counts the second of the last row too.
        const shown = new Set(rows.map(({ id }) => id));
        dispatch.imModel.updateEarlier(older.some(({ id }) => !shown.has(id)));
      }
    },

    async withdrawMessage({ msgId }: { msgId?: string }): Promise<void> {
      if (!msgId) return;
      dispatch.imModel.removeMessage({ msgId });
      await ImDB.deleteMessage(msgId);
    },

    readMessage({ id }: ChatMessage): void {
      if (id) ImCore.readMessage(id);
    },

    /** Whoever sees the room has read its messages, also those that no row shows. */
    readAll(): void {
      const { inRoom, loadStatus } = getState().imModel;
      if (inRoom && loadStatus === LoadStatus.SUCCESS) Promise.resolve(ImDB.upDateAllUnRead()).catch(warn);
    },

    readMessagesFromBack(): void {
      dispatch.imModel.readAll();
      const { messages, user } = getState().imModel;
      try {
        for (const message of messages.slice(0, RECEIPTS_ON_RETURN)) {
          if (isSameAccount(message.to, user.id)) dispatch.imModel.readMessage(message);
        }
      } catch (error) {
        chatLog.error('readMessagesFromBack ', error);
      }
    },
  }),
});

declare module '../store' {
  interface Models {
    imModel: typeof imModel;
  }
}
addModel({ imModel });
