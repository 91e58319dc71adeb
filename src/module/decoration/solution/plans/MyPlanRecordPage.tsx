import { PageContainer, PageIndicatorStatus, RefreshScrollView } from 'dovra-design';
import { PreStyles, type ScreenProps } from 'pre_box';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TypeCode } from '@/component/common/constants/TypeCode';
import { TipDialog } from '@/component/dialog/TipDialog';
import { useChangingPage, useOnReturn } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { HouseAddressPrompt } from '@/component/sheet/HouseAddressPrompt';
import { Title } from '@/component/title';
import { useBack } from '@/component/useBack';
import { FunNativeUtils } from '@/services';
import { useMessage } from '@/services/bus/useMessage';
import { EventFunc, Page } from '@/services/tracking';
import { QueryType } from '../../decorate/DecorateConst';
import { FirstUseGuide } from '../../guide/firstUse/FirstUseGuide';
import { DesignEmptyView } from '../../submitDesign/components/DesignEmptyView';
import { PlanFooter, TopTips } from './listParts';
import { PlanRow } from './PlanRow';
import {
  emptyFace,
  hasFooter,
  hasTopTips,
  houseOf,
  initialPlanState,
  loadPlans,
  type MyPlanRecordParams,
  shipToPlanDetail,
} from './planList';

/** The solutions offered for a house and the owner's own versions of them. */
function MyPlanRecordPage(props: ScreenProps<MyPlanRecordParams>) {
  const { navigation } = props;
  const [params] = useState(() => paramsOf(props));
  const page = useChangingPage(initialPlanState(params));
  const { state } = page;
  const house = houseOf(state);
  const orderId = house.orderId ?? '';
  const isNeighbourMode = state.queryType === QueryType.neighbours;
  const scrollView = useRef<RefreshScrollView>(null);
  const [closeTips, setCloseTips] = useState(false);
  const [dialog, setDialog] = useState<'deposit' | 'address'>();
  const closeDialog = () => setDialog(undefined);

  useEffect(() => loadPlans(page), [page]);
  const reload = () => loadPlans(page);
  const reloadWith = (fields: { refreshing: true } | Pick<typeof state, 'indicator'>) =>
    page.setState((last) => ({ ...last, ...fields }), reload);
  // The detail page reports its plan as read only after it has asked this list to refresh.
  useOnReturn(navigation, reload);
  useMessage('MyPlanRecordRefreshButNoScrollToTop', reload);
  useMessage('MyPlanRecordRefresh', () => {
    scrollView.current?.scrollViewRef?.scrollTo({ y: 0, animated: false });
    reload();
  });

  const backPress = useBack(
    { navigation },
    { tabBar: params.localFrom === 'UserHomePage' ? 'ios' : undefined },
  );

  // A plan can only be chosen after the deposit, and the deposit only paid for a known address.
  const gotoNeibour = () => {
    if (state.hasPayed === false) setDialog(house.needComplete ? 'address' : 'deposit');
    else navigation.push('MyPlanRecordPage', { houseInfo: house, isNeighbourMode: true });
  };
  const handleAddHouse = () => navigation.push('EditApartmentPage', { finishAction: TypeCode.GO_PLAN_LIST });
  const completeHouse = () => {
    closeDialog();
    navigation.push('EditApartmentPage', {
      customerHouseId: house.customerHouseId ?? '',
      finishAction: TypeCode.GO_PLAN_LIST,
    });
  };
  const skipToPayMoney = () => {
    FunNativeUtils.sendEventTracker('去交定金_进入支付定金页', '', '');
    closeDialog();
    navigation.push('OptPayOrderPage', { orderId, localFrom: 'MyPlanRecordPage' });
  };
  const commitNeedDesign = () => {
    EventFunc({ name: '提交需求-提交入口-方案列表', id: 'action_design_requirements_process' })();
    navigation.navigate('SubmitDesignDemandProcess', { orderId, localFrom: 'StyleSubmitDetailPage' });
  };

  const empty = emptyFace(state);
  const footerLink = state.solutionBottomVo;
  return (
    <View style={PreStyles.container}>
      <Title title={isNeighbourMode ? '同户型方案' : '我的方案'} onLeftClick={backPress} />
      <PageContainer
        indicator={state.indicator}
        onIndicatorPress={() => reloadWith({ indicator: { status: PageIndicatorStatus.LOADING } })}
      >
        {state.data.length ? (
          <>
            {!closeTips && hasTopTips(state) && <TopTips onClose={() => setCloseTips(true)} />}
            <RefreshScrollView
              ref={scrollView}
              refreshing={state.refreshing}
              onRefresh={() => reloadWith({ refreshing: true })}
              contentContainerStyle={styles.list}
            >
              {state.data.map((entry) => (
                <PlanRow
                  key={`${entry.type}/${entry.solutionId}/${entry.solutionVersionId}`}
                  entry={entry}
                  hasBadge={!isNeighbourMode}
                  isUnpaid={state.allMoney === 0}
                  onPress={() => shipToPlanDetail(navigation, state, entry)}
                />
              ))}
              {footerLink && hasFooter(state) && (
                <PlanFooter
                  link={footerLink}
                  onPress={footerLink.url === 'SubmitDesignDemandProcess' ? commitNeedDesign : gotoNeibour}
                />
              )}
            </RefreshScrollView>
          </>
        ) : (
          <DesignEmptyView
            {...empty}
            isShowBtn={!!empty.btnText}
            handleBtnPress={state.isNoHouseList ? handleAddHouse : gotoNeibour}
          />
        )}
      </PageContainer>
      <TipDialog
        showWindow={dialog === 'deposit'}
        isShowTitle={false}
        content="选方案前需交纳定金，是否现在去交钱？"
        leftText="确认"
        rightText="取消"
        anewChoice={skipToPayMoney}
        close={closeDialog}
        disappear
      />
      <HouseAddressPrompt
        showWindow={dialog === 'address'}
        onClickClose={closeDialog}
        onRightClick={completeHouse}
      />
      {!isNeighbourMode && state.data.length > 0 && (
        <FirstUseGuide guideType={FirstUseGuide.guide_solution_list} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ list: { paddingTop: 12 } });

export default Page({ name: '我的方案' })(MyPlanRecordPage);
