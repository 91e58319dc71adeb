/*
 * Turns the plain fields and answers of an older demand into what is shown of it:
 * question-and-answer rows, one joined answer text, whether a change is allowed, and the wording
 * of a tip. The functions share no state and need no order of calls.
 */
import type { Id } from '@/services';
import { listOf } from '@/services';
import type { AnsweredQuestion, QuestionAnswer, SimpleInfo, StyleRecord } from '../StyleRecord';

export interface OlderDetailParams {
  dnaItem?: StyleRecord;
  /** A record that is shown from its own fields. */
  designResponse?: StyleRecord;
  commitRecordId?: Id;
  orderId?: Id | null;
  taskStatus?: Id | null;
  allMoney?: Id;
  isBackToTop?: boolean;
  localFrom?: string;
  openFrom?: string;
  styleCommitRecordId?: Id;
  /** The list passes these, and the page ignores them. */
  isLoan?: number;
  orderStatus?: number;
  orderSubStatus?: number;
  isConfirmed?: boolean;
  solutionsHasRead?: boolean;
}

export const CASE_ANSWER = 1;

export function constructOldStyleData({
  dnaId,
  dnaName,
  dnaStyle,
  dnaHeadImage,
  budget,
  remark,
}: StyleRecord): AnsweredQuestion[] {
  // Returns an empty list for a missing or empty answer, so spreading it leaves the whole question
  // out.
  const text = (questionDetail: string, anwserContent?: string) =>
    anwserContent ? [{ questionDetail, anwserList: [{ anwserContent }] }] : [];
  const obj = { dnaId, dnaName, dnaStyleName: dnaStyle, dnaHeadImgUrl: dnaHeadImage };
  return [
    { questionDetail: '请选择一套您喜欢的样板间？', anwserList: [{ anwserType: CASE_ANSWER, obj }] },
    ...text('您的装修预算？', budget),
    ...text('其他需求', remark),
  ];
}

export const constructAnswerDesc = (answers: QuestionAnswer[]) =>
  listOf(answers.map(({ anwserContent }) => anwserContent)).join('、');

/**
 * `Number` lets a status arrive as text: '112' blocks a change just as 112 does. A missing status
 * or amount becomes NaN, which matches no listed status and is not above 0.
 */
export const mayModify = ({ isBackToTop, taskStatus, allMoney }: OlderDetailParams) =>
  !isBackToTop && ![3, 112, 4, -1].includes(Number(taskStatus)) && !(Number(allMoney) > 0);

export function getTipsDesc({ taskStatus, specialMessage }: SimpleInfo) {
  // A missing status counts as 1.
  return [1, 3, 4, -1, 6].includes(taskStatus ?? 1)
    ? { content: '重新提交后，将按新的需求为您设计', leftText: '重新选择', rightText: '我知道了' }
    : { content: specialMessage || '设计师正在设计中，暂不能修改', knowText: '我知道了' };
}
