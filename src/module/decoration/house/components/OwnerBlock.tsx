import { PreColors, PreDimens } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { FormRow } from './FormRow';
import { fieldStyles } from './fieldStyles';
import { ItemInput } from './ItemInput';

export interface OwnerBlockProps {
  name: string;
  mobile: string;
  nameEditEnable: boolean;
  onNameChange: (text: string) => void;
}

const Fact = ({ label, value, isLast }: { label: string; value: string; isLast?: boolean }) => (
  <FormRow isNextHide isLast={isLast}>
    <View style={styles.fact}>
      <Text style={fieldStyles.label}>{label}</Text>
      <Text style={styles.value}>{value}</Text>
    </View>
  </FormRow>
);

export const OwnerBlock = ({ name, mobile, nameEditEnable, onNameChange }: OwnerBlockProps) => (
  <>
    {nameEditEnable ? (
      <ItemInput
        label="业主姓名"
        value={name}
        placeHolder="请输入你的姓名"
        isSelected={Boolean(name && mobile)}
        isNextHide
        canEdit
        onChange={onNameChange}
      />
    ) : (
      <Fact label="业主姓名" value={name} />
    )}
    <Fact label="联系方式" value={mobile} isLast />
  </>
);

const styles = StyleSheet.create({
  fact: { flexDirection: 'row', gap: PreDimens.p30 },
  value: {
    flex: 1,
    fontSize: PreDimens.p30,
    lineHeight: PreDimens.p40,
    textAlign: 'right',
    color: PreColors.tvBlack4,
  },
});
