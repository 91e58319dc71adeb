import { Logger, PreColors, PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import type { LeaveRule } from '@/component/leavePage';
import { LoadView, useLoad } from '@/component/load';
import { loadingToast, useOnReturn, usePageScope } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { AfterSalesImages } from '@/component/res';
import { Title } from '@/component/title';
import { useBack } from '@/component/useBack';
import { ChatEntry } from '@/services/chat';
import { Page } from '@/services/tracking';
import { HomeFrameConst } from '../../mainFrame/HomeFrameConst';
import { BottomBar } from '../BottomBar';
import { AfterSalesIntroView } from '../guarantee/AfterSalesIntroView';
import { isFromHome, type RepairOrigin } from '../loadMaintenanceInfo';
import type { RepairRecord } from '../MaintainService';
import { RepairAction, type RepairsPage } from './RepairAction';
import { RepairRecordItem } from './RepairRecordItem';
import { CancelQuestion } from './TaskButtons';

export interface RepairRecordParams extends RepairOrigin {
  localFrom?: string;
}

const exits: Record<string, LeaveRule> = {
  [HomeFrameConst.homepage]: { tabBar: 'before' },
  [HomeFrameConst.repairInfoPage]: { to: 'top', tabBar: 'before' },
};

/** The entry of the repairs: the introduction without a house, the form without a repair, else the list. */
function RepairRecordPage(props: ScreenProps<RepairRecordParams>) {
  const { navigation } = props;
  const params = paramsOf<RepairRecordParams>(props);
  const { fromName, orderId, repairAddress = '', localFrom = '' } = params;
  const home = isFromHome(params) ? HomeFrameConst.homepage : undefined;
  const scope = usePageScope();
  const [cancelled, setCancelled] = useState<RepairRecord>();
  const records = useLoad(() => RepairAction.getMaintainInfo(params), [fromName, orderId], {
    failure: 'keepLoading',
    onError: (error) => Logger.log('RepairAction:--err', error),
    onSuccess({ caseInfo, dataList }) {
      if (!caseInfo.maintainList.length || dataList.length) return;
      const form = { caseInfo, type: 0, noRecord: true, repairAddress, orderId: orderId ?? '' };
      scope.leave(() =>
        navigation.replace('RepairPage', { ...form, fromName: 'RepairRecordPage', localFrom: home }),
      );
    },
  });
  const back = useBack({ navigation }, exits[localFrom] ?? { to: 'host' });
  useOnReturn(navigation, records.refresh);

  const { caseInfo, dataList = [] } = records.data ?? {};
  const maintainList = caseInfo?.maintainList ?? [];
  const hasCards = maintainList.length > 0 && dataList.length > 0;
  const page: RepairsPage = { scope, navigation, updateLoadingStatus: loadingToast };
  const addRepair = () =>
    navigation.push('RepairPage', {
      fromName: home ?? 'RepairRecordPage',
      orderId,
      caseInfo,
      type: 0,
      repairAddress,
    });

  const renderCard = ({ item }: { item: RepairRecord }) => (
    <RepairRecordItem
      itemData={item}
      itemClick={({ taskId }) => navigation.push('RepairInfoPage', { taskId, maintainList })}
      updateRepair={(record) => RepairAction.modifyTask(page, record, 'RepairRecordPage', maintainList)}
      cancelForm={setCancelled}
      connectService={() => ChatEntry.push('报修记录')}
      evaluateService={(record) => RepairAction.evaluateTask(page, record)}
    />
  );

  return (
    <View style={PreStyles.container}>
      <Title title={hasCards ? '报修记录' : '极速报修'} onLeftClick={back} />
      <LoadView {...records} pressWhileLoading>
        {() =>
          hasCards ? (
            <>
              <FlatList
                data={dataList}
                keyExtractor={({ taskId }, index) => String(taskId ?? index)}
                renderItem={renderCard}
                style={styles.list}
                contentContainerStyle={styles.cards}
              />
              <BottomBar icon={AfterSalesImages.icon_add_repair} text="我要报修" onPress={addRepair} />
            </>
          ) : (
            !maintainList.length && <AfterSalesIntroView />
          )
        }
      </LoadView>
      <CancelQuestion
        record={cancelled}
        onClose={() => setCancelled(undefined)}
        onConfirm={(record) => RepairAction.cancelTask(page, record)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: PreColors.bgNormal },
  cards: { paddingBottom: PreDimens.p24 },
});

export default Page({ name: '极速报修-列表' })(RepairRecordPage);
