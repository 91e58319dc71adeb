import { expect, test } from 'vitest';
import {
  firstUnansweredOffset,
  getInQuestionListAnswerState,
  type Option,
  type Question,
  selectAnswer,
} from './questionnaire';

const plain = { id: 1, questionId: 7, type: 2, answer: '客厅' };
const other = { id: 2, questionId: 7, type: 1, answer: '', otherAnswer: '其他' };
const question = (type: number, more?: Partial<Question>): Question => ({
  id: 7,
  type,
  answerList: [plain, other],
  selectedAnswers: [],
  ...more,
});

type Step = [option: Option, text?: string];

test.each<[string, number, Step[], string[], hasAnswer: number, notAnswer: number]>([
  ['nothing', 2, [], [], 0, 1],
  ['a single choice is replaced', 2, [[other], [plain], [plain]], ['客厅'], 1, 0],
  ['a single "other" needs its text', 2, [[other]], [''], 0, 1],
  ['a multiple "other" needs none', 3, [[other]], [''], 1, 0],
  ['a second press unticks', 3, [[plain], [plain]], [], 0, 1],
  ['typing keeps the tick', 3, [[other], [plain], [other, '阳'], [other, '阳台']], ['阳台', '客厅'], 1, 0],
  [
    'an emptied box',
    1,
    [
      [other, '好'],
      [other, ''],
    ],
    [''],
    0,
    1,
  ],
  ['an unknown type counts each option', 9, [[plain], [other]], ['客厅', ''], 1, 1],
])('%s', (_, type, steps, texts, hasAnswer, notAnswer) => {
  const { questionList } = steps.reduce((data, step) => selectAnswer(data, ...step), {
    questionList: [question(type)],
  });
  expect(questionList[0].selectedAnswers.map(({ answer }) => answer)).toEqual(texts);
  expect(getInQuestionListAnswerState(questionList)).toEqual({ hasAnswer, notAnswer });
});

const done = (viewHeight?: number) => question(2, { selectedAnswers: [plain], viewHeight });

test.each([
  [[done(100), done(50), question(2), done(70)], 151],
  [[question(2), done()], 1],
  [[done(100), done(50)], 151],
  [[done(), question(2)], undefined],
])('the jump to the first open question: case %#', (questions, offset) => {
  expect(firstUnansweredOffset(questions)).toBe(offset);
});
