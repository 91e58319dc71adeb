/*
 * Draws plain blocks in the arrangement of a line, two columns and a button, to hold the card's
 * space until there is content. Having no text of their own, they are announced together as one
 * progress bar.
 */
import { Dimens } from 'dovra-design';
import { useStillLoading } from 'dovra-design/core';
import { StyleSheet, View } from 'react-native';
import { feedColors } from '../feedColors';

/** Stands in the card while its content is loading. */
export function CoreAreaSkeleton() {
  // Called for its effect alone, since the result isn't used.
  useStillLoading();
  return (
    <View role="progressbar" aria-label="加载中">
      <View style={[styles.block, styles.line]} />
      <View style={styles.columns}>
        <View style={styles.left}>
          <View style={[styles.block, styles.title]} />
          <View style={[styles.block, styles.subTitle]} />
        </View>
        <View style={[styles.block, styles.right]} />
      </View>
      <View style={[styles.block, styles.button]} />
    </View>
  );
}

/**
 * The left column has no height of its own and stretches to the 140 of the right one. Less 16 of
 * padding and the 60 and 34 of its two blocks, 30 remain between them.
 */
const styles = StyleSheet.create({
  block: { borderRadius: Dimens.p8, backgroundColor: feedColors.bone },
  line: { height: Dimens.p36 },
  columns: { flexDirection: 'row', marginTop: Dimens.p40 },
  left: { flex: 2, justifyContent: 'space-between', paddingVertical: Dimens.p8 },
  title: { height: Dimens.p60 },
  subTitle: { height: Dimens.p34 },
  right: { flex: 1, height: Dimens.p140, marginLeft: Dimens.p30 },
  button: {
    alignSelf: 'center',
    width: Dimens.p450,
    height: Dimens.p104,
    marginTop: Dimens.p50,
    borderRadius: Dimens.p52,
  },
});
