import { Press, useBackKey } from 'dovra-design/core';
import { PreColors, PreStyles } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { hairline, texts } from '@/component/form/looks';
import type { RecordFilter } from '@/services/payment/Payment';

const options: [RecordFilter, string][] = [
  ['', '全部'],
  [1, '交款记录'],
  [2, '退款记录'],
  [3, '返款记录'],
];

interface Props {
  value: RecordFilter;
  onChoose(value: RecordFilter): void;
  onClose(): void;
}

export const FilterMenu = ({ value, onChoose, onClose }: Props) => {
  useBackKey(true, onClose);
  return (
    <View style={StyleSheet.absoluteFill}>
      {options.map(([option, label]) => (
        <Press key={label} onPress={() => onChoose(option)} style={styles.option}>
          <Text style={[styles.label, option === value && texts.accent]}>{label}</Text>
        </Press>
      ))}
      <Press aria-label="关闭" onPress={onClose} style={styles.shade} />
    </View>
  );
};

const styles = StyleSheet.create({
  option: { ...PreStyles.center, ...hairline, height: 45, backgroundColor: PreColors.white },
  label: { ...PreStyles.tvH3, color: PreColors.tvBlack4 },
  shade: { flex: 1, backgroundColor: PreColors.modal_transparent },
});
