/*
 * Draws one form line: a label, an input and, on request, a button that clears it. The parent owns
 * the text: typing and clearing both report through `onChangeText`, and the new text has to come
 * back as `value`. A press on the row and `autoFocus` take the same way to focus the input.
 */
import { focusInPlace } from '@kelvra/platform';
import { Press } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { useEffect, useRef } from 'react';
import { Image, StyleSheet, Text, TextInput, type TextInputProps } from 'react-native';
import clearIcon from './images/icon_input_clear.png';
import { hairline, texts } from './looks';

interface Props extends TextInputProps {
  /**
   * Spaces in it show on screen but are removed from the input's accessible name: '姓 名' is
   * announced as '姓名'.
   */
  label: string;
  /**
   * The button shows only while `value` is a non-empty string, so an input without `value` never
   * gets one.
   */
  canClear?: boolean;
  onChangeText(text: string): void;
}

/** A labelled input; a press anywhere on the row focuses it. */
export function FormRow({ label, canClear, autoFocus, style, ...field }: Props) {
  const input = useRef<TextInput>(null);
  // The input's own `autoFocus` would scroll a page that is still sliding in.
  useEffect(() => {
    // Effects run after the ref is attached, so `input.current` is set by then.
    if (autoFocus) focusInPlace(input.current);
  }, [autoFocus]);
  return (
    <Press
      role="none"
      accessible={false}
      tabIndex={-1}
      onPress={() => focusInPlace(input.current)}
      style={styles.row}
    >
      <Text style={[texts.body, styles.label]}>{label}</Text>
      <TextInput
        ref={input}
        aria-label={label.replace(/ /g, '')}
        autoCorrect={false}
        placeholderTextColor={PreColors.Grey.grey_21}
        {...field}
        style={[styles.input, style]}
      />
      {canClear && field.value ? (
        <Press aria-label={`清空${label}`} hitSlop={10} onPress={() => field.onChangeText('')}>
          <Image source={clearIcon} style={styles.clear} />
        </Press>
      ) : null}
    </Press>
  );
}

/**
 * Must stand before `styles`, which reads these sizes while the module loads.
 */
const { p24, p28, p32, p100 } = PreDimens;

const styles = StyleSheet.create({
  row: { ...PreStyles.rowCenter, ...hairline, gap: p24, height: p100 },
  // Four characters, so that the inputs of a form align.
  label: { minWidth: 4 * p28 },
  input: { flex: 1, minWidth: 0, height: p100, padding: 0, fontSize: p28, color: PreColors.tvBlack },
  clear: { width: p32, height: p32 },
});
