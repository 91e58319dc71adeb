import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { OrangeButton } from '@/component/button/OrangeButton';
import { DebouncedTouchable } from '@/component/press';
import type { CashReward, InvitedFriend } from '../Invitation';
import { InviteImages } from '../InviteImages';
import { maskFriendPhone, maskName } from '../masks';
import { FriendAvatar } from './FriendAvatar';
import { rewardState } from './rewardState';

const NO_DRAWS_STATE = 2;

interface FriendRowProps {
  friend: InvitedFriend;
  /** Given on the tab of the friends who paid. */
  onDraw?(): void;
}

function FriendMark({ friend: { state, times, valid }, onDraw }: FriendRowProps) {
  if (!onDraw || state === NO_DRAWS_STATE) {
    return valid ? (
      <Image aria-label="邀请成功" source={InviteImages.success_invite} style={styles.stamp} />
    ) : null;
  }
  if (Number(times) > 0) return <OrangeButton text="抽红包" onPress={onDraw} style={styles.draw} />;
  return <Image aria-label="已抽红包" source={InviteImages.has_brought_read_package} style={styles.stamp} />;
}

export function FriendRow(props: FriendRowProps) {
  const { name, mobileNum, paidTime, registerTime } = props.friend;
  const phone = maskFriendPhone(mobileNum);
  return (
    <View style={styles.row}>
      <FriendAvatar friend={props.friend} size={PreDimens.p88} />
      <View style={styles.texts}>
        <View style={styles.titleLine}>
          <Text style={styles.title}>{name ? maskName(name) : phone}</Text>
          {name ? <Text style={styles.note}>{phone}</Text> : null}
        </View>
        <Text style={styles.note}>
          {name ? `交定金时间 ${paidTime ?? ''}` : `注册时间 ${registerTime ?? ''}`}
        </Text>
      </View>
      <FriendMark {...props} />
    </View>
  );
}

export function RewardRow({ reward, onPress }: { reward: CashReward; onPress(): void }) {
  const { text, isGrey } = rewardState(reward);
  return (
    <DebouncedTouchable onPress={onPress} style={styles.row}>
      <Image
        source={isGrey ? InviteImages.grey_red_package_small : InviteImages.red_package_small}
        style={styles.packet}
      />
      <View style={styles.texts}>
        <Text style={[styles.title, reward.state !== 0 && styles.grey]}>{`${reward.money ?? 0}元`}</Text>
        <Text style={styles.note}>{`领取时间 ${reward.receiveTime ?? ''}`}</Text>
      </View>
      <Text style={styles.state}>{text}</Text>
      <Image source={InviteImages.icon_right} style={styles.arrow} />
    </DebouncedTouchable>
  );
}

const styles = StyleSheet.create({
  row: {
    ...PreStyles.rowCenter,
    height: PreDimens.p160,
    marginHorizontal: PreDimens.p40,
    borderBottomWidth: PreDimens.PIXEL,
    borderBottomColor: PreColors.line,
  },
  texts: { flex: 1, gap: PreDimens.p8, marginLeft: PreDimens.p24 },
  titleLine: { ...PreStyles.rowCenter, gap: PreDimens.p16 },
  title: { fontSize: PreDimens.p32, fontWeight: 'bold', color: PreColors.tvBlack4 },
  grey: { color: PreColors.warmGrey },
  note: { fontSize: PreDimens.p24, color: PreColors.warmGrey },
  stamp: { width: PreDimens.p112, height: PreDimens.p112 },
  draw: { width: PreDimens.p140, height: PreDimens.p64, borderRadius: PreDimens.p32 },
  packet: { width: PreDimens.p64, height: PreDimens.p80 },
  state: { fontSize: PreDimens.p28, color: PreColors.tvBlack4 },
  arrow: { width: PreDimens.p28, height: PreDimens.p28, marginLeft: PreDimens.p8 },
});
