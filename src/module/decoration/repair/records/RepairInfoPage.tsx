import { Picture } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles, PreTouchLayout, type ScreenProps } from 'pre_box';
import { type ReactNode, useState } from 'react';
import { Image, type ImageSourcePropType, ScrollView, StyleSheet, Text, View } from 'react-native';
import { PictureGrid } from '@/component/browse/PictureGrid';
import { LoadView, useLoad } from '@/component/load';
import { usePageScope } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { BusyOverlay } from '@/component/page/views/BusyOverlay';
import { AfterSalesImages } from '@/component/res';
import { Title } from '@/component/title';
import { useBack } from '@/component/useBack';
import { FunNativeUtils, type Id } from '@/services';
import { ChatEntry } from '@/services/chat';
import { Page, type PageTrackerProps } from '@/services/tracking';
import { staticPicture } from '../../info/staticPicture';
import type { RepairableHouse, RepairRecord } from '../MaintainService';
import { RepairAction, type RepairsPage } from './RepairAction';
import { RepairProgressSteps } from './RepairProgressSteps';
import { APPOINTED, CANCELLED } from './repairStates';
import { CancelQuestion, TaskButtons, type TaskHandlers } from './TaskButtons';

export interface RepairInfoParams {
  taskId?: Id | null;
  /** Handed on to the form. */
  maintainList?: RepairableHouse[];
}

function RepairInfoPage(props: ScreenProps<RepairInfoParams> & PageTrackerProps) {
  const { navigation, addTrackerPageProps } = props;
  const { taskId, maintainList } = paramsOf<RepairInfoParams>(props);
  const scope = usePageScope();
  const [showPreLoading, updateLoadingStatus] = useState(false);
  const [cancelled, setCancelled] = useState<RepairRecord>();
  const detail = useLoad(() => RepairAction.queryMaintainRecordDetail(taskId), [taskId], {
    onSuccess: ({ orderId }) => addTrackerPageProps({ orderId: orderId ?? '' }),
  });
  const back = useBack({ navigation });

  const page: RepairsPage = { scope, navigation, updateLoadingStatus };
  const handlers: TaskHandlers = {
    updateRepair: (record) => RepairAction.modifyTask(page, record, 'RepairInfoPage', maintainList),
    cancelForm: setCancelled,
    evaluateService: (record) => RepairAction.evaluateTask(page, record),
  };

  return (
    <View style={PreStyles.container}>
      <Title title="报修详情" onLeftClick={back} />
      <LoadView {...detail}>
        {(data) => (
          <ScrollView style={styles.column}>
            <Header state={data.taskStatusDesc} />
            <View style={styles.block}>
              {data.taskStatus === CANCELLED ? (
                <RepairCancelInfo cancelUser={data.cancelMan} cancelReason={data.cancelDesc} />
              ) : (
                <Progress {...data} />
              )}
              <Row label="服务单号" value={data.taskId} />
              <Row label="申请时间" value={data.maintainTime} />
              <TaskButtons record={data} handlers={handlers} />
            </View>
            <Card icon={AfterSalesImages.icon_repair_smal} title="报修信息">
              {data.linkMan ? <Row label="联 系 人：" value={data.linkMan} /> : null}
              <Row label="联系电话：" value={data.hideLinkMobile} />
              <Row label="报修地址：" value={data.maintainAddress} />
            </Card>
            <Card icon={AfterSalesImages.icon_ques_small} title="问题描述">
              <Text style={styles.value}>{data.questionDesc}</Text>
              <PictureGrid
                pictures={data.maintainUrls ?? []}
                side={PreDimens.p160}
                gap={PreDimens.p16}
                onPress={(index) => showPictures(data.maintainUrls ?? [], index)}
              />
            </Card>
          </ScrollView>
        )}
      </LoadView>
      <CancelQuestion
        record={cancelled}
        onClose={() => setCancelled(undefined)}
        onConfirm={(record) => RepairAction.cancelTask(page, record)}
      />
      <BusyOverlay isBusy={showPreLoading} />
    </View>
  );
}

const showPictures = (pictures: string[], index: number) =>
  FunNativeUtils.redirectLookBigImg(
    JSON.stringify({ index, imgListBeen: pictures.map((imgUrl) => ({ imgUrl })) }),
  );

