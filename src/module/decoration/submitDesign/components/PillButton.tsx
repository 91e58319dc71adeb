import { PreColors, PreDimens } from 'pre_box';
import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import { amber, looks } from './demandLooks';

interface PillButtonProps {
  text: string;
  isOutlined?: boolean;
  disabled?: boolean;
  onPress?(): void;
  style?: StyleProp<ViewStyle>;
}

export function PillButton({ text, isOutlined, disabled, onPress, style }: PillButtonProps) {
  return (
    <DebouncedTouchable
      disabled={disabled}
      onPress={onPress}
      style={[looks.centered, styles.pill, isOutlined && styles.outlined, disabled && styles.disabled, style]}
    >
      <Text style={[styles.text, isOutlined ? looks.amber : looks.white]}>{text}</Text>
    </DebouncedTouchable>
  );
}

const styles = StyleSheet.create({
  pill: { height: PreDimens.p88, borderRadius: PreDimens.p44, backgroundColor: amber },
  outlined: { borderWidth: 1, borderColor: amber, backgroundColor: PreColors.white },
  disabled: { backgroundColor: '#FFE7BA' },
  text: { fontSize: PreDimens.p32 },
});
