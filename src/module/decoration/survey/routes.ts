import type { RouteTable } from '@/shell';

const survey = {
  name: '用户调查问卷',
  screen: () => import('./QuestionSurveyPage'),
};

export const routes = {
  QuestionSurveyPage: survey,
  WebQuestionSurveyPage: survey,
} satisfies RouteTable<'decoration'>;
