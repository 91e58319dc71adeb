import { Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { memo, useCallback, useMemo, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { AfterSalesImages } from '@/component/res';
import type { Schedule } from '../DeliveryService';
import { isMilestone, type PlanDay, planMonths } from './planMonths';

interface PlanCalendarProps {
  scheduleData: Schedule;
  onSelectionChange(day: PlanDay): void;
}

const weekdays = [...'日一二三四五六'];

export const PlanCalendar = memo(function PlanCalendar({
  scheduleData,
  onSelectionChange,
}: PlanCalendarProps) {
  const months = useMemo(() => planMonths(scheduleData), [scheduleData]);
  const [selected, setSelected] = useState<PlanDay>();
  const select = useCallback(
    (day: PlanDay) => {
      setSelected(day);
      onSelectionChange(day);
    },
    [onSelectionChange],
  );
  return months.map(({ title, firstWeekday, days }) => (
    <View key={title} style={styles.month}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <View style={styles.grid}>
        {weekdays.map((name) => (
          <Text key={name} style={styles.weekday}>
            {name}
          </Text>
        ))}
        <View style={{ width: firstWeekday * cellWidth }} />
        {days.map((day) => (
          <PlanDayCell key={day.date} day={day} isSelected={day === selected} onPress={select} />
        ))}
      </View>
    </View>
  ));
});

interface PlanDayCellProps {
  day: PlanDay;
  isSelected: boolean;
  onPress(day: PlanDay): void;
}

const PlanDayCell = memo(function PlanDayCell({ day, isSelected, onPress }: PlanDayCellProps) {
  return (
    <Press disabled={!day.available} onPress={() => onPress(day)} style={styles.cell}>
      <View style={[styles.circle, isSelected && styles.selected]}>
        <Text style={[styles.number, !day.available && styles.outside, isSelected && styles.selectedNumber]}>
          {Number(day.date.slice(-2))}
        </Text>
        {day.isHoliday && (
          <Image source={AfterSalesImages.poad_work_plan} aria-label="休" style={styles.holiday} />
        )}
      </View>
      {day.available &&
        day.nodes.map((node) => (
          <Text
            key={node.nodeName}
            numberOfLines={1}
            style={[styles.node, isMilestone(node) && styles.milestone]}
          >
            {node.nodeName}
          </Text>
        ))}
    </Press>
  );
});

const cellWidth = Math.floor(PreDimens.fill_width / 7);

const styles = StyleSheet.create({
  month: { alignItems: 'center', paddingBottom: PreDimens.p10, backgroundColor: PreColors.white },
  title: {
    paddingVertical: PreDimens.p24,
    fontWeight: 'bold',
    fontSize: PreDimens.p30,
    color: PreColors.tvBlack4,
  },
  grid: { width: cellWidth * 7, flexDirection: 'row', flexWrap: 'wrap' },
  weekday: {
    width: cellWidth,
    paddingBottom: PreDimens.p12,
    textAlign: 'center',
    fontSize: PreDimens.p24,
    color: PreColors.warmGrey,
  },
  cell: { width: cellWidth, minHeight: 56, alignItems: 'center' },
  circle: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: 20 },
  selected: { backgroundColor: PreColors.Orange.orange_4 },
  number: { fontSize: PreDimens.p30, color: PreColors.tvBlack4 },
  outside: { opacity: 0.5 },
  selectedNumber: { color: PreColors.white },
  holiday: { position: 'absolute', top: 2, right: 0, width: PreDimens.p22, height: PreDimens.p22 },
  node: { fontSize: PreDimens.p20, color: PreColors.Orange.orange_4 },
  milestone: { color: PreColors.Green.green_1 },
});
