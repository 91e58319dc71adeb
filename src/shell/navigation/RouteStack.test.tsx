import { uncheckedRoute } from '@kelvra/platform';
import { startHost, told } from '@sandbox/testing';
import { drag } from '@sandbox/testing/drag';
import { eventually } from '@sandbox/testing/eventually';
import { mount, press, wait } from '@sandbox/testing/mount';
import { pendingCalls } from '@sandbox/testing/pendingCalls';
import { Toast } from 'dovra-design';
import { OverlayHost, Press } from 'dovra-design/core';
import { NavigatorStack, type ScreenProps } from 'pre_box';
import { flushSync } from 'react-dom';
import { Text } from 'react-native';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { BackController } from '@/component/BackController';
import { type PageScope, usePageScope } from '@/component/page';
import { useBackSwiped } from '@/component/useBackSwiped';
import { backRule } from '../backRule';
import { settleTime } from './OpenRoutes';
import { RouteStack } from './RouteStack';

const screen = async () => ({ default: () => <Text style={{ width: 30 }}>page</Text> });
const routes = {
  A: { screen },
  B: { screen },
  Fixed: { screen, navigationOptions: { gesturesEnabled: false } },
};

test.for<['ios' | 'android', routeName: string, distance: number, left: number]>([
  ['ios', 'B', 250, 1],
  ['ios', 'B', 100, 2],
  ['ios', 'B', -250, 2],
  ['ios', 'Fixed', 250, 2],
  ['android', 'B', 250, 2],
])('on %s a page %s dragged from the left edge by %i leaves %i open', async ([os, name, distance, left]) => {
  await startHost({ os });
  mount(<RouteStack bundle="life" routes={routes} first={{ routeName: 'A' }} handleBack={() => false} />);
  NavigatorStack.currentNavigator()?.navigate(uncheckedRoute(name));
  const top = () => page.getByText('page').elements().at(-1)!;
  await eventually(() => expect(page.getByText('page').elements()).toHaveLength(2));
  await drag(top(), distance, 0);
  await eventually(() => expect(page.getByText('page').elements()).toHaveLength(left));
  expect(NavigatorStack.currentRoutes()).toHaveLength(left);
  await expect.element(top()).toBeVisible();
});

let swiped: (() => void) | undefined;
function Asking() {
  useBackSwiped(swiped);
  return <Text style={{ width: 30 }}>page</Text>;
}

test.for([
  ['the page below, wherever the back key leads', undefined, 1],
  ['the question of a page that asks first', vi.fn(), 2],
  ['where a page that tidies up goes', vi.fn(() => NavigatorStack.currentNavigator()?.goBack()), 1],
] as const)('the swipe back leads to %s', async ([, onSwipe, left]) => {
  await startHost({ os: 'ios' });
  swiped = onSwipe;
  const table = { ...routes, Asking: { screen: async () => ({ default: Asking }) } };
  mount(<RouteStack bundle="life" routes={table} first={{ routeName: 'A' }} handleBack={() => false} />);
  const backPressed = vi.fn();
  NavigatorStack.currentNavigator()?.navigate(uncheckedRoute('Asking'), { backPressed });
  const texts = () => page.getByText('page').elements();
  await eventually(() => expect(texts()).toHaveLength(2));
  await drag(texts()[1], 250, 0);
  await eventually(() => expect(texts()).toHaveLength(left));
  expect(backPressed).not.toHaveBeenCalled();
  if (onSwipe) expect(onSwipe).toHaveBeenCalledOnce();
  await eventually(() => expect(texts().at(-1)?.getBoundingClientRect().x).toBe(0));
});

let scope: PageScope | undefined;
function Editor() {
  scope = usePageScope();
  return <Text style={{ width: 30 }}>editor</Text>;
}

test('a page whose write covers nothing follows the finger as it follows its arrow', async () => {
  await startHost({ os: 'ios' });
  const calls = pendingCalls<string>();
  const table = { ...routes, Editor: { screen: async () => ({ default: Editor }) } };
  mount(<RouteStack bundle="life" routes={table} first={{ routeName: 'A' }} handleBack={() => false} />);
  NavigatorStack.currentNavigator()?.navigate(uncheckedRoute('Editor'));
  const editor = page.getByText('editor');
  await expect.element(editor).toBeVisible();
  scope?.write(calls.request, { once: 'save post 7', onBusy: () => {} });
  await drag(editor.element(), 250, 0);
  await eventually(() => expect(NavigatorStack.currentRoutes()).toHaveLength(1));
});

