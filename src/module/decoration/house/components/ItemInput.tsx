import { Text, TextInput } from 'react-native';
import { FormRow } from './FormRow';
import { fieldStyles, placeholderColor } from './fieldStyles';

interface ItemInputProps {
  label: string;
  value: string;
  placeHolder: string;
  /** By default, whether there is a value. */
  isSelected?: boolean;
  isNextHide?: boolean;
  canEdit: boolean;
  /** The phone offers its number pad, and whatever else comes in is dropped. */
  isNumber?: boolean;
  onChange: (text: string) => void;
}

export const digitsOf = (text: string): string => text.replace(/\D/g, '');

/** A row whose value is typed. */
export const ItemInput = ({
  label,
  value,
  isSelected = Boolean(value),
  isNumber,
  onChange,
  ...props
}: ItemInputProps) => (
  <FormRow isSelected={isSelected} isNextHide={props.isNextHide}>
    <Text style={fieldStyles.label}>{label}</Text>
    {props.canEdit ? (
      <TextInput
        aria-label={label}
        value={value}
        maxLength={20}
        placeholder={props.placeHolder}
        placeholderTextColor={placeholderColor}
        keyboardType={isNumber ? 'number-pad' : 'default'}
        onChangeText={(text) => onChange(isNumber ? digitsOf(text) : text)}
        style={fieldStyles.value}
      />
    ) : (
      <Text style={fieldStyles.value}>{value}</Text>
    )}
  </FormRow>
);
