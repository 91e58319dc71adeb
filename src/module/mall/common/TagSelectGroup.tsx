import { CheckBox } from 'dovra-design';
import { PreColors, PreDimens } from 'pre_box';
import { StyleSheet, View } from 'react-native';
import { colors, looks } from '@/shared/mall/looks';

interface TagSelectGroupProps<Tag> {
  data: Tag[];
  /** In the order in which they were chosen. */
  value: Tag[];
  /** The field with the tag's text, and the one that tells it from the others, also after they were loaded again. */
  keyName: keyof Tag;
  idName: keyof Tag;
  type?: 'single' | 'more';
  onChange(selection: Tag[]): void;
}

export function TagSelectGroup<Tag>({
  data,
  value,
  keyName,
  idName,
  type = 'more',
  onChange,
}: TagSelectGroupProps<Tag>) {
  const isChosen = (tag: Tag) => value.some((other) => other[idName] === tag[idName]);
  function toggle(tag: Tag) {
    if (isChosen(tag)) onChange(value.filter((other) => other[idName] !== tag[idName]));
    else onChange(type === 'more' ? [...value, tag] : [tag]);
  }
  const renderTag = (tag: Tag, index: number) => (
    <CheckBox
      key={index}
      type="label"
      checked={isChosen(tag)}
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
