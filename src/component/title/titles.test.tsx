/*
 * Mounts the title bars in a browser, presses them by label or text, and checks what is drawn,
 * which handlers run and which operations the host logs. Several tests draw new props into the
 * same mount, so their call counts add up over all the steps before the check. The bundle name and
 * the fake clock outlive a test unless they are reset, which happens after each one.
 */
import { setBundleName } from '@kelvra/platform';
import { startHost } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { mount, press, wait } from '@sandbox/testing/mount';
import { openScreen } from '@sandbox/testing/openScreen';
import { flushSync } from 'react-dom';
import { Animated } from 'react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import {
  AppBar,
  DropDownTitle,
  NavigationBar,
  TabTitle,
  Title,
  type TitleProps,
  TwoLineRightTitle,
  TwoLineTitle,
} from '.';

/**
 * One character more than a title may have before it is cut; `slice(1)` makes the longest that
 * stays whole.
 */
const thirteen = '一二三四五六七八九十一二三';
/**
 * The cast is needed because the type of `leftIcon` has no plain string.
 */
const icon = 'data:image/gif;base64,R0lGODlhAQABAAAAACw=' as unknown as number;
const headings = () =>
  page
    .getByRole('heading')
    .elements()
    .map(({ textContent }) => textContent);
const buttons = () => page.getByRole('button').elements().length;
const textButton = { isRightShow: true, rightShowType: 'text', rightText: '保存' };

// Without this, a test that follows would inherit the bundle 'life' or a clock that stands still.
afterEach(() => {
  setBundleName('decoration');
  vi.useRealTimers();
});

// The presses in order: no navigation, index 2, a page's icon without a handler, a page's handler,
// index 0. A page's icon has no default action, so the third press must do nothing, and in the
// fourth the handler takes the place of going back.
test('the back arrow does what the page says, else goes back, else nothing', async () => {
  const host = await startHost();
  const onLeftClick = vi.fn();
  const navigation = { state: { routeName: 'A' }, goBack: vi.fn() };
  setBundleName('life');
  const { draw } = mount(<Title />);
  press('返回');
  draw(<Title navigation={navigation} screenProps={{ index: 2 }} />);
  press('返回');
  draw(<Title navigation={navigation} leftIcon={icon} />);
  press('返回');
  draw(<Title navigation={navigation} onLeftClick={onLeftClick} />);
  press('返回');
  expect(navigation.goBack).toHaveBeenCalledOnce();
  expect(onLeftClick).toHaveBeenCalledOnce();
  draw(<Title navigation={navigation} screenProps={{ index: 0 }} />);
  press('返回');
  // The whole log is compared, so a host call from a press that should do nothing fails here too.
  expect(host.log.map(({ operation }) => operation)).toEqual(['popTracker', 'finish', 'popString']);
});

// The back arrow counts as a button, which is why the third row expects 1: a right text without a
// `rightShowType` adds none. The second row hides the arrow and cuts 13 characters to 12 and three
// dots. A missing title still leaves an empty heading.
test.each<[TitleProps, number, string]>([
  [{ title: thirteen.slice(1) }, 1, '二三四五六七八九十一二三'],
  [{ title: thirteen, isLeftShow: false }, 0, '一二三四五六七八九十一二...'],
  [{ isRightShow: true, rightText: '右' }, 1, ''],
  [{ isRightShow: true, rightShowType: 'customerService' }, 2, ''],
])('%j renders %i buttons and the title "%s"', (props, count, title) => {
  mount(<Title {...props} />);
  expect(buttons()).toBe(count);
  expect(headings()).toEqual([title]);
});

// Three presses give two calls: the second comes within the guard time of the first, the third
// just after it has passed. The handler receives the text of the button.
test('the right text takes one press in 1500 ms', () => {
  vi.useFakeTimers();
  const onRightClick = vi.fn();
  mount(<Title {...textButton} onRightClick={onRightClick} />);
  press('保存');
  press('保存');
  wait(1500);
  press('保存');
  expect(onRightClick.mock.calls).toEqual([['保存'], ['保存']]);
});

test.each([Title, DropDownTitle])('a fading bar can be pressed once it is in sight', (Bar) => {
  const yOffset = new Animated.Value(0);
  const onRightClick = vi.fn();
  mount(
    <Bar
      title="标题"
      titleClick={() => {}}
      gradient
      yOffset={yOffset}
      {...textButton}
      onRightClick={onRightClick}
    />,
  );
  // The fade style sits on the bar, an ancestor of the heading, so the search goes upwards to the
  // nearest inline opacity.
  const bar = page.getByRole('heading').element().closest<HTMLElement>('[style*="opacity"]')!;
  const seen = [0, 25, 60].map((offset) => {
    // The listener sets React state, and the flush renders it before the press; otherwise the
    // button could still be disabled from the step before.
    flushSync(() => yOffset.setValue(offset));
    press('保存');
    return [bar.style.opacity, onRightClick.mock.calls.length];
  });
  // The fade runs over 50, so 25 gives 0.5 and 60 is clamped to 1. At 0 the button is disabled.
  // The third press reaches only the drop-down bar, because `Title` sets a guard of 1500 ms on its
  // right text and the earlier press is too recent.
  expect(seen).toEqual([
    ['0', 0],
    ['0.5', 1],
    ['1', Bar === Title ? 1 : 2],
  ]);
});

