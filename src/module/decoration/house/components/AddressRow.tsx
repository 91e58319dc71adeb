/*
 * Shows the city of the home being decorated in a row that can be pressed, with a placeholder
 * while there is none. What a press does is up to the parent.
 */
import { Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { Image, StyleSheet, Text } from 'react-native';
import { DecorationModuleImages } from '@/component/res';
import * as HouseImages from '../HouseImages';
import { placeholderColor } from './fieldStyles';

interface AddressRowProps {
  /**
   * An empty string counts as missing, just like undefined.
   */
  city?: string;
  /** Stands in place of a missing city. */
  placeHolder: string;
  /**
   * Decides only whether the row fades while pressed. onPress is passed to the row either way, so
   * a parent that forbids editing has to handle that in its callback.
   */
  canEdit: boolean;
  onPress: () => void;
}

export const AddressRow = ({ city, placeHolder, canEdit, onPress }: AddressRowProps) => (
  <Press onPress={onPress} pressedStyle={canEdit && styles.pressed} style={styles.row}>
    <Image source={HouseImages.icon_house} style={styles.icon} />
    <Text style={styles.label}>装修地址</Text>
    <Text numberOfLines={1} style={[styles.city, !city && styles.placeholder]}>
      {city || placeHolder}
    </Text>
    <Image source={DecorationModuleImages.arrow_down} style={styles.arrow} />
  </Press>
);

/**
 * The city takes the width that the icons and label leave, which keeps the arrow at the right
 * edge; a long name is cut to one line.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: PreDimens.p110,
    paddingHorizontal: PreDimens.p30,
    backgroundColor: PreColors.white,
  },
  pressed: { opacity: 0.5 },
  icon: { width: PreDimens.p40, height: PreDimens.p40, marginRight: PreDimens.p16 },
  label: { fontSize: PreDimens.p30, color: PreColors.tvBlack4 },
  city: {
    flex: 1,
    marginLeft: PreDimens.p30,
    marginRight: PreDimens.p12,
    fontSize: PreDimens.p30,
    textAlign: 'right',
    color: PreColors.tvBlack4,
  },
  placeholder: { fontSize: PreDimens.p26, color: placeholderColor },
  arrow: { width: PreDimens.p24, height: PreDimens.p24 },
});
