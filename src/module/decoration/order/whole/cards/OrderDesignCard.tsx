/*
 * Shows the design plan of an order with its picture, original price, discounts and final price,
 * or a tip in their place when the stage texts supply one. Pressing the picture opens one of four
 * pages, chosen from the order and the plan. The link to product changes is separate and sits in
 * the card's head line.
 */
import { Press } from 'dovra-design/core';
import { type Navigation, PreDimens, PreStyles } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { ImageView } from '@/component/basic/ImageView';
import type { FamilyOrderDetail, OrderHouse } from '../FamilyOrderDetail';
import { getEmpty } from '../stage/stageTexts';
import { Card, CardRow, cardText, More, yuan } from './Card';
import { NoDesign } from './NoDesign';

interface OrderDesignCardProps extends Pick<FamilyOrderDetail, 'solutionInfo' | 'orderInfo'> {
  houseInfo?: OrderHouse | null;
  navigation: Pick<Navigation, 'push'>;
}

/**
 * The first matching case wins, so the order of the checks matters. With offlineMode 1 and a
 * solutionId the Excel page opens, not the detail page. Without a plan id, oldFlag decides between
 * the two list pages.
 */
function handleSkipChoosePlan({ solutionInfo, orderInfo, houseInfo, navigation }: OrderDesignCardProps) {
  const orderId = orderInfo?.orderId || '';
  const programId = solutionInfo?.solutionId || '';
  const plan = { programId, houseInfo: houseInfo ?? undefined, dataType: 'order' } as const;
  // A missing or null offlineMode counts as 0 and falls through to the plan check.
  if ((orderInfo?.offlineMode ?? 0) > 0) navigation.push('SolutionExcelPage', { orderNum: orderId });
  else if (programId) navigation.push('SolutionDetailPage', { ...plan, orderId });
  else if (orderInfo?.oldFlag) navigation.push('WholeListPage', { orderId });
  else navigation.push('WholeDetailedListPage', { orderId, isConfirmed: true });
}

/**
 * An amount of zero or none leaves the row out. The minus sign is added here, so the amount is
 * expected to be positive.
 */
const Discount = ({ label, amount }: { label: string; amount?: number }) =>
  amount ? (
    <CardRow label={label}>
      <Text style={cardText.gold}>-{yuan(amount)}</Text>
    </CardRow>
  ) : null;

export function OrderDesignCard(props: OrderDesignCardProps) {
  const { solutionInfo: solution, orderInfo, navigation } = props;
  // An order without a solution has no design card at all, not an empty one.
  if (!solution) return null;
  // A non-empty tip replaces the picture and all price rows, but the change link stays.
  const emptyTip = getEmpty(orderInfo, solution);
  const changes = orderInfo?.changeFlag ? (
    <Press onPress={() => navigation.push('CommodityChange', { orderNum: orderInfo?.orderId })} hitSlop={12}>
      <More text="商品变更" />
    </Press>
  ) : null;
  // The final price is tested against null, so a price of 0 is still shown, unlike a discount of
  // 0.
  return (
    <Card title="设计方案" right={changes} isRuled>
      {emptyTip ? (
        <NoDesign text={emptyTip} />
      ) : (
        <>
          <Press aria-label="查看方案" onPress={() => handleSkipChoosePlan(props)}>
            <ImageView uri={solution.pictureUrl} style={styles.picture} />
          </Press>
          <CardRow label="方案总价：">{yuan(solution.originalPrice)}</CardRow>
          <Discount label="Kel升级权益已抵扣：" amount={solution.upgradeDisAmount} />
          <Discount label="其他优惠：" amount={solution.otherDisAmount} />
          {solution.finalOrderPrice == null ? null : (
            <>
              <View style={PreStyles.line} />
              <CardRow label="订单总价：">
                <Text style={[styles.total, cardText.orange]}>{yuan(solution.finalOrderPrice)}</Text>
              </CardRow>
            </>
          )}
        </>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 4 / 3, borderRadius: PreDimens.p8 },
  total: { fontSize: PreDimens.p36, fontWeight: 'bold' },
});
