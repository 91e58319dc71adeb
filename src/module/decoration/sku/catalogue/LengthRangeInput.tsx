/*
 * Lets the user enter a minimum and maximum length beside a picture of the furniture and the
 * designer's suggested length. The component is controlled: each keystroke sends a whole new range
 * to the parent, which passes it back as the value. Bounds stay text throughout, so a half-typed
 * number or an emptied field can be held.
 */
import { PreColors, PreDimens } from 'pre_box';
import { Image, StyleSheet, Text, TextInput, View } from 'react-native';
import { sameId } from '@/services';
import type { SoftSku } from '../../decorate/types';
import { DecorateImages } from '../../res/DecorateImages';
import { FilterHeading } from '../components/menuPanels';
import { skuStyles } from '../components/skuStyles';
import { sizeParts } from '../skuFit';
import type { LengthRange } from '../types';
import { FitCategory } from './fitChecks';

/**
 * The second-level category decides first, and the last category only separates night tables from
 * other cabinets. Whatever is neither sofa nor cabinet gets the tea table picture.
 */
function pictureOf({ categoryLevelTwoId, lastCategoryId }: SoftSku) {
  if (sameId(categoryLevelTwoId, FitCategory.sofa)) return DecorateImages.soft_sofa;
  if (!sameId(categoryLevelTwoId, FitCategory.cabinet)) return DecorateImages.soft_tea_table;
  return sameId(lastCategoryId, FitCategory.nightTable)
    ? DecorateImages.soft_night_table
    : DecorateImages.soft_tv_stand;
}

interface LengthRangeInputProps {
  softItemDefault?: SoftSku | null;
  value: LengthRange;
  changeValue(range: LengthRange): void;
}

export function LengthRangeInput({ softItemDefault, value, changeValue }: LengthRangeInputProps) {
  // A plain function that returns elements, not a component. A component defined inside the render
  // would be a new type each time, so its field would be mounted afresh and lose focus while
  // typing. The spread keeps the other bound: with a minimum of '1800', typing '2200' as maximum
  // yields both values.
  const input = (bound: keyof LengthRange, placeholder: string) => (
    <View style={[skuStyles.row, styles.field]}>
      <TextInput
        value={value[bound]}
        onChangeText={(text) => changeValue({ ...value, [bound]: text })}
        placeholder={placeholder}
        placeholderTextColor={PreColors.Grey.grey_21}
        keyboardType="numeric"
        maxLength={6}
        style={styles.input}
      />
      <Text style={skuStyles.name}>mm</Text>
    </View>
  );
  return (
    <>
      <FilterHeading>长度范围</FilterHeading>
      <View style={styles.section}>
        <Text style={skuStyles.note}>{`设计师建议长度 ${sizeParts(softItemDefault)[0] ?? '-'}mm`}</Text>
        <Image source={pictureOf(softItemDefault ?? {})} style={styles.picture} />
        <View style={skuStyles.row}>
          {input('minValue', '最小')}
          <View style={styles.dash} />
          {input('maxValue', '最大')}
        </View>
      </View>
    </>
  );
}

const { p2, p8, p20, p28, p30, p68, p156, p260 } = PreDimens;

const styles = StyleSheet.create({
  section: { marginHorizontal: p30 },
  picture: { width: p260, height: p156, alignSelf: 'center', marginVertical: p8 },
  field: { flex: 1, paddingHorizontal: p20, borderRadius: p8, backgroundColor: PreColors.Grey.grey_10 },
  input: { flex: 1, minWidth: 0, height: p68, padding: 0, fontSize: p28, color: PreColors.tvBlack4 },
  dash: { width: p30, height: p2, marginHorizontal: p20, backgroundColor: PreColors.Grey.grey_21 },
});
