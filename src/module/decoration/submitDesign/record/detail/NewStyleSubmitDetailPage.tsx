import '../../models';
import './submitDetailRecordModel';
import { NavigationBar, PageContainer } from 'dovra-design';
import { PreRouterUtils, type ScreenProps } from 'pre_box';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useChangingPage } from '@/component/page';
import { Page } from '@/services/tracking';
import { store, useStore } from '../../../store';
import { ButtonBar } from '../../components/DemandBottomBar';
import { looks } from '../../components/demandLooks';
import { PillButton } from '../../components/PillButton';
import { useIsStaff } from '../../components/useIsStaff';
import { DETAIL_PAGE, trackedStatus } from '../recordRules';
import { useRecordBack } from '../useRecordBack';
import { DesignDemandAction } from './DesignDemandAction';
import { PhoneVerifyDialog } from './PhoneVerifyDialog';
import { HouseSection, NeedsSection, RecordHeader, RoomsSection, StyleSection } from './RecordSections';
import {
  confirmAndUpdateDesign,
  loadRecord,
  type MainButton,
  mainButtonOf,
  openRoomCase,
  openSupplement,
  type RecordParams,
  skipToSelectStylePage,
} from './recordActions';
import { useRecordLifetime } from './useRecordLifetime';

/** A submitted demand, to be confirmed, changed or supplemented. */
function NewStyleSubmitDetailPage(props: ScreenProps<RecordParams>) {
  const { navigation } = props;
  const [params] = useState(() => PreRouterUtils.getParams({ props }));
  const page = useChangingPage({ showCheckbox: false });
  const record = useStore((root) => root.submitDetailRecordModel);
  const {
    mobileNum: mobile = '',
    taskId = 0,
    orderId = 0,
    userId = '',
  } = useStore((root) => root.submitDesignDemandModel);
  const button = useStore(mainButtonOf);
  const isStaff = useIsStaff();
  useRecordLifetime(navigation, page.scope, params);

  const back = useRecordBack(navigation, params);

  const presses: Record<MainButton, () => void> = {
    修改需求: () => skipToSelectStylePage(navigation, params),
    确认需求: () => page.scope.write(() => confirmAndUpdateDesign(params)),
    确认: () => page.setState({ showCheckbox: true }),
  };

  return (
    <View style={looks.page}>
      <NavigationBar title="我的选择" onLeftClick={back} />
      <PageContainer indicator={record.pageIndicator} onIndicatorPress={() => loadRecord(params)}>
        <ScrollView>
          <RecordHeader {...record.data} />
          <HouseSection
            house={record.buildingHouseInfo}
            layout={record.HouseLayoutInfo}
            rooms={record.roomList}
          />
          <StyleSection {...record.global} />
          <RoomsSection
            record={record.data}
            rooms={record.allHouseRoomList}
            onRoom={(room) => openRoomCase(navigation, room)}
          />
          {isStaff && (
            <NeedsSection {...record.data} onAdd={button && (() => openSupplement(navigation, params))} />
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
              { authCode, designDemandId: taskId, mobile, orderId, userId },
            )
          }
          closeCallback={() => page.setState({ showCheckbox: false })}
        />
      )}
    </View>
  );
}

export default Page<ScreenProps<RecordParams>>({
  name: DETAIL_PAGE,
  id: '1000012',
  value(props) {
    const { orderId, openFrom, styleCommitRecordId } = PreRouterUtils.getParams({ props });
    const { taskStatus, submitType } = store.getState().submitDetailRecordModel.data;
    return {
      orderId: orderId ?? '',
      task_status: trackedStatus(taskStatus),
      page_from: openFrom ?? '',
      task_id: styleCommitRecordId ?? '',
      task_type: submitType ? '详细需求' : '简易需求',
    };
  },
})(NewStyleSubmitDetailPage);
