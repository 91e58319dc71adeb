import { PreColors, PreDimens } from 'pre_box';
import { StyleSheet } from 'react-native';

export const placeholderColor = '#BFBFBF';

export const fieldStyles = StyleSheet.create({
  label: { fontSize: PreDimens.p26, lineHeight: PreDimens.p40, color: PreColors.warmGrey },
  value: {
    flex: 1,
    padding: 0,
    marginTop: PreDimens.p8,
    fontSize: PreDimens.p30,
    lineHeight: PreDimens.p44,
    color: PreColors.tvBlack4,
  },
  placeholder: { color: placeholderColor },
});