test("the swipe back from a bundle's first page closes the page of the host", async () => {
  await startHost({ os: 'ios' });
  const backPressed = vi.fn();
  // This bundle has no swipe between its own pages.
  mount(
    <RouteStack
      bundle="life"
      routes={routes}
      first={{ routeName: 'A', params: { backPressed, localFrom: 'UserHomePage' } }}
      hasSwipeBack={false}
      handleBack={backRule({})}
    />,
  );
  await eventually(() => expect(page.getByText('page').elements()).toHaveLength(1));
  const only = page.getByText('page').element();
  await drag(only, 250, 0);
  await eventually(() => expect(told('popViewController')).toHaveLength(1));
  expect(told('hideTabBar')).toEqual([[false]]);
  expect(backPressed).not.toHaveBeenCalled();
  // The host may keep the page, as one of its tabs.
  await eventually(() => expect(only.getBoundingClientRect().x).toBe(0));
});

test('a page that the back button closes takes its loading indicator along', async () => {
  await startHost();
  mount(
    <>
      <RouteStack bundle="life" routes={routes} first={{ routeName: 'A' }} handleBack={backRule({})} />
      <OverlayHost />
    </>,
  );
  NavigatorStack.currentNavigator()?.navigate(uncheckedRoute('B'));
  const indicators = () => page.getByLabelText('加载中').elements();
  Toast.loading();
  await eventually(() => expect(indicators()).toHaveLength(1));
  window.kelvraHost?.pressBack?.();
  await eventually(() => expect(indicators()).toHaveLength(0));
  expect(NavigatorStack.currentRoutes()).toHaveLength(1);
});

const navigations: ScreenProps['navigation'][] = [];
function Arrow({ navigation, screenProps }: ScreenProps) {
  navigations[Number(screenProps?.index)] = navigation;
  return <Press aria-label="返回" onPress={() => BackController.back(navigation)} style={{ height: 40 }} />;
}

/** Opens `count` pages whose back arrows lie on the same spot; `tap` hits whatever is on top there. */
async function openArrows(count: number) {
  await startHost();
  navigations.length = 0;
  const table = { Arrow: { screen: async () => ({ default: Arrow }) } };
  mount(<RouteStack bundle="life" routes={table} first={{ routeName: 'Arrow' }} handleBack={() => false} />);
  for (let open = 1; open <= count; open++) {
    await eventually(() => expect(navigations).toHaveLength(open));
    if (open < count) navigations[open - 1].push(uncheckedRoute('Arrow'));
  }
  await eventually(() => expect(page.getByTestId('press-shield').query()).toBeNull());
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  const tap = () => flushSync(() => (document.elementFromPoint(20, 20) as HTMLElement).click());
  return tap;
}

test('a double tap on the back arrow closes one page; a later tap closes the next', async () => {
  const tap = await openArrows(3);
  tap();
  wait(settleTime - 1);
  tap();
  expect(NavigatorStack.currentRoutes()).toHaveLength(2);
  wait(1);
  tap();
  expect(NavigatorStack.currentRoutes()).toHaveLength(1);
});

test.for([2, 3])('the top one of %i pages, once it has left, closes nothing more', async (count) => {
  await openArrows(count);
  const navigation = navigations[count - 1];
  navigation.goBack();
  navigation.goBack();
  navigation.pop();
  BackController.back(navigation);
  NavigatorStack.goBack(navigation);
  expect(NavigatorStack.currentRoutes()).toHaveLength(count - 1);
  expect([...told('finish'), ...told('popTracker')]).toEqual([]);
});

test('the host is asked once to close the only page, and again when it has kept it', async () => {
  await openArrows(1);
  press('返回');
  press('返回');
  BackController.backNative();
  expect(told('finish')).toHaveLength(1);
  expect(told('popString')).toHaveLength(1);
  wait(settleTime);
  press('返回');
  expect(told('finish')).toHaveLength(2);
});

test('covered pages are hidden from screen readers', async () => {
  await openArrows(3);
  const arrows = [...document.querySelectorAll('[aria-label="返回"]')];
  expect(arrows.map((arrow) => arrow.closest('[aria-hidden="true"]') !== null)).toEqual([true, true, false]);
});
