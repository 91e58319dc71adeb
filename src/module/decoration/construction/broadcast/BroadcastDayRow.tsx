import { Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { PictureGrid } from '@/component/browse/PictureGrid';
import type { BroadcastDay } from '../DeliveryService';
import { summaryOf, thumbnailsOf } from './BroadcastRow';

const thumbnailSide = (PreDimens.fill_width - 50) / 3 - 8;

export function BroadcastDayRow({ day, onPress }: { day: BroadcastDay; onPress(): void }) {
  const summary = summaryOf(day);
  const description = day.recordVoList?.at(-1)?.description;
  return (
    <Press onPress={onPress} style={styles.row}>
      <View style={styles.line} />
      <View style={styles.dot} />
      <Text style={styles.date}>{day.workDate}</Text>
      {summary ? <Text style={styles.summary}>{summary}</Text> : null}
      {description ? (
        <Text numberOfLines={2} style={styles.description}>
          {description}
        </Text>
      ) : null}
      <PictureGrid {...thumbnailsOf(day)} side={thumbnailSide} gap={8} />
    </Press>
  );
}

const styles = StyleSheet.create({
  row: { gap: PreDimens.p12, paddingLeft: 40, paddingRight: 12, paddingBottom: PreDimens.p40 },
  line: {
    position: 'absolute',
    left: 20,
    top: 10,
    bottom: -10,
    width: 1,
    backgroundColor: PreColors.Orange.orange_6,
  },
  dot: {
    position: 'absolute',
    left: 16,
    top: 6,
    width: 9,
    height: 9,
    borderRadius: 5,
    backgroundColor: PreColors.Orange.orange_4,
  },
  date: { lineHeight: 20, fontSize: PreDimens.p28, color: PreColors.tvBlack4 },
  summary: { fontSize: PreDimens.p24, color: PreColors.warmGrey },
  description: {
    lineHeight: PreDimens.p42,
    fontWeight: 'bold',
    fontSize: PreDimens.p28,
    color: PreColors.tvBlack4,
  },
});
