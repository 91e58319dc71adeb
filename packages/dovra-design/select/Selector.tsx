import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CheckBox } from '../checkbox/CheckBox';
import { Dimens } from '../resources/Dimens';

export interface SelectorProps<T> {
  data?: readonly T[] | null;
  /** The field of an item that its tag shows; without it the item itself. */
  keyName?: string;
  /** The selection, for controlled use. */
  value?: readonly T[] | null;
  onChange?: (selection: T[]) => void;
  isEqual?: (a: T, b: T) => boolean;
  /** "more" or "single" */
  type?: string;
  horizontal?: boolean;
  style?: StyleProp<ViewStyle>;
}

const isSame = (a: unknown, b: unknown) => a === b;

/** Tags to choose from, several or at most one. */
export function Selector<T>({
  data,
  keyName,
  value,
  onChange,
  isEqual = isSame,
  type = 'more',
  horizontal = true,
  style,
}: SelectorProps<T>) {
  const [record, setRecord] = useState<readonly T[]>([]);
  const selection = value ?? record;

  const press = (item: T) => {
    const others = selection.filter((chosen) => !isEqual(chosen, item));
    const more = others.length < selection.length ? others : [...others, item];
    // Deselecting a single choice goes by the internal state, whatever `value` is.
    const single = record.length > 0 && isEqual(record[0]!, item) ? [] : [item];
    const next = type === 'single' ? single : more;
    setRecord(next);
    onChange?.(next);
  };

  return (
    <View style={[styles.tags, horizontal ? styles.row : styles.column, style]}>
      {(data ?? []).map((item, index) => (
        <CheckBox
          key={index}
          type="label"
          style={styles.tag}
          checked={selection.some((chosen) => isEqual(chosen, item))}
          onChange={() => press(item)}
        >
          {String((keyName ? (item as Record<string, unknown> | null)?.[keyName] : item) ?? '')}
        </CheckBox>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tags: { width: Dimens.fill_width, paddingHorizontal: Dimens.p30 },
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  column: { alignItems: 'flex-start' },
  tag: { marginRight: Dimens.p30, marginTop: Dimens.p20 },
});
