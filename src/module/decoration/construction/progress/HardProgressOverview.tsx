import { Press } from 'dovra-design/core';
import { type Navigation, PreColors, PreDimens } from 'pre_box';
import { memo } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { AfterSalesImages } from '@/component/res';
import type { Id } from '@/services';
import type { HardOrder } from '../DeliveryService';
import { dateRows } from './ConstructionNode';

interface HardProgressOverviewProps {
  navigation: Pick<Navigation, 'navigate'>;
  orderId?: Id;
  hardOrderDetailVo?: HardOrder | null;
  handlePhoneCall(phone: string): void;
}

export const HardProgressOverview = memo(function HardProgressOverview(props: HardProgressOverviewProps) {
  const { navigation, orderId, hardOrderDetailVo: order } = props;
  if (!order) return null;
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <Text style={styles.heading}>施工计划</Text>
        <Press
          guard={100}
          onPress={() => navigation.navigate('HardPlanPage', { orderId })}
          style={styles.link}
        >
          <Text style={styles.linkText}>查看完整计划</Text>
          <Image source={AfterSalesImages.icon_right_arrow_grey} style={styles.arrow} />
        </Press>
      </View>
      <View style={styles.row}>
        <Text style={styles.label}>当前进度：</Text>
        <Text style={styles.stage}>{order.hardStatusName}</Text>
      </View>
      {dateRows(order).map(([label, value]) => (
        <View key={label} style={styles.row}>
          <Text style={styles.label}>{label}</Text>
          <Text style={styles.value}>{value}</Text>
        </View>
      ))}
      <Press guard={100} onPress={() => props.handlePhoneCall(order.surveyorPhone || '')} style={styles.row}>
        <Text style={styles.label}>Kel师傅：{order.surveyorName}</Text>
        <Image source={AfterSalesImages.icon_call} style={styles.call} />
      </Press>
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    paddingHorizontal: PreDimens.p30,
    paddingBottom: PreDimens.p20,
    borderBottomWidth: PreDimens.p20,
    borderColor: PreColors.grey_10,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: PreDimens.p100,
  },
  heading: { fontWeight: 'bold', fontSize: PreDimens.p32, color: PreColors.tvBlack4 },
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch' },
  linkText: { fontSize: PreDimens.p26, color: PreColors.warmGrey },
  arrow: { width: PreDimens.p28, height: PreDimens.p28 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: PreDimens.p64 },
  label: { fontSize: PreDimens.p28, color: PreColors.warmGrey },
  value: { fontSize: PreDimens.p28, color: PreColors.tvBlack4 },
  stage: { fontWeight: 'bold', fontSize: PreDimens.p28, color: PreColors.Orange.orange_4 },
  call: { width: PreDimens.p52, height: PreDimens.p52 },
});
