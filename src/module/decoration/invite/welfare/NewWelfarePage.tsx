import { hasHomeIndicator } from '@kelvra/platform';
import { Picture } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles, preDismissKeyboard } from 'pre_box';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { BackController } from '@/component/BackController';
import { OrangeButton } from '@/component/button/OrangeButton';
import { BasePage } from '@/component/page';
import { Page } from '@/services/tracking';
import { staticPicture } from '../../info/staticPicture';
import { campaignRules, newUserRules } from '../campaignRules';
import { FadingTitleView } from '../components/FadingTitleView';
import { RuleSection, RulesHeading } from '../components/RuleSection';
import type { BackParams } from '../Invitation';
import { InviteAction, type NewWelfareState } from '../InviteAction';
import { mobileNumberFormatter } from '../masks';
import { LuckDrawButton } from './LuckDrawButton';

export interface NewWelfareParams extends BackParams {
  /** The host passes it; the page asks the service instead. */
  bindPhoneNum?: string;
}

/** A new user binds a friend's invite code here, and goes on to collect the welfare. */
class NewWelfarePage extends BasePage<NewWelfareParams, NewWelfareState> {
  state: NewWelfareState = {
    showLoading: true,
    receiveWelfare: false,
    inviteCode: null,
    mobileNum: null,
    waitLoading: false,
  };

  componentDidMount() {
    this.props.navigation.setParams({ backPressed: BackController.backNative });
    this.loadData();
    // A page above may bind the code too.
    this.scope.keepFresh(async () => this.loadData());
  }

  componentDidUpdate() {
    if (this.state.waitLoading) this.refs.preloading?.startAnimation();
    else this.refs.preloading?.stopAnimation();
  }

  private loadData = () => InviteAction.queryIsOldOrNew(this);

  private bind = () => {
    preDismissKeyboard();
    InviteAction.bindInviteCode(this);
  };

  private renderCodeEntry = () => (
    <View style={styles.box}>
      <Text style={styles.heading}>我有好友邀请码</Text>
      <View style={styles.strip}>
        <TextInput
          placeholder="输入邀请码领大奖"
          placeholderTextColor={PreColors.Grey.grey_21}
          maxLength={6}
          autoCorrect={false}
          underlineColorAndroid="transparent"
          onChangeText={(inviteCode) => this.setState({ inviteCode })}
          style={styles.field}
        />
        <OrangeButton text="激活" onPress={this.bind} style={styles.activate} />
      </View>
    </View>
  );

  private renderWelfare = () => (
    <View style={styles.box}>
      <Text style={styles.line}>
        {'您已经接受好友 '}
        <Text style={styles.phone}>{mobileNumberFormatter(this.state.mobileNum)}</Text>{' '}
      </Text>
      <Text style={styles.line}>{'的邀请，成为Kelvra的新用户，快来领取新人福利！ '}</Text>
      <LuckDrawButton text="领取新人福利" style={styles.collect} />
    </View>
  );

  render() {
    const { showLoading, receiveWelfare, waitLoading } = this.state;
    return (
      <FadingTitleView
        title="新人福利"
        isLoading={showLoading}
        onRetry={this.loadData}
        onBack={BackController.backNative}
      >
        {hasHomeIndicator() && <View style={styles.notch} />}
        <Picture source={{ uri: staticPicture('toc_welfare_header_no_icon@3x.png') }} style={styles.header} />
        {receiveWelfare ? this.renderWelfare() : this.renderCodeEntry()}
        <RulesHeading />
        <Picture
          source={{ uri: staticPicture('toc_welfare_prizes.png') }}
          resizeMode="contain"
          style={styles.prizes}
        />
        <RuleSection badge="新人" heading="如何领取新人福利？" bullets={newUserRules} />
        <RuleSection
          badge="注意"
          heading="其他注意事项"
          bullets={campaignRules.users.slice(1)}
          paragraphs={[campaignRules.closing]}
        />
        {BasePage.renderPreLoading(waitLoading)}
      </FadingTitleView>
    );
  }
}

const styles = StyleSheet.create({
  notch: { height: PreDimens.p30, backgroundColor: PreColors.Orange.orange_7 },
  header: { height: PreDimens.fill_width * 0.4 },
  box: {
    justifyContent: 'center',
    height: PreDimens.p300,
    paddingHorizontal: PreDimens.p40,
    backgroundColor: PreColors.Orange.orange_12,
  },
  heading: {
    marginBottom: PreDimens.p20,
    fontSize: PreDimens.p32,
    fontWeight: 'bold',
    color: PreColors.tvBlack4,
  },
  strip: {
    ...PreStyles.rowCenter,
    height: PreDimens.p150,
    paddingHorizontal: PreDimens.p30,
    borderRadius: PreDimens.p12,
    backgroundColor: PreColors.white,
  },
  field: {
    flex: 1,
    minWidth: 0,
    height: PreDimens.p88,
    paddingVertical: 0,
    fontSize: PreDimens.p34,
    color: PreColors.tvBlack4,
  },
  activate: { width: PreDimens.p170, height: PreDimens.p84 },
  line: { fontSize: PreDimens.p26, textAlign: 'center', color: PreColors.tvBlack4 },
  phone: { fontSize: PreDimens.p36, fontWeight: 'bold' },
  collect: { marginTop: PreDimens.p28 },
  prizes: { alignSelf: 'center', width: PreDimens.p670, height: PreDimens.p520, marginBottom: PreDimens.p40 },
});

export default Page({ name: '新人页面-输入邀请码-代领福利页面' })(NewWelfarePage);
