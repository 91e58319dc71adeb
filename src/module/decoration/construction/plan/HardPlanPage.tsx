import { DialogWindow, Press } from 'dovra-design/core';
import { CacheUtil, PreColors, PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import { useCallback, useEffect, useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import type { LeaveRule } from '@/component/leavePage';
import { LoadView, useLoad } from '@/component/load';
import { paramsOf } from '@/component/page/paramsOf';
import { AfterSalesImages } from '@/component/res';
import { Title } from '@/component/title';
import { useBack } from '@/component/useBack';
import type { Id } from '@/services';
import { Page } from '@/services/tracking';
import { HomeFrameConst } from '../../mainFrame/HomeFrameConst';
import { cnDate } from '../cnDate';
import { DeliveryAction } from '../DeliveryAction';
import type { Schedule } from '../DeliveryService';
import { PlanCalendar } from './PlanCalendar';
import type { PlanDay } from './planMonths';

export interface HardPlanParams {
  orderId?: Id;
  localFrom?: string;
  fromNative?: boolean;
}

function HardPlanPage(props: ScreenProps<HardPlanParams>) {
  const { navigation } = props;
  const { orderId, localFrom, fromNative } = paramsOf<HardPlanParams>(props);
  const schedule = useLoad(() => DeliveryAction.getHardSchedule({ orderId }), [orderId], {
    failure: 'keepLoading',
  });
  const [tipsDesc, setTipsDesc] = useState<string>();
  const onSelectionChange = useCallback(
    ({ nodes: [node] }: PlanDay) => node && setTipsDesc(node.nodeDesc ?? ''),
    [],
  );

  const exit: LeaveRule =
    localFrom === HomeFrameConst.homepage ? { tabBar: 'before' } : { to: fromNative ? 'host' : 'back' };
  const back = useBack({ navigation }, { ...exit, popsAndroidTracker: true });

  return (
    <View style={PreStyles.container}>
      <Title title="施工计划" onLeftClick={back} />
      <LoadView {...schedule} pressWhileLoading>
        {(scheduleData) => (
          <>
            <ScrollView style={styles.column}>
              <PlanDateHeader scheduleData={scheduleData} />
              <PlanCalendar scheduleData={scheduleData} onSelectionChange={onSelectionChange} />
              <PlanExplainView scheduleDesc={scheduleData.scheduleDesc} />
            </ScrollView>
            <NodeTipsModal tipsDesc={tipsDesc} onRequestClose={() => setTipsDesc(undefined)} />
            <Guidance />
          </>
        )}
      </LoadView>
    </View>
  );
}

function PlanDateHeader({ scheduleData }: { scheduleData: Schedule }) {
  const { startDate, endDate, days, daysUnit, deliverStatus } = scheduleData;
  const rows = [
    ['开工日期: ', cnDate(startDate)],
    [(deliverStatus ?? 6) < 7 ? '预计完工: ' : '完工日期', cnDate(endDate)],
    ['总工时：', days === null || days === undefined ? '0' : `${days}${daysUnit ?? ''}`],
  ];
  return (
    <View style={[styles.block, styles.header]}>
      {rows.map(([label, value]) => (
        <View key={label} style={PreStyles.space_between}>
          <Text style={styles.label}>{label}</Text>
          <Text style={styles.value}>{value}</Text>
        </View>
      ))}
    </View>
  );
}

const PlanExplainView = ({ scheduleDesc }: Pick<Schedule, 'scheduleDesc'>) => (
  <View style={[styles.block, styles.explanation]}>
    <Text style={styles.heading}>计划说明</Text>
    <View style={PreStyles.line} />
    <Text style={styles.label}>{scheduleDesc}</Text>
  </View>
);

const NodeTipsModal = ({ tipsDesc, onRequestClose }: { tipsDesc?: string; onRequestClose(): void }) => (
  <DialogWindow
    visible={tipsDesc !== undefined}
    animation="fade"
    onShadePress={onRequestClose}
    onBack={onRequestClose}
  >
    <Press onPress={onRequestClose} style={styles.tips}>
      <Text style={styles.tipsText}>{tipsDesc}</Text>
    </Press>
  </DialogWindow>
);

/** Returns when its stored flag has expired. */
function Guidance() {
  const [isShowHolidays, setIsShowHolidays] = useState(false);
  useEffect(() => void CacheUtil.read('isHolidays', (wasSeen) => setIsShowHolidays(!wasSeen)), []);
  const dismiss = () => {
    CacheUtil.save('isHolidays', true);
    setIsShowHolidays(false);
  };
  return (
    <DialogWindow visible={isShowHolidays} animation="fade" shade="rgba(0,0,0,0.7)" onBack={dismiss}>
      <Image source={AfterSalesImages.guidance_times} style={styles.guidancePicture} />
      <Text style={styles.tipsText}>点击日历上的节点，可以查看相关的内容说明</Text>
      <Press aria-label="我知道了" onPress={dismiss} style={styles.guidanceButton}>
        <Image source={AfterSalesImages.guidance_i_konw} style={styles.guidanceLabel} />
      </Press>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  column: { backgroundColor: PreColors.grey_10 },
  block: { gap: PreDimens.p20, padding: PreDimens.p30, backgroundColor: PreColors.white },
  header: { marginBottom: PreDimens.p20 },
  explanation: { marginTop: PreDimens.p20 },
  heading: { fontWeight: 'bold', fontSize: PreDimens.p32, color: PreColors.tvBlack4 },
  label: { lineHeight: PreDimens.p42, fontSize: PreDimens.p28, color: PreColors.warmGrey },
  value: { lineHeight: PreDimens.p42, fontSize: PreDimens.p28, color: PreColors.tvBlack4 },
  tips: {
    width: PreDimens.fill_width - PreDimens.p160,
    marginBottom: PreDimens.p160,
    padding: PreDimens.p36,
    borderRadius: PreDimens.p16,
    backgroundColor: 'rgba(0,0,0,0.8)',
  },
  tipsText: { lineHeight: PreDimens.p44, fontSize: PreDimens.p28, color: PreColors.white },
  guidancePicture: { width: PreDimens.p300, height: PreDimens.p260, marginBottom: PreDimens.p30 },
  guidanceButton: { marginTop: PreDimens.p50 },
  guidanceLabel: { width: PreDimens.p240, height: PreDimens.p72 },
});

export default Page({ name: '施工计划' })(HardPlanPage);
