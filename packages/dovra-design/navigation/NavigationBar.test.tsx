/*
 * Checks the title bar as a user meets it: how the title is cut and centred, what stands on either
 * side, which handler a press reaches, and whether a floating bar takes up room. The last table
 * covers the height of the phone's status bar. Several tests draw the bar again with other props
 * instead of mounting it anew.
 */
import { statusBarHeight } from '@kelvra/platform';
import { mount, press } from '@sandbox/testing/mount';
import { Dimens, NavigationBar, type NavigationBarProps } from 'dovra-design';
import { Dimensions, Text } from 'react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';

const isShown = (text: string) => page.getByText(text, { exact: true }).elements().length > 0;
afterEach(() => {
  vi.restoreAllMocks();
  // The status bar table changes the host's system, which is shared by the whole window, so it is
  // set back after each test.
  window.kelvraHost!.os = 'android';
});

// Twelve characters are shown in full; of thirteen, the first twelve remain, followed by three
// dots.
test.each([
  ['一二三四五六七八九十一二', '一二三四五六七八九十一二'],
  ['一二三四五六七八九十一二三', '一二三四五六七八九十一二...'],
])('the title %s shows as %s, in the middle of the window', (title, shown) => {
  mount(<NavigationBar title={title} isRightShow rightShowType="text" rightText="保存修改" />);
  const { left, right } = page
    .getByRole('heading', { name: shown, exact: true })
    .element()
    .getBoundingClientRect();
  // The title is centred if its gaps on both sides are equal, that is, if left and right add up to
  // the width: edges at 100 and 275 in a width of 375, for instance. The wide text on the right
  // must not shift it.
  expect(left + right).toBeCloseTo(Dimens.fill_width, 0);
});

// The two flags tell whether the back button and the right text are expected.
test.each<[string, NavigationBarProps, boolean, boolean]>([
  ['by default', {}, true, false],
  ['without sides', { isLeftShow: false, isRightShow: false }, false, false],
  ['with a right part of no known kind', { isRightShow: true, rightText: '右' }, true, false],
  ['with a text', { isRightShow: true, rightShowType: 'text', rightText: '右' }, true, true],
  [
    'with own views',
    { isLeftShow: false, rightView: <Text>右</Text>, leftView: <Text>左</Text> },
    false,
    true,
  ],
])('what stands beside the title %s', (_, props, hasBack, hasRight) => {
  mount(<NavigationBar {...props} />);
  expect(page.getByRole('button', { name: '返回' }).elements()).toHaveLength(hasBack ? 1 : 0);
  expect(isShown('右')).toBe(hasRight);
  expect(isShown('左')).toBe(Boolean(props.leftView));
});

test('presses reach their handlers; without handlers nothing happens', () => {
  const [onLeftClick, onRightClick, onTitleClick] = [vi.fn(), vi.fn(), vi.fn()];
  const right = { isRightShow: true, rightText: '保存' };
  // First without handlers: these presses only have to pass without an error.
  const { draw } = mount(<NavigationBar title="标题" {...right} rightShowType="text" />);
  press('返回');
  press('保存');

  const handlers = { onLeftClick, onRightClick, onTitleClick };
  draw(<NavigationBar title="标题" {...right} rightShowType="text" {...handlers} />);
  press('返回');
  press('保存');
  press('标题');
  draw(<NavigationBar {...right} rightShowType="button" {...handlers} />);
  press('保存');
  draw(<NavigationBar {...right} rightShowType="button" rightDisabled {...handlers} />);
  press('保存');
  // One call with an empty argument list: the handler ran once, for the press in the second round,
  // and was handed no event.
  expect(onLeftClick.mock.calls).toEqual([[]]);
  expect(onTitleClick.mock.calls).toEqual([[]]);
  // The text passes its own label, the button passes nothing, and the disabled button adds no
  // third call.
  expect(onRightClick.mock.calls).toEqual([['保存'], []]);
});

test('a floating bar leaves the page its place', () => {
  const bar = (gradient: boolean) => (
    <>
      <NavigationBar gradient={gradient} />
      <Text>页面</Text>
    </>
  );
  const { draw } = mount(bar(false));
  const left = () => page.getByText('页面').element().getBoundingClientRect().left;
  // The text is laid out beside the bar, so it starts where the bar ends; once the bar floats it
  // takes no room, and the text moves to 0.
  expect(left()).toBe(Dimens.fill_width);
  draw(bar(true));
  expect(left()).toBe(0);
});

test.each([
  ['ios', 390, 844, 44],
  // Asked while a page lies sideways.
  ['ios', 844, 390, 44],
  ['ios', 430, 932, 59],
  ['ios', 375, 667, 20],
  ['android', 390, 844, 24],
] as const)('the status bar of %s in a window of %i by %i covers %i', (os, width, height, covered) => {
  // The height given to the host is the one expected back, whatever the mocked window measures.
  Object.assign(window.kelvraHost!, { os, statusBarHeight: covered });
  vi.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: 3, fontScale: 1 });
  expect(statusBarHeight()).toBe(covered);
});
