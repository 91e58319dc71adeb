import { useState } from 'react';
import { Platform, type TextInputProps, TextInput as ToolkitTextInput } from 'react-native';
import { maxFontSizeMultiplier } from './fontScale';

interface LimitedProps extends TextInputProps {
  value: string;
  maxLength: number;
}

/** Ends in pinyin that the keyboard may still turn into Chinese. */
const isComposing = (text: string) => /[a-z][\s'’]?$/i.test(text);

const nothing = { typed: '', kept: '' };

/**
 * An iPhone counts the letters of pinyin as text, and would refuse a name before its characters are there. So the
 * field may hold more while letters are typed; its page only ever gets what is allowed.
 */
function LimitedTextInput({ value, maxLength, onChangeText, onEndEditing, ...props }: LimitedProps) {
  const [composed, setComposed] = useState(nothing);
  return (
    <ToolkitTextInput
      {...props}
      value={composed.typed && composed.kept.trim() === value.trim() ? composed.typed : value}
      onChangeText={(typed) => {
        // Half an emoji is none.
        const kept = typed.slice(0, maxLength).replace(/[\uD800-\uDBFF]$/, '');
        setComposed(typed !== kept && isComposing(typed) ? { typed, kept } : nothing);
        onChangeText?.(kept);
      }}
      onEndEditing={(event) => {
        setComposed(nothing);
        onEndEditing?.(event);
      }}
    />
  );
}

function Input(props: TextInputProps) {
  const { value, maxLength, keyboardType = 'default', style } = props;
  const common = {
    maxFontSizeMultiplier,
    ...props,
    // Android takes the colour of its theme, which is white at night.
    style: [{ color: 'black' }, style],
  };
  const isLimited = value !== undefined && maxLength !== undefined && keyboardType === 'default';
  return Platform.OS === 'ios' && isLimited ? (
    <LimitedTextInput {...common} value={value} maxLength={maxLength} />
  ) : (
    <ToolkitTextInput {...common} />
  );
}

export const TextInput = Object.assign(Input, { State: ToolkitTextInput.State });
