import { PreColors, PreDimens, PreStyles, PreTouchLayout } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { AfterSalesImages } from '@/component/res';
import type { RepairRecord } from '../MaintainService';
import { repairStateOf } from './repairStates';
import { TaskButtons, type TaskHandlers } from './TaskButtons';

interface RepairRecordItemProps extends Required<TaskHandlers> {
  itemData: RepairRecord;
  itemClick(record: RepairRecord): void;
}

export function RepairRecordItem({ itemData: record, itemClick, ...handlers }: RepairRecordItemProps) {
  const { color, hasNextStep, showsDate } = repairStateOf(record);
  const text = [styles.text, { color }];
  return (
    // Not a button, because buttons must not nest.
    <PreTouchLayout role="link" onPress={() => itemClick(record)} style={styles.card}>
      <View style={[styles.header, { backgroundColor: color }]}>
        <Text style={styles.headerText}>
          服务单号 <Text style={styles.bold}>{record.taskId}</Text>
        </Text>
        <Text style={styles.headerText}>{record.maintainTime}</Text>
      </View>
      <View style={styles.state}>
        <Text style={[text, styles.pill, { borderColor: color }]}>{record.taskStatusDesc}</Text>
        <View style={styles.explanation}>
          <Text style={text}>{record.praiseDesc}</Text>
          {hasNextStep ? <NextStep name={record.nextTaskStatusDesc} /> : null}
        </View>
      </View>
      <View style={[styles.address, { borderColor: color }]}>
        <Text style={text}>报修地址</Text>
        <Text style={[text, styles.rest]}>{record.maintainAddress}</Text>
      </View>
      <View style={styles.bottom}>
        {showsDate && record.subscribeTime ? (
          <Text style={text}>预约维修日期 {record.subscribeTime}</Text>
        ) : null}
        <TaskButtons record={record} handlers={handlers} />
      </View>
    </PreTouchLayout>
  );
}

const NextStep = ({ name }: { name?: string | null }) => (
  <View style={styles.next}>
    <Image source={AfterSalesImages.icon_repair_state} style={styles.nextIcon} />
    <Text style={styles.nextLabel}>下一阶段</Text>
    <Image source={AfterSalesImages.icon_state_circle} style={styles.nextCircle} />
    <Text style={[PreStyles.tvLightOrange24, styles.rest]}>{name}</Text>
  </View>
);

const styles = StyleSheet.create({
  card: {
    marginHorizontal: PreDimens.p24,
    marginTop: PreDimens.p24,
    borderRadius: PreDimens.p12,
    overflow: 'hidden',
    backgroundColor: PreColors.white,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: PreDimens.p72,
    paddingHorizontal: PreDimens.p24,
  },
  headerText: { fontSize: PreDimens.p24, color: PreColors.white },
  bold: { fontWeight: 'bold' },
  text: { fontSize: PreDimens.p26 },
  state: { flexDirection: 'row', alignItems: 'center', gap: PreDimens.p24, padding: PreDimens.p24 },
  pill: {
    maxWidth: '45%',
    paddingHorizontal: PreDimens.p20,
    paddingVertical: PreDimens.p10,
    borderWidth: 1,
    borderRadius: PreDimens.p30,
    fontWeight: 'bold',
  },
  explanation: { flex: 1, gap: PreDimens.p12 },
  next: { flexDirection: 'row', alignItems: 'center', gap: PreDimens.p8 },
  nextIcon: { width: PreDimens.p32, height: PreDimens.p32 },
  nextLabel: {
    paddingHorizontal: PreDimens.p16,
    marginBottom: PreDimens.p28,
    borderBottomWidth: 1,
    borderColor: PreColors.light_orange,
    fontSize: PreDimens.p20,
    color: PreColors.light_orange,
  },
  nextCircle: { width: PreDimens.p16, height: PreDimens.p16 },
  address: {
    flexDirection: 'row',
    gap: PreDimens.p24,
    marginHorizontal: PreDimens.p24,
    paddingVertical: PreDimens.p20,
    borderTopWidth: PreDimens.PIXEL,
    borderBottomWidth: PreDimens.PIXEL,
  },
  rest: { flex: 1 },
  bottom: {
    flexDirection: 'row',
    alignItems: 'center',
    height: PreDimens.p96,
    paddingHorizontal: PreDimens.p24,
  },
});
