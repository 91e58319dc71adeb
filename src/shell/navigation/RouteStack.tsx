import { PageInFront, PressShield, ToastCore } from 'dovra-design/core';
import { type NavigatorContainer, NavigatorStack, type Params } from 'pre_box';
import { type ReactNode, useEffect, useLayoutEffect, useRef, useState, useSyncExternalStore } from 'react';
import { BackHandler, StyleSheet, View } from 'react-native';
import type { Visit } from '../createStore';
import type { ScreenTable } from '../routeTable';
import { OpenRoutes } from './OpenRoutes';
import { Page } from './Page';
import { useLayers } from './useLayers';

interface RouteStackProps {
  bundle: string;
  routes: ScreenTable;
  first: { routeName: string; params?: Params; preloaded?: unknown };
  screenProps?: Params;
  /** The one that the host began by opening the root. */
  visit?: Visit;
  hasSwipeBack?: boolean;
  /** Returns whether the bundle took the press of the phone's back button. */
  handleBack(container: NavigatorContainer, screenProps?: Params): boolean;
  /** Called with the names of the new and the previous top page when the top page changes. */
  onMove?(routeName: string, previous: string): void;
}

/** The host may open several roots of a bundle, and only the newest can be seen. */
function RootInFront({ stack, children }: { stack: OpenRoutes; children: ReactNode }) {
  const isInFront = useSyncExternalStore(NavigatorStack.watch, () => !NavigatorStack.isCovered(stack));
  return <PageInFront value={isInFront}>{children}</PageInFront>;
}

/** The pages of a bundle's root, one above the other. */
export function RouteStack(props: RouteStackProps) {
  const { bundle, routes, first, screenProps, hasSwipeBack = true, handleBack, onMove } = props;
  const [stack] = useState(() => new OpenRoutes(routes, first, props.visit));
  const open = useSyncExternalStore(stack.watch, stack.current);
  const { layers, moving, endMove } = useLayers(open);
  const isSettling = useSyncExternalStore(stack.watch, stack.isSettling);
  const [held, setHeld] = useState<string>();
  const [firstKey] = useState(open[0].key);
  const top = open.at(-1)!;

  useLayoutEffect(() => {
    NavigatorStack.push(bundle, stack);
    return () => NavigatorStack.pop(stack);
  }, [bundle, stack]);
  useLayoutEffect(() => {
    const press = BackHandler.addEventListener('hardwareBackPress', () => {
      const isTaken = handleBack(stack, screenProps);
      // What the closed page was still loading must not block the one below.
      if (stack.isSettling()) ToastCore.StopLoadingInFront();
      return isTaken;
    });
    return () => press.remove();
  }, [stack, handleBack, screenProps]);
  const shown = useRef(top.name);
  useEffect(() => {
    const previous = shown.current;
    shown.current = top.name;
    if (top.name !== previous) onMove?.(top.name, previous);
  }, [top.name, onMove]);

  const seen = moving || held === top.key ? 2 : 1;
  return (
    <View style={styles.stack}>
      <RootInFront stack={stack}>
        {layers.map((route, layer) => {
          const entry = routes[route.name];
          const index = open.indexOf(route);
          // The first page leaves to the host, whatever holds between the bundle's own pages.
          const mayLeave = index === 0 || (hasSwipeBack && index > 0);
          return (
            <Page
              key={route.key}
              entry={entry}
              route={route}
              stack={stack}
              index={index}
              screenProps={screenProps}
              preloaded={route.key === firstKey ? first.preloaded : undefined}
              isFocused={route === top}
              isHidden={layer < layers.length - seen}
              move={route.key !== moving ? undefined : index < 0 ? 'out' : 'in'}
              endMove={endMove}
              canSwipeBack={mayLeave && entry.navigationOptions?.gesturesEnabled !== false}
              onHold={(isHeld) => setHeld(isHeld ? route.key : undefined)}
            />
          );
        })}
      </RootInFront>
      {(moving || isSettling) && <PressShield />}
    </View>
  );
}

const styles = StyleSheet.create({ stack: { flex: 1, overflow: 'hidden' } });
