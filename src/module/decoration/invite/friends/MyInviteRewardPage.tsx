import type { Subscription } from '@kelvra/platform';
import { PreStyles, type ScreenProps } from 'pre_box';
import { View } from 'react-native';
import { leavePage } from '@/component/leavePage';
import { BasePage } from '@/component/page';
import { TabPager } from '@/component/tabs/TabPager';
import { Title } from '@/component/title';
import { FunNativeUtils } from '@/services';
import { hearEvents } from '@/services/bus/hearEvents';
import { Page } from '@/services/tracking';
import type { BackParams } from '../Invitation';
import { InviteAction, type InviterState } from '../InviteAction';
import { InviteRecordList } from './InviteRecordList';
import { InviteSharePanel } from './InviteSharePanel';
import { inviteTabs } from './inviteTabs';
import { shareAppeal, shareTitle } from './shareInvitation';

export interface MyInviteRewardParams extends BackParams {
  initialPage?: number | string;
}

interface State extends InviterState {
  isSharing: boolean;
  /** Counts the returns that ask for a tab; each one remounts the pager. */
  visit: number;
}

/** The friends who registered, those who paid, and the cash won through them. */
class MyInviteRewardPage extends BasePage<MyInviteRewardParams, State> {
  state: State = { showLoading: true, isSharing: false, visit: 0 };
  private subscription?: Subscription;

  componentDidMount() {
    FunNativeUtils.sendTracker('/我的邀请');
    this.props.navigation.setParams({ backPressed: this.backPressed });
    this.subscription = hearEvents({ refreshTocInviteCode: this.loadData });
    this.scope.keepFresh(() => InviteAction.getInviteCode(this));
    this.loadData();
  }

  componentDidUpdate({ navigation }: ScreenProps<MyInviteRewardParams>) {
    if (navigation.state.params !== this.props.navigation.state.params)
      this.setState(({ visit }) => ({ visit: visit + 1 }));
  }

  componentWillUnmount() {
    this.subscription?.remove();
  }

  private loadData = () => {
    InviteAction.getInviteInformation(this);
    InviteAction.getInviteCode(this);
  };

  private goInviteFriends = () => {
    // The panel waits for the code, whose first request may have failed.
    if (!this.state.code) InviteAction.getInviteCode(this);
    this.setState({ isSharing: true });
  };

  private backPressed = () =>
    leavePage(this.props.navigation, { to: this.props.screenProps?.fromLocal ? 'host' : 'back' });

  render() {
    const { navigation, screenProps } = this.props;
    const { showLoading, isSharing, visit, code, data } = this.state;
    return (
      <View style={PreStyles.container}>
        <Title title="我的邀请" noLine onLeftClick={this.backPressed} />
        {showLoading ? (
          BasePage.renderLoading(this.loadData)
        ) : (
          <TabPager
            key={visit}
            isSpread
            labels={inviteTabs(data).map(({ label, total }) => `${label}(${total})`)}
            initialPage={
              Number(navigation.state.params?.initialPage) ||
              Number.parseInt(String(screenProps?.initialPage), 10) ||
              0
            }
            renderPage={(tab) => (
              <InviteRecordList
                tab={tab}
                data={data}
                navigation={navigation}
                goInviteFriends={this.goInviteFriends}
              />
            )}
          />
        )}
        <InviteSharePanel
          visible={isSharing}
          code={code}
          title={shareTitle + shareAppeal}
          onClose={() => this.setState({ isSharing: false })}
        />
      </View>
    );
  }
}

export default Page({ name: '我的邀请' })(MyInviteRewardPage);
