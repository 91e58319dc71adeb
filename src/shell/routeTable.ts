import type { BundleName } from '@kelvra/platform';
import type { ScreenProps } from 'pre_box';
import type { ComponentType } from 'react';
import NoRouterEmptyPage from './emptyPage/NoRouterEmptyPage';

// biome-ignore lint/suspicious/noExplicitAny: a table holds screens of every params type
type AnyScreen = ComponentType<ScreenProps<any> & { preloaded?: any }>;

export interface Preload {
  response: Promise<unknown>;
}

export interface ScreenModule {
  default: AnyScreen;
  /**
   * Sends the page's first requests before it renders; the page gets the result as its prop `preloaded`. Only a
   * bundle's first page is preloaded.
   */
  // biome-ignore lint/suspicious/noExplicitAny: each screen knows its own params
  preload?(params: any): Preload;
}

export interface RouteEntry {
  /** The route's title, as the developer's route list shows it. */
  name?: string;
  /** Loads the screen on first use. */
  screen: () => Promise<ScreenModule>;
  /**
   * The page begins a visit: it and the pages that it opens have models of their own, so those of the pages below
   * keep what they show.
   */
  beginsVisit?: boolean;
  navigationOptions?: {
    gesturesEnabled?: boolean;
    /** False for a page that holds others, whose bar stays below the keyboard. */
    risesWithKeyboard?: boolean;
  };
}

/** Route name to entry, in the order in which the developer's route list shows them. */
export type ScreenTable = Record<string, RouteEntry>;

/**
 * What a routes.ts `satisfies`. It leaves the screens' types alone, which depend on the table in turn;
 * `startBundle` checks them.
 */
export type RouteTable<Bundle extends BundleName> = {
  [Name in RouteNames[Bundle]]?: Omit<RouteEntry, 'screen'> & { screen: () => Promise<object> };
};

/** The name that opens: the given one, or another for a route that this version doesn't know. */
export const knownRoute = (
  routes: ScreenTable,
  routeName: string,
  otherwise = 'NoRouterEmptyPage',
): string => (Object.hasOwn(routes, routeName) ? routeName : otherwise);

/** Belongs to every bundle's table. */
export const unsupportedRoute = {
  NoRouterEmptyPage: {
    name: '路由栈为空的异常页面',
    screen: async () => ({ default: NoRouterEmptyPage }),
  },
};
