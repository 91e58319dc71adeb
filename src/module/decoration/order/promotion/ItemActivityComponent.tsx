import { Press } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { DecorationModuleImages as ModuleImages } from '@/component/res';
import { type Promotion, PromotionStatus } from './Promotion';

interface ItemActivityProps {
  rowData: Promotion;
  /** The codes that the coupons chosen so far exclude. */
  mutexPromotions?: readonly string[];
  onItemClick?(actCode: string, isSelected: boolean, mutexPromotions: Promotion['mutexPromotions']): void;
}

const statusTags: Record<number, number> = {
  [PromotionStatus.endingSoon]: ModuleImages.will_over,
  [PromotionStatus.running]: ModuleImages.doing,
  [PromotionStatus.notStarted]: ModuleImages.will_begin,
};

/** One promotion as a coupon that can be chosen. */
export function ItemActivityComponent({ rowData, mutexPromotions = [], onItemClick }: ItemActivityProps) {
  const { actCode, status = 0 } = rowData;
  const [ownChoice, setOwnChoice] = useState<boolean>();
  const isSelected = ownChoice ?? rowData.isSelect === 1;
  const isExcluded = mutexPromotions.includes(actCode);
  const isJoined = status === PromotionStatus.joined;
  const isOpen = !isJoined && status !== PromotionStatus.notStarted;
  const isGrey = isExcluded || isJoined;
  const color = isGrey ? PreColors.gray_three : PreColors.main_orange;
  const choiceMark = isSelected ? ModuleImages.icon_choose : ModuleImages.icon_choice;

  function toggle() {
    setOwnChoice(!isSelected);
    onItemClick?.(actCode, !isSelected, rowData.mutexPromotions);
  }

  return (
    <Press
      role="checkbox"
      aria-label={rowData.actName}
      aria-checked={isSelected}
      disabled={isExcluded || !isOpen}
      onPress={toggle}
      style={styles.coupon}
    >
      <View style={styles.left}>
        <Image
          source={isGrey ? ModuleImages.promotion_gray : ModuleImages.promotion_orange}
          style={styles.icon}
        />
        <Text style={[styles.label, { color }]}>订单总价</Text>
        <Text style={[styles.amount, { color }]}>-￥{rowData.promotionAmount}</Text>
        {statusTags[status] ? <Image source={statusTags[status]} style={styles.tag} /> : null}
      </View>
      <View style={styles.divider}>
        <View style={styles.notch} />
        <Image source={ModuleImages.line} resizeMode="stretch" style={styles.line} />
        <View style={styles.notch} />
      </View>
      <View style={styles.right}>
        <Text numberOfLines={1} style={styles.name}>
          {rowData.actName}
        </Text>
        <Text style={styles.rule}>{rowData.rewardRuleDesc}</Text>
        <Text style={PreStyles.tvGray24}>
          {rowData.startTimeDesc}-{rowData.endTimeDesc}
        </Text>
        <Text style={PreStyles.tvGrayLight20}>
          活动时间内支付订单全款才能享受优惠 本活动可能与其他活动不能同时参与
        </Text>
      </View>
      {isJoined ? <Image source={ModuleImages.icon_used} style={styles.stamp} /> : null}
      {isOpen ? (
        <Image source={isExcluded ? ModuleImages.icon_cancel : choiceMark} style={styles.mark} />
      ) : null}
    </Press>
  );
}

const { p12, p24, p40 } = PreDimens;

const styles = StyleSheet.create({
  coupon: {
    flexDirection: 'row',
    width: PreDimens.p710,
    borderRadius: p12,
    backgroundColor: PreColors.white,
  },
  left: { ...PreStyles.center, width: PreDimens.p210, gap: PreDimens.p6, paddingVertical: p24 },
  icon: { width: PreDimens.p64, height: PreDimens.p64 },
  label: { fontSize: p24 },
  amount: { fontSize: PreDimens.p36, fontWeight: 'bold' },
  tag: { width: PreDimens.p96, height: PreDimens.p32 },
  divider: { alignItems: 'center', marginVertical: -p12 },
  notch: { width: p24, height: p24, borderRadius: p12, backgroundColor: PreColors.gray_five },
  // Without a height, a phone takes that of the file.
  line: { flex: 1, width: 1, height: 0 },
  right: { flex: 1, justifyContent: 'space-between', gap: PreDimens.p10, padding: p24 },
  name: { ...PreStyles.tvBlack32Bold, marginRight: PreDimens.p70 },
  rule: { fontSize: PreDimens.p26, color: PreColors.tvGray },
  stamp: { position: 'absolute', top: 0, right: 0, width: PreDimens.p90, height: PreDimens.p90 },
  mark: { position: 'absolute', top: p24, right: p24, width: p40, height: p40 },
});
