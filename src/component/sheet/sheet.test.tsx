/*
 * Exercises the sheets and the share panel in a browser page. Sheets are opened through their
 * refs, while the panel is open once mounted; the tests then find things by visible text and check
 * which callbacks ran. Opening is flushed synchronously, whereas closing is polled for.
 */
import { setBundleName } from '@kelvra/platform';
import { startHost } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { mount, press } from '@sandbox/testing/mount';
import { createRef } from 'react';
import { flushSync } from 'react-dom';
import { afterEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { ActionSheet } from './ActionSheet';
import { BottomActionSheet } from './BottomActionSheet';
import { ShareActionSheet } from './ShareActionSheet';
import { SharePanel } from './SharePanel';

// The bundle name outlives a test, so the case that sets 'life' would leak into the tests after
// it.
afterEach(() => setBundleName('decoration'));

/**
 * flushSync makes React render before it returns, so the next line can read the DOM without
 * waiting.
 */
const call = (step: () => void) => flushSync(step);
/**
 * The exact match keeps the title '图片' from being found in the item '保存图片'.
 */
const shows = (text: string) => page.getByText(text, { exact: true }).elements().length > 0;
const gone = (text: string) => eventually(() => expect(shows(text)).toBe(false));

test('the rules of a refund are numbered, and the sheet tells when it was closed', async () => {
  const sheet = createRef<ActionSheet>();
  const onClose = vi.fn();
  mount(
    <ActionSheet ref={sheet} type="type_refund" refundDescList={['七日内', '开工后']} onClose={onClose} />,
  );
  call(() => sheet.current?.open());
  // The numbers come from the sheet and start at 1: the bare '七日内' is shown as '1.七日内'.
  expect([shows('1.七日内'), shows('2.开工后'), sheet.current?.state.isOpen]).toEqual([true, true, true]);
  press('关闭');
  await gone('退款说明');
  expect(onClose.mock.calls).toEqual([['1']]);
  expect(sheet.current?.state.isOpen).toBe(false);
});

test('of the payment limits only the bank cards lead on', () => {
  const sheet = createRef<ActionSheet>();
  const limitInfo = vi.fn();
  mount(<ActionSheet ref={sheet} type="type_explain" limitInfo={limitInfo} />);
  call(() => sheet.current?.open());
  // The click starts at the name's text and bubbles up to the row around it.
  (page.getByText('支付宝支付').element() as HTMLElement).click();
  expect(limitInfo).not.toHaveBeenCalled();
  (page.getByText('各个银行卡').element() as HTMLElement).click();
  expect(limitInfo).toHaveBeenCalledOnce();
  // Pressing the bank row reports to the caller but leaves the sheet open.
  expect(shows('限额说明')).toBe(true);
});

test('the last clause can be read', async () => {
  const sheet = createRef<ActionSheet>();
  const clauses = Array.from({ length: 40 }, (_, index) => `条款${index}`);
  mount(<ActionSheet ref={sheet} type="type_clause" dataSource={clauses} />);
  call(() => sheet.current?.open());
  // Indexes run from 0, so the last of 40 clauses is 条款39, and no other clause contains that text.
  const last = page.getByText('条款39').element();
  // The scrolling is retried along with the checks, so a sheet that is still settling gets another
  // try.
  await eventually(() => {
    last.scrollIntoView({ block: 'end' });
    expect(last.getBoundingClientRect().bottom).toBeLessThanOrEqual(window.innerHeight);
    const { x, y } = last.getBoundingClientRect();
    // elementFromPoint returns the topmost element, so anything lying over the clause fails here
    // even when its rectangle is inside the window.
    expect(document.elementFromPoint(x + 30, y + 5)).toBe(last);
  });
});

test('a choice is told once, to the callback given last; cancelling tells nothing', async () => {
  const sheet = createRef<BottomActionSheet>();
  const [first, second] = [vi.fn(), vi.fn()];
  mount(<BottomActionSheet ref={sheet} />);
  const show = (items: string[], callback: () => void) =>
    call(() => sheet.current?.show('图片', items, '#333333', callback));
  // Three items leave the sheet shut, while the calls with one and two items below open it.
  show(['一', '二', '三'], first);
  expect(shows('图片')).toBe(false);

  show(['保存图片'], first);
  // Called while the previous choice is still open: the items and the callback are both replaced.
  show(['保存图片', '识别二维码'], second);
  press('识别二维码');
  // The press has already settled the choice, so this index 0 must be dropped and second holds
  // [[1]] alone.
  call(() => sheet.current?.choose(0));
  await gone('图片');
  expect(second.mock.calls).toEqual([[1]]);

  show(['保存图片'], first);
  press('取消');
  // A choice after cancelling is dropped as well. first was also given to the earlier calls, so
  // its zero calls cover the whole test.
  call(() => sheet.current?.choose(0));
  await gone('图片');
  expect(first).not.toHaveBeenCalled();
});

// 'decoration' honours single and shows one target; 'life' ignores it and shows both.
test.each([
  ['decoration', ['好友']],
  ['life', ['好友', '朋友圈']],
] as const)('the share sheet of the %s bundle with "single"', (bundle, names) => {
  setBundleName(bundle);
  const sheet = createRef<ShareActionSheet>();
  const actionButton = vi.fn();
  mount(<ShareActionSheet ref={sheet} single actionButton={actionButton} />);
  call(() => sheet.current?.open());
  expect(['好友', '朋友圈'].filter(shows)).toEqual(names);
  press('好友');
  // The second press must not get through, although the sheet is still open, as the check of its
  // heading shows.
  press('好友');
  expect(actionButton).toHaveBeenCalledOnce();
  expect(actionButton.mock.calls[0][0]).toMatchObject({ id: 1, name: '好友' });
  expect(shows('分享到')).toBe(true);
});

test('the share panel shares the props it mounted with, and reports only a success', async () => {
  // Sharing fails at first, so the first press covers the failure; the host is switched to success
  // later.
  const phone = await startHost({ shareSucceeds: false });
  const [shareCallBack, clickShadowFun] = [vi.fn(), vi.fn()];
  const panel = (title: string) => (
    <SharePanel
      shareUrl="https://example.com/list"
      title={title}
      desc="一起看看"
      img="/a.png"
      pageName="装修清单"
      shareCallBack={shareCallBack}
      clickShadowFun={clickShadowFun}
    />
  );
  const { draw } = mount(panel('我的清单'));
  // Redraws the mounted panel with another title; the logged share must still carry 我的清单.
  draw(panel('别的清单'));
  // The visible label isn't part of the button, so this click does nothing and the log stays
  // empty.
  (page.getByText('分享到朋友圈').element() as HTMLElement).click();
  expect(phone.log).toEqual([]);

  press('分享到朋友圈');
  expect(shows('分享中')).toBe(true);
  // Only the first two arguments are compared. The order counts too: tracking comes before the
  // share.
  expect(phone.log.map(({ operation, args }) => [operation, ...args.slice(0, 2)])).toEqual([
    ['sendEventTracker', '装修清单', '分享到朋友圈'],
    [
      'share',
      2,
      JSON.stringify({
        mUrl: 'https://example.com/list',
        shareContent: { desc: '一起看看', title: '我的清单', url: '/a.png' },
      }),
    ],
  ]);
  await phone.set({ shareSucceeds: true });
  press('分享给朋友');
  // One call in total also proves the failed share silent, since it would have made this two.
  await eventually(() => expect(shareCallBack).toHaveBeenCalledOnce());

  // The page below stays.
  expect(window.kelvraHost?.pressBack?.()).toBe(true);
  // The back button reaches the caller through the same callback as a tap on the shade.
  expect(clickShadowFun).toHaveBeenCalledOnce();
});
