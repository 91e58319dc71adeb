import type { OpenRoute, RouteTarget } from '@kelvra/platform';

/** A route's params: one plain object. What comes from a route URL is text. */
export type Params = Record<string, unknown>;

export interface Route<P = Params> {
  routeName: string;
  params?: P;
  key: string;
}

export type FocusEvent = 'willFocus' | 'didFocus' | 'willBlur' | 'didBlur';

/**
 * A navigation action. "REPLACE" puts a route in place of the top one, under the action's key. "JUMP_BACK_TO"
 * returns to the lowest route of that name and merges the params into its own. "RESET" leaves the one route. The
 * others do what the operations of `Navigation` do.
 */
export interface NavigationAction {
  type: 'NAVIGATE' | 'PUSH' | 'REPLACE' | 'JUMP_BACK_TO' | 'RESET' | 'GO_BACK' | 'POP_TO_TOP';
  routeName?: RouteTarget;
  params?: object;
  key?: string | null;
}

/** What a screen gets as `navigation`. A new object comes with each change of the route's params. */
export interface Navigation<P = Params> {
  readonly state: Route<P>;
  /** Returns to the route if it is in the stack (merging these params into its own), else opens it. */
  navigate: OpenRoute;
  /** Always opens a new page. */
  push: OpenRoute;
  replace: OpenRoute;
  /** With a key: that route and all above it leave. Without: this page's own. With null: the top one. */
  goBack(key?: string | null): void;
  pop(count?: number): void;
  popToTop(): void;
  /** Merges these into the route's params. */
  setParams(params: Partial<P> & object): void;
  dispatch(action: NavigationAction): void;
  addListener(event: FocusEvent, listener: () => void): { remove(): void };
  /** Whether the page is on top and its `didFocus` has fired. */
  isFocused(): boolean;
  /** The page has left its stack, though it may still be sliding out. */
  isClosed?(): boolean;
}

/** The props of every screen: its navigation, and what the bundle's root hands to all screens. */
export interface ScreenProps<P = Params> {
  navigation: Navigation<P>;
  screenProps?: Params;
}

/** The stack of a bundle's root, for code outside of screens. */
export interface NavigatorContainer extends Pick<Navigation, 'navigate' | 'dispatch' | 'goBack'> {
  /** The open routes, lowest first, and the place of the one on top. Absent before the first is open. */
  readonly nav?: { routes: Route[]; index: number };
  /** The page on top has no screen yet. */
  readonly isLoading?: boolean;
  /** Announces that the host is about to close the root. False when it has just been asked to. */
  beginLeaving?(): boolean;
}
