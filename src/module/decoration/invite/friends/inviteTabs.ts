import type { InviteTotals } from '../Invitation';

/** The counters of the invitation page, which are also the tabs of "my invitations". */
export const inviteTabs = ({ inviteTotal, paidTotal, moneyTotal }: InviteTotals = {}) => [
  { label: '邀请注册', total: inviteTotal ?? 0, unit: '人' },
  { label: '成功付款', total: paidTotal ?? 0, unit: '人' },
  { label: '现金奖励', total: moneyTotal ?? 0, unit: '元' },
];

export const CASH_TAB = 2;
