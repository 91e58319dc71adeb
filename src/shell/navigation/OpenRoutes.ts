import { Emitter } from '@kelvra/platform';
import { ToastCore } from 'dovra-design/core';
import type { NavigatorContainer } from 'pre_box';
import { Keyboard } from 'react-native';
import { noteAct, noteReturn } from '@/services/session/logInTurn';
import type { Visit } from '../createStore';
import { knownRoute, type ScreenTable } from '../routeTable';
import { toRoute } from './PageLink';
import { reduceStack, type StackAction, type StackRoute } from './reduceStack';
import { isLoaded } from './useScreen';

/** Milliseconds after going back in which a press is taken for the second half of a double tap. */
export const settleTime = 350;

/** The open routes of a bundle's root, lowest first. Code outside of screens navigates through this. */
export class OpenRoutes implements NavigatorContainer {
  private changes = new Emitter();
  private routes: StackRoute[];
  /** By the key of the route that began it. */
  private readonly visits = new Map<string, Visit>();
  private settling?: ReturnType<typeof setTimeout>;
  private isLeaving = false;

  constructor(
    private table: ScreenTable,
    first: { routeName: string; params?: object },
    private readonly visit?: Visit,
  ) {
    this.routes = reduceStack([], { type: 'PUSH', ...first });
  }

  get nav() {
    return { routes: this.routes.map(toRoute), index: this.routes.length - 1 };
  }

  get isLoading() {
    return !isLoaded(this.table[this.routes.at(-1)!.name]);
  }

  current = (): StackRoute[] => this.routes;

  /** The models of an open page, unless they are those of the whole stack. */
  storeOf(key: string): object | undefined {
    const upTo = this.routes.slice(0, this.routes.findIndex((route) => route.key === key) + 1);
    return upTo.map((route) => this.visits.get(route.key)).findLast(Boolean)?.store;
  }

  isOpen = (key: string): boolean => this.routes.some((route) => route.key === key);

  /** A page has just closed, and the back arrow of the one below lies under the finger. */
  isSettling = (): boolean => this.settling !== undefined;

  watch = (listener: () => void): (() => void) => {
    const subscription = this.changes.addListener('change', listener);
    return () => subscription.remove();
  };

  dispatch = (action: StackAction): void => {
    const opens = 'routeName' in action && action.type !== 'JUMP_BACK_TO';
    const known = opens ? { ...action, routeName: knownRoute(this.table, String(action.routeName)) } : action;
    const routes = reduceStack(this.routes, known);
    if (routes === this.routes) return;
    const isReturn = routes.length < this.routes.length;
    if (routes.at(-1)?.key !== this.routes.at(-1)?.key) {
      Keyboard.dismiss();
      // It is the page that loads, not the one that is now in front.
      ToastCore.StopLoading();
      if (isReturn) noteReturn();
      else noteAct();
    }
    if (isReturn) this.settle();
    this.routes = routes;
    this.updateVisits();
    this.changes.emit('change');
  };

  navigate = (routeName: string, params?: object): void =>
    this.dispatch({ type: 'NAVIGATE', routeName, params });

  goBack = (key?: string | null): void => this.dispatch({ type: 'GO_BACK', key });

  beginLeaving = (): boolean => {
    if (this.isLeaving) return false;
    this.isLeaving = true;
    this.settle();
    this.changes.emit('change');
    return true;
  };

  /** At once, because the page that is now on top writes into its models before the closed one has slid out. */
  private updateVisits(): void {
    for (const [key, visit] of this.visits) {
      if (this.isOpen(key)) continue;
      visit.close();
      this.visits.delete(key);
    }
    for (const { key, name } of this.routes.slice(1)) {
      if (!this.visit || !this.table[name].beginsVisit || this.visits.has(key)) continue;
      this.visits.set(key, this.visit.openAbove());
    }
  }

  /** Ends by itself, since the host may keep the root: it does when the root is one of its tabs. */
  private settle(): void {
    clearTimeout(this.settling);
    this.settling = setTimeout(() => {
      this.settling = undefined;
      this.isLeaving = false;
      this.changes.emit('change');
    }, settleTime);
  }
}
