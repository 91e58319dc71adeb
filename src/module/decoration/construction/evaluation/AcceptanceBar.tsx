import { Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { AfterSalesImages } from '@/component/res';
import { usePopIn } from '../progress/usePopIn';

interface AcceptanceBarProps {
  nodeName: string;
  handleNodeCheck(isPass: boolean): void;
}

/** A verdict in two buttons. The progress page asks through `NodeEvaluatePrompt` instead. @public */
export function AcceptanceBar({ nodeName, handleNodeCheck }: AcceptanceBarProps) {
  const popIn = usePopIn();
  return (
    <View style={styles.bar}>
      <Press guard={1500} onPress={() => handleNodeCheck(false)} style={styles.button}>
        <Text style={styles.label}>验收不通过</Text>
      </Press>
      <Press guard={1500} onPress={() => handleNodeCheck(true)} style={[styles.button, styles.pass]}>
        <Text style={[styles.label, styles.passLabel]}>{nodeName}验收通过</Text>
      </Press>
      <Animated.Image source={AfterSalesImages.check_tips} style={[styles.tip, popIn]} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', marginBottom: PreDimens.p20 },
  button: {
    flex: 1,
    height: PreDimens.p100,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: PreColors.white,
  },
  pass: { backgroundColor: PreColors.Orange.orange_4 },
  label: { fontSize: PreDimens.p30, color: PreColors.Orange.orange_4 },
  passLabel: { color: PreColors.white },
  tip: {
    position: 'absolute',
    right: PreDimens.p24,
    bottom: PreDimens.p104,
    width: PreDimens.p328,
    height: PreDimens.p76,
  },
});
