import { events } from '@kelvra/platform';
import { Toast } from 'dovra-design';
import { type Navigation, type NavigatorContainer, NavigatorStack, type Route } from 'pre_box';
import { failText } from '@/services/request/failText';
import { isUnanswered } from '@/services/request/isUnanswered';
import { ServiceError } from '@/services/request/ServiceError';
import { isRefusalUnannounced } from '@/services/request/send';
import { isSessionRefused } from '@/services/session/baseRequest';
import { ofPerson } from '@/services/session/ofPerson';
import { type Find, outcomeOf, type Step, unknownOutcome } from './outcomeOf';
import { type PagePart, pagePart } from './pagePart';

export type { Step };

type ScopeNavigation = Pick<Navigation, 'addListener' | 'isClosed'> & {
  state: Pick<Route, 'key' | 'routeName'>;
};

interface RunOptions<Result> {
  /** Runs only while the page is open. */
  onSuccess?(result: Result): void;
  /** Runs only while the page is open. The default shows the failure as a toast. */
  onError?(error: unknown): void;
  /**
   * Gets true at the start, and false once: when the task ends, the page unmounts or `coverTime` is over. The page
   * covers itself meanwhile.
   */
  onBusy?(isBusy: boolean): void;
  /** Tasks with different keys may overlap, such as the likes of two rows. */
  key?: string | number;
}

export interface WriteOptions<Result> extends RunOptions<Result> {
  /**
   * What must not be done twice, as in `cancel order ${orderId}`: until its outcome is known, no page of the bundle
   * begins it again. False if doing it twice does no harm: then no response counts as a failure.
   */
  once: `${string} ${string}` | false;
  /** A toast that is true wherever the person is by then. */
  done?: string;
  /** Runs once the service has done it, wherever the person is: for messages to other bundles. */
  onDone?(result: Result): void;
  /**
   * Asks the service about a write that got no response. Needed where no list of an open page would show its result.
   */
  find?: Find<Result>;
}

/** Milliseconds after which a page that is still on top has evidently not left. */
const exitTime = 1000;

/** Milliseconds for which a task may cover its page and hold the back key. */
export const coverTime = 20_000;

/** Milliseconds in which a second press is still part of the first. */
const doublePressTime = 1000;

/** Milliseconds in which a tap may itself load what a page is missing. */
export const tapTime = 300;

/** Milliseconds after which a write without any response is given up. From then on the service's record counts. */
export const writeLimit = 60_000;

const texts = { slow: '正在处理，请稍候', unknown: unknownOutcome };

const showFailure = (error: unknown) => Toast.info(failText(error));

/** Whether the service itself said no. Without a session it says so to everything. */
const isRefusal = (error: unknown): boolean =>
  error instanceof ServiceError && !isUnanswered(error) && !isSessionRefused();

interface Running {
  start: number;
  end(): void;
  /** Frees the page, but not the task's button: pressed again, that shows the note. */
  uncover(note: string): void;
  isCovering: boolean;
  note?: string;
}

/** The scopes of all mounted pages. */
const mounted = new Set<PageScope>();

/** What failed in front when a session was missing: until there is another, only a press asks for it again. */
const refused = new WeakSet<PagePart>();
events.addListener('logInDue', () => {
  for (const part of [...mounted].flatMap((scope) => scope.findFailed())) {
    const { error } = part.failure() as { error?: unknown };
    // What has only lacked the network comes with it.
    if (!isUnanswered(error)) refused.add(part);
  }
});

/** What no page may do again, as its outcome isn't known yet. */
const unsettled = ofPerson(() => new Map<string | false, Running>());

/**
 * Loads again what the open pages show, after a write has changed the service's data. Resolves with whether
 * everything in front has arrived; a covered page loads when it is next in front.
 */
export async function refreshPages(): Promise<boolean> {
  const results = await Promise.all([...mounted].map((scope) => scope.refresh()));
  return !results.includes(false);
}

const runAll = (tasks: (() => void)[]) => {
  for (const task of tasks) task();
};

/**
 * Loads what the pages in front are missing since a request failed, and returns whether there is any. A tap may do so
 * itself, so it gets a `delay`.
 */
export function recoverPages(delay = 0): boolean {
  const missing = [...mounted].flatMap((scope) => scope.findMissing());
  if (missing.length) setTimeout(() => runAll(missing), delay);
  return missing.length > 0;
}

/**
 * The lifetime of a page: one task at a time, one way out, and nothing after the page has gone. Only what a write
 * has done outlives its page.
 * Class screens have it as `this.scope`, function screens call `usePageScope`, and action classes use their
 * page's. A model makes its own with `new PageScope()`, which stays open.
 */
