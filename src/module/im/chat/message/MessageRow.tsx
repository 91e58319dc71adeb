import { Dimens } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { type ComponentType, memo, useEffect, useRef } from 'react';
import { ActivityIndicator, Image, StyleSheet, Text, View } from 'react-native';
import { ResImages } from '@/component/res';
import { type ChatMessage, type ChatUser, IMessageType, LocalStatus } from '../ChatMessage';
import { chatColors, MIN_BUBBLE_HEIGHT } from '../chatLayout';
import retryMark from '../images/icon_im_msg_no_send.png';
import assistantHead from '../images/icon_im_xiaoKel_head.png';
import { isSameAccount, MessageUtils } from '../MessageUtils';
import type { ContentProps, MessageActions } from './MessageActions';
import { MessageImage, MessageVideo } from './MessageMedia';
import { MessageCard, MessageFile } from './MessagePanels';
import { MessageText } from './MessageText';
import { MessageVoice } from './MessageVoice';
import { textOf } from './messageLooks';

const LONG_PRESS = 1300;

const contents: Record<number, ComponentType<ContentProps> | undefined> = {
  [IMessageType.TEXT]: MessageText,
  [IMessageType.IMAGE]: MessageImage,
  [IMessageType.VOICE]: MessageVoice,
  [IMessageType.VIDEO]: MessageVideo,
  [IMessageType.CARD]: MessageCard,
  [IMessageType.FILE]: MessageFile,
};

type PartProps = Omit<ContentProps, 'menuTrigger'>;

function MessageBubble(props: PartProps) {
  const { message, isOwn, actions } = props;
  const wrapper = useRef<View>(null);
  const Content = contents[Number(message.msgType)];
  const onLongPress = () =>
    wrapper.current?.measureInWindow((x, y, width, height) =>
      actions.onLongPress(message, isOwn, { x, y, width, height }),
    );
  return (
    <View ref={wrapper} collapsable={false} style={styles.bubble}>
      {Content && <Content {...props} menuTrigger={{ onLongPress, delayLongPress: LONG_PRESS }} />}
    </View>
  );
}

function SendStatus({ message, isOwn, actions }: PartProps) {
  if (!isOwn || !MessageUtils.isShowMsgTip(message.localStatus)) return null;
  if (message.localStatus === LocalStatus.SEND) {
    return <ActivityIndicator aria-label="发送中" color={chatColors.defaultColor} style={styles.status} />;
  }
  return (
    <Press
      aria-label="重新发送"
      hitSlop={10}
      style={styles.status}
      onPress={() => actions.onReSend([message])}
    >
      <Image source={retryMark} style={styles.retry} />
    </Press>
  );
}

function WithdrawNotice({ message: { extras }, isOwn, actions }: PartProps) {
  return (
    <View style={styles.notice}>
      <Text style={styles.label}>{isOwn ? '你撤回了一条消息' : '小Kel撤回了一条消息'}</Text>
      {isOwn && Number(extras?.regetMsgType) === IMessageType.TEXT && (
        <Press onPress={() => actions.onReEditMsg(textOf(extras?.regetMsgContent))}>
          <Text style={[styles.label, styles.link]}>重新编辑</Text>
        </Press>
      )}
    </View>
  );
}

function MessageAvatar({ isOwn, avatar }: { isOwn: boolean; avatar?: string }) {
  const own = avatar ? { uri: avatar } : ResImages.icon_avatar;
  return <Image source={isOwn ? own : assistantHead} style={styles.avatar} />;
}

interface MessageRowProps {
  currentMessage: ChatMessage;
  /** The next older message. */
  previousMessage?: ChatMessage;
  user: ChatUser;
  actions: MessageActions;
}

export const MessageRow = memo(
  ({ currentMessage: message, previousMessage, user, actions }: MessageRowProps) => {
    const isOwn = isSameAccount(message.from, user.id);
    const part = { message, isOwn, actions };
    const hasTime = !!message.createTime && !MessageUtils.isFifteenIn(message, previousMessage);

    const unreadId = !isOwn && message.readStatus !== 1 ? message.id : undefined;
    useEffect(() => {
      if (unreadId) actions.onReadMessage({ id: unreadId });
    }, [unreadId, actions]);

    return (
      <View testID="message" style={styles.row}>
        {hasTime && <Text style={[styles.label, styles.time]}>{MessageUtils.formatDate(message)}</Text>}
        {MessageUtils.isSystemStyle(message.msgType) ? (
          <WithdrawNotice {...part} />
        ) : (
          <View style={[styles.line, isOwn && styles.ownLine]}>
            <MessageAvatar isOwn={isOwn} avatar={user.avatar} />
            <MessageBubble {...part} />
            <SendStatus {...part} />
          </View>
        )}
      </View>
    );
  },
);

const styles = StyleSheet.create({
  row: { paddingHorizontal: 12, paddingVertical: 8 },
  line: { flexDirection: 'row', gap: 8 },
  ownLine: { flexDirection: 'row-reverse' },
  avatar: { width: 40, height: 40, borderRadius: 20 },
  bubble: {
    maxWidth: Dimens.fill_width - 110,
    minHeight: MIN_BUBBLE_HEIGHT,
    justifyContent: 'flex-end',
  },
  status: { alignSelf: 'center' },
  retry: { width: 18, height: 18 },
  notice: { flexDirection: 'row', justifyContent: 'center', gap: 6 },
  label: { fontSize: 12, lineHeight: 18, color: chatColors.defaultColor },
  link: { color: chatColors.rightBubbleBackground },
  time: { alignSelf: 'center', marginBottom: 12 },
});
