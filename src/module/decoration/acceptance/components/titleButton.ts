import { PreColors, PreDimens } from 'pre_box';
import { StyleSheet } from 'react-native';

const styles = StyleSheet.create({
  button: {
    width: PreDimens.p110,
    height: PreDimens.p54,
    marginRight: PreDimens.p20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: PreDimens.p27,
    backgroundColor: PreColors.Orange.orange_4,
  },
  label: { fontSize: PreDimens.p26, color: PreColors.white },
});

/** The props of `Title` for an orange button at its right. */
export const titleButton = {
  rightShowType: 'button',
  rightButtonStyle: styles.button,
  rightButtonTextStyle: styles.label,
};
