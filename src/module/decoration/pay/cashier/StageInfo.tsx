import { Icon } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { amount } from '@/component/common/money/amount';
import { Link } from '@/component/form/buttons';
import { LabelRow } from '@/component/form/LabelRow';
import { texts } from '@/component/form/looks';
import type { OrderPayInfo } from '../../order/OrderPayInfo';
import type { Cashier } from './useCashier';

export type Hint = 'upgradeRights' | 'priceProtection';

interface Props {
  cashier: Cashier;
  info: OrderPayInfo;
  hint?: Hint;
  onHint(hint: Hint): void;
}

const sum = (value?: number) => amount(value ?? 0, { grouped: true });
const yuan = (value?: number) => `${sum(value)}元`;

const hintTexts: Record<Hint, (info: OrderPayInfo) => string> = {
  upgradeRights: ({ upGradeCouponAmount }) =>
    `您享有Kel升级权益，可用于抵扣设计方案中软硬装选配项最多价值 ${sum(upGradeCouponAmount)} 元的差额。`,
  priceProtection: ({ preferentialAmount }) =>
    '-Kelvra已自动为您的签约方案提供了保价服务，若方案价格发生涨价，不会影响您的订单；若方案价格发生降价，我们会给予保价优惠。\n' +
    `-由于市场行情波动，您的方案总价比当初选择时发生了${sum(preferentialAmount)}元降价，保价优惠${sum(preferentialAmount)}元会在交付结束后结算退款。`,
};

/** How the order's price comes about, and what is left of it. */
export function StageInfo({ cashier, info, hint, onHint }: Props) {
  const { unpaid, paid, total } = cashier.dues;
  const solution = info.solutionAmount ?? 0;
  const hasCoupon = (info.upGradeCouponAmount ?? 0) > 0;
  const hasOptions = hasCoupon && solution > 0;

  const hintedRow = (kind: Hint, label: string, value?: string): ReactNode => (
    <View style={hint === kind && styles.raised}>
      <LabelRow
        label={label}
        value={value}
        valueStyle={texts.accent}
        icon={
          <Press
            aria-label={`${label}说明`}
            hitSlop={10}
            onPress={() => onHint(kind)}
            style={PreStyles.center_horizontal}
          >
            <Icon name="assist_explain" size={PreDimens.p30} color={PreColors.warmGrey} />
            {hint === kind ? <View style={styles.arrow} /> : null}
          </Press>
        }
      />
      {hint === kind ? <Text style={[texts.note, styles.bubble]}>{hintTexts[kind](info)}</Text> : null}
    </View>
  );

  return (
    <View>
      {solution > 0 ? <LabelRow label="方案总价：" value={yuan(solution)} /> : null}
      {hasOptions ? (
        <Text style={[texts.note, styles.options]}>含选配项 {yuan(info.upItemAmount)}</Text>
      ) : null}
      {hasOptions && info.rightAmount
        ? hintedRow('upgradeRights', 'Kel升级权益已抵扣', yuan(-Math.max(0, info.rightAmount)))
        : null}
      {solution > 0 && info.otherDisAmount ? (
        <LabelRow label="其他优惠" value={yuan(-info.otherDisAmount)} valueStyle={texts.accent} />
      ) : null}
      {total > 0 && (hasCoupon || solution !== total) ? (
        <LabelRow label={info.finalOrderPrice?.copyWriter ?? ''} value={yuan(total)} />
      ) : null}
      {hasOptions ? <View style={styles.rule} /> : null}
      {paid > 0 ? (
        <LabelRow label="已支付：" value={yuan(paid)}>
          <Link text="支付明细" onPress={cashier.openRecords} />
        </LabelRow>
      ) : null}
      {solution > 0 ? (
        <LabelRow label="剩余应支付：" value={yuan(unpaid)} valueStyle={styles.unpaid} />
      ) : null}
      {(info.preferentialAmount ?? 0) > 0 ? hintedRow('priceProtection', '保价优惠') : null}
    </View>
  );
}

const { p10, p12, p20, p34, p36 } = PreDimens;

const styles = StyleSheet.create({
  options: { textAlign: 'right' },
  rule: { ...PreStyles.line, marginVertical: p12 },
  unpaid: { fontSize: p36, fontWeight: 'bold' },
  raised: { zIndex: 1 },
  arrow: {
    position: 'absolute',
    top: PreDimens.p40,
    width: p20,
    height: p20,
    backgroundColor: PreColors.tvBlack4,
    transform: [{ rotate: '45deg' }],
  },
  bubble: {
    position: 'absolute',
    top: '100%',
    left: 0,
    right: p34,
    padding: p20,
    borderRadius: p10,
    overflow: 'hidden',
    color: PreColors.white,
    backgroundColor: PreColors.tvBlack4,
  },
});
