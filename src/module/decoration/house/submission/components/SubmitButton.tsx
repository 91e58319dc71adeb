import { PreColors, PreDimens, PreTouchLayout } from 'pre_box';
import { StyleSheet, Text } from 'react-native';

interface SubmitButtonProps {
  /** Only affects the look; `onPress` is called either way. */
  isReady: boolean;
  onPress: () => void;
}

export const SubmitButton = ({ isReady, onPress }: SubmitButtonProps) => (
  <PreTouchLayout
    onPress={onPress}
    underlayColor={PreColors.Orange.orange_4_press}
    style={[styles.button, isReady && styles.ready]}
  >
    <Text style={styles.text}>提交</Text>
  </PreTouchLayout>
);

const styles = StyleSheet.create({
  button: {
    width: PreDimens.p630,
    height: PreDimens.p100,
    marginVertical: PreDimens.p80,
    borderRadius: PreDimens.p24,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: PreColors.Orange.orange_19,
  },
  ready: { backgroundColor: PreColors.Orange.orange_4 },
  text: { fontSize: PreDimens.p32, fontWeight: 'bold', color: PreColors.white },
});
