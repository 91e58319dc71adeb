import { Toast } from 'dovra-design';
import { type Navigation, type NavigatorContainer, NavigatorStack, type Route } from 'pre_box';
import { failText } from '@/services/request/failText';

type ScopeNavigation = Pick<Navigation, 'addListener' | 'isClosed'> & {
  state: Pick<Route, 'key' | 'routeName'>;
};

/** Awaits one request of a chain. If the page has gone meanwhile, it throws and so ends the chain. */
export type Step = <Value>(pending: Promise<Value>) => Promise<Value>;

interface WriteOptions<Result> {
  /** Runs only while the page is open. What must happen in any case (a bus message) belongs in the task. */
  onSuccess?(result: Result): void;
  /** Runs only while the page is open. The default shows the failure as a toast. */
  onError?(error: unknown): void;
  /** Gets true at the start, and false once: when the write ends or the page unmounts. */
  onBusy?(isBusy: boolean): void;
  /** Writes with different keys may overlap, such as the likes of two rows. */
  key?: string | number;
}

/** An `onBusy` that covers the screen with the loading toast. */
export const loadingToast = (isBusy: boolean): void => void (isBusy ? Toast.loading() : Toast.stop());

/** Milliseconds after which a page that is still on top has evidently not left. */
const exitTime = 1000;

const showFailure = (error: unknown) => Toast.info(failText(error));

/**
 * The lifetime of a page: one write at a time, one way out, and nothing after the page has gone.
 * Class screens have it as `this.scope`, function screens call `usePageScope`, and action classes use their
 * page's. A model makes its own with `new PageScope()`, which stays open.
 */
export class PageScope {
  private isMounted = true;
  private hasLeft = false;
  private pendingExit?: { cancel(): void };
  private cancelRecovery?: () => void;
  private navigation?: ScopeNavigation;
  private ownStack?: NavigatorContainer;
  private readonly writes = new Map<string, () => void>();
  private readonly timers = new Set<ReturnType<typeof setTimeout>>();

  /** Ties the scope to a mounted page, and returns the cleanup for its unmount. */
  attach(navigation?: ScopeNavigation): () => void {
    this.isMounted = true;
    this.navigation = navigation;
    // A page that left by opening the next one works again when the user returns to it.
    const focus = navigation?.addListener('didFocus', () => {
      this.hasLeft = false;
    });
    return () => {
      this.isMounted = false;
      focus?.remove();
      this.cancelExit();
      this.timers.forEach(clearTimeout);
      for (const end of [...this.writes.values()]) end();
    };
  }

  /** False as soon as the route has left the stack, though the page stays mounted while it slides out. */
  get isOpen(): boolean {
    return this.isMounted && !this.navigation?.isClosed?.();
  }

  isWriting(key: string | number = ''): boolean {
    return this.writes.has(String(key));
  }

  /**
   * Runs the task unless one is in flight or the page is leaving. Never rejects for a failed task.
   *
   *     scope.write(() => ask(saveGroup, group), { onBusy: loadingToast, onSuccess: () => scope.leave(back) });
   */
  async write<Result>(
    task: (step: Step) => Promise<Result>,
    { onSuccess, onError = showFailure, onBusy, key = '' }: WriteOptions<Result> = {},
  ): Promise<void> {
    if (!this.isActive || this.pendingExit || this.isWriting(key)) return;
    const end = () => {
      if (this.writes.get(String(key)) !== end) return;
      this.writes.delete(String(key));
      onBusy?.(false);
    };
    this.writes.set(String(key), end);
    onBusy?.(true);
    let result: Result;
    try {
      result = await task(this.step);
    } catch (error) {
      end();
      if (this.isActive) onError(error);
      return;
    }
    end();
    if (this.isActive) onSuccess?.(result);
  }

  /** A `setTimeout` that ends with the page. Returns its cancel function. */
  after(ms: number, callback: () => void): () => void {
    const timer = setTimeout(() => {
      this.timers.delete(timer);
      if (this.isOpen) callback();
    }, ms);
    this.timers.add(timer);
    return () => {
      this.timers.delete(timer);
      clearTimeout(timer);
    };
  }

  /**
   * Runs `exit`, which closes the page or opens the next one, once. A covered page waits until
   * it is on top again. Leaving at once overtakes a delayed exit, so the back arrow may use this too.
   */
  leave(exit: () => void, delay = 0): void {
    if (!this.isActive || (delay && this.pendingExit)) return;
    this.cancelExit();
    const now = () => {
      this.cancelExit();
      this.leave(exit);
    };
    if (delay) {
      this.pendingExit = { cancel: this.after(delay, now) };
    } else if (this.isCovered) {
      const focus = this.navigation?.addListener('didFocus', now);
      this.pendingExit = { cancel: () => focus?.remove() };
    } else {
      this.hasLeft = true;
      // No focus event follows when the exit opens another bundle, or the host keeps the root as a tab.
      this.cancelRecovery?.();
      this.cancelRecovery = this.after(exitTime, () => {
        this.hasLeft &&= this.isCovered;
      });
      exit();
    }
  }

  private get isActive(): boolean {
    return this.isOpen && !this.hasLeft;
  }

  private get isCovered(): boolean {
    const top = this.findStack()?.nav?.routes.at(-1);
    return top !== undefined && !this.isOwnRoute(top);
  }

  /** A tab has none, and a bundle's first page may mount before its stack is listed. */
  private findStack(): NavigatorContainer | undefined {
    this.ownStack ??= NavigatorStack.decorationStack.findLast(({ nav }) => nav?.routes.some(this.isOwnRoute));
    return this.ownStack;
  }

  private isOwnRoute = ({ key, routeName }: Route): boolean =>
    key === this.navigation?.state.key && routeName === this.navigation.state.routeName;

  private step: Step = async (pending) => {
    const value = await pending;
    if (!this.isActive) throw new Error('The page has gone');
    return value;
  };

  private cancelExit(): void {
    this.pendingExit?.cancel();
    this.pendingExit = undefined;
  }
}
