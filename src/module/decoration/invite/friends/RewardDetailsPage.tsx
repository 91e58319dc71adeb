import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { leavePage } from '@/component/leavePage';
import { BasePage } from '@/component/page';
import { Title } from '@/component/title';
import { FunNativeUtils } from '@/services';
import { Page } from '@/services/tracking';
import type { BackParams, CashReward } from '../Invitation';
import { InviteImages } from '../InviteImages';
import { maskFriendPhone, maskName } from '../masks';
import { FriendAvatar } from './FriendAvatar';
import { rewardState } from './rewardState';

export interface RewardDetailsParams extends BackParams {
  info?: CashReward;
}

class RewardDetailsPage extends BasePage<RewardDetailsParams> {
  componentDidMount() {
    FunNativeUtils.sendTracker('/奖励详情');
    this.props.navigation.setParams({ backPressed: this.backPressed });
  }

  private backPressed = () => leavePage(this.props.navigation);

  render() {
    const reward = this.props.navigation.state.params?.info ?? {};
    const { text, isGrey } = rewardState(reward);
    const facts = [
      ['红包状态', text],
      ['领取时间', reward.receiveTime],
      ['领取详情', reward.msg],
    ];
    return (
      <View style={PreStyles.container}>
        <Title title="奖励详情" noLine onLeftClick={this.backPressed} />
        <View style={styles.head}>
          <Image
            source={isGrey ? InviteImages.grey_read_package : InviteImages.red_package}
            style={styles.packet}
          />
          <Text style={styles.label}>红包金额</Text>
          <Text style={styles.money}>{`${reward.money ?? 0}元`}</Text>
        </View>
        {facts.map(([label, value]) => (
          <View key={label} style={styles.row}>
            <Text style={styles.label}>{label}</Text>
            <Text style={styles.value}>{value}</Text>
          </View>
        ))}
        <View style={styles.friend}>
          <FriendAvatar friend={reward} size={PreDimens.p56} />
          <Text style={styles.label}>{maskName(reward.name) || maskFriendPhone(reward.mobileNum)}</Text>
        </View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  head: {
    alignItems: 'center',
    marginHorizontal: PreDimens.p40,
    paddingVertical: PreDimens.p56,
    borderBottomWidth: PreDimens.PIXEL,
    borderBottomColor: PreColors.line,
  },
  packet: { width: PreDimens.p128, height: PreDimens.p160, marginBottom: PreDimens.p32 },
  label: { fontSize: PreDimens.p28, color: PreColors.warmGrey },
  money: {
    marginTop: PreDimens.p8,
    fontSize: PreDimens.p68,
    fontWeight: 'bold',
    color: PreColors.Orange.orange_4,
  },
  row: {
    flexDirection: 'row',
    gap: PreDimens.p48,
    marginTop: PreDimens.p36,
    paddingHorizontal: PreDimens.p40,
  },
  value: { flex: 1, fontSize: PreDimens.p28, textAlign: 'right', color: PreColors.tvBlack4 },
  friend: { ...PreStyles.rowCenter, alignSelf: 'flex-end', gap: PreDimens.p16, margin: PreDimens.p40 },
});

export default Page({ name: '奖励详情' })(RewardDetailsPage);
