/*
 * Renders the bottom bar of the order from the entry flags that came with it. A group purchase
 * awaiting payment adds the amount due and a countdown on the left, and the buttons for chat and
 * payment follow. Paying is left to the caller, which is told only whether a deposit is meant.
 */
import { PreColors, PreDimens } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { amount } from '@/component/common/money/amount';
import { DebouncedTouchable } from '@/component/press';
import { ChatEntry } from '@/services/chat';
import type { FamilyOrderDetail } from '../FamilyOrderDetail';
import { BottomBar } from './Card';
import { SimpleCountDown } from './SimpleCountDown';

interface OrderActionBarProps {
  orderData: FamilyOrderDetail;
  onPay(isDeposit: boolean): void;
}

/**
 * Both forms are the same, as the word has no plural. The trailing space parts days from hours:
 * 93,784 seconds left reads "剩余时间 01天 02: 03: 04".
 */
const dayUnit = { singular: '天 ', plural: '天 ' };

/** The actions that the service offers for the order. */
export function OrderActionBar({ orderData, onPay }: OrderActionBarProps) {
  const { transformInfo: entries, orderGroupBookingInfo: group } = orderData;
  // Without entry flags the whole bar is dropped, including the group countdown.
  if (!entries) return null;
  // The deposit wins when both payment entries are 1: one button appears, labelled 交定金, and onPay
  // receives true.
  const isDeposit = entries.downEntry === 1;
  return (
    <BottomBar>
      {Number(group?.groupBookingOrderStatus) === 1 && group?.payPastDueTime ? (
        <View style={styles.group}>
          <Text style={styles.due}>双十一大促，待支付 {amount(group.restAmount, { grouped: true })}</Text>
          <SimpleCountDown
            date={group.payPastDueTime}
            tip="剩余时间 "
            days={dayUnit}
            hours=": "
            mins=": "
            segs=""
            style={styles.time}
          />
        </View>
      ) : null}
      {entries.imEntry === 1 ? (
        <DebouncedTouchable onPress={() => ChatEntry.push('Tavora订单')} style={styles.button}>
          <Text style={styles.label}>联系客服</Text>
        </DebouncedTouchable>
      ) : null}
      {isDeposit || entries.payEntry === 1 ? (
        <DebouncedTouchable onPress={() => onPay(isDeposit)} style={[styles.button, styles.primary]}>
          <Text style={[styles.label, styles.primaryLabel]}>{isDeposit ? '交定金' : '去支付'}</Text>
        </DebouncedTouchable>
      ) : null}
    </BottomBar>
  );
}

/**
 * The group block has flex 1, so it fills the space left of the fixed-width buttons.
 */
const styles = StyleSheet.create({
  group: { flex: 1, gap: PreDimens.p4 },
  due: { fontSize: PreDimens.p22, color: PreColors.Red.red_1 },
  time: { fontSize: PreDimens.p22, color: PreColors.warmGrey },
  button: {
    width: PreDimens.p160,
    height: PreDimens.p70,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: PreDimens.p8,
    backgroundColor: PreColors.Orange.orange_11,
  },
  primary: { backgroundColor: PreColors.Orange.orange_4 },
  label: { fontSize: PreDimens.p28, color: PreColors.Brown.brown_2 },
  primaryLabel: { color: PreColors.white },
});
