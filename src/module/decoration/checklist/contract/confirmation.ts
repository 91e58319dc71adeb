/*
 * Decides from plain values which dialog a press on the confirm bar opens and which lines the
 * confirmation then shows.
 */
import type { MasterOrderInfo } from '../../mainFrame/MainFrame';

export type ChecklistDialog = 'loan' | 'rights' | 'confirm' | 'startWork';

export type Rights = Pick<MasterOrderInfo, 'gradeId' | 'upItemDeAmount' | 'upGradeCouponAmount'>;

/**
 * Unused means a grade above 0, both amounts known and less used than granted. 0 of 800 counts as
 * unused, 800 of 800 doesn't, and a null on either side doesn't.
 */
const hasUnusedRights = ({ gradeId, upItemDeAmount: used, upGradeCouponAmount: granted }: Rights) =>
  (gradeId ?? 0) > 0 && used != null && granted != null && used < granted;

/** What a press on the confirm bar opens. */
export function firstDialog(containLoan: number | undefined, rights: Rights): ChecklistDialog {
  // Comes before the rights, since a scheme with a loan has to be changed before it can be
  // confirmed.
  if (containLoan === 1) return 'loan';
  return hasUnusedRights(rights) ? 'rights' : 'confirm';
}

export function confirmationLines(leaveRoomDays?: number | string): string[] {
  const opening = '您对清单核对无误后，可以确认方案。';
  // A missing or unreadable number becomes NaN, which isn't above 90, so the shorter text is used.
  return Number(leaveRoomDays) > 90
    ? [
        opening,
        '我们会根据您的方案清单安排采购和施工计划，在交房前3个月时会通知您进行开工确认。',
        '届时您的方案如果还需调整，请联系您的专属小Kel管家。',
      ]
    : [opening, '我们会根据您的方案清单安排采购和施工计划，随后您可进行开工确认。'];
}
