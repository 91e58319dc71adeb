/*
 * Runs the quiz pages against a test host: the way through the four steps, the web result page
 * without answers, and the race between the analysis and its progress bar. The last test holds the
 * answer back by hand and fakes the intervals, so it decides which of the two comes first.
 */
import { startHost } from '@sandbox/testing';
import { eventually, shows } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import { afterEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import ColorAnalysisPage from './ColorAnalysisPage';
import ColorAnalysisResultPage from './ColorAnalysisResultPage';
import { QuizApi } from './QuizApi';
import WebColorAnalyzeResultPage from './WebColorAnalyzeResultPage';

const button = (name: string) => page.getByRole('button', { name, exact: true });
const pick = (place: number) => page.getByRole('radio', { name: `选项${place}` }).click();
/**
 * Question ids follow the position: answers(10, 21) gives question 1 with [10] and question 2 with
 * [21].
 */
const answers = (...ids: number[]) => ids.map((id, step) => ({ questionId: step + 1, answerIdList: [id] }));

// Puts the real intervals and the real send back, so that neither leaks into the next test.
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

test('each step needs a choice, and going back keeps the later ones', async () => {
  await startHost();
  const routes = await openScreen(ColorAnalysisPage, { others: ['ColorAnalysisResultPage'] });
  await button('开始测试').click();
  for (const place of [1, 2, 3]) {
    await expect.element(button('下一题')).toBeDisabled();
    await pick(place);
    await button('下一题').click();
  }
  // Going back from the fourth step replaces the third answer, 32 by place, with 30. The fourth
  // choice, 43, must still be there, or the submit button would be disabled.
  await pick(4);
  await button('上一题').click();
  await pick(1);
  await button('下一题').click();
  await button('提交').click();
  await eventually(() =>
    expect(routes()[0].params).toMatchObject({ sourceType: 1, selectedAnswerList: answers(10, 21, 30, 43) }),
  );
});

test('the result page on the web starts the quiz for a visitor without answers', async () => {
  await startHost({ os: 'web' });
  await openScreen(WebColorAnalyzeResultPage);
  await expect.element(button('开始测试')).toBeVisible();
});

test.for([
  ['before the bar is full', '长按保存图片，分享至朋友圈'],
  ['too late', '请您再测一次吧'],
])('an analysis that arrives %s leads to %s', async ([arrival, text]) => {
  await startHost();
  const params = { questionVersion: 1, sourceType: 1, selectedAnswerList: answers(10, 21, 30, 43) };
  // Fetched before send is replaced below, so the held-back promise can deliver a genuine answer
  // of the host.
  const response = await QuizApi.addQuestionnaire(params);
  let respond = () => {};
  const pending = new Promise<typeof response>((resolve) => {
    respond = () => resolve(response);
  });
  const send = vi.spyOn(QuizApi.addQuestionnaire, 'send').mockReturnValue(pending);
  // Waits for a frame and then a task, giving React time to render. It works beside the fake
  // timers because setTimeout is not among the faked functions.
  const renders = () => new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  await openScreen(ColorAnalysisResultPage, { params });
  await shows('系统正在分析');
  expect(send).toHaveBeenCalledExactlyOnceWith(params);

  if (arrival !== 'too late') respond();
  await renders();
  vi.advanceTimersByTime(1005);
  await shows(text);
  // In the first case this does nothing, since a promise resolves only once. In the second it is
  // the late arrival, which must not replace the text already shown.
  respond();
  await renders();
  await shows(text);
});
