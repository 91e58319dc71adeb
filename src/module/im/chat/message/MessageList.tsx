import { Press } from 'dovra-design/core';
import { type Ref, useCallback, useImperativeHandle, useRef, useState } from 'react';
import {
  ActivityIndicator,
  FlatList,
  Image,
  type ListRenderItem,
  StyleSheet,
  Text,
  View,
} from 'react-native';
import type { ChatMessage, ChatUser } from '../ChatMessage';
import { chatColors } from '../chatLayout';
import downArrow from '../images/icon_im_to_bottom.png';
import { MessageUtils } from '../MessageUtils';
import type { MessageActions } from './MessageActions';
import { MessageRow } from './MessageRow';

/** How far from the newest message the button that leads back to it appears. */
const FAR = 200;

const keepsPlace = { minIndexForVisible: 0, autoscrollToTopThreshold: FAR };

export interface MessageListHandle {
  scrollToBottom(): void;
}

interface MessageListProps {
  messages: ChatMessage[];
  user: ChatUser;
  actions: MessageActions;
  loadEarlier: boolean;
  isLoadingEarlier: boolean;
  onLoadEarlier(): void;
  ref?: Ref<MessageListHandle>;
}

const keyOf = (message: ChatMessage, index: number) => MessageUtils.getMessageId(message) ?? String(index);

/** Inverted: the list's start is the bottom, so it stays at the newest message and older pages move nothing. */
export function MessageList({ messages, user, actions, ref, ...paging }: MessageListProps) {
  const list = useRef<FlatList<ChatMessage>>(null);
  const [isFar, setIsFar] = useState(false);
  const scrollToBottom = () => list.current?.scrollToOffset({ offset: 0, animated: false });
  useImperativeHandle(ref, () => ({ scrollToBottom }));

  const renderItem: ListRenderItem<ChatMessage> = useCallback(
    ({ item, index }) => (
      <MessageRow currentMessage={item} previousMessage={messages[index + 1]} user={user} actions={actions} />
    ),
    [messages, user, actions],
  );

  const earlier = paging.isLoadingEarlier ? (
    <ActivityIndicator color={chatColors.defaultColor} style={styles.earlier} />
  ) : (
    <Press style={styles.earlier} onPress={paging.onLoadEarlier}>
      <Text style={styles.earlierText}>查看更早的消息</Text>
    </Press>
  );

  return (
    <View style={styles.fill}>
      <FlatList
        ref={list}
        inverted
        data={messages}
        keyExtractor={keyOf}
        renderItem={renderItem}
        maxToRenderPerBatch={6}
        windowSize={7}
        keyboardShouldPersistTaps="never"
        contentContainerStyle={styles.content}
        ListFooterComponent={paging.loadEarlier ? earlier : null}
        // Whoever reads older messages stays there when a new one comes.
        maintainVisibleContentPosition={keepsPlace}
        onScroll={({ nativeEvent }) => setIsFar(nativeEvent.contentOffset.y > FAR)}
      />
      {isFar && (
        <Press aria-label="回到最新消息" style={styles.toBottom} onPress={scrollToBottom}>
          <Image source={downArrow} style={styles.toBottomIcon} />
        </Press>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // A short conversation starts at the top of the screen.
  content: { flexGrow: 1, justifyContent: 'flex-end', paddingTop: 6, paddingBottom: 40 },
  earlier: { height: 40, alignSelf: 'center', justifyContent: 'center' },
  earlierText: { fontSize: 13, color: chatColors.rightBubbleBackground },
  toBottom: { position: 'absolute', right: 12, bottom: 16 },
  toBottomIcon: { width: 36, height: 36 },
});
