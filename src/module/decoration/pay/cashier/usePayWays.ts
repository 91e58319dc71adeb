import { useState } from 'react';
import { Code } from '@/component/common/constants/Code';
import { useLoad } from '@/component/load';
import { PayAction } from '../PayAction';
import type { BankCardInfo } from '../PayService';
import { track } from './cashierClicks';

/** Through the host with `Code.PAY_ALI` or `PAY_WECHAT`, or by a bound card. */
export type PayWay = { online: number; card?: undefined } | { card: BankCardInfo };

/** The click's record counts the cards after the two online ways. */
const FIRST_CARD = 3;

export function usePayWays() {
  const { data, status } = useLoad(PayAction.getBankListByUserId);
  const [choice, setChoice] = useState<PayWay>({ online: Code.PAY_ALI });

  const bankList = data?.lianFlag ? data.bankList : [];
  const sameCard = (card: BankCardInfo) => card.completeBankCard === choice.card?.completeBankCard;
  // A reload may bring newer limits of the chosen card, or drop it.
  const card = choice.card && bankList.find(sameCard);
  const way: PayWay = card ? { card } : choice.card ? { online: Code.PAY_ALI } : choice;
  return {
    status,
    lianFlag: Boolean(data?.lianFlag),
    bankList,
    way,
    choose(next: PayWay): void {
      track.chooseWay(next.card ? FIRST_CARD + bankList.indexOf(next.card) : next.online);
      setChoice(next);
    },
  };
}