export class PageScope {
  private isMounted = true;
  private hasLeft = false;
  private isStale = false;
  private wasCovered = false;
  /** With `resume` it waits until the page is in front. */
  private pendingExit?: { cancel?(): void; resume?(): void };
  private cancelRecovery?: () => void;
  private navigation?: ScopeNavigation;
  private ownStack?: NavigatorContainer;
  private readonly running = new Map<string, Running>();
  private readonly timers = new Set<ReturnType<typeof setTimeout>>();
  private readonly parts = new Set<PagePart>();

  /** Ties the scope to a mounted page, and returns the cleanup for its unmount. */
  attach(navigation?: ScopeNavigation): () => void {
    this.isMounted = true;
    this.navigation = navigation;
    mounted.add(this);
    const unwatch = NavigatorStack.watch(this.look);
    const blur = navigation?.addListener('didBlur', () => {
      this.wasCovered = true;
    });
    const focus = navigation?.addListener('didFocus', this.look);
    return () => {
      this.isMounted = false;
      mounted.delete(this);
      unwatch();
      blur?.remove();
      focus?.remove();
      this.cancelExit();
      this.timers.forEach(clearTimeout);
      for (const { end } of [...this.running.values()]) end();
    };
  }

  /** False as soon as the route has left the stack, though the page stays mounted while it slides out. */
  get isOpen(): boolean {
    return this.isMounted && !this.navigation?.isClosed?.();
  }

  /** Whether the person sees the page: no other page of the bundle is above it, in its own root or in a newer one. */
  get isInFront(): boolean {
    const stack = this.findStack();
    const top = stack?.nav?.routes.at(-1);
    const isOnTop = !stack || (stack === NavigatorStack.currentNavigator() && (!top || this.isOwnRoute(top)));
    return this.isOpen && isOnTop;
  }

  isWriting(key: string | number = ''): boolean {
    return this.running.has(String(key));
  }

  /** Whether a task covers the page, which then can't be left. */
  get isHeld(): boolean {
    return [...this.running.values()].some(({ isCovering }) => isCovering);
  }

  /**
   * Runs what a press asks for, unless that is under way or the page is leaving. Never rejects for a failed task.
   * `step` awaits one request of a chain; if the page has gone meanwhile, it throws and so ends the chain. A task
   * that changes something in the service takes `write`.
   */
  async run<Result>(
    task: (step: Step) => Promise<Result>,
    { onSuccess, onError = showFailure, onBusy, key = '' }: RunOptions<Result> = {},
  ): Promise<void> {
    const running = this.begin(String(key), onBusy);
    if (!running) return;
    const step: Step = async (pending) => {
      const value = await pending;
      if (!this.isActive) throw new Error('The page has gone');
      return value;
    };
    let result: Result;
    try {
      result = await task(step);
    } catch (error) {
      running.end();
      if (this.isActive) onError(error);
      return;
    }
    running.end();
    if (this.isActive) onSuccess?.(result);
  }

  /**
   * As `run`, for a task that changes something in the service. It goes on when its page closes, the person learns
   * its outcome wherever they are, and then the open pages load again. What is still under way doesn't begin again,
   * and says so: what the page shows in advance stands in `task`. `step` awaits what must come before the write
   * itself, such as an upload.
   *
   *     scope.write(() => ask(cancelOrder, { orderId }), { once: `cancel order ${orderId}`, onBusy: loadingToast });
   */
  async write<Result>(
    task: (step: Step) => Promise<Result>,
    { onSuccess, onError = showFailure, onBusy, done, onDone, find, once, key = '' }: WriteOptions<Result>,
  ): Promise<void> {
    const running = this.begin(String(key), onBusy, once);
    if (!running) return;
    const isUnsettled = () => unsettled.current.get(once) === running;
    const settle = () => void (isUnsettled() && unsettled.current.delete(once));
    if (once) unsettled.current.set(once, running);
    const limit = setTimeout(settle, writeLimit);
    const outcome = await outcomeOf(task, {
      isRepeatable: !once,
      find,
      refresh: refreshPages,
      isWaitedFor: () => this.isOpen || isUnsettled(),
      onUnknown() {
        Toast.info(texts.unknown);
        running.uncover(texts.unknown);
      },
    });
    running.end();
    clearTimeout(limit);
    settle();
    if (outcome.status === 'refused') {
      if (this.isActive) onError(outcome.error);
      else if (onBusy || once) showFailure(outcome.error);
    } else if (outcome.status === 'done') {
      if (done) Toast.info(done);
      onDone?.(outcome.result);
      if (this.isActive) onSuccess?.(outcome.result);
    }
    // The service refuses what others have done meanwhile, or have made impossible.
    if (outcome.status !== 'refused' || outcome.isHalfDone || isRefusal(outcome.error)) void refreshPages();
  }

