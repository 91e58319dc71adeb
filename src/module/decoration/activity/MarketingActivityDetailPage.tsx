import { PreDimens, PreImage, PreStyles } from 'pre_box';
import { ScrollView, View } from 'react-native';
import { leavePage } from '@/component/leavePage';
import { BasePage } from '@/component/page';
import { Title } from '@/component/title';
import { type Id, listOf } from '@/services';
import { Page } from '@/services/tracking';
import type { Activity } from '../order/promotion/Promotion';
import { ActivityAction, type ActivityDetailState, type JoiningPage } from './ActivityAction';
import { ModuleImages } from './ModuleImages';

export interface MarketingActivityDetailParams {
  /** The list passes the whole activity and its own name, other openers the id. */
  item?: Activity;
  isFromListPage?: string;
  activityId?: Id;
  from?: string;
  orderId?: Id;
  isIn?: boolean;
  isAvailable?: boolean;
  backPressed?: () => void;
}

interface State extends ActivityDetailState {
  showPreLoading: boolean;
}

class MarketingActivityDetailPage
  extends BasePage<MarketingActivityDetailParams, State>
  implements JoiningPage
{
  state: State = { showLoading: true, showPreLoading: false };
  private readonly params = this.props.navigation.state.params ?? {};

  componentDidMount() {
    this.props.navigation.setParams({ backPressed: this.backPressed });
    this.loadData();
  }

  updateLoadingStatus(showPreLoading: boolean) {
    this.setState({ showPreLoading });
    if (showPreLoading) this.refs.preloading?.startAnimation();
    else this.refs.preloading?.stopAnimation();
  }

  successFun() {
    this.props.navigation.navigate('JoinActivitySuccessPage', {});
  }

  private loadData = () => {
    const { isFromListPage, item, activityId, isAvailable = false, isIn = false } = this.params;
    ActivityAction.queryEffectiveActivityById(
      this,
      isFromListPage ? item?.activityId : activityId,
      isAvailable,
      isIn,
    );
  };

  private backPressed = () => {
    const { isFromListPage, from } = this.params;
    leavePage(this.props.navigation, { to: isFromListPage || from ? 'back' : 'host' });
  };

  render() {
    const { showLoading, showPreLoading, activity } = this.state;
    return (
      <View style={PreStyles.container}>
        <Title title="活动详情" onLeftClick={this.backPressed} />
        {showLoading ? (
          BasePage.renderLoading(this.loadData)
        ) : (
          <ScrollView>
            {listOf(activity?.banners).map(({ imgUrl, ratioWH }, index) => (
              <PreImage
                // biome-ignore lint/suspicious/noArrayIndexKey: banners never change, and one may come twice
                key={index}
                uri={imgUrl}
                defaultImage={ModuleImages.default_img}
                style={{ height: PreDimens.fill_width / (ratioWH || 1) }}
              />
            ))}
          </ScrollView>
        )}
        {BasePage.renderPreLoading(showPreLoading)}
      </View>
    );
  }
}

export default Page({ name: '营销活动详情' })(MarketingActivityDetailPage);
