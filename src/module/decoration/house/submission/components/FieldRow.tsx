import { Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, Text } from 'react-native';
import { placeholderColor } from '../../components/fieldStyles';
import * as HouseImages from '../../HouseImages';

interface FieldRowProps {
  icon: ImageSourcePropType;
  label: string;
  onPress?: () => void;
  /** The row itself is what one presses, rather than a field in it. */
  isButton?: boolean;
  children: ReactNode;
}

/** A form row: label on the left, value on the right. */
export const FieldRow = ({ icon, label, onPress, isButton, children }: FieldRowProps) => (
  <Press
    role={isButton ? 'button' : 'none'}
    tabIndex={isButton ? undefined : -1}
    onPress={onPress}
    style={styles.row}
  >
    <Image source={icon} style={styles.icon} />
    <Text style={styles.label}>{label}</Text>
    {children}
  </Press>
);

interface PickedRowProps extends Omit<FieldRowProps, 'isButton' | 'children'> {
  value: string;
  placeholder: string;
}

/** A row whose value is picked in a sheet. */
export const PickedRow = ({ value, placeholder, ...row }: PickedRowProps) => (
  <FieldRow {...row} isButton>
    <Text numberOfLines={1} style={[fieldStyles.value, !value && fieldStyles.placeholder]}>
      {value || placeholder}
    </Text>
    <Image source={HouseImages.icon_right_arrow} style={styles.arrow} />
  </FieldRow>
);

export const fieldStyles = StyleSheet.create({
  value: {
    flex: 1,
    minWidth: 0,
    padding: 0,
    fontSize: PreDimens.p28,
    textAlign: 'right',
    color: PreColors.tvBlack4,
  },
  placeholder: { color: placeholderColor },
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: PreDimens.p110,
    marginHorizontal: PreDimens.p30,
    borderBottomWidth: PreDimens.PIXEL,
    borderBottomColor: PreColors.line,
  },
  icon: { width: PreDimens.p40, height: PreDimens.p40, marginRight: PreDimens.p16 },
  label: { marginRight: PreDimens.p30, fontSize: PreDimens.p30, color: PreColors.tvBlack4 },
  arrow: { width: PreDimens.p32, height: PreDimens.p32, marginLeft: PreDimens.p8 },
});
