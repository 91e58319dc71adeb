import { useState } from 'react';
import { Code } from '@/component/common/constants/Code';
import { useLoad } from '@/component/load';
import { PayAction } from '../PayAction';
import type { BankCardInfo } from '../PayService';
import { track } from './cashierClicks';

/** The id of the first bound card; 1 and 2 are Alipay and WeChat Pay. */
export const FIRST_CARD = 3;

export function usePayWays() {
  const { data, status } = useLoad(PayAction.getBankListByUserId);
  const [choice, setChoice] = useState<{ payType: number; cardNumber?: string }>({ payType: Code.PAY_ALI });

  const bankList = data?.lianFlag ? data.bankList : [];
  // The choice follows the card's number, because a reload may reorder the list or drop the card.
  const index =
    choice.payType < FIRST_CARD
      ? -1
      : bankList.findIndex((card) => card.completeBankCard === choice.cardNumber);
  const onlineWay = choice.payType < FIRST_CARD ? choice.payType : Code.PAY_ALI;
  return {
    status,
    lianFlag: Boolean(data?.lianFlag),
    bankList,
    payType: index < 0 ? onlineWay : FIRST_CARD + index,
    card: bankList[index] as BankCardInfo | undefined,
    choose(payType: number): void {
      track.chooseWay(payType);
      setChoice({ payType, cardNumber: bankList[payType - FIRST_CARD]?.completeBankCard });
    },
  };
}
