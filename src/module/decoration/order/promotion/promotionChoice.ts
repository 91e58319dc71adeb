import type { Promotion } from './Promotion';

interface PromotionChoice {
  /** The chosen codes, in the order of choosing. */
  reqActCodes: string[];
  nowMutexPromotions: string[];
}

const merged = (codes: string[], more: string[]) => [...new Set([...codes, ...more])];

/** Deselecting frees every code that the coupon excludes, even one that another chosen coupon excludes too. */
export function afterTap(
  { reqActCodes, nowMutexPromotions }: PromotionChoice,
  actCode: string,
  isSelected: boolean,
  excludes?: string[] | null,
): PromotionChoice {
  if (isSelected)
    return {
      reqActCodes: merged(reqActCodes, [actCode]),
      nowMutexPromotions: merged(nowMutexPromotions, excludes ?? []),
    };
  return {
    reqActCodes: reqActCodes.filter((code) => code !== actCode),
    nowMutexPromotions: nowMutexPromotions.filter((code) => !excludes?.includes(code)),
  };
}

export const initialChoice = (promotions: Promotion[]) =>
  promotions
    .filter(({ isSelect }) => isSelect)
    .reduce<PromotionChoice>(
      (choice, { actCode, mutexPromotions }) => afterTap(choice, actCode, true, mutexPromotions),
      {
        reqActCodes: [],
        nowMutexPromotions: [],
      },
    );
