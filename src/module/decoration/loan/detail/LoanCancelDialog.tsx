import { AlertModal } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { accent, texts } from '@/component/form/looks';

const reasons = ['想付全款', '贷款资料不足', '修改贷款选项', '不想装修了', '想申请其他银行贷款', '其他'];

/** `onClose` gets the chosen reason, or '' when the user keeps the application. */
export function LoanCancelDialog({ visible, onClose }: { visible: boolean; onClose(reason: string): void }) {
  const [chosen, setChosen] = useState(reasons[1]);
  const chips = (
    <View style={styles.chips}>
      {reasons.map((reason) => (
        <Press
          key={reason}
          role="radio"
          aria-checked={reason === chosen}
          onPress={() => setChosen(reason)}
          style={[styles.chip, reason === chosen && styles.chosen]}
        >
          <Text style={[texts.note, reason === chosen && styles.chosenText]}>{reason}</Text>
        </Press>
      ))}
    </View>
  );
  return (
    <AlertModal
      visible={visible}
      title="请选择取消原因"
      contain={chips}
      bottom={[
        { title: '确认取消', onPress: () => onClose(chosen) },
        { title: '我再想想', onPress: () => onClose('') },
      ]}
    />
  );
}

const { p8, p18, p20, p70, p250 } = PreDimens;

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: p18, paddingTop: p20 },
  chip: {
    ...PreStyles.center,
    width: p250,
    height: p70,
    borderWidth: 1,
    borderRadius: p8,
    borderColor: PreColors.line,
  },
  chosen: { borderColor: accent },
  chosenText: { color: PreColors.tvBlack },
});
