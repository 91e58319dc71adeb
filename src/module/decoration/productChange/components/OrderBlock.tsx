import { Colors } from 'dovra-design';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import type { Id } from '@/services';
import type { ProductChanges } from '../ProductChangeBatch';

const Heading = ({ text }: { text: string }) => (
  <View style={styles.heading}>
    <View style={styles.accent} />
    <Text role="heading" style={styles.title}>
      {text}
    </Text>
  </View>
);

const Fact = ({ label, value }: { label: string; value?: Id }) => (
  <View style={PreStyles.row}>
    <Text style={[styles.text, styles.label]}>{label}</Text>
    <Text style={[styles.text, styles.value]}>{value}</Text>
  </View>
);

export const OrderBlock = ({ customerName, orderNum, customerAddress }: ProductChanges) => (
  <>
    <Heading text="订单信息" />
    <View style={styles.facts}>
      <Fact label="客户名" value={customerName} />
      <Fact label="订单号" value={orderNum} />
      <Fact label="地    址" value={customerAddress} />
    </View>
    <Heading text="变更信息" />
  </>
);

const { p6, p16, p28, p30, p32, p40, p90, p130 } = PreDimens;

const styles = StyleSheet.create({
  heading: { ...PreStyles.rowCenter, gap: p16, height: p90, paddingHorizontal: p30 },
  accent: { width: p6, height: p30, backgroundColor: PreColors.Orange.orange_2 },
  title: { fontSize: p32, fontWeight: 'bold', color: Colors.Dark },
  facts: { ...PreStyles.padding, gap: p16 },
  text: { fontSize: p28, lineHeight: p40 },
  label: { width: p130, color: Colors.LightDark },
  value: { flex: 1, color: Colors.Dark },
});
