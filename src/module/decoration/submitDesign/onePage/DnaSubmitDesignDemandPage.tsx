import '../models';
import './dnaSubmitDesignModel';
import { NavigationBar } from 'dovra-design';
import { NavigatorStack, PreDimens, type ScreenProps } from 'pre_box';
import { StyleSheet, View } from 'react-native';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { BasePage, FocusPageContainer } from '@/component/page';
import type { Id } from '@/services';
import { Page } from '@/services/tracking';
import { connect, type RootState, store } from '../../store';
import { ButtonBar } from '../components/DemandBottomBar';
import { looks } from '../components/demandLooks';
import { GroupBookingAlert } from '../components/GroupBookingAlert';
import { PillButton } from '../components/PillButton';
import { PROCESS_PAGE, trackDemand } from '../demandTracking';
import { HouseTypeDrawingModal } from '../floorPlan/HouseTypeDrawingModal';
import { RoomUsePlanner } from '../floorPlan/RoomUsePlanner';
import { houseQuery, isGiven } from '../models/loadHouse';
import { ChooseStoreComponent } from '../process/ChooseStoreComponent';
import { commitDemand } from '../submitDemand';
import { onePageBody } from './dnaSubmitDesignModel';

export interface DnaSubmitDesignDemandParams {
  openFrom?: string;
  orderId?: Id;
  customerHouseId?: Id;
  dnaId?: Id;
  dnaStyleName?: string;
  styleId?: Id;
  storeId?: Id;
  tenantId?: Id;
  backPressed?(): void;
}

interface StoreProps {
  house: RootState['dnaSubmitDesignModel'];
  chosenShop: boolean;
}

class DnaSubmitDesignDemandPage extends BasePage<DnaSubmitDesignDemandParams, object, StoreProps> {
  componentDidMount() {
    this.props.navigation.setParams({ backPressed: this.backPress });
    this.loadData();
  }

  componentWillUnmount() {
    store.dispatch.dnaSubmitDesignModel.clearDNASubmitDesignData();
    store.dispatch.submitDesignDemandModel.switchChosenShop(false);
  }

  private loadData = async () => {
    const { dnaSubmitDesignModel: own, submitDesignDemandModel: root, theFirstStepModel } = store.dispatch;
    const params = AppUtils.getParams(this);
    const { orderId, dnaId, dnaStyleName, styleId, storeId, tenantId } = params;
    const global = { dnaStyleName, dnaStyleId: styleId };
    own.setState({ pageIndicator: { status: 'loading' }, orderId: orderId || 0, dnaId, global });
    if (isGiven(tenantId)) root.setTenantId(tenantId);
    if (isGiven(storeId)) root.setStoreId(storeId);
    root.switchChosenShop(isGiven(storeId));

    await theFirstStepModel.queryOrderGroupBookingByOrderid({ orderId });
    const query = await houseQuery(params);
    if (this.scope.isOpen) await own.queryBuildingHouseInfoByOrderNum(query);
  };

  private backPress = () => NavigatorStack.goBack(this.props.navigation);

  private submit = () => {
    trackDemand.completeOnePage();
    const page = { navigation: this.props.navigation, scope: this.scope };
    commitDemand(page, onePageBody(store.getState()), AppUtils.getParams(this).openFrom);
  };

  render() {
    const { house, chosenShop, navigation } = this.props;
    const params = AppUtils.getParams(this);
    const showsStores = !chosenShop && house.pageIndicator.status === 'success';
    return (
      <View style={looks.page}>
        {!showsStores && (
          <NavigationBar title={chosenShop ? '确认房间用途' : '选择门店'} onLeftClick={this.backPress} />
        )}
        <FocusPageContainer hideTitle indicator={house.pageIndicator} onIndicatorPress={this.loadData}>
          {chosenShop ? (
            <>
              <RoomUsePlanner
                hasContact
                header={<View style={styles.gap} />}
                house={house}
                model={store.dispatch.dnaSubmitDesignModel}
                pageTitle={params.openFrom === '文章详情' ? '从文章提交第一步' : '从DNA提交第一步'}
              />
              <ButtonBar>
                <PillButton text="提交" onPress={this.submit} style={styles.submit} />
              </ButtonBar>
            </>
          ) : (
            <ChooseStoreComponent navigation={navigation} params={params} backPress={this.backPress} />
          )}
          <HouseTypeDrawingModal hasContact backPress={this.backPress} />
        </FocusPageContainer>
        <GroupBookingAlert backPress={this.backPress} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  gap: { height: PreDimens.p80 },
  submit: { flex: 1, marginHorizontal: PreDimens.p40 },
});

const withStore = connect((root) => ({
  house: root.dnaSubmitDesignModel,
  chosenShop: root.submitDesignDemandModel.chosenShop,
}));

export default Page<ScreenProps<DnaSubmitDesignDemandParams>>({
  name: PROCESS_PAGE,
  value: ({ navigation, screenProps }) => ({
    entry_type: navigation.state.params?.openFrom ?? screenProps?.openFrom,
  }),
})(withStore(DnaSubmitDesignDemandPage));
