import { events } from '@kelvra/platform';
import { PreColors, PreDimens } from 'pre_box';
import { StyleSheet, View } from 'react-native';
import { leavePage } from '@/component/leavePage';
import { BasePage } from '@/component/page';
import { BackAction } from '@/component/useBackAction';
import { FunNativeUtils } from '@/services';
import { Page } from '@/services/tracking';
import { InviteBackButton } from '../components/InviteBackButton';
import { CASH_TAB } from '../friends/inviteTabs';
import type { BackParams, DrawResult, InvitedFriend } from '../Invitation';
import { InviteAction } from '../InviteAction';
import { InviteImages } from '../InviteImages';
import { ClosedEnvelope } from './ClosedEnvelope';
import { EnvelopeMotion } from './EnvelopeMotion';
import { Backdrop, DrawsLeft, EnvelopeText, PictureButton, TitlePicture } from './envelopeParts';
import { FinishedEnvelope } from './FinishedEnvelope';
import { LeaveDrawDialog } from './LeaveDrawDialog';
import { OpenEnvelope } from './OpenEnvelope';

export interface OpenRedPackageParams extends BackParams {
  info?: InvitedFriend;
  /** The friend's number, already masked. */
  phone?: string;
}

interface State {
  /** Draws left, or `USED_UP`. */
  howMany: number;
  /** The envelope has been opened. */
  redPackageState: boolean;
  amount: number;
  moneyTotal: number;
  disableContinueToHurt: boolean;
  showBackWindow: boolean;
}

/** The service has refused to draw again. */
const USED_UP = -1;

/** Opens the red packets won through one friend, one draw at a time. */
class OpenRedPackagePage extends BasePage<OpenRedPackageParams, State> {
  private readonly params = this.props.navigation.state.params ?? {};
  private readonly motion = new EnvelopeMotion();
  readonly userId = this.params.info?.userId;
  state: State = {
    howMany: Number(this.params.info?.times) || 0,
    redPackageState: false,
    amount: 0,
    moneyTotal: 0,
    disableContinueToHurt: false,
    showBackWindow: false,
  };

  componentDidMount() {
    FunNativeUtils.sendTracker('/红包抽奖');
  }

  componentWillUnmount() {
    this.motion.stopCoin();
    events.emit('refreshTocInviteCode');
  }

  openCoinsCloseCard() {
    this.setState({ disableContinueToHurt: true });
    this.motion.spinCoin();
  }

  openCardCloseCoins({ times, money, moneyTotal }: DrawResult) {
    this.motion.raiseCard(() =>
      this.setState({
        disableContinueToHurt: false,
        howMany: times ?? 0,
        amount: money ?? 0,
        moneyTotal: moneyTotal ?? 0,
      }),
    );
  }

  endOpenCardCloseCoins() {
    this.motion.raiseCard(() => this.setState({ howMany: USED_UP, amount: 0, moneyTotal: 0 }));
  }

  cancelDraw(again: boolean) {
    const restore = () => this.setState({ redPackageState: again, disableContinueToHurt: false });
    if (again) return this.motion.raiseCard(restore);
    this.motion.stopCoin();
    restore();
  }

  private openRedPackage = () => InviteAction.doOldUserLuckyDraw(this, false);

  private continueToHurt = () => InviteAction.doOldUserLuckyDraw(this, true);

  private seeAllRedPackets = () =>
    this.props.navigation.navigate('MyInviteRewardPage', { initialPage: CASH_TAB });

  private continueToInvite = () => {
    events.emit('tocShowInviteModal');
    this.props.navigation.navigate('InviteRewardPage', { fromName: 'OpenRedPackagePage' });
  };

  private goActivityRules = () => this.props.navigation.navigate('ActivityRulesPage');

  private stay = () => this.setState({ showBackWindow: false });

  private leave = () => {
    this.stay();
    leavePage(this.props.navigation);
  };

  private backPressed = () =>
    this.state.howMany > 0 ? this.setState({ showBackWindow: true }) : this.leave();

  private renderOpened() {
    const { howMany, amount, disableContinueToHurt } = this.state;
    return (
      <OpenEnvelope amount={amount} motion={this.motion}>
        {howMany === USED_UP ? (
          <>
            <EnvelopeText>您的抽奖机会已用完</EnvelopeText>
            <PictureButton
              label="查看全部红包"
              source={InviteImages.button_more}
              onPress={this.seeAllRedPackets}
              style={styles.button}
            />
          </>
        ) : (
          <>
            <DrawsLeft howMany={howMany} />
            <PictureButton
              label="继续拆红包"
              source={InviteImages.button_hl}
              disabled={disableContinueToHurt}
              onPress={this.continueToHurt}
              style={styles.button}
            />
          </>
        )}
      </OpenEnvelope>
    );
  }

  render() {
    const { howMany, redPackageState, amount, moneyTotal, disableContinueToHurt, showBackWindow } =
      this.state;
    const isFinished = redPackageState && howMany === 0 && !disableContinueToHurt;
    return (
      <View style={styles.page}>
        <Backdrop name="hb_bg" />
        {isFinished ? (
          <FinishedEnvelope
            amount={amount}
            moneyTotal={moneyTotal}
            phone={this.params.phone ?? ''}
            motion={this.motion}
            onSeeAll={this.seeAllRedPackets}
            onInvite={this.continueToInvite}
          />
        ) : (
          <>
            <TitlePicture />
            {redPackageState ? (
              this.renderOpened()
            ) : (
              <ClosedEnvelope howMany={howMany} onOpen={this.openRedPackage} />
            )}
          </>
        )}
        <PictureButton
          label="活动规则"
          source={InviteImages.gz}
          onPress={this.goActivityRules}
          style={styles.rules}
        />
        <BackAction navigation={this.props.navigation} onBack={this.backPressed} />
        <InviteBackButton backPressed={this.backPressed} />
        <LeaveDrawDialog
          // The last draw may end while the question is open.
          visible={showBackWindow && howMany > 0}
          howMany={howMany}
          onStay={this.stay}
          onLeave={this.leave}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PreColors.Orange.orange_8 },
  button: { width: PreDimens.p380, height: PreDimens.p120 },
  rules: {
    position: 'absolute',
    top: PreDimens.p76,
    right: PreDimens.p28,
    width: PreDimens.p90,
    height: PreDimens.p90,
  },
});

export default Page({ name: '打开红包' })(OpenRedPackagePage);
