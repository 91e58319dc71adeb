import { startHost } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { refreshPages } from '@/component/page';
import PopularLiteraturePage from '../gallery/PopularLiteraturePage';

test('a list of pictures keeps its place when it loads again after a write', async () => {
  await startHost({ bundle: 'screen' });
  await openScreen(PopularLiteraturePage);
  await eventually(() => expect(page.getByTestId('waterfall-cell').elements().length).toBeGreaterThan(3));
  let list = page.getByTestId('waterfall-cell').first().element();
  while (list.scrollHeight <= list.clientHeight || getComputedStyle(list).overflowY === 'visible')
    list = list.parentElement!;
  list.scrollTop = 300;
  await refreshPages();
  await new Promise(requestAnimationFrame);
  expect(list.scrollTop).toBe(300);
});
