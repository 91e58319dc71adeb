import { Press } from 'dovra-design/core';
import { PreDimens, PreStyles } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { DecorationModuleImages } from '@/component/res';
import { FormRow } from './FormRow';
import { fieldStyles } from './fieldStyles';

interface ItemSelectProps {
  label: string;
  value?: string;
  placeHolder: string;
  isNextHide?: boolean;
  /** Only affects the look; `onPress` is called either way. */
  canEdit: boolean;
  onPress: () => void;
}

/** A row whose value is picked elsewhere. */
export const ItemSelect = ({ label, value, placeHolder, isNextHide, canEdit, onPress }: ItemSelectProps) => (
  <Press onPress={onPress} pressedStyle={canEdit && styles.pressed}>
    <FormRow isSelected={Boolean(value)} isNextHide={isNextHide}>
      <Text style={fieldStyles.label}>{label}</Text>
      <View style={PreStyles.rowCenter}>
        <Text style={[fieldStyles.value, !value && fieldStyles.placeholder]}>{value || placeHolder}</Text>
        <Image source={DecorationModuleImages.icon_right_arrow} style={styles.arrow} />
      </View>
    </FormRow>
  </Press>
);

const styles = StyleSheet.create({
  pressed: { opacity: 0.5 },
  arrow: { width: PreDimens.p32, height: PreDimens.p32 },
});
