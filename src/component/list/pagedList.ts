import { warn } from 'pre_box';
import { orNone } from '@/services/request/ServiceError';
import { type Failure, failureStatus, type LoadStatus, type Owner } from '../load/loadState';
import { newestOnly } from '../load/newestOnly';
import type { Preloaded } from '../load/preloaded';

/** One page of a list. Of the other fields only the one that `endsBy` names is read. */
export interface ListPage<Row> {
  rows?: readonly Row[] | null;
  totalPage?: number | null;
  totalCount?: number | null;
  hasNextPage?: boolean | null;
}

export interface PagedState<Row> extends LoadStatus {
  data: readonly Row[];
  /** How many pages of the current query have arrived. */
  pagesLoaded: number;
  totalCount?: number;
  hasMore: boolean;
  isRefreshing: boolean;
  isLoadingMore: boolean;
  /** The last request for a next page failed; `loadMore` asks for that page again. */
  didLoadMoreFail: boolean;
}

export interface PagingOptions<Row> {
  /** How the last page is recognised; `{ pageSize }` means by a shorter page. An empty page always ends the list. */
  endsBy: 'totalPage' | 'totalCount' | 'hasNextPage' | 'emptyPage' | { pageSize: number };
  /** The service's number for the first page: 1 unless given. */
  firstPage?: number;
  /** A refresh empties the list at once, not when its response arrives. */
  clearsOnRefresh?: boolean;
  /** A refresh of the same query that brings no rows leaves the list as it is. */
  ignoresEmptyRefresh?: boolean;
  /** With it, a row that is already listed is skipped when a later page repeats it. */
  keyOf?(row: Row): string | number;
  onError?(error: unknown): void;
  /** The request for the first page, if it was sent before the screen mounted. */
  preloaded?: Preloaded<ListPage<Row>>;
}

export interface Pager<Row, Query extends unknown[] = []> {
  readonly state: PagedState<Row>;
  /** Starts over with the loading view. */
  load(...query: Query): Promise<void>;
  /** Starts over with another query, but shows the old rows until the new ones arrive. */
  replace(...query: Query): Promise<void>;
  /** `load` with the last query. */
  retry(): Promise<void>;
  refresh(): Promise<void>;
  /** Loads all pages so far again, unnoticed. A failure leaves the rows as they are, and resolves with false. */
  renew(): Promise<boolean>;
  /** Why the newest request for the first page, or for all, brought nothing. */
  failure(): Failure | undefined;
  /** Does nothing at the end of the list or while any page is pending. */
  loadMore(): Promise<void>;
  /** Edits the rows, after a write. */
  setData(change: (rows: readonly Row[]) => readonly Row[]): void;
  /** Forgets the rows and any pending request, as after a log-out. */
  reset(): void;
}

const idle = { isRefreshing: false, isLoadingMore: false, didLoadMoreFail: false };

export const initialList: PagedState<never> = {
  ...idle,
  status: 'loading',
  data: [],
  pagesLoaded: 0,
  hasMore: false,
};

const withRows = <Row>(data: readonly Row[]) =>
  ({ data, status: data.length ? 'success' : 'no_data', message: undefined }) as const;

function hasPageAfter(
  page: ListPage<unknown>,
  endsBy: PagingOptions<unknown>['endsBy'],
  received: { pages: number; rows: number },
): boolean {
  if (!page.rows?.length) return false;
  if (typeof endsBy === 'object') return page.rows.length >= endsBy.pageSize;
  if (endsBy === 'totalPage') return received.pages < (page.totalPage ?? 0);
  if (endsBy === 'totalCount') return received.rows < (page.totalCount ?? 0);
  return endsBy === 'emptyPage' || Boolean(page.hasNextPage);
}

function append<Row>(listed: readonly Row[], rows: readonly Row[], keyOf?: (row: Row) => unknown): Row[] {
  if (!keyOf) return [...listed, ...rows];
  const keys = new Set(listed.map((row) => String(keyOf(row))));
  return [...listed, ...rows.filter((row) => !keys.has(String(keyOf(row))))];
}