test('a drop-down title shows whether its list is open', () => {
  const titleClick = vi.fn();
  const { draw } = mount(<DropDownTitle title="支付明细" titleClick={titleClick} />);
  const [closed] = headings();
  const title = page.getByRole('heading').element() as HTMLElement;
  title.click();
  title.click();
  // Two clicks in quick succession must toggle the list once, or it would open and close again.
  expect(titleClick).toHaveBeenCalledOnce();
  draw(<DropDownTitle title="支付明细" open titleClick={titleClick} />);
  // The dot stands for the mark, which is drawn as a character after the title and its space; the
  // open state must show another one.
  expect(closed).toMatch(/^支付明细 ./);
  expect(headings()[0]).not.toBe(closed);
});

// The class 'soft' has one list only, so it shows a heading in place of tabs.
test.each([
  ['hardSoft', ['硬装', '软装']],
  ['soft', []],
  ['softService', ['软装', '服务']],
  ['hardSoftService', ['硬装', '软装', '服务']],
] as const)('the tabs of %s lead to their pages', (name, tabs) => {
  const jump = vi.fn();
  const bar = (disable?: boolean) => (
    <TabTitle
      model={TabTitle.DecorateClass[name]}
      page={1}
      jump={jump}
      disable={disable}
      leftText="硬装"
      rightText="软装"
      veryRightText="服务"
    />
  );
  const { draw } = mount(bar());
  const drawn = page.getByRole('tab').elements() as HTMLElement[];
  expect(drawn.map(({ textContent }) => textContent)).toEqual(tabs);
  expect(drawn.filter((tab) => tab.ariaSelected === 'true').map(({ textContent }) => textContent)).toEqual(
    tabs.length ? ['软装'] : [],
  );
  for (const tab of drawn) tab.click();
  draw(bar(true));
  for (const tab of drawn) tab.click();
  // Tabs report their page number, not their place in the row: 'softService' gives 1 and 2. The
  // clicks after `bar(true)` must add nothing.
  expect(jump.mock.calls.flat()).toEqual(tabs.map((tab) => ['硬装', '软装', '服务'].indexOf(tab)));
});

// The distance comes from the icon's own left margin, as `InsetBarLeft` pads its area only above
// and below.
test.each([DropDownTitle, TabTitle, TwoLineTitle])('an icon of the page stands 25 from the edge', (Bar) => {
  mount(<Bar title="标题" titleTwo="" titleClick={() => {}} leftIcon={icon} />);
  const picture = page.getByLabelText('返回').element().querySelector('img')!;
  expect(picture.getBoundingClientRect().left).toBe(25);
});

test('two-line titles lead back only by an icon of the page', () => {
  const onRightClick = vi.fn();
  const texts = { title: '翡翠公园', titleTwo: `${thirteen}四五` };
  const { draw } = mount(<TwoLineTitle {...texts} {...textButton} />);
  expect(buttons()).toBe(0);
  // The second line has 15 characters, so 14 remain before the dots. The right button is missing
  // although its props are passed, because `TwoLineTitle` sets `isRightShow` to false after
  // spreading them.
  expect(headings()).toEqual([`翡翠公园${thirteen}四...`]);
  draw(<TwoLineRightTitle {...texts} {...textButton} leftIcon={icon} onRightClick={onRightClick} />);
  expect(buttons()).toBe(2);
  expect(headings()).toEqual([`翡翠公园${thirteen}四五`]);
  press('保存');
  // The empty inner list shows that the handler gets no argument here, unlike the one of `Title`,
  // which gets the text.
  expect(onRightClick.mock.calls).toEqual([[]]);
});

// One route is left in every row: above another page the press removes the upper one, while a sole
// page stays in the stack and the host is told to finish.
test.each([
  ['life', true, ['popTracker']],
  ['life', false, ['finish', 'popString']],
  ['mall', true, []],
  ['mall', false, ['finish']],
] as const)(
  'the app bar of %s leads one page back, or out (above another page: %s)',
  async (bundle, isAbove, calls) => {
    const host = await startHost({ bundle });
    const openRoutes = await openScreen(() => <AppBar title="标题" />, { isAbove });
    await eventually(() => press('返回'));
    expect(openRoutes()).toHaveLength(1);
    expect(host.log.map(({ operation }) => operation)).toEqual(calls);
  },
);

test('the ground of the navigation bar comes with the scroll value', () => {
  const scrollY = new Animated.Value(10);
  mount(<NavigationBar title="物流信息" scrollY={scrollY} style={{ backgroundColor: 'red' }} />);
  // The selector finds inline colours whose first channel starts with 2, which covers both 255 and
  // 227.
  const colours = () =>
    [...document.querySelectorAll<HTMLElement>('[style*="rgba(2"], [style*="rgb(2"]')].map(
      ({ style }) => style.backgroundColor,
    );
  // 10 is half of the fade's 20, hence alpha 0.5 for ground and line; the red passed in `style`
  // must not show.
  expect(new Set(colours())).toEqual(new Set(['rgba(255, 255, 255, 0.5)', 'rgba(227, 227, 227, 0.5)']));
});