  /**
   * Calls `reload` after each write of the bundle: at once, or when the page is next in front. When it resolves with
   * false, it has failed: then the person's next tap or return calls it too. Returns the cleanup. `useLoad` and
   * `usePagedList` do this by themselves.
   */
  keepFresh(reload: () => Promise<unknown>, failure?: PagePart['failure']): () => void {
    return this.keep(failure ? { load: reload, failure } : pagePart(reload));
  }

  /** As `keepFresh`, and calls `request` now. For what a page shows beside its first request. */
  load(request: () => Promise<unknown>): () => void {
    const part = pagePart(request);
    void part.load();
    return this.keep(part);
  }

  /** Loads the part again when its newest request has failed, but not after each write. Returns the cleanup. */
  keepWhole({ load, failure }: PagePart): () => void {
    return this.keep({ load: async () => !failure() || load(), failure });
  }

  /** For `recoverPages`: what loads each part that is missing, unless something else does so first. */
  findMissing(): (() => void)[] {
    const isRefused = (part: PagePart) => isSessionRefused() && (isRefusalUnannounced() || refused.has(part));
    const missing = this.findFailed().filter((part) => !isRefused(part));
    return missing.map((part) => {
      const failure = part.failure();
      return () => {
        if (this.isInFront && part.failure() === failure) void part.load();
      };
    });
  }

  /** Nothing while another page covers this one. */
  findFailed(): PagePart[] {
    return this.isInFront ? [...this.parts].filter((part) => part.failure()) : [];
  }

  /** For `refreshPages`. Resolves with false when something could not be loaded. */
  async refresh(): Promise<boolean> {
    if (!this.parts.size || !this.isOpen) return true;
    this.isStale = !this.isInFront;
    if (this.isStale) return true;
    const results = await Promise.all([...this.parts].map((part) => part.load()));
    return !results.includes(false);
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
   * Runs `exit`, which closes the page or opens the next one, once. A covered page waits until it is in front again,
   * as the host closes the newest root. Leaving at once overtakes a delayed exit, so the back arrow may use this too.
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
    } else if (!this.isInFront) {
      this.pendingExit = { resume: now };
    } else {
      this.hasLeft = true;
      // No focus event follows when the exit opens another bundle, or the host keeps the root as a tab.
      this.cancelRecovery?.();
      this.cancelRecovery = this.after(exitTime, this.look);
      exit();
    }
  }

  private keep(part: PagePart): () => void {
    this.parts.add(part);
    return () => void this.parts.delete(part);
  }

  /** Does what has waited until the person sees the page. */
  private readonly look = (): void => {
    if (!this.isInFront) {
      this.wasCovered = true;
      return;
    }
    // A page that left by opening the next one works again when the user returns to it.
    this.hasLeft = false;
    this.pendingExit?.resume?.();
    if (!this.isActive) return;
    if (this.isStale) void this.refresh();
    else if (this.wasCovered) recoverPages(tapTime);
    this.wasCovered = false;
  };

  private begin(
    key: string,
    onBusy?: (isBusy: boolean) => void,
    once: string | false = false,
  ): Running | undefined {
    if (!this.isActive || this.pendingExit) return undefined;
    const pending = this.running.get(key) ?? unsettled.current.get(once);
    if (pending) {
      const isNoted = once && Date.now() - pending.start >= doublePressTime;
      const note = pending.note ?? (isNoted && texts.slow);
      if (note) Toast.info(note);
      return undefined;
    }
    const uncover = () => {
      clearTimeout(limit);
      if (running.isCovering) onBusy?.(false);
      running.isCovering = false;
    };
    const running: Running = {
      start: Date.now(),
      isCovering: Boolean(onBusy),
      uncover(note) {
        running.note = note;
        uncover();
      },
      end: () => {
        if (this.running.get(key) === running) this.running.delete(key);
        uncover();
      },
    };
    const limit = setTimeout(() => running.uncover(texts.slow), coverTime);
    this.running.set(key, running);
    onBusy?.(true);
    return running;
  }

  private get isActive(): boolean {
    return this.isOpen && !this.hasLeft;
  }

  /** A tab has none, and a bundle's first page may mount before its stack is listed. */
  private findStack(): NavigatorContainer | undefined {
    this.ownStack ??= NavigatorStack.decorationStack.findLast(({ nav }) => nav?.routes.some(this.isOwnRoute));
    return this.ownStack;
  }

  private readonly isOwnRoute = ({ key, routeName }: Route): boolean =>
    key === this.navigation?.state.key && routeName === this.navigation.state.routeName;

  private cancelExit(): void {
    this.pendingExit?.cancel?.();
    this.pendingExit = undefined;
  }
}
