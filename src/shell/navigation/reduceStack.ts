import type { NavigationAction, Params } from 'pre_box';

type Move = Omit<NavigationAction, 'routeName'> & { routeName?: string; count?: number };

export type StackAction =
  | Move
  /** Its key is that of the stack's own route. */
  | { type: 'SET_PARAMS'; key: string; params: object };

export interface StackRoute {
  /** The route's own key, made unique: two routes that replaced others within one second share theirs. */
  key: string;
  name: string;
  params?: Params;
}

let count = 0;

function newRoute({ routeName = '', params, key }: Move): StackRoute {
  count += 1;
  return {
    key: key ? `${key}#${count}` : `${routeName}-${count}`,
    name: routeName,
    params: params as Params | undefined,
  };
}

/** The key by which screens know the route. */
export const routeKey = ({ key }: { key: string }): string => key.split('#')[0];

const merge = (route: StackRoute, params?: object): StackRoute =>
  params ? { ...route, params: { ...route.params, ...params } } : route;

const returnTo = (routes: StackRoute[], index: number, params?: object): StackRoute[] => [
  ...routes.slice(0, index),
  merge(routes[index], params),
];

/** The open routes after an action, lowest first; at least one stays. */
export function reduceStack(routes: StackRoute[], action: StackAction): StackRoute[] {
  if (action.type === 'SET_PARAMS') {
    return routes.map((route) => (route.key === action.key ? merge(route, action.params) : route));
  }
  const top = routes.length - 1;
  const { routeName, params } = action;
  switch (action.type) {
    case 'NAVIGATE': {
      const open = routes.findLastIndex(({ name }) => name === routeName);
      return open < 0 ? [...routes, newRoute(action)] : returnTo(routes, open, params);
    }
    case 'PUSH':
      return [...routes, newRoute(action)];
    case 'REPLACE':
      return [...routes.slice(0, top), newRoute(action)];
    case 'RESET':
      return [newRoute(action)];
    case 'JUMP_BACK_TO': {
      const open = routes.findIndex(({ name }) => name === routeName);
      if (open >= 0) return returnTo(routes, open, params);
      // The caller wants to leave its page, though the stack lacks the one that it named.
      return routes.slice(0, Math.max(top, 1));
    }
    case 'GO_BACK': {
      const { key, count = 1 } = action;
      const from = key ? routes.findLastIndex((route) => route.key === key || routeKey(route) === key) : top;
      return from < 0 ? routes : routes.slice(0, Math.max(from + 1 - count, 1));
    }
    case 'POP_TO_TOP':
      return routes.slice(0, 1);
  }
}
