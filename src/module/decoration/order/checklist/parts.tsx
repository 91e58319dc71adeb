/*
 * Holds the two controls that the checklist pages share: the window that asks before a scheme is
 * confirmed, and the button along the bottom edge. Both keep no state, so the page decides when
 * the window is open and what each press does.
 */
import { bottomInset } from '@kelvra/platform';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { StyleSheet, Text } from 'react-native';
import { PopUpWindow } from '@/component/dialog/PopUpWindow';
import { DebouncedTouchable } from '@/component/press';

interface ConfirmSchemeWindowProps {
  isOpen: boolean;
  onCancel(): void;
  onConfirm(): void;
}

export const ConfirmSchemeWindow = ({ isOpen, onCancel, onConfirm }: ConfirmSchemeWindowProps) => (
  <PopUpWindow
    showWindow={isOpen}
    title="方案确认后不可更改哦,是否确认?"
    leftText="取消"
    rightText="确认"
    leftClick={onCancel}
    rightClick={onConfirm}
  />
);

/** A button across the lower edge of the page. */
export const BottomButton = ({ text, time, onPress }: { text: string; time: number; onPress(): void }) => (
  <DebouncedTouchable time={time} onPress={onPress} style={styles.button}>
    <Text style={styles.label}>{text}</Text>
  </DebouncedTouchable>
);

/**
 * The inset is added to the height and to the padding alike, so the label stays centred in the
 * upper p100: with an inset of 34 the button is p100 + 34 high and its lowest 34 stay empty. Both
 * values are read once, when the module loads.
 */
const styles = StyleSheet.create({
  button: {
    ...PreStyles.center,
    height: PreDimens.p100 + bottomInset(),
    paddingBottom: bottomInset(),
    backgroundColor: PreColors.Orange.orange_4,
  },
  label: { fontSize: PreDimens.p34, color: PreColors.white },
});
