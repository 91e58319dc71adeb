import { onComeback } from '@kelvra/platform';
import { Dimens } from 'dovra-design';
import { useEffect } from 'react';
import { AppState, Image, StyleSheet, View } from 'react-native';
import { FunNativeUtils, MessageAction } from '@/services';
import { hearMessages, type MessageHandlers } from '@/services/bus/hearMessages';
import { CountBadge } from '@/services/chat';
import { isSessionRefused } from '@/services/session/baseRequest';
import { assets } from '../assets';
import { type RootState, store, useStore } from '../store';
import { clearChatCount, queryUnRead, readAllMessages, readMessage } from './unreadMessages';
import '../mine/userModel';

const handlers: MessageHandlers = {
  [MessageAction.MESSAGE_ON_RECEIVE]: queryUnRead,
  [MessageAction.MESSAGE_ACTION_MESSAGE_COUNT]: queryUnRead,
  [MessageAction.ACTION_ACTION_MESSAGE_REFRESH]: queryUnRead,
  [MessageAction.MESSAGE_ACTION_USER_LOGIN]: queryUnRead,
  [MessageAction.MESSAGE_ACTION_USER_LOGOUT]: queryUnRead,
  action_im_bundle_disappear: queryUnRead,
  [MessageAction.ACTION_ACTION_MESSAGE_READ]: readMessage,
  [MessageAction.ACTION_ACTION_MESSAGE_ALL_READ]: readAllMessages,
  [MessageAction.ACTION_CLEAR_MESSAGE_NUM]: clearChatCount,
};

const countAll = ({ userModel: { systemMessageInfo, imMessageInfo } }: RootState): number =>
  (systemMessageInfo.systemCount ?? 0) + (imMessageInfo.imCount ?? 0);

function followMessages() {
  const messages = hearMessages(handlers);
  const appState = AppState.addEventListener('change', (state) => {
    if (state === 'background') FunNativeUtils.resetAppUnreadCount(countAll(store.getState()));
  });
  // An ended session would open its log-in at each return.
  const comeback = onComeback(() => void (isSessionRefused() || queryUnRead()));
  queryUnRead();
  return () => {
    messages.remove();
    appState.remove();
    comeback.remove();
  };
}

/** Counts the unread messages as long as the tab bar is there, also before the message tab is opened. */
export function MessageTabIcon({ focused }: { focused: boolean }) {
  useEffect(followMessages, []);
  return (
    <View>
      <Image source={focused ? assets.message_seleted : assets.message_un_seleted} style={styles.icon} />
      <CountBadge count={useStore(countAll)} style={styles.badge} />
    </View>
  );
}

const styles = StyleSheet.create({
  icon: { width: Dimens.p48, height: Dimens.p48 },
  badge: { top: -Dimens.p6 },
});
