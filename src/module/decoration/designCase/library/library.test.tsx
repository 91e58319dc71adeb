/*
 * Checks the bar's scroll rule as a plain function, and the library page in a browser against a
 * test host. The page tests start the host first, then open the screen and wait for text, and some
 * make a path fail to see what remains on the screen.
 */
import '../../topic/specialSubjectModel';
import { asked, host, startHost } from '@sandbox/testing';
import { shows } from '@sandbox/testing/eventually';
import { mount } from '@sandbox/testing/mount';
import { openScreen } from '@sandbox/testing/openScreen';
import { OverlayHost } from 'dovra-design/core';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { store } from '../../store';
import DnaCaseLibraryPage from './DnaCaseLibraryPage';
import { showsBar } from './filters';

const BOARD = '/homeCard/getProductBoard';
/**
 * The match must be exact, since 收藏 is also part of 取消收藏.
 */
const button = (name: string) => page.getByRole('button', { name, exact: true });

// Each row holds the drag so far, the new offset, the iOS flag and the result. On Android, moving
// from 50 to 40 shows the bar at the fourth move but decides nothing at the fifth, while the
// offset 0 shows it regardless.
test.for([
  [{ moveNum: 0 }, 50, false, undefined],
  [{ startY: 50, moveNum: 1 }, 50, false, false],
  [{ startY: 50, moveNum: 4 }, 40, false, true],
  [{ startY: 50, moveNum: 5 }, 40, false, undefined],
  [{ startY: 50, moveNum: 9 }, 0, false, true],
  [{ startY: 50, moveNum: 9 }, 60, true, false],
  [{ startY: -9, moveNum: 9 }, -2, true, true],
] as const)('after %o, scrolling to %i (iOS: %s) shows the bar: %s', ([drag, y, isIOS, isShown]) => {
  expect(showsBar(drag, y, isIOS)).toBe(isShown);
});

test('only another option loads the list again', async () => {
  await startHost();
  await openScreen(DnaCaseLibraryPage);
  await shows('现代简约-');
  for (const name of ['全部', '新中式']) {
    await button('风格').click();
    await page.getByRole('radio', { name }).click();
  }
  await shows('设计案例新中式-');
  // Later pages are left out, so scrolling can't disturb the count. The array match also checks
  // the length: choosing 全部 must add no request.
  const firstPages = (await asked(BOARD)).filter(({ pageNo }) => pageNo === 1);
  expect(firstPages).toMatchObject([{ style: 0, room: 0, price: 0 }, { style: 5 }]);
});

test('a heart changes only when the service agrees, and follows one that a topic changes', async () => {
  await startHost({ user: 'new' });
  mount(<OverlayHost />);
  await openScreen(DnaCaseLibraryPage);
  await host.answers({ path: '/dna/collect', status: 500 });
  await button('收藏').first().click();
  await shows('收藏失败');
  expect(button('取消收藏').elements()).toHaveLength(0);

  // Changes the case through the other model, without touching the page's own heart.
  await store.dispatch.specialSubjectModel.collect({ dnaId: 8001 });
  await expect.element(button('取消收藏')).toBeVisible();
});

test.for([{ answer: { code: 1, obj: null } }, { status: 500 }])(
  'without filters (%j) all cases show',
  async (answer) => {
    await startHost();
    await host.answers({ path: '/homeCard/getProductFilterInfo', ...answer });
    await openScreen(DnaCaseLibraryPage);
    await shows('现代简约-');
  },
);
