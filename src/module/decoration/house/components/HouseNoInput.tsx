/*
 * Edits a flat's number as three short fields for building, unit and room. The parts table drives
 * the fields, so order, label and cleaning are set in one place. HouseNoFields can be used alone,
 * while HouseNoInput puts it in a form row with the mark of its step. The number itself stays with
 * the parent.
 */
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import type { HouseNo } from '../typedAddress';
import { FormRow } from './FormRow';
import { fieldStyles } from './fieldStyles';
import { digitsOf } from './ItemInput';

interface HouseNoInputProps {
  houseNo: HouseNo;
  /**
   * Gets a copy of the number with one part replaced.
   */
  onChange: (houseNo: HouseNo) => void;
}

/**
 * The names are keys of HouseNo, and "as const" keeps them literal so that they can index it. A
 * building may have letters, so " A3 " becomes "A3"; the other two go through digitsOf.
 */
const parts = [
  { name: 'buildingNo', unit: '栋', clean: (text: string) => text.trim() },
  { name: 'unitNo', unit: '单元', clean: digitsOf },
  { name: 'roomNo', unit: '室', clean: digitsOf },
] as const;

/** The number of a flat, typed part by part. */
export const HouseNoFields = ({ houseNo, onChange }: HouseNoInputProps) => (
  <View style={[PreStyles.rowCenter, styles.parts]}>
    {parts.map(({ name, unit, clean }) => (
      <View key={name} style={[PreStyles.rowCenter, styles.part]}>
        <TextInput
          aria-label={unit}
          value={houseNo[name]}
          maxLength={5}
          keyboardType={name === 'buildingNo' ? 'default' : 'number-pad'}
          onChangeText={(text) => onChange({ ...houseNo, [name]: clean(text) })}
          style={styles.input}
        />
        <Text style={styles.unit}>{unit}</Text>
      </View>
    ))}
  </View>
);

/**
 * The step counts as done once no value in houseNo is empty: 2, '' and 301 leave it open. A field
 * added to HouseNo would count too.
 */
export const HouseNoInput = (props: HouseNoInputProps) => (
  <FormRow isSelected={Object.values(props.houseNo).every(Boolean)}>
    <Text style={fieldStyles.label}>楼栋房号</Text>
    <View style={styles.below}>
      <HouseNoFields {...props} />
    </View>
  </FormRow>
);

/**
 * The three parts share the width equally, and minWidth 0 lets an input shrink to make room for
 * its unit.
 */
const styles = StyleSheet.create({
  below: { marginTop: PreDimens.p12 },
  parts: { gap: PreDimens.p24 },
  part: { flex: 1 },
  input: {
    flex: 1,
    minWidth: 0,
    height: PreDimens.p60,
    padding: 0,
    borderRadius: PreDimens.p8,
    fontSize: PreDimens.p30,
    textAlign: 'center',
    color: PreColors.tvBlack4,
    backgroundColor: PreColors.Grey.grey_16,
  },
  unit: { marginLeft: PreDimens.p10, fontSize: PreDimens.p28, color: PreColors.tvBlack4 },
});
