import { asked, host, startHost, told } from '@sandbox/testing';
import { beforeEach, expect, test } from 'vitest';
import { CacheStorage } from '@/component/common/storage/CacheStorage';
import { PageScope } from '@/component/page';
import {
  initialSurvey,
  QuestionSurveyAction,
  type QuestionSurveyParams,
  type SurveyPage,
  type SurveyState,
} from './QuestionSurveyAction';
import { selectAnswer } from './questionnaire';

const KEY = 'questionSurveyData';
const COMMIT = '/investigate/commitInvestigate';
const orderId = '10012987';

beforeEach(async () => void (await startHost()));

async function open(params: QuestionSurveyParams = { orderId }) {
  const page: SurveyPage & { state: SurveyState } = {
    scope: new PageScope(),
    state: initialSurvey(params.orderId),
    setState(change) {
      page.state = { ...page.state, ...(typeof change === 'function' ? change(page.state, {}) : change) };
    },
  };
  await QuestionSurveyAction.queryQuestionListForCache(page, params);
  return page;
}

const answer = (page: SurveyPage, index: number) =>
  page.setState(({ data }) => ({ data: selectAnswer(data, data.questionList[index].answerList[0]) }));

const data = { id: 1, name: '草稿', questionList: [null, { id: 1 }] };

test.each([
  ['of this order', { orderId, data }, { orderId, investigateId: '1' }, '草稿'],
  ['without an order', { data }, {}, '草稿'],
  ['of another order', { orderId: '5', data }, { orderId }, '全屋置家服务调研'],
  ['of another questionnaire', { orderId, data }, { orderId, investigateId: '2' }, '入住回访'],
  ['that is unreadable', { orderId, data: { questionList: 3 } }, { orderId }, '全屋置家服务调研'],
])('a draft %s', async (_, draft, params, name) => {
  CacheStorage.save(KEY, draft);
  const { state } = await open(params);
  expect(state.data.name).toBe(name);
  expect(state.resultStatus === 'QUESTION_RESULT_CONTINUE').toBe(name === '草稿');
  expect(await CacheStorage.get(KEY)).toEqual(draft);
});

test('a second load does not replace the answers', async () => {
  const page = await open();
  answer(page, 0);
  await QuestionSurveyAction.queryQuestionList(page, {});
  expect(page.state.data.questionList[0].selectedAnswers).toHaveLength(1);
});

test('a suspended questionnaire says so', async () => {
  await host.staff('Questionnaires are suspended');
  expect((await open()).state).toMatchObject({
    showLoading: false,
    pageStatus: 'QUESTION_SURVEY_RESULT',
    resultStatus: 'QUESTION_RESULT_SUSPENDED',
  });
});

test('a failed commit keeps answers and draft; two presses then commit once', async () => {
  const page = await open();
  answer(page, 0);
  const sent = page.state.data;
  CacheStorage.save(KEY, { orderId, data: sent });
  await host.answers({ path: COMMIT, status: 500 });
  await QuestionSurveyAction.commitInvestigate(page);
  expect(page.state).toMatchObject({ data: sent, questionSurveyDisabled: false });
  expect(await CacheStorage.get(KEY)).not.toBeNull();

  const commits = [
    QuestionSurveyAction.commitInvestigate(page),
    QuestionSurveyAction.commitInvestigate(page),
  ];
  answer(page, 1);
  await Promise.all(commits);
  expect(await asked(COMMIT)).toMatchObject([{}, { investigateId: 1, orderId, channel: 1 }]);
  expect(page.state).toMatchObject({ data: sent, questionSurveyDisabled: true });
  expect(await CacheStorage.get(KEY)).toBeNull();

  QuestionSurveyAction.backPressedCheck(page);
  expect(told('finish')).toHaveLength(1);
});

test('starting again clears the choices and the draft', async () => {
  const first = await open();
  answer(first, 0);
  CacheStorage.save(KEY, { orderId, data: first.state.data });
  const page = await open();
  QuestionSurveyAction.again(page);
  expect(page.state.data.questionList.flatMap(({ selectedAnswers }) => selectedAnswers)).toEqual([]);
  expect(await CacheStorage.get(KEY)).toBeNull();
});
