import { failureStatus, type LoadStatus, type Owner } from './loadState';
import { newestOnly } from './newestOnly';
import type { Preloaded } from './preloaded';

export interface LoaderState<Data> extends LoadStatus {
  data?: Data;
  /** For the spinner of a pull to refresh. */
  isRefreshing: boolean;
}

export interface LoadOptions<Data> {
  /** A missing payload always counts as empty. */
  isEmpty?(data: NonNullable<Data>): boolean;
  /**
   * By default a failure shows the error view, unless it was a refresh of content, which stays.
   * "showError" replaces that content too; "keepLoading" never shows the error view. A function picks
   * the view for each error itself, and returns nothing to leave the page as it is.
   */
  failure?: 'showError' | 'keepLoading' | ((error: unknown) => LoadStatus | undefined);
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
  /** Edits what was loaded, after a write. */
  setData(change: (data: Data) => Data): void;
  /** Forgets the data and any pending request, as after a log-out. */
  reset(): void;
}

const failureViews = { showError: failureStatus, keepLoading: () => undefined };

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

  const isOpen = () => options.scope?.isOpen ?? true;
  function show(next: LoaderState<Data>): void {
    state = next;
    options.onChange(next);
  }

  function loaded(data: Data): LoaderState<Data> {
    const isEmpty = data === undefined || data === null || options.isEmpty?.(data);
    return { status: isEmpty ? 'no_data' : 'success', data, isRefreshing: false };
  }

  function failed(error: unknown): LoaderState<Data> {
    const { failure = state.status === 'success' ? 'keepLoading' : 'showError' } = options;
    const pickView = typeof failure === 'function' ? failure : failureViews[failure];
    return { ...(pickView(error) ?? state), isRefreshing: false };
  }

  /** Resolves with false for a failure. A quiet one leaves the page as it is. */
  async function run(meanwhile: LoaderState<Data>, isQuiet = false): Promise<boolean> {
    if (!lastArgs || !isOpen()) return true;
    const isNewest = requests.begin();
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
      const hasContent = state.status === 'success' || state.status === 'no_data';
      return (hasContent && options.renews === false) || run(state, hasContent);
    },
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
