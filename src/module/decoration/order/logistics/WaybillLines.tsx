import { PreDimens } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { looks } from '@/shared/goodsOrder/looks';

interface WaybillLinesProps {
  state?: string;
  /** The two lines under the state. */
  lines: string[];
}

export const WaybillLines = ({ state, lines }: WaybillLinesProps) => (
  <View style={styles.lines}>
    <Text style={looks.text}>
      物流状态：<Text style={looks.amber}>{state}</Text>
    </Text>
    {lines.map((line) => (
      <Text key={line} style={[looks.text, looks.grey]}>
        {line}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({ lines: { gap: PreDimens.p6, paddingVertical: PreDimens.p24 } });
