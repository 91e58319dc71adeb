/*
 * Holds the decisions of the rights page as functions without state: how a classification is
 * headed and marked, whether a bank card is needed, and how far the progress bar is filled. The
 * components pass in the loaded rights and draw the result.
 */
import { recordsOf } from '@/services';
import {
  BASIC_RIGHTS,
  ClassifyId,
  type ClassifyInfo,
  ConsumeStatus,
  type MineRightsInfo,
  type RightsItem,
} from '../Rights';
import { RightsGrade } from '../RightsConst';

const CHOICE = '情义无价';

interface ClassifyHead {
  title: string;
  line?: string;
  /** The way to the assistant, who records the choice: a button, or a link at the line's end. */
  contact?: 'button' | 'link';
  /** Which cells look chosen. */
  marks?: 'all' | 'chosen';
  /** Its cells open the dialog without the classification's name. */
  isSpecial?: boolean;
}

export function classifyHead(classify: ClassifyInfo, gradeId?: number): ClassifyHead {
  const { classifyId, rightsConfirmedLimit: limit, rightsConfigLimit } = classify;
  const name = classify.classifyName ?? '';
  const counted =
    classifyId === ClassifyId.CHOICE || name === CHOICE ? recordsOf(classify.itemDetailList) : [];
  const above = (least: number) => counted.filter(({ consumeStatus }) => (consumeStatus ?? 0) > least).length;
  // Chosen includes consumed: one item at CHOSEN and one beyond it give chosen 2 and consumed 1.
  const [chosen, consumed] = [above(ConsumeStatus.NOT_CHOSEN), above(ConsumeStatus.CHOSEN)];
  const isChoice = name.includes(CHOICE);
  const spent = `当前已消费${consumed}项权益`;
  if (gradeId === RightsGrade.NORMAL && isChoice && consumed) {
    return { title: '情义无价特权', line: spent, marks: 'all', isSpecial: true };
  }

  // A missing limit counts as infinite, so it is not exceeded. With limit 4 and 5 consumed, the
  // title drops its count and the line names the 5.
  const isOverLimit = consumed > (limit ?? Number.POSITIVE_INFINITY);
  const count = isChoice ? (isOverLimit ? undefined : limit) : rightsConfigLimit;
  const head: ClassifyHead = {
    title: `${name}${name === BASIC_RIGHTS ? '' : '特权'}${typeof count === 'number' ? ` ${count}项` : ''}`,
    marks: isChoice && chosen ? 'chosen' : undefined,
  };
  if (isOverLimit) return { ...head, line: spent };
  if (!limit || !isChoice) return head;
  // The order of these returns matters: over the limit comes before the top grade, and that before
  // the choice. With limit 4, chosen 4 and consumed 2, the last return offers to choose again.
  if (gradeId === RightsGrade.DIAMONDS) return { ...head, line: '您已获得全部16项权益' };
  if (!chosen) return { ...head, contact: 'button' };
  if (consumed === limit) return { ...head, line: '当前可选权益已全部选择并使用，请升级获得更多权益' };
  return { ...head, line: `当前已选择${chosen}项权益，如需重选请`, contact: 'link' };
}

const isOpenPrivilege = (item?: RightsItem) => {
  // A missing status counts as 0; a missing item is not open.
  const status = item?.consumeStatus ?? 0;
  return !!item && (status < ConsumeStatus.APPLIED || status > ConsumeStatus.USED);
};

/** The cash-back of a privilege that is still to be used needs an account. */
export const needsBankCard = (
  rights: MineRightsInfo,
  card: { userBindCardApiIsSuccess: boolean; cardNumber?: string },
) => card.userBindCardApiIsSuccess && !card.cardNumber && [rights.loan, rights.cash].some(isOpenPrivilege);

export const paidAmount = ({ confirmReapAmount, fundAmount }: MineRightsInfo): number =>
  confirmReapAmount || fundAmount || 0;

/** How full the bar's three segments are, each from 0 to 1. */
export function progressFills(rights: MineRightsInfo): number[] {
  const { gradeId = -1, nodeDtoList } = rights;
  // Grade 0 starts at 0 whatever the list says.
  const threshold = (grade: number) => (grade ? (nodeDtoList?.[grade]?.gradeAmount ?? 0) : 0);
  return [0, 1, 2].map((grade) => {
    if (!nodeDtoList || gradeId < grade) return 0;
    if (gradeId > grade) return 1;
    // With thresholds 0, 10000 and 30000, grade 1 and 15000 paid, the fills are 1, 0.25 and 0.
    // Equal thresholds can give 0 / 0, which the fallback turns into 0.
    const share = (paidAmount(rights) - threshold(grade)) / (threshold(grade + 1) - threshold(grade));
    return Math.min(1, Math.max(0, share || 0));
  });
}
