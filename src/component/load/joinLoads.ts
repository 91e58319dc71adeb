import type { Load } from './useLoad';

type Loads = Record<string, Load<unknown>>;

type DataOf<Parts extends Loads> = { [Name in keyof Parts]: NonNullable<Parts[Name]['data']> };

/** The first of these that a part has is the state of the whole. */
const order = ['network_error', 'business_error', 'loading', 'no_data'] as const;

/**
 * Several loads as one, for `LoadView`: the content shows once all are there, and a retry asks for all that is
 * missing.
 *
 *     <LoadView {...joinLoads({ store, filters })}>{({ store, filters }) => ...}</LoadView>
 */
export function joinLoads<Parts extends Loads>(parts: Parts) {
  const loads = Object.values(parts);
  const found = order.flatMap((status) => loads.find((load) => load.status === status) ?? [])[0];
  const data = Object.fromEntries(Object.entries(parts).map(([name, load]) => [name, load.data]));
  const each = (action: (load: Load<unknown>) => Promise<unknown>) => async () => {
    await Promise.all(loads.map(action));
  };
  return {
    status: found?.status ?? 'success',
    message: found?.message,
    isRefreshing: loads.some(({ isRefreshing }) => isRefreshing),
    data: data as DataOf<Parts>,
    retry: each(async (load) => load.status === 'success' || load.retry()),
    refresh: each((load) => load.refresh()),
  } as const;
}
