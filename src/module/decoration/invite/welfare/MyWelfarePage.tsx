import { PageContainer } from 'dovra-design';
import { PreStyles } from 'pre_box';
import { leavePage } from '@/component/leavePage';
import { BasePage } from '@/component/page';
import { Page } from '@/services/tracking';
import type { BackParams } from '../Invitation';
import { InviteAction, type MyWelfareState } from '../InviteAction';
import NewWelfarePage from './NewWelfarePage';
import { OldUserWelfareView } from './OldUserWelfareView';
import WelfareListPage from './WelfareListPage';

export interface MyWelfareParams extends BackParams {
  localFrom?: string;
}

/** The mine menu's welfare entry: one of three views, by whether the user is old or new. */
class MyWelfarePage extends BasePage<MyWelfareParams, MyWelfareState> {
  state: MyWelfareState = { showLoading: true, isOldUser: false, gotoWelfareList: false };

  componentDidMount() {
    this.props.navigation.setParams({ backPressed: this.backPressed });
    this.scope.keepWhole({ load: this.load, failure: () => (this.state.hasFailed ? this.state : undefined) });
    void this.load();
  }

  private load = (): Promise<void> => {
    this.setState({ showLoading: true, hasFailed: false });
    return InviteAction.queryIsNew(this);
  };

  private backPressed = () =>
    this.scope.leave(() => leavePage(this.props.navigation, { tabBar: 'ios' }, this.props.screenProps));

  private invite = () =>
    this.props.navigation.navigate('InviteRewardPage', { fromName: 'MyWelfareHomePagePage' });

  render() {
    const { showLoading, hasFailed, isOldUser, gotoWelfareList } = this.state;
    const shown = hasFailed ? 'business_error' : 'success';
    const NewUserView = gotoWelfareList ? WelfareListPage : NewWelfarePage;
    return (
      <PageContainer
        indicator={showLoading ? 'loading' : shown}
        onIndicatorPress={this.load}
        style={PreStyles.container}
      >
        {isOldUser ? (
          <OldUserWelfareView onBack={this.backPressed} onInvite={this.invite} />
        ) : (
          <NewUserView navigation={this.props.navigation} />
        )}
      </PageContainer>
    );
  }
}

export default Page({ name: '我的福利' })(MyWelfarePage);
