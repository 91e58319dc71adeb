/*
 * Draws the buttons at the bottom of the valet order page. The order's state and the money still
 * due select a list of labels, and each label then serves as React key, button text and index into
 * the table of handlers. Payment is left to the page through `onPay`, because it has checks to
 * make first.
 */
import { Button } from '@/component/button/Button';
import { Code } from '@/component/common/constants/Code';
import { FunNativeUtils } from '@/services';
import { BottomBar } from '../cards/Card';
import type { WholeOrder } from '../WholeOrder';
import type { ValetExits } from './valetExits';

type Label = '置家顾问' | 'Kel管家' | '联系客服' | '极速报修' | '施工进度' | '支付订单' | '服务点评';

/**
 * The order of the labels is the order on screen. With `state_pay` and 500 unpaid the bar offers
 * three buttons ending in payment; with 0 unpaid it offers repair and progress.
 */
function buttonsOf({ state, unpaidMoney, checkFlag }: WholeOrder): Label[] {
  // A missing amount counts as nothing due, which hides the payment button.
  const isDue = (unpaidMoney ?? 0) > 0;
  switch (state) {
    case Code.state_sign:
      return isDue ? ['置家顾问', '支付订单'] : ['置家顾问'];
    case Code.state_pay:
      return isDue ? ['Kel管家', '极速报修', '支付订单'] : ['极速报修', '施工进度'];
    case Code.state_after_sale:
      return checkFlag ? ['极速报修', '施工进度', '服务点评'] : ['极速报修', '施工进度'];
    case Code.state_cancel:
      return ['联系客服'];
    default:
      return ['置家顾问'];
  }
}

const primary: Label[] = ['支付订单', '服务点评'];

interface ValetActionBarProps {
  order: WholeOrder;
  exits: ValetExits;
  onPay(): void;
}

export function ValetActionBar({ order, exits, onPay }: ValetActionBarProps) {
  const callService = () => FunNativeUtils.phone(order.serviceMobile ?? '');
  // The `Record` type makes the compiler demand a handler for every label added to the union.
  const actions: Record<Label, () => void> = {
    置家顾问: () => FunNativeUtils.phone(order.userInfo?.adviserMobileNum ?? ''),
    Kel管家: callService,
    联系客服: callService,
    极速报修: exits.repair,
    施工进度: exits.hardProgress,
    支付订单: onPay,
    服务点评: exits.comment,
  };
  return (
    <BottomBar>
      {buttonsOf(order).map((label) => (
        <Button
          key={label}
          type={primary.includes(label) ? 'middle_normal' : 'middle_secondary'}
          text={label}
          onClick={actions[label]}
        />
      ))}
    </BottomBar>
  );
}
