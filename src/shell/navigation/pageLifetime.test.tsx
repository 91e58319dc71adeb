import { uncheckedRoute } from '@kelvra/platform';
import { eventually } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import { pendingCalls } from '@sandbox/testing/pendingCalls';
import { type Navigation, NavigatorStack, type ScreenProps } from 'pre_box';
import { expect, test, vi } from 'vitest';
import { useLoad } from '@/component/load';
import type { PageScope } from '@/component/page/PageScope';
import { usePageScope } from '@/component/page/usePageScope';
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

test('a covered page closes itself, not its cover, once it is on top again', async () => {
  const { scope, navigation, names } = await openEditor('above');
  navigation.push(other);
  await eventually(() => expect(navigation.isFocused()).toBe(false));
  scope.leave(() => navigation.goBack());
  expect(names()).toEqual(['Other', 'Screen', 'Other']);
  NavigatorStack.currentNavigator()?.goBack();
  await eventually(() => expect(names()).toEqual(['Other']));
});

test('a page that opened the next one writes again after the return', async () => {
  const { scope, navigation } = await openEditor('above');
  scope.leave(() => navigation.push(other));
  await eventually(() => expect(navigation.isFocused()).toBe(false));
  scope.write(() => calls.request('covered'));
  NavigatorStack.currentNavigator()?.goBack();
  await eventually(() => expect(navigation.isFocused()).toBe(true));
  scope.write(() => calls.request('returned'));
  expect(calls.args().flat()).toEqual(['load', 'returned']);
});
