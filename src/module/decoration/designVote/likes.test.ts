/*
 * Checks against a started host that liking 3, 1 and 3 leaves [3, 1].
 */
import { startHost } from '@sandbox/testing';
import { CacheUtil } from 'pre_box';
import { expect, test } from 'vitest';
import { addLike, readLikes } from './likes';

test('likes are kept once each, in their order, also over an unreadable record', async () => {
  await startHost();
  CacheUtil.save('likeDesign', { data: 'broken' });
  // Each add rewrites the whole record, so the next must wait for it.
  for (const productId of [3, 1, 3]) await addLike(productId);
  expect(await readLikes()).toEqual([3, 1]);
});
