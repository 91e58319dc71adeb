import type { LoadStatus } from './loadState';

/** What `useLoad` and `usePagedList` return. */
interface Part extends LoadStatus {
  data?: unknown;
  isRefreshing: boolean;
  retry(): Promise<void>;
  refresh(): Promise<void>;
}

type DataOf<Parts extends Record<string, Part>> = { [Name in keyof Parts]: NonNullable<Parts[Name]['data']> };

/** The first of these that a part has is the state of the whole. */
const order = ['network_error', 'business_error', 'loading', 'no_data'] as const;

/** A list may be empty: the page itself says so beside its other parts. */
const isMissing = ({ status, data }: Part) =>
  status !== 'success' && !(status === 'no_data' && Array.isArray(data));

/**
 * Several loads as one, for `LoadView`: the content shows once all are there, and a retry asks for all that is
 * missing.
 *
 *     <LoadView {...joinLoads({ store, filters })}>{({ store, filters }) => ...}</LoadView>
 */
export function joinLoads<Parts extends Record<string, Part>>(parts: Parts) {
  const loads = Object.values(parts);
  const missing = loads.filter(isMissing);
  const first = order.flatMap((status) => missing.find((load) => load.status === status) ?? [])[0];
  const all = async (chosen: Part[], action: 'retry' | 'refresh') => {
    await Promise.all(chosen.map((load) => load[action]()));
  };
  return {
    status: first?.status ?? 'success',
    message: first?.message,
    isRefreshing: loads.some(({ isRefreshing }) => isRefreshing),
    data: Object.fromEntries(Object.entries(parts).map(([name, load]) => [name, load.data])) as DataOf<Parts>,
    retry: () => all(missing, 'retry'),
    refresh: () => all(loads, 'refresh'),
  };
}
