import { paramsOf } from '@/component/page/paramsOf';
import '../../models';
import { NavigationBar, PageContainer } from 'dovra-design';
import type { ScreenProps } from 'pre_box';
import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useChangingPage } from '@/component/page';
import { isStaffApp } from '@/services/session/isStaffApp';
import { Page, type PageTrackerProps } from '@/services/tracking';
import { useStore } from '../../../store';
import { ButtonBar } from '../../components/DemandBottomBar';
import { looks } from '../../components/demandLooks';
import { PillButton } from '../../components/PillButton';
import { DETAIL_PAGE, trackedStatus } from '../recordRules';
import { useRecordBack } from '../useRecordBack';
import { DesignDemandAction } from './DesignDemandAction';
import { PhoneVerifyDialog } from './PhoneVerifyDialog';
import { HouseSection, NeedsSection, RecordHeader, RoomsSection, StyleSection } from './RecordSections';
import {
  confirmAndUpdateDesign,
  type MainButton,
  mainButtonOf,
  openRoomCase,
  openSupplement,
  type RecordParams,
  skipToSelectStylePage,
} from './recordActions';
import { useDemandRecord } from './useDemandRecord';

/** A submitted demand, to be confirmed, changed or supplemented. */
function NewStyleSubmitDetailPage(props: ScreenProps<RecordParams> & PageTrackerProps) {
  const { navigation, addTrackerPageProps } = props;
  const [params] = useState(() => paramsOf<RecordParams>(props));
  const page = useChangingPage({ showCheckbox: false, isConfirming: false });
  const record = useDemandRecord(params);
  const { data } = record;
  const appInfo = useStore(({ appModel }) => appModel.appInfo);
  const button = mainButtonOf(data, record.submitStatus, appInfo, params);
  const back = useRecordBack(navigation, params);
  useEffect(
    () => addTrackerPageProps(trackedRecord(data.taskStatus, data.submitType)),
    [addTrackerPageProps, data.taskStatus, data.submitType],
  );

  const confirm = () =>
    confirmAndUpdateDesign(page.scope, data, params.styleCommitRecordId, {
      onBusy: (isConfirming) => page.setState({ isConfirming }),
      onSuccess: ({ taskId }) => record.markConfirmed(taskId),
    });
  const presses: Record<MainButton, () => void> = {
    修改需求: () => skipToSelectStylePage(navigation, data, params),
    确认需求: confirm,
    确认: () => page.setState({ showCheckbox: true }),
  };
  const { mobileNum: mobile = '' } = data;

  return (
    <View style={looks.page}>
      <NavigationBar title="我的选择" onLeftClick={back} />
      <PageContainer
        indicator={page.state.isConfirming ? 'loading' : record.indicator}
        onIndicatorPress={record.retry}
      >
        <ScrollView>
          <RecordHeader {...data} />
          <HouseSection
            house={record.buildingHouseInfo}
            layout={record.HouseLayoutInfo}
            rooms={record.roomList}
          />
          <StyleSection {...data.questions?.global} />
          <RoomsSection
            record={data}
            rooms={record.allHouseRoomList}
            onRoom={(room) => openRoomCase(navigation, data, room)}
          />
          {isStaffApp(appInfo) && (
            <NeedsSection {...data} onAdd={button && (() => openSupplement(navigation, data, params))} />
          )}
        </ScrollView>
        {button && (
          <ButtonBar>
            <PillButton text={button} onPress={presses[button]} style={looks.fill} />
          </ButtonBar>
        )}
      </PageContainer>
      {page.state.showCheckbox && (
        <PhoneVerifyDialog
          mobile={mobile}
          getCodeCallback={(_, startCount) => {
            DesignDemandAction.sendSmsCode(page, { mobile, smsType: 3 });
            startCount();
          }}
          submitCallback={(_, authCode) =>
            DesignDemandAction.affirmDesignDemand2(
              { ...page, navigation },
              {
                authCode,
                designDemandId: params.designDemandId || 0,
                mobile,
                orderId: params.orderId || 0,
                userId: params.userId ?? '',
              },
            )
          }
          closeCallback={() => page.setState({ showCheckbox: false })}
        />
      )}
    </View>
  );
}

const trackedRecord = (taskStatus?: number | null, submitType?: number) => ({
  task_status: trackedStatus(taskStatus),
  task_type: submitType ? '详细需求' : '简易需求',
});

export default Page<ScreenProps<RecordParams>>({
  name: DETAIL_PAGE,
  id: '1000012',
  value(props) {
    const { orderId, openFrom, styleCommitRecordId } = paramsOf(props);
    return {
      ...trackedRecord(),
      orderId: orderId ?? '',
      page_from: openFrom ?? '',
      task_id: styleCommitRecordId ?? '',
    };
  },
})(NewStyleSubmitDetailPage);
