import { Dimens } from 'dovra-design';
import { useStillLoading } from 'dovra-design/core';
import { StyleSheet, View } from 'react-native';
import { CardFrame } from '../CardFrame';
import { feedColors } from '../feedColors';
import { useShownList } from './useShownList';

/** Stands in place of a list that has nothing to show yet. */
export function FeedSkeleton() {
  const { messages } = useShownList();
  useStillLoading(!messages.length);
  if (messages.length) return null;
  return (
    <View role="progressbar" aria-label="加载中">
      <CardFrame look="feed">
        <View style={[styles.block, styles.heading]} />
        <View style={styles.row}>
          <View style={[styles.block, styles.square]} />
          <View style={styles.texts}>
            <View style={[styles.block, styles.line]} />
            <View style={[styles.block, styles.lines]} />
          </View>
        </View>
      </CardFrame>
      <CardFrame look="feed">
        <View style={[styles.block, styles.heading]} />
        <View style={styles.row}>
          <View style={[styles.block, styles.picture]} />
          <View style={[styles.block, styles.picture]} />
          <View style={[styles.block, styles.picture]} />
        </View>
        <View style={[styles.block, styles.under]} />
        <View style={[styles.block, styles.under, styles.last]} />
      </CardFrame>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { borderRadius: Dimens.p8, backgroundColor: feedColors.bone },
  heading: { width: '40%', height: Dimens.p36, marginBottom: Dimens.p28 },
  row: { flexDirection: 'row', gap: Dimens.p28 },
  square: { width: Dimens.p172, height: Dimens.p172 },
  texts: { flex: 1, justifyContent: 'space-between' },
  line: { height: Dimens.p40 },
  lines: { height: Dimens.p110 },
  picture: { flex: 1, height: Dimens.p192 },
  under: { height: Dimens.p32, marginTop: Dimens.p20 },
  last: { width: '60%' },
});
