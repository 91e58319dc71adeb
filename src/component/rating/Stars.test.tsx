/*
 * Taps the stars in a browser, first with a change handler and then without one.
 */
import { mount } from '@sandbox/testing/mount';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { Stars } from './Stars';

test('a tap reports a new score only, and read-only stars take none', async () => {
  const onChange = vi.fn();
  const { draw } = mount(<Stars value={3} onChange={onChange} />);
  for (const name of ['3星', '5星', '1星']) await page.getByRole('radio', { name }).click();
  // The value stays 3 because nothing redraws it between the taps, so the tap on 3 is silent while
  // 5 and 1 are reported.
  expect(onChange.mock.calls.flat()).toEqual([5, 1]);
  draw(<Stars value={3} />);
  expect(page.getByRole('radio').elements()).toEqual([]);
});
