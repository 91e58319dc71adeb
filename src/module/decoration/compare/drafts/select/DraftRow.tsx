/*
 * Draws one draft as a checkbox row with its name, time, total and state. The row keeps no state:
 * the draft's `select` flag and the result of `obstacleOf` determine mark, colours and whether it
 * can be pressed, and the parent changes the flag in answer to `onPress`.
 */
import { Colors } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { DraftContrastImages as Images } from '../../DraftContrastImages';
import { draftStateOf, totalText } from '../draftState';
import { type DraftListItem, SignStatus } from '../types';
import { obstacleOf } from './selection';

function lookOf(draft: DraftListItem) {
  // Comes first, so that a draft which cannot be compared is grey throughout, whatever its
  // `select` flag or sign status says.
  if (obstacleOf(draft)) {
    return { mark: Images.no_selected, main: Colors.Grey, time: Colors.Grey, state: Colors.Grey };
  }
  // Selection colours the mark, name and total, while the state's colour follows the sign status
  // alone. A selected history draft thus has an orange name but still a #9A9897 state.
  return {
    mark: draft.select ? Images.selected : Images.un_selected,
    main: draft.select ? Colors.Orange : Colors.Dark,
    time: Colors.LightDark,
    state: draft.draftSignStatus === SignStatus.history ? '#9A9897' : Colors.Gold,
  };
}

export function DraftRow({ draft, onPress }: { draft: DraftListItem; onPress(): void }) {
  // The text is also the switch: if there is one, the row is disabled and shows it as the reason
  // under the time.
  const obstacle = obstacleOf(draft);
  const look = lookOf(draft);
  // Only the label depends on the status; the time is `updateTime` in both cases, and if it is
  // missing the label stands alone.
  const timeLabel = draft.draftSignStatus === SignStatus.signed ? '签约时间 ' : '最后更新时间';
  return (
    <Press
      role="checkbox"
      aria-checked={draft.select}
      disabled={Boolean(obstacle)}
      onPress={onPress}
      style={styles.row}
    >
      <Image source={look.mark} style={styles.mark} />
      <View style={styles.middle}>
        <Text style={[styles.main, { color: look.main }]}>{draft.draftName}</Text>
        <Text style={[styles.time, { color: look.time }]}>{`${timeLabel}${draft.updateTime ?? ''}`}</Text>
        {obstacle ? <Text style={styles.obstacle}>{obstacle}</Text> : null}
      </View>
      <View style={styles.right}>
        <Text style={[styles.main, { color: look.main }]}>{totalText(draft.totalPrice)}</Text>
        <Text style={[styles.state, { color: look.state }]}>{draftStateOf(draft.draftSignStatus).label}</Text>
      </View>
    </Press>
  );
}

const { p10, p20, p24, p34, p36, p48, PIXEL } = PreDimens;

/**
 * The right column takes the width its text needs, and the middle one, with `flex`, gets what
 * remains. Aligning the right column to the top keeps the total level with the name when a reason
 * adds a third line in the middle.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: p20,
    paddingVertical: p36,
    borderBottomWidth: PIXEL,
    borderColor: Colors.Thin,
  },
  mark: { width: p48, height: p48, marginRight: p20 },
  middle: { flex: 2, gap: p10 },
  // A third of the row, and more where a total with cents needs it to stay on one line.
  right: { minWidth: '30%', alignSelf: 'flex-start', alignItems: 'flex-end', gap: p10 },
  main: { fontSize: p34, fontWeight: 'bold' },
  time: { fontSize: p24 },
  state: { fontSize: p24, fontWeight: 'bold' },
  obstacle: { fontSize: p20, color: Colors.LightDark },
});
