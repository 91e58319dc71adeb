/*
 * Renders a multiline input above a line of note text. The caller's props are spread after the
 * defaults, so a passed `placeholder` or `style` replaces the default outright instead of merging
 * with it.
 */
import { PreColors, PreDimens } from 'pre_box';
import { StyleSheet, Text, TextInput, type TextInputProps, View } from 'react-native';

/** The free text of a review, with a note under it. */
export const CommentField = ({ note, ...input }: TextInputProps & { note: string }) => (
  <View>
    <TextInput
      multiline
      placeholder="说说你的感受！"
      placeholderTextColor={PreColors.Grey.grey_21}
      style={styles.input}
      {...input}
    />
    <Text style={styles.note}>{note}</Text>
  </View>
);

/**
 * A plain object, so that another style can spread it, as `styles.input` does to add a height. `as
 * const` keeps 'top' a literal type; widened to string it would not fit a text style.
 */
export const commentInput = {
  padding: PreDimens.p20,
  borderRadius: PreDimens.p12,
  textAlignVertical: 'top',
  fontSize: PreDimens.p28,
  color: PreColors.tvBlack4,
  backgroundColor: PreColors.Grey.grey_20,
} as const;

const styles = StyleSheet.create({
  input: { ...commentInput, height: PreDimens.p260 },
  note: { marginTop: PreDimens.p16, fontSize: PreDimens.p22, color: PreColors.warmGrey },
});
