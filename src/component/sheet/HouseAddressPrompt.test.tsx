/*
 * Checks in a browser that the address prompt reports each answer to its page but does not hide
 * itself.
 */
import { eventually } from '@sandbox/testing/eventually';
import { mount, press } from '@sandbox/testing/mount';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { HouseAddressPrompt } from './HouseAddressPrompt';

test('the prompt stays until its page hides it, and a tap beside it means later', async () => {
  const [later, now] = [vi.fn(), vi.fn()];
  mount(<HouseAddressPrompt showWindow onClickClose={later} onRightClick={now} />);
  const title = page.getByText('在付定金之前，我们需知道您新房的地址~');
  // Waits until the title lies within the window, so the presses meet a visible prompt.
  await eventually(() => expect(title.element().getBoundingClientRect().bottom).toBeLessThan(innerHeight));
  press('去完善');
  press('稍后再说');
  (document.elementFromPoint(100, 50) as HTMLElement).click();
  // One press on the right button, and two for later: its own button and the tap near the top of
  // the window.
  expect([now, later].map(({ mock }) => mock.calls.length)).toEqual([1, 2]);
  expect(title.elements()).toHaveLength(1);
});
