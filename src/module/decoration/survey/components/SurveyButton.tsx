import { Colors, Dimens } from 'dovra-design';
import { StyleSheet, Text } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import { accent } from './surveyLooks';

interface SurveyButtonProps {
  text: string;
  onPress(): void;
  isOutlined?: boolean;
}

export const SurveyButton = ({ text, onPress, isOutlined }: SurveyButtonProps) => (
  <DebouncedTouchable onPress={onPress} style={[styles.button, !isOutlined && styles.filled]}>
    <Text style={[styles.text, { color: isOutlined ? accent : Colors.White }]}>{text}</Text>
  </DebouncedTouchable>
);

const styles = StyleSheet.create({
  button: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: Dimens.p520,
    height: Dimens.p88,
    marginTop: Dimens.p32,
    borderRadius: Dimens.p44,
    borderWidth: 1,
    borderColor: accent,
  },
  filled: { backgroundColor: accent },
  text: { fontSize: Dimens.p32, fontWeight: 'bold' },
});
