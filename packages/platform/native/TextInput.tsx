import {
  type Ref,
  startTransition,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import {
  Platform,
  type TextInputChangeEvent,
  type TextInputProps,
  TextInput as ToolkitTextInput,
} from 'react-native';
import { changedPart, isComposing } from '../device/input/composing';
import { stayInField } from '../device/input/leaveFieldsWithKeyboard.native';
import { maxFontSizeMultiplier } from './fontScale';

/** An iPhone's keyboard for amounts has only the sign that its region writes; Android's may have both. */
const writesComma = Platform.OS === 'ios' || (0.5).toLocaleString().includes(',');

/**
 * Reads a comma as the decimal point. A pasted "1,234" keeps its own, and so does the `last` text: a fast key may delete
 * from "1,23" before the field shows the page's "123".
 */
function withPoint(text: string, before: string, last: string, caret: number): string {
  const [start, end] = changedPart(text, before, caret);
  const added = text
    .slice(start, end)
    .replace(/,(?=\d{0,2}$)/, (comma, at) => (last.startsWith(text.slice(0, start + at + 1)) ? comma : '.'));
  return text.slice(0, start) + added + text.slice(end);
}

/** Shortens what a change has put into a text, and leaves the rest of it alone. */
function fit(text: string, before: string, maxLength: number, caret: number): string {
  const most = Math.max(maxLength, before.length);
  if (text.length <= most) return text;
  const [start, end] = changedPart(text, before, caret);
  const room = most - start - (text.length - end);
  // Half an emoji is none.
  const added = text.slice(start, start + room).replace(/[\uD800-\uDBFF]$/, '');
  return text.slice(0, start) + added + text.slice(end);
}

interface Typed {
  text: string;
  /** What the page was given of it. */
  given: string;
  /** The page's text until it has answered. */
  before?: string;
  /** The field holds letters that its page has no room for. */
  holdsMore: boolean;
}

/**
 * Any other text ends the composing of Chinese. So the field keeps what was typed until its page has answered, which
 * takes some commits where the layer of a dialog renders it.
 *
 * An iPhone counts the letters of pinyin as text, and would refuse a name before its characters are there. So the field
 * may hold more while letters are typed; its page only ever gets what is allowed.
 */
function Input({ ref, ...props }: TextInputProps & { ref?: Ref<ToolkitTextInput> }) {
  const {
    value,
    maxLength,
    keyboardType = 'default',
    onChange,
    onChangeText,
    onEndEditing,
    onPressIn,
    style,
  } = props;
  const limit =
    Platform.OS === 'ios' && value !== undefined && keyboardType === 'default' ? maxLength : undefined;
  const [typed, setTyped] = useState<Typed>();
  useEffect(() => {
    if (typed?.before === undefined) return;
    // A transition comes after every commit that the change leads to.
    startTransition(() => setTyped(typed.holdsMore ? { ...typed, before: undefined } : undefined));
  }, [typed]);
  const holdsMore = typed?.holdsMore && typed.given.trim() === value?.trim();

  const last = useRef('');
  const field = useRef<ToolkitTextInput>(null);
  useImperativeHandle(ref, () => field.current as ToolkitTextInput, []);
  useLayoutEffect(() => {
    const input = field.current;
    // React Native forgets a field before it would blur it, and Android's keyboard would stay.
    return () => input?.blur();
  }, []);

  function change(event: TextInputChangeEvent) {
    onChange?.(event);
    const { text, selection } = event.nativeEvent as { text: string; selection?: { end: number } };
    if (value === undefined) return onChangeText?.(text);
    const caret = selection?.end ?? text.length;
    const isDecimal = writesComma && (keyboardType === 'numeric' || keyboardType === 'decimal-pad');
    const allowed = limit === undefined ? text : fit(text, value, limit, caret);
    const given = isDecimal ? withPoint(allowed, value, last.current, caret) : allowed;
    last.current = given;
    const isCut = given !== text;
    setTyped({ text, given, before: value, holdsMore: isCut && isComposing(text, value, caret) });
    if (!isCut || given !== value) onChangeText?.(given);
  }

  return (
    <ToolkitTextInput
      maxFontSizeMultiplier={maxFontSizeMultiplier}
      {...props}
      ref={field}
      value={typed && (holdsMore || typed.before === value) ? typed.text : value}
      maxLength={limit === undefined ? maxLength : undefined}
      onChange={change}
      onChangeText={undefined}
      onPressIn={(event) => {
        stayInField();
        onPressIn?.(event);
      }}
      onEndEditing={(event) => {
        if (holdsMore) {
          setTyped(undefined);
          // The letters stay letters: now the page may say that it takes no more.
          onChangeText?.(typed.given);
        }
        onEndEditing?.(event);
      }}
      // Android takes the colour of its theme, which is white at night.
      style={[{ color: 'black' }, style]}
    />
  );
}

export const TextInput = Object.assign(Input, { State: ToolkitTextInput.State });