const Header = ({ state }: { state?: string | null }) => (
  <View style={styles.header}>
    <Picture
      fallback={null}
      source={{ uri: staticPicture('repair_info_bg.png') }}
      style={StyleSheet.absoluteFill}
    />
    <View style={styles.rest}>
      <Text style={styles.headerText}>{'报修进度 >>'}</Text>
      <Text style={styles.state}>{state}</Text>
    </View>
    <PreTouchLayout underlayColor={PreColors.transparent} onPress={() => ChatEntry.push('')}>
      <View style={styles.service}>
        <Image source={AfterSalesImages.connect_service} style={styles.serviceIcon} />
        <Text style={styles.headerText}>联系客服</Text>
        <Text style={styles.hours}>服务时间 08:30-20:00</Text>
      </View>
    </PreTouchLayout>
  </View>
);

const Progress = ({ taskStatus, praiseDesc, subscribeTime }: RepairRecord) => (
  <>
    <RepairProgressSteps progress={taskStatus} />
    <View style={styles.note}>
      <Text style={styles.noteText}>{praiseDesc}</Text>
      {taskStatus === APPOINTED && subscribeTime ? (
        <Text style={styles.noteText}>预约维修日期 {subscribeTime}</Text>
      ) : null}
    </View>
  </>
);

const RepairCancelInfo = ({
  cancelUser,
  cancelReason,
}: Record<'cancelUser' | 'cancelReason', string | null | undefined>) => (
  <View style={styles.note}>
    <Row label="取消人" value={cancelUser} />
    {cancelReason ? <Row label="取消原因" value={cancelReason} /> : null}
  </View>
);

const Row = ({ label, value }: { label: string; value?: Id | null }) => (
  <View style={PreStyles.row}>
    <Text style={styles.label}>{label}</Text>
    <Text style={[styles.value, styles.rest]}>{value}</Text>
  </View>
);

const Card = ({
  icon,
  title,
  children,
}: {
  icon: ImageSourcePropType;
  title: string;
  children: ReactNode;
}) => (
  <View style={styles.block}>
    <View style={PreStyles.rowCenter}>
      <Image source={icon} style={styles.cardIcon} />
      <Text style={styles.cardTitle}>{title}</Text>
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  column: { backgroundColor: PreColors.bgNormal },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: PreDimens.p220,
    paddingHorizontal: PreDimens.p40,
    backgroundColor: PreColors.light_orange,
  },
  headerText: { fontSize: PreDimens.p26, color: PreColors.white },
  state: { marginTop: PreDimens.p12, fontWeight: 'bold', fontSize: PreDimens.p48, color: PreColors.white },
  service: { alignItems: 'center', gap: PreDimens.p4 },
  serviceIcon: { width: PreDimens.p64, height: PreDimens.p64 },
  hours: { fontSize: PreDimens.p20, color: PreColors.white },
  block: {
    gap: PreDimens.p18,
    marginBottom: PreDimens.p20,
    padding: PreDimens.p30,
    backgroundColor: PreColors.white,
  },
  note: {
    gap: PreDimens.p8,
    padding: PreDimens.p20,
    borderRadius: PreDimens.p8,
    backgroundColor: PreColors.bgOrange3,
  },
  noteText: { lineHeight: PreDimens.p40, fontSize: PreDimens.p26, color: PreColors.tvOrange4 },
  label: {
    minWidth: PreDimens.p150,
    lineHeight: PreDimens.p42,
    fontSize: PreDimens.p28,
    color: PreColors.warmGrey,
  },
  value: { lineHeight: PreDimens.p42, fontSize: PreDimens.p28, color: PreColors.tvBlack4 },
  rest: { flex: 1 },
  cardIcon: { width: PreDimens.p36, height: PreDimens.p36, marginRight: PreDimens.p12 },
  cardTitle: { fontWeight: 'bold', fontSize: PreDimens.p30, color: PreColors.tvBlack4 },
});

export default Page<ScreenProps<RepairInfoParams>>({
  name: '极速报修-进度',
  value: ({ navigation }) => ({ taskId: navigation.state.params?.taskId ?? '' }),
})(RepairInfoPage);
