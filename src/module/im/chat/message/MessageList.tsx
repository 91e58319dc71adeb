import { Press } from 'dovra-design/core';
import { type Ref, useCallback, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  ActivityIndicator,
  FlatList,
  Image,
  type ListRenderItem,
  ScrollView,
  type ScrollViewProps,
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

/** How far from the newest message somebody reads older ones: then new ones move nothing, and a button leads back. */
const FAR = 200;

const keepsPlace = { minIndexForVisible: 0 };

/**
 * A phone's list keeps the first view in its place that is in sight, or else the last one. Near the newest message, and
 * while the hidden list has no size, that is an empty view which never moves. To switch `maintainVisibleContentPosition`
 * itself makes an iPhone jump by all that has moved since.
 */
const PlaceKeeper = ({ children, ...props }: ScrollViewProps) => (
  <ScrollView {...props} maintainVisibleContentPosition={keepsPlace}>
    <View collapsable={false} style={[styles.start, styles.near]} />
    {children}
    <View collapsable={false} style={styles.start} />
  </ScrollView>
);
const renderScroll = (props: ScrollViewProps) => <PlaceKeeper {...props} />;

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

  const hadMessages = useRef(false);
  const newest = messages[0] && keyOf(messages[0], 0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new message scrolls
  useEffect(() => {
    // The first ones are at the bottom already, and to scroll there costs the page's start 20 ms.
    if (hadMessages.current && !isFar) scrollToBottom();
    hadMessages.current = newest !== undefined;
  }, [newest]);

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
        renderScrollComponent={renderScroll}
        // Keeps the rows in sight rendered.
        maintainVisibleContentPosition={isFar ? keepsPlace : undefined}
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
  start: { position: 'absolute', top: 0, pointerEvents: 'none' },
  near: { width: 1, height: FAR },
  earlier: { height: 40, alignSelf: 'center', justifyContent: 'center' },
  earlierText: { fontSize: 13, color: chatColors.rightBubbleBackground },
  toBottom: { position: 'absolute', right: 12, bottom: 16 },
  toBottomIcon: { width: 36, height: 36 },
});