/** A list that loads page by page, for class screens and models. Function screens call `usePagedList`. */
export function pagedList<Row, Query extends unknown[] = []>(
  requestPage: (pageNo: number, ...query: Query) => Promise<ListPage<Row>>,
  options: PagingOptions<Row> & Owner<PagedState<Row>>,
): Pager<Row, Query> {
  const fetchPage: typeof requestPage = (...query) => orNone(requestPage(...query), {});
  const { endsBy, firstPage = 1 } = options;
  const requests = newestOnly();
  let query: Query | undefined;
  let newestFailure: Failure | undefined;
  /** Counts skipped and removed rows too, as the service's total does. */
  let rowsReceived = 0;
  let state: PagedState<Row> = initialList;
  let early = options.preloaded?.take();
  // What arrives after this shows like any response.
  const hasRows = Boolean(early?.data);
  if (early?.data) state = arrived(early.data, 0);

  const isOpen = () => options.scope?.isOpen ?? true;
  function show(next: PagedState<Row>): void {
    state = next;
    options.onChange(next);
  }

  function arrived(page: ListPage<Row>, index: number, before = state): PagedState<Row> {
    const rows = page.rows ?? [];
    const isFirst = index === 0;
    if (isFirst && !rows.length && options.ignoresEmptyRefresh && before.pagesLoaded) {
      return { ...before, ...idle, ...withRows(before.data) };
    }
    rowsReceived = (isFirst ? 0 : rowsReceived) + rows.length;
    return {
      ...idle,
      ...withRows(append(isFirst ? [] : before.data, rows, options.keyOf)),
      pagesLoaded: index + 1,
      totalCount: page.totalCount ?? undefined,
      hasMore: hasPageAfter(page, endsBy, { pages: index + 1, rows: rowsReceived }),
    };
  }

  function failed(error: unknown, index: number): PagedState<Row> {
    if (!state.pagesLoaded && !state.data.length) return { ...initialList, ...failureStatus(error) };
    return { ...state, ...idle, didLoadMoreFail: index > 0 };
  }

  async function request(index: number, meanwhile: PagedState<Row>): Promise<void> {
    if (!query || !isOpen()) return;
    const isNewest = requests.begin();
    newestFailure = undefined;
    show(meanwhile);
    let next: PagedState<Row>;
    try {
      const response = early ? orNone(early.response, {}) : fetchPage(firstPage + index, ...query);
      early = undefined;
      const page = await response;
      if (!isNewest() || !isOpen()) return;
      next = arrived(page, index);
    } catch (error) {
      if (!isNewest() || !isOpen()) return;
      // The end of the list asks for a further page again.
      if (index === 0) newestFailure = { error };
      show(failed(error, index));
      options.onError?.(error);
      return;
    }
    show(next);
  }

  const retry = () => request(0, initialList);
  const refresh = () =>
    request(0, { ...(options.clearsOnRefresh ? initialList : state), ...idle, isRefreshing: true });

  async function renew(): Promise<boolean> {
    if (!query || !isOpen()) return true;
    const { pagesLoaded } = state;
    if (!pagesLoaded) {
      await request(0, state);
      return state.pagesLoaded > 0;
    }
    const isNewest = requests.begin();
    newestFailure = undefined;
    if (state.isRefreshing || state.isLoadingMore) show({ ...state, ...idle });
    const pages: ListPage<Row>[] = [];
    try {
      while (pages.length < pagesLoaded && (!pages.length || pages.at(-1)?.rows?.length)) {
        pages.push(await fetchPage(firstPage + pages.length, ...query));
        if (!isNewest() || !isOpen()) return true;
      }
    } catch (error) {
      warn(error);
      if (!isNewest() || !isOpen()) return true;
      newestFailure = { error };
      return false;
    }
    show(pages.reduce<PagedState<Row>>((before, page, index) => arrived(page, index, before), state));
    return true;
  }

  return {
    get state() {
      return state;
    },
    retry,
    refresh,
    renew,
    failure: () => newestFailure,
    load(...next) {
      query = next;
      if (!early || !hasRows) return retry();
      early = undefined;
      return Promise.resolve();
    },
    replace(...next) {
      query = next;
      // Should this fail, the next `loadMore` asks for the first page again instead of mixing two queries.
      return request(0, { ...state, ...idle, pagesLoaded: 0, hasMore: true, isRefreshing: true });
    },
    async loadMore() {
      if (!state.hasMore || state.isRefreshing || state.isLoadingMore) return;
      await request(state.pagesLoaded, { ...state, ...idle, isLoadingMore: true });
    },
    setData(change) {
      if (!state.data.length && !state.pagesLoaded) return;
      const rows = change(state.data);
      // The empty view has no end to scroll to, so the remaining pages would be out of reach.
      if (!rows.length && state.hasMore) retry();
      else show({ ...state, ...withRows(rows) });
    },
    reset() {
      requests.begin();
      query = newestFailure = undefined;
      show(initialList);
    },
  };
}
