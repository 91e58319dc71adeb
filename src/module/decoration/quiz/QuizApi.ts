import { endpoints, HttpUtil, type Id } from '@/services';

interface QuizAnswerOption {
  answerId: Id;
  answerImg?: string;
}

export interface QuizQuestion {
  questionId: Id;
  questionInfo?: string;
  answerList?: QuizAnswerOption[];
}

/** Inside WeChat it also holds every field of the WeChat user. */
export type QuestionnaireBody = {
  questionVersion: number;
  /** 1 in the app, 2 in the web build, 3 inside WeChat. */
  sourceType: number;
  orderNum?: Id | null;
  /** `questionId` is the number of the step, whatever id the question has. */
  selectedAnswerList: { questionId: number; answerIdList: Id[] }[];
};

export interface QuizResult {
  familyBgColor?: string;
  familyPlaceImg?: string;
}

const { paths } = endpoints({
  QUERY_QUESTION_ANSWER_LIST: '/characterColor/queryQuestionAnswerList',
  ADD_QUESTIONNAIRE: '/characterColor/addQuestionnaire',
});

export const QuizApi = {
  queryTopicInfo: HttpUtil.operation(paths.QUERY_QUESTION_ANSWER_LIST)<
    { questionVersion: number },
    { questionList?: QuizQuestion[] }
  >(),
  addQuestionnaire: HttpUtil.operation(paths.ADD_QUESTIONNAIRE)<QuestionnaireBody, QuizResult>(),
};

declare global {
  interface ServiceCalls {
    QuizApi: typeof QuizApi;
  }
}
