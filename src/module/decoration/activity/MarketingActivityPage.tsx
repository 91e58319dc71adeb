import { PreDimens, PreStyles } from 'pre_box';
import { ScrollView, StyleSheet, View } from 'react-native';
import { leavePage } from '@/component/leavePage';
import { BasePage } from '@/component/page';
import { Title } from '@/component/title';
import type { Id } from '@/services';
import { Page } from '@/services/tracking';
import type { Activity } from '../order/promotion/Promotion';
import { ActivityAction, type ActivityListState } from './ActivityAction';
import { MarketingActivityList } from './MarketingActivityList';

export interface MarketingActivityParams {
  /** Not empty when a page of this bundle opened the list. */
  from?: string;
  /** Without one the list shows the activities at the user's location. */
  action?: 'inActivity' | 'availableActivity';
  orderId?: Id;
  backPressed?: () => void;
}

class MarketingActivityPage extends BasePage<MarketingActivityParams, ActivityListState> {
  state: ActivityListState = { showLoading: true };
  private readonly params = this.props.navigation.state.params ?? {};

  componentDidMount() {
    this.props.navigation.setParams({ backPressed: this.backPressed });
    this.loadData();
  }

  private loadData = () => {
    const { action, orderId = '' } = this.params;
    if (action) ActivityAction.queryEffectiveActivitiesByOrderId(this, orderId);
    else ActivityAction.queryEffectiveActivityByAccessTokenAndLocation(this);
  };

  private backPressed = () => leavePage(this.props.navigation, { to: this.params.from ? 'back' : 'host' });

  private itemClick = (item: Activity) => {
    const { from, orderId } = this.params;
    const { isIn, isAvailable } = item;
    this.props.navigation.navigate('MarketingActivityDetailPage', {
      item,
      from,
      isFromListPage: 'MarketingActivityPage',
      orderId,
      isIn,
      isAvailable,
    });
  };

  render() {
    const { showLoading, activities, availableActivityList, inActivityList } = this.state;
    const { action } = this.params;
    const ofOrder = action === 'inActivity' ? inActivityList : availableActivityList;
    return (
      <View style={PreStyles.container}>
        <Title title="活动列表" onLeftClick={this.backPressed} />
        {showLoading ? (
          BasePage.renderLoading(this.loadData)
        ) : (
          <ScrollView contentContainerStyle={styles.content}>
            <MarketingActivityList
              list={action ? ofOrder : activities}
              action={action}
              itemClick={this.itemClick}
            />
          </ScrollView>
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({ content: { paddingBottom: PreDimens.p40 } });

export default Page({ name: '营销活动' })(MarketingActivityPage);
