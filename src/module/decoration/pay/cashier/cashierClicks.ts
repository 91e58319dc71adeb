import { EventFunc } from '@/services/tracking';

const click = (name: string, id: string) => (): void => void EventFunc({ name, id })();

export const track = {
  viewLoan: click('收银台-查看装修贷款', 'action_cashier_view_loan'),
  viewLimits: click('收银台-查看银行卡限额说明', 'action_cashier_view_bank_limit_desc'),
  agree: click('收银台-同意签订定金协议', 'action_cashier_agree_deposit'),
  viewContract: click('收银台-查看定金协议模板', 'action_cashier_view_deposit_agreement_template'),
  pay: click('收银台-提交支付', 'action_cashier_pay'),
  viewRecords: click('收银台-查看支付明细', 'action_cashier_view_pay_detail'),
  chooseWay: (payType: number): void =>
    void EventFunc({ name: '收银台-选择支付方式', id: 'action_cashier_choose_pay_way' })({ payType }),
};
