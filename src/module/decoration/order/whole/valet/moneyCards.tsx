/*
 * Shows the money side of a valet order, either as a payment card or, for a cancelled order, as a
 * refund card. Both end in the same row of buttons, which takes its page openers from `exits`.
 * Consent to start work is passed in as a callback because the page asks for confirmation first.
 */
import { Press } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/button/Button';
import { Code } from '@/component/common/constants/Code';
import { ResImages } from '@/component/res';
import { Card, cardText, More } from '../cards/Card';
import { getPayInfo } from '../stage/stageTexts';
import type { WholeOrder } from '../WholeOrder';
import type { ValetExits } from './valetExits';

interface MoneyCardProps {
  order: WholeOrder;
  exits: ValetExits;
}

/**
 * The presence of `onStartWork` is what shows the consent button, so a caller hides it by passing
 * undefined. The contract button needs at least one contract, and a missing count is taken as 0.
 */
const Buttons = ({ order, exits, onStartWork }: MoneyCardProps & { onStartWork?(): void }) => (
  <View style={styles.buttons}>
    {onStartWork ? <Button type="small_secondary" text="确认开工" onClick={onStartWork} /> : null}
    <Button type="small_secondary" text="支付明细" onClick={exits.payments} />
    {(order.contractNum ?? 0) > 0 ? (
      <Button type="small_secondary" text="电子合同" onClick={exits.contracts} />
    ) : null}
  </View>
);

export function PaymentCard({ order, exits, onStartWork }: MoneyCardProps & { onStartWork(): void }) {
  const { state = 0 } = order;
  const { moneyName, paymentTime } = getPayInfo(order);
  // Without a name for the payment there is nothing to head the card with, so it is left out.
  if (!moneyName) return null;
  // From `state_sign` upwards the title carries the amount and the line below shows what is still
  // unpaid. In a lower state the title is the name alone and the line shows what has been paid.
  const isPriced = state >= Code.state_sign;
  // Consent is asked for in exactly one state and only with the flag set; otherwise the button row
  // gets no handler.
  const awaitsConsent = state === Code.state_pay && order.confirmationFlag;
  return (
    <Card
      icon={ResImages.v1_money}
      title={isPriced ? `${moneyName}${order.actualPayMent ?? ''}元` : moneyName}
    >
      <Text style={cardText.value}>
        {isPriced ? '剩余应付：' : '已支付：'}
        <Text style={cardText.orange}>{isPriced ? order.unpaidMoney : order.paidMoney}</Text>元
      </Text>
      <Text style={cardText.note}>
        {paymentTime}：{order.paymentTime}
      </Text>
      <Buttons order={order} exits={exits} onStartWork={awaitsConsent ? onStartWork : undefined} />
    </Card>
  );
}

export function RefundCard({ order, exits, onExplain }: MoneyCardProps & { onExplain(): void }) {
  const refund = order.orderRefundInfo;
  if (!refund) return null;
  // `hitSlop` lets touches up to 12 units outside the small text still count as a press on it.
  const link = (
    <Press onPress={onExplain} hitSlop={12}>
      <More text="退款说明" />
    </Press>
  );
  return (
    <Card icon={ResImages.v1_money} title={refund.refundStatusDesc} right={link}>
      <Text style={cardText.value}>{refund.subStatusPraise}</Text>
      <Text style={cardText.note}>订单取消日期：{refund.orderCancelTime}</Text>
      <Buttons order={order} exits={exits} />
    </Card>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: PreDimens.p20 },
});
