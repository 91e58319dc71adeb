import { asked, startHost } from '@sandbox/testing';
import { eventually, shows } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import { Toast } from 'dovra-design';
import { NavigatorStack } from 'pre_box';
import { Alert } from 'react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { PageScope } from '@/component/page';
import PublishEvaluation from './PublishEvaluation';
import { publishReview } from './publishReview';
import { changeForm } from './reviewForm';

afterEach(() => void vi.restoreAllMocks());

const CREATE = '/artComment/createArtComment';
const review = {
  orderId: 20010007,
  productId: 630261090,
  userStar: 5,
  userComment: '好',
  toShareOrderTag: false,
};
const picture = { uri: 'data:image/png;base64,iVBORw0KGgo=' };

test.each([{ text: '' }, { pictures: [] }])('the change %j clears the show-my-home option', (change) => {
  const form = { stars: 5, text: '好', pictures: [picture], isShared: true };
  expect(changeForm(form, { stars: 2 }).isShared).toBe(true);
  expect(changeForm(form, change).isShared).toBe(false);
});

test('a review takes its pictures along', async () => {
  await startHost();
  await new PageScope().write((step) => publishReview(step, review, [picture, picture, picture]), {
    once: false,
  });
  expect((await asked(CREATE)).map(({ images }) => (images as string[]).length)).toEqual([3]);
});

test.for([
  ['is refused', { answer: { code: 0 } }, 2],
  ['never reaches the service', { noAnswer: true }, 2],
  ['is created, but its response is lost', { afterWork: true, noAnswer: true }, 1],
] as const)('a review that %s ends as one review', async ([, answer, requests]) => {
  const host = await startHost();
  const toast = vi.spyOn(Toast, 'info');
  const callBack = vi.fn();
  await host.answers({ path: CREATE, ...answer });
  const params = { orderId: 20010007, data: [{ fidProduct: 630261090 }], callBack };
  const routes = await openScreen(PublishEvaluation, { params, others: ['EvaluationSuccess'] });
  const publish = () => page.getByRole('button', { name: '发表', exact: true }).click();
  await page.getByPlaceholder('你喜欢吗？').fill('好');
  await publish();
  if (requests > 1) {
    await shows('发表失败');
    await publish();
  }
  await eventually(() => expect(routes().map(({ routeName }) => routeName)).toEqual(['EvaluationSuccess']));
  expect(toast.mock.calls).toEqual([['发表成功']]);
  expect(callBack).toHaveBeenCalledExactlyOnceWith(630261090);
  expect(await asked(CREATE)).toHaveLength(requests);
});

test('a review that is being sent can no longer be thrown away', async () => {
  const host = await startHost();
  const ask = vi.spyOn(Alert, 'alert').mockImplementation(() => {});
  await host.answers({ path: CREATE, delay: 10_000 });
  const params = { orderId: 20010007, data: [{ fidProduct: 630261090 }] };
  const routes = await openScreen(PublishEvaluation, {
    params,
    others: ['EvaluationSuccess'],
    isAbove: true,
  });
  const cancel = () => page.getByRole('button', { name: '取消' }).click();
  await page.getByPlaceholder('你喜欢吗？').fill('好');
  await page.getByRole('button', { name: '发表', exact: true }).click();
  await cancel();
  expect([ask.mock.calls, routes().length]).toEqual([[], 2]);
});

test('who leaves while the review is sent still learns of it', async () => {
  const host = await startHost();
  const toast = vi.spyOn(Toast, 'info');
  const callBack = vi.fn();
  await host.answers({ path: CREATE, afterWork: true, delay: 1000 });
  await openScreen(PublishEvaluation, {
    params: { orderId: 20010007, data: [{ fidProduct: 630261090 }], callBack },
    isAbove: true,
  });
  await page.getByPlaceholder('你喜欢吗？').fill('好');
  await page.getByRole('button', { name: '发表', exact: true }).click();
  NavigatorStack.currentNavigator()?.goBack(null);
  await eventually(() => expect(toast).toHaveBeenCalledWith('发表成功'));
  expect(callBack).toHaveBeenCalledExactlyOnceWith(630261090);
});
