/*
 * Closes a checklist with a right-aligned band that holds either the time of the confirmation or
 * the numbers of replaced items.
 */
import { Colors } from 'dovra-design';
import { PreDimens } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';

interface DetailedListSummaryProps {
  /**
   * Makes the counts win even when a `timeText` is given.
   */
  isShowReplace?: boolean;
  spaceReplaceNum?: number;
  hardReplaceNum?: number;
  softReplaceNum?: number;
  /** Shown in place of the counts. */
  timeText?: string;
}

export function DetailedListSummary({ isShowReplace, timeText, ...counts }: DetailedListSummaryProps) {
  // The time needs both the flag off and a non-empty text. With the flag off and no text the
  // counts are shown after all.
  if (!isShowReplace && timeText)
    return (
      <View style={[styles.band, styles.line]}>
        <Text style={styles.label}>清单确认时间</Text>
        <Text style={[styles.label, styles.count]}>{timeText}</Text>
      </View>
    );
  // Lines with a count of 0 or undefined are dropped: 2, 0 and 1 leave two lines. If all are
  // dropped the band remains as an empty strip, because its padding gives it height.
  const lines = [
    ['空间替换', counts.spaceReplaceNum],
    ['硬装选配', counts.hardReplaceNum],
    ['软装选配', counts.softReplaceNum],
  ] as const;
  return (
    <View style={styles.band}>
      {lines.map(([label, count]) =>
        count ? (
          <Text key={label} style={styles.label}>
            {label} <Text style={styles.count}>{count}项</Text>
          </Text>
        ) : null,
      )}
    </View>
  );
}

const { PIXEL, p12, p28, p30, p60 } = PreDimens;

const styles = StyleSheet.create({
  band: {
    alignItems: 'flex-end',
    gap: p12,
    padding: p30,
    paddingBottom: p60,
    backgroundColor: Colors.LightGrey,
  },
  line: { borderTopWidth: PIXEL, borderColor: Colors.Thin },
  label: { fontSize: p28, color: Colors.LightDark },
  count: { fontWeight: 'bold', color: Colors.Dark },
});
