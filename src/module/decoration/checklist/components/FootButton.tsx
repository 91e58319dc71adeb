import { bottomInset } from '@kelvra/platform';
import { Colors } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { PreDimens, PreStyles } from 'pre_box';
import { StyleSheet, Text } from 'react-native';

interface FootButtonProps {
  text: string;
  disabled?: boolean;
  onPress(): void;
}

/** An orange bar across the foot of the page. */
export const FootButton = ({ text, disabled, onPress }: FootButtonProps) => (
  <Press guard={500} disabled={disabled} onPress={onPress} style={[styles.bar, disabled && styles.disabled]}>
    <Text style={styles.text}>{text}</Text>
  </Press>
);

const styles = StyleSheet.create({
  bar: {
    ...PreStyles.center,
    ...PreStyles.bottom,
    width: '100%',
    height: PreDimens.p100 + bottomInset(),
    paddingBottom: bottomInset(),
    backgroundColor: Colors.Orange,
  },
  disabled: { backgroundColor: '#F8C89D' },
  text: { fontSize: PreDimens.p34, color: Colors.White },
});
