import { emptyRoom, Picture } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { amount } from '@/component/common/money/amount';
import { DebouncedTouchable } from '@/component/press';
import { OFFER, SIGNED } from '../../decorate/DecorateConst';
import type { PlanEntry } from '../../decorate/types';
import { HomeDesignImages as Images } from '../../res/HomeDesignImages';
import { PriceProtection } from './PriceProtection';

interface PlanRowProps {
  entry: PlanEntry;
  hasBadge: boolean;
  isUnpaid: boolean;
  onPress(): void;
}

function Badge({ type, solutionType, signStatus }: PlanEntry) {
  if (type !== OFFER)
    return signStatus === SIGNED ? (
      <Image aria-label="已签约" source={Images.sign} style={styles.stamp} />
    ) : null;
  return (
    <Image source={solutionType === 1 ? Images.special_solution : Images.sameModel} style={styles.badge} />
  );
}

function RenderMarker({ renderTaskStatus, renderTaskReadStatus, preRenderTaskFinishTime }: PlanEntry) {
  if (renderTaskStatus === 3 && renderTaskReadStatus === 1) {
    return (
      <View style={styles.marker}>
        <View style={styles.dot} />
        <Text style={styles.markerText}>最新效果图已输出</Text>
        <Image source={Images.small_go} resizeMode="contain" style={styles.icon} />
      </View>
    );
  }
  if (renderTaskStatus !== 2) return null;
  return (
    <View style={styles.marker}>
      <Image source={Images.more} resizeMode="contain" style={styles.icon} />
      <Text style={[styles.markerText, styles.fill]}>最新效果图设计中</Text>
      {!!preRenderTaskFinishTime && (
        <Text style={styles.markerText}>预计输出时间：{preRenderTaskFinishTime}</Text>
      )}
    </View>
  );
}

function dateLine({
  signStatus,
  secondVersionNum,
  operateUserTitle,
  publishTime,
  updateTime,
  signTime,
}: PlanEntry) {
  if (signStatus !== 2 && signStatus !== 3) return `签约时间 ${signTime ?? ''}`;
  if (secondVersionNum === 0) return `上线时间 ${publishTime ?? ''}`;
  if (!operateUserTitle) return `最后更新时间 ${publishTime ?? ''}`;
  return (
    <Text>
      由 <Text style={styles.author}>{operateUserTitle}</Text> 更新 {updateTime}
    </Text>
  );
}

/** An offered solution, or a version of the owner's. */
export function PlanRow({ entry, hasBadge, isUnpaid, onPress }: PlanRowProps) {
  const { isRevised, lockPriceExpireTime } = entry;
  const isOffer = entry.type === OFFER;
  const isProtected = !isOffer && entry.signStatus === SIGNED && entry.lockPriceFlag === 0 && isUnpaid;
  return (
    <View style={styles.row}>
      <DebouncedTouchable disabled={isOffer && !!isRevised} onPress={onPress}>
        <View style={styles.cover}>
          <Picture
            source={{ uri: entry.headImage }}
            placeholder={emptyRoom}
            style={StyleSheet.absoluteFill}
          />
          {hasBadge && <Badge {...entry} />}
          {!!isRevised && (
            <View style={styles.marker}>
              <View style={styles.dot} />
              <Text style={styles.markerText}>方案修改中</Text>
            </View>
          )}
          {!isOffer && <RenderMarker {...entry} />}
        </View>
        <View style={[PreStyles.rowCenter, styles.nameRow]}>
          <Text numberOfLines={2} style={[styles.name, styles.fill]}>
            {entry.solutionName}
          </Text>
          <Text style={styles.price}>
            {amount(entry.totalPrice, { grouped: true })}
            <Text style={PreStyles.tvH4}>元</Text>
          </Text>
        </View>
        {!isOffer && <Text style={PreStyles.tvSmallGrayLight}>{dateLine(entry)}</Text>}
      </DebouncedTouchable>
      {isProtected && !!lockPriceExpireTime && <PriceProtection endsAt={lockPriceExpireTime} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { marginHorizontal: PreDimens.p30, marginBottom: PreDimens.p40 },
  cover: {
    height: PreDimens.p420,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    borderRadius: PreDimens.p12,
  },
  badge: { position: 'absolute', top: PreDimens.p24, right: 0, width: PreDimens.p156, height: PreDimens.p52 },
  stamp: {
    position: 'absolute',
    top: PreDimens.p20,
    right: PreDimens.p20,
    width: PreDimens.p120,
    height: PreDimens.p120,
    borderRadius: PreDimens.p60,
    backgroundColor: 'rgba(255,255,255,0.85)',
  },
  marker: {
    height: PreDimens.p56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: PreDimens.p10,
    paddingHorizontal: PreDimens.p20,
    backgroundColor: PreColors.modal_transparent,
  },
  markerText: { fontSize: PreDimens.p22, color: PreColors.white },
  dot: {
    width: PreDimens.p12,
    height: PreDimens.p12,
    borderRadius: PreDimens.p6,
    backgroundColor: PreColors.Orange.orange_2,
  },
  icon: { width: PreDimens.p24, height: PreDimens.p24 },
  fill: { flex: 1 },
  nameRow: { gap: PreDimens.p20, marginTop: PreDimens.p18, marginBottom: PreDimens.p6 },
  name: { fontSize: PreDimens.p32, fontWeight: 'bold', color: PreColors.tvBlack4 },
  price: { fontSize: PreDimens.p34, fontWeight: 'bold', color: PreColors.Orange.orange_4 },
  author: { color: PreColors.tvBlack4 },
});
