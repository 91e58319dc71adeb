import { uncheckedRoute } from '@kelvra/platform';
import { startHost, told } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { mount } from '@sandbox/testing/mount';
import { openScreen } from '@sandbox/testing/openScreen';
import { pendingCalls } from '@sandbox/testing/pendingCalls';
import { type Navigation, NavigatorStack, type ScreenProps } from 'pre_box';
import { expect, test, vi } from 'vitest';
import { leavePage } from '@/component/leavePage';
import { useLoad } from '@/component/load';
import type { PageScope } from '@/component/page/PageScope';
import { usePageScope } from '@/component/page/usePageScope';
import type { ScreenModule } from '../routeTable';
import { PageFrame } from './PageFrame';
import { RouteStack } from './RouteStack';
import { TabPages } from './TabPages';

const other = uncheckedRoute('Other');

let calls: ReturnType<typeof pendingCalls<string>>;
let editor: { scope: PageScope; navigation: Navigation };
const onLoaded = vi.fn();

function Editor({ navigation }: ScreenProps) {
  editor = { scope: usePageScope(), navigation };
  useLoad(() => calls.request('load'), [], { onSuccess: onLoaded });
  return null;
}

const tabs = { Editor: { screen: async () => ({ default: Editor }) } };
const Tabs = ({ navigation }: ScreenProps) => (
  <TabPages tabs={tabs} navigation={navigation} renderBar={() => null} />
);

async function openEditor(place: 'first' | 'above' | 'tab') {
  calls = pendingCalls<string>();
  onLoaded.mockClear();
  const openRoutes = await openScreen(place === 'tab' ? Tabs : Editor, { isAbove: place !== 'first' });
  await eventually(() => expect(calls.args()).toHaveLength(1));
  return { ...editor, names: () => openRoutes().map(({ routeName }) => routeName) };
}

test.for(['first', 'above', 'tab'] as const)('a page is closed before it unmounts: %s', async (place) => {
  const { scope, navigation } = await openEditor(place);
  if (place === 'first') navigation.replace(other);
  else navigation.goBack();
  expect(scope.isOpen).toBe(false);
  await calls.resolve(0, 'late');
  expect(onLoaded).not.toHaveBeenCalled();
});

const onRender = vi.fn();
function Late({ navigation }: ScreenProps) {
  onRender(navigation.state.key);
  return null;
}

test('a page that closes before its script has come never mounts', async () => {
  const script = pendingCalls<ScreenModule>();
  const entry = { screen: () => script.request() };
  const stack = { dispatch() {}, isOpen: (key: string) => key === 'open' };
  mount(
    ['closed', 'open'].map((key) => (
      <PageFrame key={key} entry={entry} route={{ key, name: 'Late' }} stack={stack} isFocused />
    )),
  );
  await eventually(() => expect(script.args()).toHaveLength(2));
  for (const call of [0, 1]) await script.resolve(call, { default: Late });
  await eventually(() => expect(onRender).toHaveBeenCalledWith('open'));
  expect(onRender).not.toHaveBeenCalledWith('closed');
});

test('a covered page closes itself, not its cover, once it is on top again', async () => {
  const { scope, navigation, names } = await openEditor('above');
  navigation.push(other);
  await eventually(() => expect(navigation.isFocused()).toBe(false));
  scope.leave(() => navigation.goBack());
  expect(names()).toEqual(['Other', 'Screen', 'Other']);
  NavigatorStack.currentNavigator()?.goBack();
  await eventually(() => expect(names()).toEqual(['Other']));
});

test('a page below a newer root closes itself once that has gone', async () => {
  await startHost();
  const { scope, navigation, names } = await openEditor('above');
  const routes = { Notice: { screen: async () => ({ default: () => null }) } };
  const newer = mount(
    <RouteStack bundle="life" routes={routes} first={{ routeName: 'Notice' }} handleBack={() => false} />,
  );
  await eventually(() => expect(names()).toEqual(['Notice']));
  scope.leave(() => leavePage(navigation));
  expect([names(), told('finish')]).toEqual([['Notice'], []]);
  newer.draw(null);
  await eventually(() => expect(names()).toEqual(['Other']));
  expect(told('finish')).toEqual([]);
});

test('a page that opened the next one writes again after the return', async () => {
  const { scope, navigation } = await openEditor('above');
  scope.leave(() => navigation.push(other));
  await eventually(() => expect(navigation.isFocused()).toBe(false));
  scope.write(() => calls.request('covered'), { once: false });
  NavigatorStack.currentNavigator()?.goBack();
  await eventually(() => expect(navigation.isFocused()).toBe(true));
  scope.write(() => calls.request('returned'), { once: false });
  expect(calls.args().flat()).toEqual(['load', 'returned']);
});
