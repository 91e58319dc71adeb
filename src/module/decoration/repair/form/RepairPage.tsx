import { PreStyles, type ScreenProps } from 'pre_box';
import { View } from 'react-native';
import { leavePage } from '@/component/leavePage';
import { LoadView, useLoad } from '@/component/load';
import { paramsOf } from '@/component/page/paramsOf';
import { Title } from '@/component/title';
import { useBack } from '@/component/useBack';
import { Page } from '@/services/tracking';
import { HomeFrameConst } from '../../mainFrame/HomeFrameConst';
import { RepairFormAction, type RepairParams } from './RepairFormAction';
import { RepairProblemForm } from './RepairProblemForm';

function RepairPage(props: ScreenProps<RepairParams>) {
  const { navigation } = props;
  const params = paramsOf<RepairParams>(props);
  const { fromName, orderId, caseInfo, noRecord, localFrom } = params;
  const taskId = caseInfo?.taskId || '';
  const info = useLoad(() => RepairFormAction.getMaintainInfo(params));

  const isAboveHome = localFrom === HomeFrameConst.homepage;
  const back = useBack({ navigation }, noRecord && !isAboveHome ? { to: 'host' } : { tabBar: 'before' });

  const submitSuccess = () =>
    navigation.replace('RepairSubmitSuccessPage', {
      fromName,
      orderId,
      taskId,
      maintainList: (taskId && info.data?.maintainList) || [],
      backCallback() {
        leavePage(navigation, { tabBar: noRecord && isAboveHome ? 'before' : undefined });
      },
    });

  return (
    <View style={PreStyles.container}>
      <Title title={taskId ? '修改申请' : '极速报修'} onLeftClick={back} />
      <LoadView {...info}>
        {(data) => (
          <RepairProblemForm
            navigation={navigation}
            info={data}
            params={params}
            onSaved={submitSuccess}
            onBack={back}
          />
        )}
      </LoadView>
    </View>
  );
}

export default Page<ScreenProps<RepairParams>>({
  name: '报修详情',
  value({ navigation }) {
    const { taskId, orderId } = navigation.state.params?.caseInfo ?? {};
    return taskId
      ? { taskId, orderId: orderId ?? '', repairType: '极速报修-修改' }
      : { repairType: '极速报修-申请' };
  },
})(RepairPage);
