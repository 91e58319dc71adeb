import { asked, host, startHost, told } from '@sandbox/testing';
import { expect, test } from 'vitest';
import { CommentAction } from './CommentAction';

const SAVE = '/deliveryComment/comment';
const orderId = 10009871;

test('a review that failed is offered again, and is sent trimmed with the labels of its score', async () => {
  await startHost({ user: 'resident' });
  const labels = await CommentAction.getLables(orderId);
  const review = { score: 3, chosenIds: [3, 6, 1], text: ' 还行 ' };
  await host.answers({ path: SAVE, answer: { code: 0 } });
  await expect(CommentAction.comments(orderId, review, labels)).rejects.toThrow();
  expect(told('refreshHome')).toEqual([]);
  expect(CommentAction.initialReview(`${orderId}`)).toEqual(review);

  await CommentAction.comments(orderId, review, labels);
  expect((await asked(SAVE))[1]).toMatchObject({ score: 3, comment: '还行', labelIds: [1, 3] });
  expect(CommentAction.initialReview(orderId).text).toBe('');
});
