import { leavePage } from '@/component/leavePage';
import { paramsOf } from '@/component/page/paramsOf';
import '../models';
import { NavigationBar, PageContainer } from 'dovra-design';
import { View } from 'react-native';
import type { LoadStatus } from '@/component/load';
import { BasePage } from '@/component/page';
import { sameId } from '@/services';
import { hearMessages } from '@/services/bus/hearMessages';
import { connect } from '../../store';
import type { HouseQuery } from '../api/DemandApi';
import { looks } from '../components/demandLooks';
import { GroupBookingAlert } from '../components/GroupBookingAlert';
import { HouseRenewal } from '../components/HouseRenewal';
import { StepPageView } from '../demandTracking';
import type { ProcessParams } from '../models/submitDesignDemandModel';
import { ChooseStoreComponent } from './ChooseStoreComponent';
import { TheFirstStepComponent } from './TheFirstStepComponent';

interface StoreProps {
  pageIndicator: LoadStatus;
  chosenShop: boolean;
  loadProcess(params: ProcessParams): Promise<void>;
  renewHouse(params: HouseQuery): Promise<void>;
  clearAllData(): void;
}

/** Where every submission starts. It stays below the later steps, and leaving it ends the visit. */
class SubmitDesignDemandProcess extends BasePage<ProcessParams, { hasBegun: boolean }, StoreProps> {
  state = { pageDidFocus: false, hasBegun: false };
  private messages?: { remove(): void };

  componentDidMount() {
    this.props.navigation.setParams({ backPressed: this.backPress });
    this.messages = hearMessages({
      EMIT_REFRESH_SUBMIT_DESIGN: ({ orderId }) => {
        // The sender opens this route again right after the message, with params that the load has to see.
        if (sameId(orderId || 0, paramsOf(this.props).orderId || 0)) this.scope.after(0, this.loadData);
      },
    });
    this.loadData();
    this.setState({ hasBegun: true });
  }

  componentWillUnmount() {
    this.messages?.remove();
    this.props.clearAllData();
  }

  private loadData = () => this.props.loadProcess(paramsOf(this.props));
  private renewHouse = () => this.props.renewHouse(paramsOf(this.props));
  private backPress = () => leavePage(this.props.navigation, { to: 'pop' });

  render() {
    const { pageIndicator, chosenShop, navigation } = this.props;
    return (
      <View style={looks.page}>
        {chosenShop && <NavigationBar title="设计我家" onLeftClick={this.backPress} />}
        {/* Until the load begins, `pageIndicator` is that of the visit before. */}
        <PageContainer
          indicator={this.state.hasBegun ? pageIndicator : 'loading'}
          onIndicatorPress={this.loadData}
        >
          {chosenShop ? (
            <TheFirstStepComponent navigation={navigation} backPress={this.backPress} />
          ) : (
            <ChooseStoreComponent
              navigation={navigation}
              params={paramsOf(this.props)}
              backPress={this.backPress}
            />
          )}
        </PageContainer>
        <GroupBookingAlert backPress={this.backPress} />
        <HouseRenewal navigation={navigation} renew={this.renewHouse} />
      </View>
    );
  }
}

const withStore = connect(
  ({ submitDesignDemandModel: { pageIndicator, chosenShop } }) => ({ pageIndicator, chosenShop }),
  ({ submitDesignDemandModel: { loadProcess, clearAllData }, theFirstStepModel: { renewHouse } }) => ({
    loadProcess,
    clearAllData,
    renewHouse,
  }),
);

export default StepPageView('第一步')(withStore(SubmitDesignDemandProcess));
