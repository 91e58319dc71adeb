import { leavePage } from '@/component/leavePage';
import { paramsOf } from '@/component/page/paramsOf';
import '../models';
import './dnaSubmitDesignModel';
import { NavigationBar } from 'dovra-design';
import { PreDimens, type ScreenProps } from 'pre_box';
import { StyleSheet, View } from 'react-native';
import { BasePage, FocusPageContainer } from '@/component/page';
import { Page } from '@/services/tracking';
import { connect, type Dispatch, type RootState, store } from '../../store';
import { ButtonBar } from '../components/DemandBottomBar';
import { looks } from '../components/demandLooks';
import { GroupBookingAlert } from '../components/GroupBookingAlert';
import { HouseRenewal } from '../components/HouseRenewal';
import { PillButton } from '../components/PillButton';
import { PROCESS_PAGE, trackDemand } from '../demandTracking';
import { HouseTypeDrawingModal } from '../floorPlan/HouseTypeDrawingModal';
import { RoomUsePlanner } from '../floorPlan/RoomUsePlanner';
import { ChooseStoreComponent } from '../process/ChooseStoreComponent';
import { commitDemand } from '../submitDemand';
import { type DnaSubmitDesignDemandParams, onePageBody } from './dnaSubmitDesignModel';

interface StoreProps {
  house: RootState['dnaSubmitDesignModel'];
  chosenShop: boolean;
  dispatch: Dispatch;
}

class DnaSubmitDesignDemandPage extends BasePage<DnaSubmitDesignDemandParams, object, StoreProps> {
  componentDidMount() {
    this.props.navigation.setParams({ backPressed: this.backPress });
    this.loadData();
    this.scope.keepFresh(this.renewHouse);
  }

  componentWillUnmount() {
    const { dnaSubmitDesignModel: own, submitDesignDemandModel: root } = this.props.dispatch;
    own.clearDNASubmitDesignData();
    root.switchChosenShop(false);
  }

  private loadData = () => this.props.dispatch.dnaSubmitDesignModel.loadSubmission(paramsOf(this.props));

  private renewHouse = () => this.props.dispatch.dnaSubmitDesignModel.renewHouse(paramsOf(this.props));

  private backPress = () => leavePage(this.props.navigation, { to: 'pop' });

  private submit = () => {
    trackDemand.completeOnePage();
    const page = { navigation: this.props.navigation, scope: this.scope };
    commitDemand(page, onePageBody(store.getState()), paramsOf(this.props).openFrom);
  };

  render() {
    const { house, chosenShop, navigation } = this.props;
    const params = paramsOf(this.props);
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
                model={this.props.dispatch.dnaSubmitDesignModel}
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
        <HouseRenewal navigation={navigation} renew={this.renewHouse} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  gap: { height: PreDimens.p80 },
  submit: { flex: 1, marginHorizontal: PreDimens.p40 },
});

const withStore = connect(
  (root) => ({ house: root.dnaSubmitDesignModel, chosenShop: root.submitDesignDemandModel.chosenShop }),
  (dispatch) => ({ dispatch }),
);

export default Page<ScreenProps<DnaSubmitDesignDemandParams>>({
  name: PROCESS_PAGE,
  value: ({ navigation, screenProps }) => ({
    entry_type: navigation.state.params?.openFrom ?? screenProps?.openFrom,
  }),
})(withStore(DnaSubmitDesignDemandPage));
