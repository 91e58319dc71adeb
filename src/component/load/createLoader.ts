import { isNone } from '@/services/request/ServiceError';
import { isSessionRefused } from '@/services/session/baseRequest';
import { type Failure, failureStatus, type LoadStatus, type Owner } from './loadState';
import { newestOnly } from './newestOnly';
import type { Preloaded } from './preloaded';

export interface LoaderState<Data> extends LoadStatus {
  data?: Data;
  /** For the spinner of a pull to refresh. */
  isRefreshing: boolean;
}

export interface LoadOptions<Data> {
  /** For what may be empty. A missing payload always counts as that, and replaces what was there before. */
  isEmpty?(data: NonNullable<Data>): boolean;
  /**
   * What a failure shows while there is no content, which always stays: by default the error view. "keepLoading"
   * shows that only while a log-in is due. A function picks the view for each error itself, and returns nothing to
   * leave the page as it is.
   */
  failure?: 'keepLoading' | ((error: unknown) => LoadStatus | undefined);
  /** False for what a form starts with: loading it again after a write would replace what is typed. */
  renews?: boolean;
  /** Both run for the newest request only, and only while the page is open. */
  onSuccess?(data: Data): void;
  onError?(error: unknown): void;
  /** The first request, if it was sent before the page mounted. */
  preloaded?: Preloaded<Data>;
}

export interface Loader<Data, Args extends unknown[] = []> {
  readonly state: LoaderState<Data>;
  /** Shows the loading view, then the result. */
  load(...args: Args): Promise<void>;
  /** `load` with the last arguments. */
  retry(): Promise<void>;
  /** Loads again behind the content, silently unless a list shows `isRefreshing`. */
  refresh(): Promise<void>;
  /** Loads again unnoticed. A failure leaves the content as it is, and resolves with false. */
  renew(): Promise<boolean>;
  /** For a press: the data, asked for again if they are missing. Rejects when that fails too. */
  need(): Promise<Data>;
  /** Why the newest request brought nothing. */
  failure(): Failure | undefined;
  /** Edits what was loaded, after a write. */
  setData(change: (data: Data) => Data): void;
  /** Forgets the data and any pending request, as after a log-out. */
  reset(): void;
}

export const initialLoad: LoaderState<never> = { status: 'loading', isRefreshing: false };

/** One load with its page state, for class screens and models. Function screens call `useLoad`. */
export function createLoader<Data, Args extends unknown[] = []>(
  request: (...args: Args) => Promise<Data>,
  options: LoadOptions<Data> & Owner<LoaderState<Data>>,
): Loader<Data, Args> {
  const requests = newestOnly();
  let early = options.preloaded?.take();
  // What arrives after this shows like any response.
  const arrived = early?.data;
  let state: LoaderState<Data> = arrived === undefined ? initialLoad : loaded(arrived);
  let lastArgs: Args | undefined;
  let pending: Promise<boolean> | undefined;
  let newestFailure: Failure | undefined;
  /** Why there are no data, although nothing has failed. */
  let none: Failure | undefined;

  const isOpen = () => options.scope?.isOpen ?? true;
  function show(next: LoaderState<Data>): void {
    state = next;
    options.onChange(next);
  }

  function loaded(data: Data): LoaderState<Data> {
    const isEmpty = data === undefined || data === null || options.isEmpty?.(data);
    return { status: isEmpty ? 'no_data' : 'success', data, isRefreshing: false };
  }

  const hasContent = () => state.status === 'success' || state.status === 'no_data';

  function failed(error: unknown): LoaderState<Data> {
    const { failure = failureStatus } = options;
    const pickView = failure === 'keepLoading' ? failureStatus : failure;
    const keepsView = hasContent() || (failure === 'keepLoading' && !isSessionRefused());
    const view = keepsView ? undefined : pickView(error);
    return { ...(view ?? state), isRefreshing: false };
  }

  /** Resolves with false for a failure. A quiet one leaves the page as it is. */
  function run(meanwhile: LoaderState<Data>, isQuiet = false): Promise<boolean> {
    const own = send(meanwhile, isQuiet).finally(() => {
      if (pending === own) pending = undefined;
    });
    pending = own;
    return own;
  }

  async function send(meanwhile: LoaderState<Data>, isQuiet: boolean): Promise<boolean> {
    if (!lastArgs || !isOpen()) return true;
    const isNewest = requests.begin();
    newestFailure = undefined;
    none = undefined;
    show(meanwhile);
    let data: Data;
    let next: LoaderState<Data>;
    try {
      const response = early?.response ?? request(...lastArgs);
      early = undefined;
      data = await response;
      next = loaded(data);
    } catch (error) {
      if (!isNewest() || !isOpen()) return true;
      if (options.isEmpty && isNone(error)) {
        none = { error };
        show({ status: 'no_data', isRefreshing: false });
        return true;
      }
      newestFailure = { error };
      if (isQuiet) {
        show({ ...state, isRefreshing: false });
        return false;
      }
      show(failed(error));
      options.onError?.(error);
      return false;
    }
    if (!isNewest() || !isOpen()) return true;
    show(next);
    options.onSuccess?.(data);
    return true;
  }

  return {
    get state() {
      return state;
    },
    async load(...args) {
      lastArgs = args;
      if (!early || arrived === undefined) {
        await run(initialLoad);
        return;
      }
      early = undefined;
      options.onSuccess?.(arrived);
    },
    async retry() {
      await run(initialLoad);
    },
    async refresh() {
      await run({ ...state, isRefreshing: true });
    },
    async renew() {
      return (hasContent() && options.renews === false) || run(state, hasContent());
    },
    async need() {
      const isMissing = () => state.data === undefined;
      while (isMissing() && pending) await pending;
      if (isMissing() && (newestFailure || none)) await run(state);
      const failure = newestFailure ?? none;
      if (isMissing() && failure) throw failure.error;
      return state.data as Data;
    },
    failure: () => newestFailure,
    setData(change) {
      if (state.data !== undefined) show({ ...loaded(change(state.data)), isRefreshing: state.isRefreshing });
    },
    reset() {
      requests.begin();
      lastArgs = undefined;
      show(initialLoad);
    },
  };
}
