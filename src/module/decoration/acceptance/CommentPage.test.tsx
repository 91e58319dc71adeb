import { asked, host, startHost } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { press, wait } from '@sandbox/testing/mount';
import { openScreen } from '@sandbox/testing/openScreen';
import { Toast } from 'dovra-design';
import { NavigatorStack } from 'pre_box';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import CommentPage from './CommentPage';

const SAVE = '/deliveryComment/comment';

beforeEach(() => void vi.spyOn(Toast, 'info'));
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

async function openReview() {
  await startHost({ user: 'resident' });
  const routes = await openScreen(CommentPage, {
    params: { orderId: 10009871 },
    others: ['HomePage', 'CommentSuccessPage', 'CommentFalePage'],
    isAbove: true,
  });
  await page.getByPlaceholder('说说你的感受！').fill('很好');
  return () => routes().at(-1)?.routeName;
}

test.for([
  ['is refused', { answer: { code: 0 } }, 'CommentFalePage'],
  ['never reaches the service', { noAnswer: true }, 'CommentFalePage'],
  ['is saved, but its response is lost', { afterWork: true, noAnswer: true }, 'CommentSuccessPage'],
] as const)('a review that %s leads to %s', async ([, answer, result]) => {
  const route = await openReview();
  await host.answers({ path: SAVE, ...answer });
  press('提交');
  press('提交');
  await eventually(() => expect(route()).toBe(result));
  expect(await asked(SAVE)).toHaveLength(1);
});

test('a review that is never answered frees its page, and is told of when it is there at last', async () => {
  const route = await openReview();
  await host.answers({ path: SAVE, afterWork: true, delay: 3000 });
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  press('提交');
  wait(20_000);
  press('提交');
  expect(Toast.info).toHaveBeenCalledWith('正在处理，请稍候');
  vi.useRealTimers();
  NavigatorStack.currentNavigator()?.goBack(null);
  await eventually(() => expect(Toast.info).toHaveBeenCalledWith('点评完成'));
  expect(route()).toBe('HomePage');
});
