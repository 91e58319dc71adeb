import { uncheckedRoute } from '@kelvra/platform';
import { eventually } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import type { ScreenProps } from 'pre_box';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import type { ScreenTable } from '../routeTable';
import { TabPages } from './TabPages';

let events: string[];
let navigate: ScreenProps['navigation']['navigate'];

function Tab({ navigation }: ScreenProps) {
  const { state, setParams, addListener } = navigation;
  const name = state.routeName;
  useEffect(() => {
    events.push(`new ${name}`);
    setParams({ made: 1 });
    addListener('didFocus', () => events.push(`focus ${name}`));
    addListener('didBlur', () => events.push(`blur ${name}`));
  }, [name, setParams, addListener]);
  navigate = navigation.navigate;
  return <Text>{`${name} ${JSON.stringify(state.params)}`}</Text>;
}

const screen = async () => ({ default: Tab });
const tabs: ScreenTable = { A: { screen }, B: { screen }, C: { screen } };

const Tabs = ({ navigation }: ScreenProps) => (
  <TabPages tabs={tabs} navigation={navigation} renderBar={(selected) => <Text>{`on ${selected}`}</Text>} />
);

test('a tab mounts when first selected, stays mounted, and gets focus events', async () => {
  events = [];
  const openRoutes = await openScreen(Tabs);
  const shows = (text: string) => expect.element(page.getByText(text)).toBeVisible();
  await shows('A {"made":1}');
  expect(events).toEqual(['new A', 'focus A']);

  navigate(uncheckedRoute('B'), { id: 7 });
  await shows('B {"id":7,"made":1}');
  await shows('on B');
  await expect.element(page.getByText('A {"made":1}')).not.toBeVisible();
  navigate(uncheckedRoute('A'));
  await eventually(() => expect(events.at(-1)).toBe('focus A'));
  expect(events).toEqual(['new A', 'focus A', 'blur A', 'new B', 'focus B', 'blur B', 'focus A']);

  navigate(uncheckedRoute('Other'));
  await eventually(() => expect(openRoutes().map(({ routeName }) => routeName)).toEqual(['Screen', 'Other']));
});
