/** A route's params: one plain object. What comes from a route URL is text. */
export type Params = Record<string, unknown>;

export interface Route<P = Params> {
  routeName: string;
  params?: P;
  key: string;
}

export type FocusEvent = 'willFocus' | 'didFocus' | 'willBlur' | 'didBlur';

export interface NavigationAction {
  type: string;
  routeName?: string;
  params?: object;
  key?: string;
}

/** What a screen gets as `navigation`. */
export interface Navigation<P = Params> {
  readonly state: Route<P>;
  /** Returns to the route when it is open below (its params get these laid over them), else opens it. */
  navigate(routeName: string, params?: object): void;
  /** Always opens a new page. */
  push(routeName: string, params?: object): void;
  replace(routeName: string, params?: object): void;
  /** With a key: that route and all above it leave. Without: one step back. */
  goBack(key?: string | null): void;
  pop(count?: number): void;
  popToTop(): void;
  /** Lays these over the route's params. */
  setParams(params: Partial<P> & object): void;
  dispatch(action: NavigationAction): void;
  addListener(event: FocusEvent, listener: () => void): { remove(): void };
}

/** The props of every screen: its navigation, and what the bundle's root hands to all screens. */
export interface ScreenProps<P = Params> {
  navigation: Navigation<P>;
  screenProps?: Params;
}
