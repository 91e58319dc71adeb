import { clipboard } from '@kelvra/platform';
import { Toast } from 'dovra-design';
import { DialogWindow, Press } from 'dovra-design/core';
import { Dimensions, StyleSheet, Text, View } from 'react-native';
import { ApiConfigs, failText } from '@/services';
import type { ChatMessage } from '../ChatMessage';
import { withdrawMessage } from '../ChatService';
import { chatColors } from '../chatLayout';
import type { Anchor } from './MessageActions';
import { type MenuItem, textOf } from './messageLooks';

const ITEM_WIDTH = 64;
const HEIGHT = 38;
const ARROW = 10;
const MARGIN = 8;
/** A bubble that reaches under the title bar gets its menu there. */
const LEAST_TOP = 60;

interface MessageMenuProps {
  message: ChatMessage;
  items: MenuItem[];
  anchor: Anchor;
  transformVoice(message: ChatMessage): void;
  onClose(): void;
}

export function MessageMenu({ message, items, anchor, transformVoice, onClose }: MessageMenuProps) {
  const commands: Record<MenuItem, () => unknown> = {
    复制: () =>
      clipboard.setString(textOf(message.content)).then(
        () => Toast.info('已复制'),
        () => Toast.info('复制失败'),
      ),
    转文字: () => transformVoice(message),
    async 撤回() {
      if (!message.id) return;
      const answer = await withdrawMessage(ApiConfigs.tessikApi, { messageId: message.id });
      if (answer?.code !== 1) Toast.info(failText(answer, '撤回失败，请稍后再试'));
    },
  };
  const width = items.length * ITEM_WIDTH;
  const centre = anchor.x + anchor.width / 2;
  const left = Math.max(
    MARGIN,
    Math.min(centre - width / 2, Dimensions.get('window').width - width - MARGIN),
  );
  const top = Math.max(LEAST_TOP, anchor.y - HEIGHT - MARGIN);
  return (
    <DialogWindow visible onBack={onClose}>
      <Press aria-label="关闭菜单" style={StyleSheet.absoluteFill} onPress={onClose} />
      <View style={[styles.arrow, { left: centre - ARROW / 2, top: top + HEIGHT - ARROW / 2 - 1 }]} />
      <View style={[styles.menu, { left, top }]}>
        {items.map((item) => (
          <Press
            key={item}
            style={styles.item}
            onPress={() => {
              onClose();
              commands[item]();
            }}
          >
            <Text style={styles.text}>{item}</Text>
          </Press>
        ))}
      </View>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  menu: {
    position: 'absolute',
    flexDirection: 'row',
    borderRadius: 6,
    backgroundColor: chatColors.contentColor,
  },
  arrow: {
    position: 'absolute',
    width: ARROW,
    height: ARROW,
    transform: [{ rotate: '45deg' }],
    backgroundColor: chatColors.contentColor,
  },
  item: { width: ITEM_WIDTH, height: HEIGHT, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 14, color: chatColors.white },
});
