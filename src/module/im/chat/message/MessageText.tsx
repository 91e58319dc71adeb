import { Press } from 'dovra-design/core';
import { StyleSheet, Text } from 'react-native';
import { chatColors, MIN_BUBBLE_HEIGHT } from '../chatLayout';
import { UrlDispatcher } from '../UrlDispatcher';
import type { ContentProps } from './MessageActions';
import { splitLinks, textOf } from './messageLooks';

export function MessageText({ message, isOwn, menuTrigger }: ContentProps) {
  return (
    <Press {...menuTrigger} style={[styles.bubble, isOwn && styles.ownBubble]}>
      <Text selectable={false} style={[styles.text, isOwn && styles.ownText]}>
        {splitLinks(textOf(message.content)).map(({ text, url }, index) =>
          url ? (
            <Text
              // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a message never move
              key={index}
              role="link"
              style={styles.link}
              onPress={() => UrlDispatcher.push(url)}
              onLongPress={menuTrigger.onLongPress}
            >
              {text}
            </Text>
          ) : (
            text
          ),
        )}
      </Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  bubble: {
    minHeight: MIN_BUBBLE_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: 12,
    paddingVertical: 9,
    borderRadius: 6,
    backgroundColor: chatColors.leftBubbleBackground,
  },
  ownBubble: { backgroundColor: chatColors.rightBubbleBackground },
  text: { fontSize: 16, lineHeight: 22, color: 'black' },
  ownText: { color: chatColors.white },
  link: { textDecorationLine: 'underline' },
});
