import { Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { useState } from 'react';
import { Image, StyleSheet, Text, TextInput, type TextInputProps, View } from 'react-native';
import { AfterSalesImages } from '@/component/res';
import { WheelPicker } from '@/component/wheel/WheelPicker';
import type { RepairableHouse } from '../MaintainService';

export const ContactField = ({ label, ...input }: TextInputProps & { label: string }) => (
  <View style={[styles.row, styles.divided]}>
    <Text style={styles.label}>{label}</Text>
    <TextInput aria-label={label} style={styles.value} {...input} />
  </View>
);

interface AddressRowProps {
  houses: RepairableHouse[];
  house?: RepairableHouse;
  /** Shown instead of the house's address, and can't be changed. */
  repairAddress?: string;
  onChange(house: RepairableHouse): void;
}

export function AddressRow({ houses, house, repairAddress, onChange }: AddressRowProps) {
  const [isPickerShow, setIsPickerShow] = useState(false);
  const hasChoice = !repairAddress && houses.length > 1;
  return (
    <>
      <Press onPress={hasChoice ? () => setIsPickerShow(true) : undefined} style={styles.row}>
        <Text style={styles.label}>维修地址：</Text>
        <Text style={styles.value}>{repairAddress || house?.maintainAddress}</Text>
        {hasChoice && <Image source={AfterSalesImages.more_address} style={styles.arrow} />}
      </Press>
      <WheelPicker
        visible={isPickerShow}
        columns={[houses.map(({ maintainAddress }) => maintainAddress ?? '')]}
        initialLabels={[house?.maintainAddress ?? '']}
        confirmText="完成"
        shade="rgba(0,0,0,0.8)"
        onCancel={() => setIsPickerShow(false)}
        onConfirm={(_, [index]) => {
          setIsPickerShow(false);
          onChange(houses[index]);
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: PreDimens.p96 },
  divided: { borderBottomWidth: PreDimens.PIXEL, borderColor: PreColors.line },
  label: { minWidth: PreDimens.p150, fontSize: PreDimens.p28, color: PreColors.tvGray },
  value: { flex: 1, paddingVertical: PreDimens.p20, fontSize: PreDimens.p28, color: PreColors.tvBlack4 },
  arrow: { width: PreDimens.p28, height: PreDimens.p28 },
});
