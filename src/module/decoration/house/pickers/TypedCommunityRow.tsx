/*
 * Ends a list of communities with a question and, on request, with fields for typing one's own.
 * The parent controls the switch: the button calls `onOpen`, and the fields show once `typed` is
 * set. From then on they keep their own text, which picks from the list above overwrite, until
 * `onSubmit` receives all three names.
 */
import { focusInPlace } from '@kelvra/platform';
import { Press } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { placeholderColor } from '../components/fieldStyles';

/**
 * All names are optional, so an empty object is enough to open empty fields.
 */
export interface CommunityNames {
  province?: string;
  city?: string;
  community?: string;
}

interface TypedCommunityRowProps {
  /** What was typed before; the fields show while it is there. */
  typed?: CommunityNames | null;
  /** Picked in the list above: the owner need not type these again. */
  province?: string;
  city?: string;
  onOpen?: () => void;
  /**
   * Called only when none of the three names is empty.
   */
  onSubmit?: (province: string, city: string, community: string) => void;
  showToast: (text: string) => void;
}

/** The end of a list of communities, for the owner whose own is missing there. */
export const TypedCommunityRow = ({ typed, onOpen, ...fields }: TypedCommunityRowProps) => (
  <View style={styles.block}>
    <View style={[PreStyles.rowCenter, PreStyles.space_between]}>
      <Text style={styles.text}>没有我家的小区？</Text>
      {typed ? null : <TextButton text="手工填写" onPress={onOpen} />}
    </View>
    {typed ? <CommunityFields {...fields} typed={typed} /> : null}
  </View>
);

/**
 * Mounted only while `typed` is there, so its state starts from what was typed before.
 */
function CommunityFields({
  typed,
  province,
  city,
  onSubmit,
  showToast,
}: Omit<TypedCommunityRowProps, 'onOpen'>) {
  // The empty defaults come first, so a name that `typed` lacks still gives its input a string. A
  // `typed` with only the city `X` leaves province and community empty. It is read on mount alone;
  // later changes do not reach the fields.
  const [names, setNames] = useState({ province: '', city: '', community: '', ...typed });
  // A pick replaces the text, also right after mounting, but a pick that goes away leaves the text
  // as it is. The update builds on `old` because province and city can change in the same render,
  // and the second update must not undo the first.
  useEffect(() => {
    if (province) setNames((old) => ({ ...old, province }));
  }, [province]);
  useEffect(() => {
    if (city) setNames((old) => ({ ...old, city }));
  }, [city]);

  const submit = () => {
    // These hide the props of the same name: what counts is the text in the fields, which the
    // owner may have changed after a pick.
    const { province, city, community } = names;
    if (province && city && community) onSubmit?.(province, city, community);
    else showToast('请输入省市以及小区名称');
  };
  // Value and handler for one name, spread into its `Field`.
  const field = (name: keyof CommunityNames) => ({
    value: names[name],
    // The new text replaces one name and the other two are carried over.
    onChange: (text: string) => setNames({ ...names, [name]: text }),
  });
  return (
    <>
      <View style={styles.fields}>
        <Field {...field('province')} unit="省" />
        <Field {...field('city')} unit="市" />
      </View>
      <View style={styles.fields}>
        <Field {...field('community')} placeholder=" 小区名称" />
        <TextButton text="提交" onPress={submit} />
      </View>
    </>
  );
}

interface FieldProps {
  value: string;
  onChange: (text: string) => void;
  /**
   * Stands after the input and also names it for screen readers. Without a unit the trimmed
   * placeholder does that: ` 小区名称` becomes `小区名称`.
   */
  unit?: string;
  placeholder?: string;
}

/**
 * A press anywhere in the box, such as on the unit, focuses the input. The box has no role and is
 * out of the tab order, so that only the input is a stop for the keyboard.
 */
function Field({ value, onChange, unit, placeholder }: FieldProps) {
  const input = useRef<TextInput>(null);
  return (
    <Press role="none" tabIndex={-1} onPress={() => focusInPlace(input.current)} style={styles.field}>
      <TextInput
        ref={input}
        aria-label={unit ?? placeholder?.trim()}
        value={value}
        onChangeText={onChange}
        maxLength={20}
        placeholder={placeholder}
        placeholderTextColor={placeholderColor}
        style={styles.input}
      />
      {unit ? <Text style={styles.text}>{unit}</Text> : null}
    </Press>
  );
}

/**
 * `onPress` may be undefined because `onOpen` is optional.
 */
const TextButton = ({ text, onPress }: { text: string; onPress?: () => void }) => (
  <Press onPress={onPress} pressedStyle={styles.pressed} style={styles.button}>
    <Text style={styles.buttonText}>{text}</Text>
  </Press>
);

/**
 * `minWidth: 0` lets an input shrink below its natural width on the web, so two fields fit in one
 * row.
 */
const styles = StyleSheet.create({
  block: { gap: PreDimens.p20, padding: PreDimens.p30 },
  text: { fontSize: PreDimens.p28, color: PreColors.warmGrey },
  fields: { flexDirection: 'row', alignItems: 'center', gap: PreDimens.p20 },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: PreDimens.p72,
    paddingHorizontal: PreDimens.p20,
    borderWidth: PreDimens.p2,
    borderColor: PreColors.whiteFour,
    borderRadius: PreDimens.p8,
  },
  input: { flex: 1, minWidth: 0, padding: 0, fontSize: PreDimens.p28, color: PreColors.tvBlack4 },
  button: {
    height: PreDimens.p60,
    paddingHorizontal: PreDimens.p30,
    borderWidth: PreDimens.p2,
    borderColor: PreColors.Orange.orange_4,
    borderRadius: PreDimens.p30,
    justifyContent: 'center',
  },
  buttonText: { fontSize: PreDimens.p26, color: PreColors.Orange.orange_4 },
  pressed: { opacity: 0.6 },
});
