import { CheckBox } from 'dovra-design';
import { PreColors, PreDimens } from 'pre_box';
import { StyleSheet, View } from 'react-native';
import { colors, looks } from '@/shared/mall/looks';

interface TagSelectGroupProps<Tag> {
  data: Tag[];
  /** Records of `data`, in the order in which they were chosen. */
  value: Tag[];
  keyName: keyof Tag;
  type?: 'single' | 'more';
  onChange(selection: Tag[]): void;
}

export function TagSelectGroup<Tag>({
  data,
  value,
  keyName,
  type = 'more',
  onChange,
}: TagSelectGroupProps<Tag>) {
  function toggle(tag: Tag) {
    if (value.includes(tag)) onChange(value.filter((other) => other !== tag));
    else onChange(type === 'more' ? [...value, tag] : [tag]);
  }
  const renderTag = (tag: Tag, index: number) => (
    <CheckBox
      key={index}
      type="label"
      checked={value.includes(tag)}
      onChange={() => toggle(tag)}
      style={styles.tag}
      checkedStyle={{ backgroundColor: PreColors.Orange.orange_6 }}
      uncheckStyle={{ backgroundColor: colors.ground }}
      checkedTextStyle={[looks.note, { color: colors.active }]}
      uncheckTextStyle={[looks.note, { color: PreColors.zepBlack }]}
    >
      {String(tag[keyName] ?? '').trim()}
    </CheckBox>
  );
  return <View style={styles.group}>{data.map(renderTag)}</View>;
}

const styles = StyleSheet.create({
  group: { flexDirection: 'row', flexWrap: 'wrap', gap: PreDimens.p20 },
  tag: {
    minWidth: PreDimens.p210,
    height: PreDimens.p64,
    margin: 0,
    justifyContent: 'center',
    alignItems: 'center',
    borderWidth: 0,
    borderRadius: PreDimens.p32,
  },
});
