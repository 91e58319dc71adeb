import { type Id, listOf, sameId } from '@/services';

export const QuestionType = { fillIn: 1, single: 2, multiple: 3 } as const;

/** An option of any other type is an "other" with a text box. */
export const ORDINARY_OPTION = 2;

export interface Option {
  id: Id;
  questionId: Id;
  type: number;
  /** The label of an ordinary option, else the typed text. */
  answer?: string;
  /** The label of an "other" option. */
  otherAnswer?: string;
}

export interface Question {
  id: Id;
  subject?: string;
  type: number;
  /** Only marks the question; it is not enforced. */
  isMust?: boolean | number;
  answerList: Option[];
  selectedAnswers: Option[];
  /** Measured on phones, and saved with the draft. */
  viewHeight?: number;
}

export interface Questionnaire {
  id?: Id;
  name?: string;
  questionList: Question[];
}

/** Makes sure of the lists in a record from the service or the device, and keeps every other field. */
export const withLists = (data: Questionnaire): Questionnaire => ({
  ...data,
  questionList: listOf(data.questionList).map((question) => ({
    ...question,
    answerList: listOf(question.answerList),
    selectedAnswers: listOf(question.selectedAnswers),
  })),
});

export const mapQuestions = (
  data: Questionnaire,
  change: (question: Question, index: number) => Question,
): Questionnaire => ({ ...data, questionList: data.questionList.map(change) });

export function getInQuestionListAnswerState(questions: readonly Question[]) {
  const marks = questions.flatMap(({ type, selectedAnswers }) => {
    if (!selectedAnswers.length) return false;
    return type === QuestionType.multiple || selectedAnswers.map(({ answer }) => Boolean(answer));
  });
  const hasAnswer = marks.filter(Boolean).length;
  return { hasAnswer, notAnswer: marks.length - hasAnswer };
}

const replaced = (options: Option[], option: Option) =>
  options.map((other) => (other.id === option.id ? option : other));

function selection({ type, selectedAnswers }: Question, option: Option, isTyped: boolean): Option[] {
  if (type === QuestionType.fillIn || type === QuestionType.single) return [option];
  if (!selectedAnswers.some(({ id }) => id === option.id)) return [...selectedAnswers, option];
  return isTyped ? replaced(selectedAnswers, option) : selectedAnswers.filter(({ id }) => id !== option.id);
}

/** A press on an option, or with `text` a change in its box, which always leaves it chosen. */
export function selectAnswer(data: Questionnaire, option: Option, text?: string): Questionnaire {
  const isTyped = text !== undefined;
  const chosen = isTyped ? { ...option, answer: text } : option;
  return mapQuestions(data, (question) =>
    sameId(question.id, option.questionId)
      ? {
          ...question,
          answerList: replaced(question.answerList, chosen),
          selectedAnswers: selection(question, chosen, isTyped),
        }
      : question,
  );
}

/** Where the first question without a choice begins; undefined while a height above it is unknown. */
export function firstUnansweredOffset(questions: readonly Question[]): number | undefined {
  let offset = 1;
  for (const { selectedAnswers, viewHeight } of questions) {
    if (!selectedAnswers.length) break;
    if (viewHeight === undefined) return undefined;
    offset += viewHeight;
  }
  return offset;
}
