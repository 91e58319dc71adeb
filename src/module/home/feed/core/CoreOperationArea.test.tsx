/*
 * Mounts the core card in a browser on top of the home store and checks what a user would find
 * there: the texts for each kind of content, the widths of the buttons, the life of the tip and
 * the waiting state. Data goes into the store first and the card is mounted after it; a later
 * change to the store is followed by wait(0) before the page is read. Time is faked, so half a
 * minute passes at once.
 */
import { setBundleName } from '@kelvra/platform';
import { mount, press, wait } from '@sandbox/testing/mount';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { store } from '../../store';
import type { ActionInfo, ContentInfo } from '../model/CoreOperationAreaInfo';
import { home } from '../useHome';
import { CoreOperationArea } from './CoreOperationArea';

beforeEach(() => {
  // The store outlives a single test, so its state is reset here. With refreshMainCard left true,
  // the skeleton would stand in for everything the other tests look for.
  setBundleName('home');
  vi.useFakeTimers();
  home.cleanAll();
  home.setRefreshMainCard(false);
});
afterEach(() => void vi.useRealTimers());

/**
 * The cast lets a test give just the parts it is about; the head is left out throughout.
 */
function draw(contentInfo?: ContentInfo | null, actionInfo?: ActionInfo) {
  home.setCoreOperationAreaInfoAndAlertInfo({ coreOperationAreaInfo: { contentInfo, actionInfo } as object });
  mount(<CoreOperationArea />, store);
}

/**
 * Empty texts are dropped, since the head renders blank ones when it has no data.
 */
const texts = () =>
  [...document.querySelectorAll('[dir=auto]')].map((text) => text.textContent).filter(Boolean);

// The title of the plain picture is expected to stay hidden, as contentType 1 returns nothing but
// the picture. The blank rightTop mark adds no text because SolutionCard then shows its badge, and
// 9 stands for any number without a form of its own.
test.each<[string, ContentInfo | null, string[]]>([
  ['no content', null, []],
  ['a picture', { contentType: 1, title: '不显示' }, []],
  ['text and picture', { contentType: 2, title: '标题', subTitle: '说明' }, ['标题', '说明']],
  [
    'a solution, of two marks in one corner the later',
    {
      contentType: 3,
      cornerMarkers: [
        { location: 'leftTop', copywriting: '北欧' },
        { location: 'leftTop', copywriting: '日式' },
        { location: 'rightTop', copywriting: '' },
      ],
    },
    ['日式'],
  ],
  [
    'things to do, for any other kind',
    { contentType: 9, title: '标题', subItems: [{ copywriting: '报修', buttonCopywriting: '去报修' }] },
    ['标题', '报修', '去报修'],
  ],
])('the card with %s', (_, content, expected) => {
  draw(content);
  expect(texts()).toEqual(expected);
});

/**
 * Elements come in document order, which is why the tests can read the secondary button first and
 * the main one second.
 */
const widths = () =>
  page
    .getByRole('button', { name: /^[一二]$/ })
    .elements()
    .map((button) => Math.round(button.getBoundingClientRect().width));

test('the main button gets more room only where the service says so', () => {
  const two = { buttonCopywriting: '一', subButtonCopywriting: '二' };
  draw(null, two);
  const [secondary, main] = widths();
  expect(main).toBe(secondary);

  home.setCoreOperationAreaInfoAndAlertInfo({
    coreOperationAreaInfo: { actionInfo: { ...two, actionType: 3 } },
  });
  wait(0);
  const [narrow, wide] = widths();
  // The widths are rounded to whole pixels, so the ratio is compared to one decimal, within 0.05
  // of 1.667.
  expect(wide / narrow).toBeCloseTo(5 / 3, 1);
});

test('the tip goes after half a minute, or when it is closed', () => {
  draw(null, { popuCopywriting: '定金随时可退' });
  wait(29_000);
  expect(texts()).toContain('定金随时可退');
  wait(1000);
  expect(texts()).toEqual([]);

  // The text of the tip has not changed, so its effect does not run again and no new timer starts.
  // Only the press can hide the tip this time.
  home.setTipVisible(true);
  wait(0);
  press('关闭提示');
  expect(texts()).toEqual([]);
});

test('while the card waits for the selected house, nothing of another one can be pressed', () => {
  // Set before mounting, so the buttons and the tip are in the store but are not rendered even
  // once.
  home.setRefreshMainCard(true);
  draw(null, { buttonCopywriting: '去支付', popuCopywriting: '提示' });
  expect(page.getByRole('button').elements()).toEqual([]);
});
