import { NavigationContainer, type Router, useNavigationContainerRef } from '@react-navigation/native';
import {
  createStackNavigator,
  type StackNavigationOptions,
  type StackNavigationProp,
} from '@react-navigation/stack';
import { type NavigatorContainer, NavigatorStack, type Params } from 'pre_box';
import { useEffect, useLayoutEffect, useMemo, useRef } from 'react';
import { BackHandler } from 'react-native';
import { knownRoute, type RouteTable } from '../routeTable';
import { Page, StackContext } from './Page';
import { reduceStack, routeKey, type SealedParams, type StackAction, seal, unseal } from './reduceStack';

type StackParams = Record<string, SealedParams>;
type StackState = ReturnType<StackNavigationProp<StackParams>['getState']>;

const Stack = createStackNavigator<StackParams>();

const transition = { animation: 'timing', config: { duration: 100 } } as const;
const screenOptions: StackNavigationOptions = {
  headerShown: false,
  animation: 'slide_from_right',
  transitionSpec: { open: transition, close: transition },
  cardStyle: { flex: 1, backgroundColor: '#FFFFFF' },
};

/** Puts our own moves in front of the library's router, which does the rest (the swipe back). */
function stackRouter(table: RouteTable) {
  const move = (state: StackState, action: StackAction): StackState => {
    const opens = 'routeName' in action && action.type !== 'JUMP_BACK_TO';
    const known = opens ? { ...action, routeName: knownRoute(table, String(action.routeName)) } : action;
    const routes = reduceStack(state.routes, known);
    if (routes === state.routes) return state;
    return { ...state, routes: routes as StackState['routes'], index: routes.length - 1 };
  };
  return <Action extends { type: string; payload?: object }>(original: Router<StackState, Action>) => ({
    getStateForAction: ((state, action, options) =>
      action.type === 'MOVE'
        ? move(state, action.payload as StackAction)
        : original.getStateForAction(state, action, options)) as typeof original.getStateForAction,
  });
}

export interface RouteStackProps {
  bundle: string;
  routes: RouteTable;
  first: { routeName: string; params?: Params };
  screenProps?: Params;
  hasSwipeBack?: boolean;
  /** Answers whether the bundle took the press of the phone's back key. */
  handleBack(container: NavigatorContainer): boolean;
  /** Hears the name of the page on top, and that of the one before, when another page has come on top. */
  onMove?(routeName: string, previous: string): void;
}

export function RouteStack({
  bundle,
  routes,
  first,
  screenProps,
  hasSwipeBack = true,
  handleBack,
  onMove,
}: RouteStackProps) {
  const stack = useNavigationContainerRef<StackParams>();
  const container = useMemo<NavigatorContainer>(() => {
    const send = (action: StackAction) => stack.dispatch({ type: 'MOVE', payload: action });
    return {
      get nav() {
        const state = stack.isReady() ? (stack.getRootState() as StackState) : undefined;
        return (
          state && {
            index: state.index,
            routes: state.routes.map((route) => ({
              routeName: route.name,
              params: unseal(route.params),
              key: routeKey(route),
            })),
          }
        );
      },
      dispatch: send,
      navigate: (routeName, params) => send({ type: 'NAVIGATE', routeName, params }),
      goBack: (key) => send({ type: 'GO_BACK', key }),
    };
  }, [stack]);

  useLayoutEffect(() => {
    NavigatorStack.push(bundle, container);
    return () => NavigatorStack.pop(container);
  }, [bundle, container]);

  const top = useRef(first.routeName);
  useEffect(() => {
    const press = BackHandler.addEventListener('hardwareBackPress', () => handleBack(container));
    return () => press.remove();
  }, [container, handleBack]);

  const shared = useMemo(() => ({ routes, screenProps }), [routes, screenProps]);
  const router = useMemo(() => stackRouter(routes), [routes]);
  return (
    <StackContext value={shared}>
      <NavigationContainer
        ref={stack}
        initialState={{ routes: [{ name: first.routeName, params: seal(first.params) }] }}
        documentTitle={{ enabled: false }}
        onStateChange={() => {
          const previous = top.current;
          top.current = stack.getCurrentRoute()?.name ?? previous;
          if (top.current !== previous) onMove?.(top.current, previous);
        }}
      >
        <Stack.Navigator screenOptions={screenOptions} UNSTABLE_router={router}>
          {Object.entries(routes).map(([name, { navigationOptions }]) => (
            <Stack.Screen
              key={name}
              name={name}
              component={Page}
              options={
                hasSwipeBack && navigationOptions?.gesturesEnabled !== false
                  ? undefined
                  : { gestureEnabled: false }
              }
            />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </StackContext>
  );
}
