import { Emitter } from '@kelvra/platform';
import type { FocusEvent, Navigation, Route } from 'pre_box';
import { routeKey, type StackAction, type StackRoute } from './reduceStack';

export interface PageStack {
  dispatch(action: StackAction): void;
  isOpen(key: string): boolean;
}

/** An open route as screens know it. */
export const toRoute = (route: StackRoute): Route => ({
  routeName: route.name,
  params: route.params,
  key: routeKey(route),
});

/** What connects one open page with its stack. */
export class PageLink {
  private events = new Emitter();
  private hasFocus = false;
  /** Screens set params during construction, when the stack can't be updated yet. */
  private waiting: StackAction[] | undefined = [];

  constructor(
    private stack: PageStack,
    private key: string,
  ) {}

  open(): void {
    const actions = this.waiting ?? [];
    this.waiting = undefined;
    for (const action of actions) this.send(action);
  }

  focus(): void {
    this.emit('willFocus', 'didFocus');
    this.hasFocus = true;
  }

  blur(): void {
    this.hasFocus = false;
    this.emit('willBlur', 'didBlur');
  }

  navigation(route: StackRoute): Navigation {
    return { state: toRoute(route), ...this.operations };
  }

  private operations: Omit<Navigation, 'state'> = {
    navigate: (routeName, ...[params]) => this.send({ type: 'NAVIGATE', routeName, params }),
    push: (routeName, ...[params]) => this.send({ type: 'PUSH', routeName, params }),
    replace: (routeName, ...[params]) => this.send({ type: 'REPLACE', routeName, params }),
    goBack: (key = this.key) => this.send({ type: 'GO_BACK', key }),
    pop: (count) => this.send({ type: 'GO_BACK', key: this.key, count }),
    popToTop: () => this.send({ type: 'POP_TO_TOP' }),
    setParams: (params) => this.send({ type: 'SET_PARAMS', key: this.key, params }),
    dispatch: (action) => this.send(action),
    addListener: (event, listener) => this.events.addListener(event, listener),
    isFocused: () => this.hasFocus,
    isClosed: () => this.isClosed(),
  };

  isClosed(): boolean {
    return !this.stack.isOpen(this.key);
  }

  private send(action: StackAction): void {
    if (this.waiting) this.waiting.push(action);
    else this.stack.dispatch(action);
  }

  private emit(...names: FocusEvent[]): void {
    for (const name of names) this.events.emit(name);
  }
}
