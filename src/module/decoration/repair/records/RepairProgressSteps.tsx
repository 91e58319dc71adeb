import { PreColors, PreDimens } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { AfterSalesImages } from '@/component/res';

const steps = [
  { name: '提交申请', bubble: AfterSalesImages.one_top_icon },
  { name: '客服受理', bubble: AfterSalesImages.two_top_icon },
  { name: '报修预约', bubble: AfterSalesImages.three_top_icon },
  { name: '上门维修' },
];

export function RepairProgressSteps({ progress }: { progress?: number | null }) {
  const current = Math.max(1, progress ?? 1) - 1;
  return (
    <View style={styles.bar}>
      {steps.map(({ name, bubble }, index) => (
        <View key={name} style={styles.step}>
          <Image
            source={index <= current ? AfterSalesImages.repair_state_have : AfterSalesImages.repair_state_no}
            style={styles.mark}
          />
          <Text style={[styles.name, index <= current && styles.reachedName]}>{name}</Text>
          {bubble ? (
            <View style={styles.connector}>
              <View style={[styles.half, index <= current && styles.reachedHalf]} />
              <View style={[styles.half, index < current && styles.reachedHalf]} />
              {index <= current && <Image source={AfterSalesImages.center_img} style={styles.center} />}
              {index === current && <Image source={bubble} style={styles.bubble} />}
            </View>
          ) : null}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'center', paddingTop: PreDimens.p50 },
  step: { width: PreDimens.p172, alignItems: 'center', gap: PreDimens.p12 },
  mark: { width: PreDimens.p44, height: PreDimens.p44 },
  name: { fontSize: PreDimens.p24, color: PreColors.Grey.grey_1 },
  reachedName: { color: PreColors.light_orange },
  connector: {
    position: 'absolute',
    left: PreDimens.p112,
    width: PreDimens.p120,
    height: PreDimens.p44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  half: { flex: 1, height: PreDimens.p4, backgroundColor: '#E6E6E6' },
  reachedHalf: { backgroundColor: '#EADAC1' },
  center: { position: 'absolute', width: PreDimens.p24, height: PreDimens.p24 },
  bubble: { position: 'absolute', bottom: PreDimens.p40, width: PreDimens.p92, height: PreDimens.p48 },
});
