import { Picture, Press } from 'dovra-design/core';
import { StyleSheet, Text, View } from 'react-native';
import { chatColors } from '../chatLayout';
import defaultPicture from '../images/icon_default.png';
import type { ContentProps } from './MessageActions';
import { fileSizeText, fileTitle, textOf } from './messageLooks';

export function MessageCard({ message, actions }: ContentProps) {
  const { fileName, description, thumburl } = message.extras ?? {};
  return (
    <Press style={[styles.panel, styles.card]} onPress={() => actions.onCardPress(message)}>
      <View style={styles.column}>
        <Text numberOfLines={1} style={styles.title}>
          {textOf(fileName) || '标题'}
        </Text>
        <Text numberOfLines={3} style={styles.note}>
          {textOf(description) || 'Kelvra生活,成就美好生活'}
        </Text>
      </View>
      <Picture
        fallback={null}
        source={textOf(thumburl) ? { uri: thumburl } : defaultPicture}
        style={styles.square}
      />
    </Press>
  );
}

export function MessageFile({ message, actions }: ContentProps) {
  const { fileName, fileSize, fileType } = message.extras ?? {};
  if (fileType !== 'PDF') return null;
  return (
    <Press style={[styles.panel, styles.file]} onPress={() => actions.onFilePress(message)}>
      <View style={[styles.column, styles.spread]}>
        <Text numberOfLines={2} style={styles.title}>
          {fileTitle(textOf(fileName), 16)}
        </Text>
        <Text numberOfLines={1} style={styles.note}>
          {fileSizeText(fileSize)}
        </Text>
      </View>
      <View style={[styles.square, styles.badge]}>
        <Text style={styles.badgeText}>{fileType}</Text>
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  panel: { width: 225, flexDirection: 'row', gap: 10, padding: 12, borderRadius: 6 },
  card: { height: 110, backgroundColor: chatColors.leftBubbleBackground },
  file: { height: 90, backgroundColor: chatColors.white },
  column: { flex: 1, gap: 6 },
  spread: { justifyContent: 'space-between' },
  title: { fontSize: 15, lineHeight: 20, fontWeight: 'bold', color: chatColors.contentColor },
  note: { fontSize: 12, lineHeight: 18, color: chatColors.defaultColor },
  square: { width: 42, height: 42, borderRadius: 6, alignSelf: 'center' },
  badge: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#FF7875' },
  badgeText: { fontSize: 13, fontWeight: 'bold', color: chatColors.white },
});
