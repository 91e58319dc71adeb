/*
 * Presses a phrase by its own text and expects exactly one page of the kind video to open.
 */
import { expect, test } from './phone.mts';

test('a finger finds the link within a sentence', async ({ openPhone }) => {
  const phone = await openPhone(
    'rn://decoration/DNACaseList?buildingId=510101&customerHouseId=7004&orderId=10013902',
    { user: 'partner' },
  );
  await phone.press('观看选方案教程');
  await expect.poll(() => phone.pages).toEqual([expect.objectContaining({ kind: 'video' })]);
});
