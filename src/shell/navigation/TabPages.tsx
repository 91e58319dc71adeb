import { hidden } from '@kelvra/platform';
import { NoWayBack } from 'dovra-design/core';
import type { Navigation, NavigationAction } from 'pre_box';
import { type ReactNode, useMemo, useReducer } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenTable } from '../routeTable';
import { PageFrame } from './PageFrame';
import type { PageStack } from './PageLink';
import { reduceStack, type StackAction, type StackRoute } from './reduceStack';

interface TabPagesProps {
  /** The first tab mounts at once, the others when first selected. */
  tabs: ScreenTable;
  /** The navigation of the page that holds the tabs; it gets every route that is not a tab. */
  navigation: Navigation;
  renderBar: (selected: string, select: (tab: string) => void) => ReactNode;
}

interface Tabs {
  selected: string;
  open: StackRoute[];
}

function reduceTabs({ selected, open }: Tabs, action: StackAction): Tabs {
  if (action.type === 'SET_PARAMS') return { selected, open: reduceStack(open, action) };
  const { routeName = selected, params = {} } = action;
  const isOpen = open.some(({ name }) => name === routeName);
  const routes = isOpen ? open : [...open, { key: routeName, name: routeName }];
  return { selected: routeName, open: reduceStack(routes, { type: 'SET_PARAMS', key: routeName, params }) };
}

/** Pages side by side, of which one is seen; each of them navigates to a tab as to any other route. */
export function TabPages({ tabs, navigation, renderBar }: TabPagesProps) {
  const [first] = Object.keys(tabs);
  const [{ selected, open }, change] = useReducer(reduceTabs, {
    selected: first,
    open: [{ key: first, name: first }],
  });
  const stack = useMemo<PageStack>(
    () => ({
      dispatch(action) {
        const isOwn = action.type === 'SET_PARAMS' || Object.hasOwn(tabs, action.routeName ?? '');
        if (isOwn) change(action);
        else if (action.type === 'GO_BACK' && Object.hasOwn(tabs, action.key ?? ''))
          navigation.pop(action.count);
        else navigation.dispatch(action as NavigationAction);
      },
      isOpen: () => !navigation.isClosed?.(),
    }),
    [tabs, navigation],
  );

  return (
    <View style={styles.page}>
      <View style={styles.page}>
        {open.map((route) => (
          <View
            key={route.key}
            aria-hidden={route.name !== selected}
            style={[styles.layer, route.name !== selected && hidden]}
          >
            <NoWayBack>
              <PageFrame
                entry={tabs[route.name]}
                route={route}
                stack={stack}
                isFocused={route.name === selected}
              />
            </NoWayBack>
          </View>
        ))}
      </View>
      {renderBar(selected, (routeName) => change({ type: 'NAVIGATE', routeName }))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  layer: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
});
