/*
 * Draws the button that chooses a case, filled while the case is open to choice, and white with a
 * tick once it is chosen. The state comes from the parent, and a press is passed on in both looks.
 */
import { PreColors, PreDimens } from 'pre_box';
import { Image, StyleSheet, Text } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import yellowSuccess from '../images/yellowSuccess.png';

export function ChooseButton({ isChosen, onPress }: { isChosen: boolean; onPress(): void }) {
  return (
    <DebouncedTouchable onPress={onPress} style={[styles.button, isChosen && styles.chosen]}>
      {isChosen && <Image source={yellowSuccess} style={styles.tick} />}
      <Text style={[styles.text, isChosen && styles.chosenText]}>{isChosen ? '已选择' : '选这套'}</Text>
    </DebouncedTouchable>
  );
}

/**
 * Fill, border and chosen text share this colour, so the chosen look is the plain one inverted,
 * with the border unchanged.
 */
const amber = PreColors.Orange.orange_2;

/**
 * The fixed width keeps the button's size when the tick appears and the label changes.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: PreDimens.p176,
    height: PreDimens.p64,
    borderRadius: PreDimens.p32,
    borderWidth: 1,
    borderColor: amber,
    backgroundColor: amber,
  },
  chosen: { backgroundColor: PreColors.white },
  tick: { width: PreDimens.p28, height: PreDimens.p28, marginRight: PreDimens.p8 },
  text: { fontSize: PreDimens.p28, color: PreColors.white },
  chosenText: { color: amber },
});
