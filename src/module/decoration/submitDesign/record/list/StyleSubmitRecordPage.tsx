import { AlertModal, Dimens, NavigationBar, RefreshListView } from 'dovra-design';
import { PreColors, type ScreenProps } from 'pre_box';
import { useRef, useState } from 'react';
import { type FlatList, StyleSheet, View } from 'react-native';
import { type Load, LoadView, useLoad } from '@/component/load';
import { loadingToast, usePageScope } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { DebouncedTouchable } from '@/component/press';
import { ask, FunNativeUtils, failText, type Id, isNone, listOf } from '@/services';
import { useMessage } from '@/services/bus/useMessage';
import { Page } from '@/services/tracking';
import type { StaffContext } from '../../api/Demand';
import { DesignEmptyView } from '../../components/DesignEmptyView';
import { PictureModal } from '../../components/PictureModal';
import { trackDemand } from '../../demandTracking';
import { DesignDemandRecordService as calls } from '../DesignDemandRecordService';
import type { StyleRecord, StyleRecordList } from '../StyleRecord';
import { useRecordBack } from '../useRecordBack';
import { ArrowText, isOlder, RecordCard } from './RecordCard';

export interface StyleSubmitRecordParams extends StaffContext {
  orderId?: Id;
  customerHouseId?: Id;
  localFrom?: string;
  /** Callers pass these, and the page ignores them. */
  allMoney?: number | null;
  isConfirmed?: boolean;
  layoutId?: Id;
  houseTypeId?: Id;
}

const PAGE_NAME = '设计需求列表页';

/** Every demand that has been submitted for one order. */
function StyleSubmitRecordPage(props: ScreenProps<StyleSubmitRecordParams>) {
  const { navigation } = props;
  const [params] = useState(() => paramsOf<StyleSubmitRecordParams>(props));
  const { createUserId, userId, source } = params;
  const orderId = params.orderId || 0;
  const scope = usePageScope();
  const records: Load<Partial<StyleRecordList>> = useLoad(() =>
    ask(calls.queryStyleRecord, { orderId }).catch((error) => {
      if (!isNone(error)) throw error;
      FunNativeUtils.showToast(failText(error, '加载失败，请稍后再试'));
      return records.data ?? {};
    }),
  );
  const status = useLoad(() => ask(calls.queryOrderSubmitDesignDemandNowStatus, { orderId }));
  const info = useLoad(() => ask(calls.queryQuestionAnwserSimpleInfo, { orderId }));
  // A new demand counts as allowed until the status is known.
  const mayPropose = (status.data?.code ?? 0) === 0;
  const list = useRef<FlatList<StyleRecord>>(null);
  const [dialog, setDialog] = useState<'family' | 'notNow'>();
  const [viewed, setViewed] = useState<{ pictures: string[]; index: number }>();

  function loadData(): void {
    for (const part of [records, status, info]) void part.refresh();
    list.current?.scrollToOffset({ offset: -64, animated: true });
  }
  useMessage('refreshStyleSubmitRecordPage', loadData);

  const back = useRecordBack(navigation, params);

  function handleToDetailPage(record: StyleRecord): void {
    const { styleCommitRecordId, taskStatus } = record;
    if (record.version === 3) {
      navigation.navigate('NewStyleSubmitDetailPage', {
        styleCommitRecordId,
        designDemandId: styleCommitRecordId,
        orderId,
        openFrom: PAGE_NAME,
        createUserId,
        source,
        userId,
      });
    } else if (isOlder(record)) {
      const { isLoan = 0, orderStatus = 0, orderSubStatus = 0 } = records.data ?? {};
      const { isConfirmed = false, solutionsHasRead = false } = info.data ?? {};
      const allMoney = info.data?.allMoney ?? records.data?.allMoney ?? 0;
      const facts = { allMoney, isLoan, orderStatus, orderSubStatus, isConfirmed, solutionsHasRead };
      navigation.navigate('StyleSubmitDetailPage', {
        ...facts,
        dnaItem: record,
        localFrom: 'StyleSubmitRecordPage',
        taskStatus,
        orderId: orderId || '',
        openFrom: PAGE_NAME,
      });
    }
  }

  function skipToSelectStylePage(): void {
    setDialog(undefined);
    void status.refresh();
    if (!mayPropose) return;
    trackDemand.entrance({ page_title: PAGE_NAME });
    navigation.navigate('SubmitDesignDemandProcess', {
      orderId,
      customerHouseId: params.customerHouseId || 0,
      localFrom: 'StyleSubmitRecordPage',
      createUserId,
      userId,
      source,
    });
  }

  function goOn(isAllowed: boolean): void {
    // A slow answer may find the person on another page.
    if (!scope.isInFront) return;
    if (!isAllowed) setDialog('notNow');
    else if (records.data?.whetherCoverReminder) setDialog('family');
    else skipToSelectStylePage();
  }
  const chooseAgain = () =>
    scope.run(() => ask(calls.queryOrderSubmitDesignDemandNowStatus, { orderId }), {
      onBusy: loadingToast,
      onSuccess(now) {
        status.setData(() => now);
        goOn(now.code === 0);
      },
      // The service checks the demand itself too.
      onError: () => goOn(mayPropose),
    });

  const closeDialog = () => setDialog(undefined);
  function acknowledge() {
    closeDialog();
    loadData();
  }

  return (
    <View style={styles.page}>
      <NavigationBar title="我的选择记录" onLeftClick={back} />
      <LoadView {...records}>
        {({ styleRecordList }) =>
          styleRecordList?.length ? (
            <RefreshListView
              flatListRef={list}
              data={listOf(styleRecordList)}
              keyExtractor={(_, index) => String(index)}
              refreshing={false}
              onRefresh={loadData}
              style={styles.list}
              renderItem={({ item }) => (
                <RecordCard
                  record={item}
                  onPress={() => handleToDetailPage(item)}
                  onPicture={(pictures, index) => setViewed({ pictures, index })}
                />
              )}
              ListFooterComponent={
                <View style={styles.footer}>
                  {mayPropose && (
                    <DebouncedTouchable onPress={chooseAgain} style={styles.link}>
                      <ArrowText text="不满意效果？重新选择" />
                    </DebouncedTouchable>
                  )}
                </View>
              }
            />
          ) : (
            <DesignEmptyView
              imageType="empty_design"
              tipTitle="您还没有提交过设计需求"
              btnText="提交设计需求"
              isShowBtn={mayPropose}
              handleBtnPress={skipToSelectStylePage}
            />
          )
        }
      </LoadView>
      <PictureModal
        pictures={viewed?.pictures ?? []}
        index={viewed?.index}
        onClose={() => setViewed(undefined)}
      />
      <AlertModal
        visible={dialog === 'family'}
        title="操作提示"
        contain={`你的${records.data?.whetherUserName ?? ''}已经提交了设计需求，是否确定要重新提交？`}
        close={closeDialog}
        bottom={[
          { title: '再想想', onPress: closeDialog },
          { title: '确定', onPress: skipToSelectStylePage },
        ]}
      />
      <AlertModal
        visible={dialog === 'notNow'}
        title="操作提示"
        contain={status.data?.message}
        close={closeDialog}
        bottom={[{ title: '知道了', onPress: acknowledge }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PreColors.white },
  list: { backgroundColor: PreColors.gray_five },
  footer: { alignItems: 'center', paddingBottom: Dimens.p60 },
  link: { padding: Dimens.p40 },
});

export default Page({ name: PAGE_NAME, id: '1000011' })(StyleSubmitRecordPage);
