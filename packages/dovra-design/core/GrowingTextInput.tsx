import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, TextInput, type TextInputProps, type TextStyle } from 'react-native';
import { naturalHeight } from './naturalHeight';

export interface GrowingTextInputProps extends TextInputProps {
  minHeight: number;
  maxHeight?: number;
  /** The height before anything is typed; `minHeight` without it. */
  initialHeight?: number;
  style?: StyleProp<TextStyle>;
  ref?: Ref<TextInput>;
}

/** A text field of several lines that is as high as its text. */
export function GrowingTextInput({
  minHeight,
  maxHeight = Number.POSITIVE_INFINITY,
  initialHeight = minHeight,
  style,
  ref,
  ...props
}: GrowingTextInputProps) {
  const field = useRef<TextInput>(null);
  useImperativeHandle(ref, () => field.current!);
  const [height, setHeight] = useState(initialHeight);
  const fit = (told?: number) => {
    const text = naturalHeight(field.current) ?? told;
    if (text !== undefined) setHeight(Math.min(maxHeight, Math.max(minHeight, text)));
  };
  return (
    <TextInput
      {...props}
      ref={field}
      multiline
      onChange={(event) => {
        fit();
        props.onChange?.(event);
      }}
      onContentSizeChange={(event) => {
        fit(event.nativeEvent.contentSize.height);
        props.onContentSizeChange?.(event);
      }}
      style={[style, { height }]}
    />
  );
}
