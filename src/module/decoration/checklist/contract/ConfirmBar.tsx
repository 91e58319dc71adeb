/*
 * Draws the bar with the one wide button that starts the confirmation; the press goes straight to
 * `onPress`, and the caller picks the dialog that follows.
 */
import { Colors } from 'dovra-design';
import { FootBar } from 'dovra-design/core';
import { PreDimens, PreStyles, PreTouchLayout } from 'pre_box';
import { StyleSheet, Text } from 'react-native';

export const ConfirmBar = ({ onPress }: { onPress(): void }) => (
  <FootBar style={styles.band}>
    <PreTouchLayout onPress={onPress} underlayColor={Colors.Orange} style={styles.button}>
      <Text style={styles.text}>确认方案清单</Text>
    </PreTouchLayout>
  </FootBar>
);

const { fill_width, p8, p34, p100, p120, p160 } = PreDimens;

/**
 * `ContractChecklist` pads its content by the same p160 as this band is high, so change both
 * together or the last rows end up behind the bar.
 */
const styles = StyleSheet.create({
  band: {
    ...PreStyles.center,
    ...PreStyles.bottom,
    width: '100%',
    height: p160,
    backgroundColor: Colors.White,
  },
  button: {
    ...PreStyles.center,
    width: fill_width - p120,
    height: p100,
    borderRadius: p8,
    backgroundColor: Colors.Orange,
  },
  text: { fontSize: p34, color: Colors.White },
});
