/*
 * Checks that `noticeOf` offers to complete the house at order status 4 with an action that opens
 * the edit page, and gives another text at status 5.
 */
import { startHost } from '@sandbox/testing';
import { expect, test } from 'vitest';
import { testHome } from '../home.testing';
import { noticeOf } from './NoticeBar';

const incomplete = { customerHouseId: 7, needComplete: true };

test('an owner completes the house and returns to the home, until delivery has begun', async () => {
  await startHost();
  const { home, navigate } = testHome({ houseInfo: { ...incomplete, orderStatus: 4 } });
  const [text, open] = noticeOf(home.state);
  expect(text).toBe('房产信息还不完整，去完善');
  open(home);
  expect(navigate).toHaveBeenCalledWith('EditApartmentPage', {
    customerHouseId: 7,
    finishAction: 2,
    localFrom: 'HomePage',
  });
  // Only the status differs from the first house, so the changed text is due to it.
  home.update({ houseInfo: { ...incomplete, orderStatus: 5 } });
  expect(noticeOf(home.state)[0]).not.toBe(text);
});
