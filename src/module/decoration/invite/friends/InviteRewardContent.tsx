import { Picture } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { useMemo } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import { staticPicture } from '../../info/staticPicture';
import { campaignRules } from '../campaignRules';
import { RuleSection, RulesHeading } from '../components/RuleSection';
import type { InviteTotals } from '../Invitation';
import { InviteImages } from '../InviteImages';
import { CASH_TAB, inviteTabs } from './inviteTabs';

interface InviteRewardContentProps {
  totals?: InviteTotals;
  isShowHaveRed?: boolean;
  /** Lifts the badge: from 0 to 1. */
  fadeInTop: Animated.Value;
  onCounterPress(tab: number): void;
}

const { earning, withdrawal, users, closing } = campaignRules;

export function InviteRewardContent({
  totals,
  isShowHaveRed,
  fadeInTop,
  onCounterPress,
}: InviteRewardContentProps) {
  const translateY = useMemo(() => Animated.multiply(fadeInTop, -PreDimens.p12), [fadeInTop]);
  return (
    <>
      <Picture source={{ uri: staticPicture('invite_reward_title_image.png') }} style={styles.header} />
      {isShowHaveRed && (
        <Animated.Image
          aria-label="有红包"
          source={InviteImages.have_red_package}
          style={[styles.badge, { transform: [{ translateY }] }]}
        />
      )}
      <View style={[PreStyles.row, { marginTop: isShowHaveRed ? PreDimens.p58 : PreDimens.p35 }]}>
        {inviteTabs(totals).map(({ label, total, unit }, tab) => (
          <DebouncedTouchable key={label} onPress={() => onCounterPress(tab)} style={styles.counter}>
            <Text style={styles.label}>{label}</Text>
            <Text style={[styles.total, tab === CASH_TAB && styles.cash]}>{`${total}${unit}`}</Text>
          </DebouncedTouchable>
        ))}
      </View>
      <View style={styles.prizes}>
        {['invite_reward_you_can_get.png', 'invite_reward_friends_can_get.png'].map((name) => (
          <Picture key={name} source={{ uri: staticPicture(name) }} style={styles.prize} />
        ))}
      </View>
      <RulesHeading />
      <RuleSection badge="A" heading="如何获得奖励？" bullets={[earning.lead, ...earning.rules]} />
      <RuleSection badge="B" heading="现金提取规则" paragraphs={[withdrawal.join('\n')]} />
      <RuleSection badge="C" heading="其他注意事项" bullets={[['用户界定', ...users].join('\n'), closing]} />
      <View style={styles.end} />
    </>
  );
}

const styles = StyleSheet.create({
  header: { height: 228 },
  badge: {
    position: 'absolute',
    top: 210,
    alignSelf: 'center',
    width: PreDimens.p134,
    height: PreDimens.p62,
  },
  counter: { flex: 1, alignItems: 'center' },
  label: { fontSize: PreDimens.p26, color: PreColors.warmGrey },
  total: { marginTop: PreDimens.p8, fontSize: PreDimens.p40, fontWeight: 'bold', color: PreColors.tvBlack4 },
  cash: { color: PreColors.Orange.orange_4 },
  prizes: {
    flexDirection: 'row',
    gap: PreDimens.p30,
    marginTop: PreDimens.p36,
    paddingHorizontal: PreDimens.p30,
  },
  prize: { flex: 1, height: PreDimens.p400 },
  end: { height: 60 },
});
