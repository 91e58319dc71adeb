import { Press } from 'dovra-design/core';
import { type Navigation, PreColors, PreDimens, PreStyles } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { DecorationModuleImages } from '@/component/res';
import type { ActivityListParams } from './ActivityListPage';
import type { PromotionSummary } from './Promotion';
import { PromotionCode } from './PromotionCode';
import { SimpleCountDown } from './SimpleCountDown';

interface ActivityProps extends Pick<ActivityListParams, 'orderId' | 'obj'> {
  data?: PromotionSummary | null;
  navigation: Pick<Navigation, 'navigate'>;
}

/** The text before the accent, the accent, and the text after it. */
function headline({ promotionCode, nextTime, minPromotionMoney, totalPromotionMoney }: PromotionSummary) {
  switch (promotionCode) {
    case PromotionCode.promotionCode_2:
      return ['限时优惠活动将于', nextTime, '开启'];
    case PromotionCode.promotionCode_3:
      return ['限时活动订单立减', minPromotionMoney, '元起，立即参与'];
    case PromotionCode.promotionCode_4:
      return ['限时活动优惠：立省', totalPromotionMoney, '元'];
    case PromotionCode.promotionCode_6:
    case PromotionCode.promotionCode_8:
      return ['已享活动优惠：立省', totalPromotionMoney, '元'];
  }
}

/** The promotion banner of an order. */
export function ActivityComponent({ data, navigation, ...listParams }: ActivityProps) {
  const texts = data && headline(data);
  if (!texts) return null;
  const [before, accent, after] = texts;
  const { promotionList, promotionCode } = data;
  const redirectActivityListPage = () =>
    navigation.navigate('ActivityListPage', { ...listParams, promotionList, promotionCode });
  return (
    <Press onPress={redirectActivityListPage} style={styles.toFuContent}>
      <Image source={DecorationModuleImages.onSale} style={styles.badge} />
      <View style={styles.rows}>
        <Text style={PreStyles.tvBlack28}>
          {before}
          <Text style={styles.accent}>{accent}</Text>
          {after}
        </Text>
        {promotionCode === PromotionCode.promotionCode_4 ? (
          <>
            <View style={PreStyles.rowCenter}>
              <Text style={PreStyles.tvGray28}>支付剩余时间：</Text>
              <SimpleCountDown date={data.minTime} daysStyle={PreStyles.tvGray28} />
            </View>
            <Text style={PreStyles.tvGray24}>活动时间内支付订单全款才能享受优惠</Text>
          </>
        ) : null}
      </View>
      <Image source={DecorationModuleImages.icon_right_arrow} style={styles.arrow} />
    </Press>
  );
}

const styles = StyleSheet.create({
  toFuContent: {
    ...PreStyles.rowCenter,
    alignSelf: 'center',
    width: PreDimens.p710,
    marginTop: PreDimens.p20,
    padding: PreDimens.p30,
    paddingLeft: PreDimens.p74,
    borderRadius: PreDimens.p12,
    overflow: 'hidden',
    backgroundColor: PreColors.white,
  },
  badge: { position: 'absolute', top: 0, left: 0, width: PreDimens.p80, height: PreDimens.p80 },
  rows: { flex: 1, gap: PreDimens.p12 },
  accent: { fontWeight: 'bold', color: PreColors.Orange.orange_4 },
  arrow: { width: PreDimens.p28, height: PreDimens.p28 },
});
