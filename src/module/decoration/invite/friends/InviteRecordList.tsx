import { type Navigation, PreColors, PreDimens, PreListView, PreStyles } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { listOf } from '@/services';
import type { CashReward, InvitedFriend, InviteInformation } from '../Invitation';
import { InviteImages } from '../InviteImages';
import { maskFriendPhone } from '../masks';
import { InviteEmptyView } from './InviteEmptyView';
import { CASH_TAB } from './inviteTabs';
import { FriendRow, RewardRow } from './recordRows';

interface InviteRecordListProps {
  tab: number;
  data?: InviteInformation;
  navigation: Pick<Navigation, 'navigate' | 'push'>;
  goInviteFriends(): void;
}

const PAID_TAB = 1;

const emptyTexts = [
  ['还没邀请任何好友', '赶紧邀请好友得红包吧'],
  ['还没有好友支付Tavora定金'],
  ['还没有获得现金奖励', '好友支付Tavora定金后您可以抽取现金奖励'],
];

export function InviteRecordList({ tab, data, navigation, goInviteFriends }: InviteRecordListProps) {
  const records: (InvitedFriend | CashReward)[] = listOf(
    [data?.inviteList, data?.paidList, data?.moneyList][tab],
  );
  if (records.length === 0)
    return (
      <InviteEmptyView text={emptyTexts[tab]} goInviteFriends={tab === 0 ? goInviteFriends : undefined} />
    );

  const renderRow = (info: InvitedFriend | CashReward) => {
    if (tab === CASH_TAB)
      return <RewardRow reward={info} onPress={() => navigation.navigate('RewardDetailsPage', { info })} />;
    const draw = () =>
      navigation.push('OpenRedPackagePage', { info, phone: maskFriendPhone(info.mobileNum) });
    return <FriendRow friend={info} onDraw={tab === PAID_TAB ? draw : undefined} />;
  };
  return (
    <PreListView
      data={records}
      noRefresh
      renderRow={renderRow}
      ListHeaderComponent={tab === CASH_TAB ? <WithdrawalNotice /> : undefined}
      ListFooterComponent={<View style={styles.end} />}
    />
  );
}

const WithdrawalNotice = () => (
  <View style={styles.notice}>
    <Image source={InviteImages.attention} style={styles.icon} />
    <Text style={styles.text}>提现功能将于近期开放，请耐心等待</Text>
  </View>
);

const styles = StyleSheet.create({
  notice: {
    ...PreStyles.rowCenter,
    gap: PreDimens.p12,
    height: PreDimens.p72,
    paddingHorizontal: PreDimens.p40,
    backgroundColor: PreColors.Orange.orange_12,
  },
  icon: { width: PreDimens.p28, height: PreDimens.p28 },
  text: { fontSize: PreDimens.p24, color: PreColors.Orange.orange_4 },
  end: { height: PreDimens.p30 },
});
