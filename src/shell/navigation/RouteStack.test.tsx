import { uncheckedRoute } from '@kelvra/platform';
import { startHost } from '@sandbox/testing';
import { drag } from '@sandbox/testing/drag';
import { eventually } from '@sandbox/testing/eventually';
import { mount } from '@sandbox/testing/mount';
import { NavigatorStack } from 'pre_box';
import { Text } from 'react-native';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { RouteStack } from './RouteStack';

const screen = async () => ({ default: () => <Text style={{ width: 60 }}>page</Text> });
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
