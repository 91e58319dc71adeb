import { bottomInset, nativeDriver, type Subscription } from '@kelvra/platform';
import { Toast } from 'dovra-design';
import { NavigatorStack, PreDimens, PreStyles } from 'pre_box';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { OrangeButton } from '@/component/button/OrangeButton';
import { leavePage } from '@/component/leavePage';
import { BasePage } from '@/component/page';
import { FunNativeUtils } from '@/services';
import { hearEvents } from '@/services/bus/hearEvents';
import { Page } from '@/services/tracking';
import { FadingTitleView } from '../components/FadingTitleView';
import type { BackParams } from '../Invitation';
import { InviteAction, type InviterState } from '../InviteAction';
import { InviteRewardContent } from './InviteRewardContent';
import { InviteSharePanel } from './InviteSharePanel';
import { shareTitle } from './shareInvitation';

export interface InviteRewardParams extends BackParams {
  fromName?: 'OpenRedPackagePage' | 'MyWelfareHomePagePage';
}

interface State extends InviterState {
  isSharing: boolean;
}

/** Where a customer invites friends: counters, prizes, rules and the share panel. */
class InviteRewardPage extends BasePage<InviteRewardParams, State> {
  state: State = { showLoading: true, isSharing: false };
  private readonly fadeInTop = new Animated.Value(0);
  private subscription?: Subscription;

  componentDidMount() {
    FunNativeUtils.sendTracker('/邀请有奖');
    this.props.navigation.setParams({ backPressed: this.backPressed });
    this.subscription = hearEvents({
      refreshTocInviteCode: this.loadData,
      tocShowInviteModal: () => this.isNextBelow && this.openPanel(),
    });
    this.scope.keepFresh(() => InviteAction.getInviteCode(this));
    this.loadData();
    this.animatedIcon();
    if (this.fromName === 'OpenRedPackagePage') this.openPanel();
  }

  componentWillUnmount() {
    this.subscription?.remove();
    this.fadeInTop.stopAnimation();
  }

  animatedIcon() {
    const step = (toValue: number) =>
      Animated.timing(this.fadeInTop, {
        toValue,
        duration: 300,
        easing: Easing.linear,
        useNativeDriver: nativeDriver,
      });
    Animated.sequence([1, 0, 1, 0, 1, 0].map(step)).start();
  }

  private get fromName() {
    return this.props.navigation.state.params?.fromName;
  }

  /** The page that asks for the panel goes back to the newest one of this kind below it. */
  private get isNextBelow() {
    const { routeName, key } = this.props.navigation.state;
    return NavigatorStack.currentRoutes()?.findLast((route) => route.routeName === routeName)?.key === key;
  }

  private loadData = () => InviteAction.getInviteCode(this);

  private openPanel = () => this.setState({ isSharing: true });

  private invite = () => {
    const { isPersonalAgent, inviteCodeMessage } = this.state.code ?? {};
    if (isPersonalAgent) this.openPanel();
    else if (inviteCodeMessage) Toast.info(inviteCodeMessage, 1500);
  };

  private goMyInviteReward = (initialPage: number) =>
    this.props.navigation.navigate('MyInviteRewardPage', { initialPage });

  private backPressed = () => {
    const isInside = this.fromName === 'OpenRedPackagePage' || this.fromName === 'MyWelfareHomePagePage';
    leavePage(this.props.navigation, { to: isInside ? 'back' : 'host' });
  };

  render() {
    const { showLoading, isSharing, code, data, isShowHaveRed } = this.state;
    return (
      <View style={PreStyles.container}>
        <FadingTitleView
          title="邀请好友"
          isLoading={showLoading}
          onRetry={this.loadData}
          onBack={this.backPressed}
        >
          <InviteRewardContent
            totals={data}
            isShowHaveRed={isShowHaveRed}
            fadeInTop={this.fadeInTop}
            onCounterPress={this.goMyInviteReward}
          />
        </FadingTitleView>
        {!showLoading && !isSharing && (
          <OrangeButton text="立即邀请亲友" onPress={this.invite} style={styles.button} />
        )}
        <InviteSharePanel
          visible={isSharing}
          code={code}
          title={shareTitle}
          onClose={() => this.setState({ isSharing: false })}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: PreDimens.p100 + bottomInset(),
    paddingBottom: bottomInset(),
    borderRadius: 0,
  },
});

export default Page({ name: '邀请好友' })(InviteRewardPage);
