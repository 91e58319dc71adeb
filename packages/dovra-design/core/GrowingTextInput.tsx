import { focusInPlace } from '@kelvra/platform';
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, TextInput, type TextInputProps, type TextStyle } from 'react-native';
import { growsItself, naturalHeight } from './naturalHeight';

export interface GrowingTextInputProps extends TextInputProps {
  minHeight: number;
  maxHeight?: number;
  /** The height before anything is typed; `minHeight` without it. */
  initialHeight?: number;
  style?: StyleProp<TextStyle>;
  ref?: Ref<GrowingTextInput>;
}

export interface GrowingTextInput {
  /** Focuses without scrolling the page, even when the field is off screen. */
  focus(): void;
  blur(): void;
  clear(): void;
}

/** A multiline text input that grows with its text. */
export function GrowingTextInput({
  minHeight,
  maxHeight,
  initialHeight = minHeight,
  style,
  ref,
  ...props
}: GrowingTextInputProps) {
  const field = useRef<TextInput>(null);
  const [height, setHeight] = useState(initialHeight);
  const fit = () => {
    const text = naturalHeight(field.current);
    if (text !== undefined) setHeight(Math.min(maxHeight ?? Infinity, Math.max(minHeight, text)));
  };
  const text = props.value ?? props.defaultValue ?? '';
  /** The text that the height is right for. */
  const fitted = useRef(text);
  useEffect(() => {
    if (text !== fitted.current) fit();
    fitted.current = text;
  }, [text]);
  useImperativeHandle(ref, () => ({
    focus: () => focusInPlace(field.current),
    blur: () => field.current?.blur(),
    clear() {
      field.current?.clear();
      fit();
    },
  }));
  return (
    <TextInput
      {...props}
      ref={field}
      multiline
      // Measuring earlier would lay out the page twice.
      onLayout={(event) => {
        fit();
        props.onLayout?.(event);
      }}
      onChange={(event) => {
        fit();
        fitted.current = event.nativeEvent.text;
        props.onChange?.(event);
      }}
      onKeyPress={(event) => {
        props.onKeyPress?.(event);
        // react-native-web ignores `submitBehavior`; only its events tell whether text is being composed.
        const { key, shiftKey, isComposing } = event.nativeEvent as {
          key: string;
          shiftKey?: boolean;
          isComposing?: boolean;
        };
        if (props.submitBehavior !== 'submit' || key !== 'Enter' || shiftKey || isComposing !== false) return;
        event.preventDefault();
        props.onSubmitEditing?.({ ...event, nativeEvent: { text: fitted.current } } as never);
      }}
      style={[style, growsItself ? { minHeight: text ? minHeight : initialHeight, maxHeight } : { height }]}
    />
  );
}
