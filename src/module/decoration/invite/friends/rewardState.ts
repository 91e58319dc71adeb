import type { CashReward } from '../Invitation';

const states: Record<number, { text: string; isGrey?: boolean }> = {
  1: { text: '待兑现' },
  2: { text: '兑现中' },
  3: { text: '已兑现' },
  4: { text: '待回收', isGrey: true },
  5: { text: '已回收', isGrey: true },
  6: { text: '已作废', isGrey: true },
};

export const rewardState = ({ state = 0 }: CashReward) => states[state] ?? { text: '已抽奖' };
