import { type DependencyList, useRef } from 'react';
import { createLoader, type Loader, type LoaderState, type LoadOptions } from './createLoader';
import { useOwned } from './useOwned';

export type Load<Data> = LoaderState<Data> & Pick<Loader<Data>, 'retry' | 'refresh' | 'need' | 'setData'>;

/**
 * Loads on mount and whenever `deps` change. The returned functions are stable until then.
 *
 *     const order = useLoad(() => ask(queryOrder, { orderId }), [orderId]);
 *     return <LoadView {...order}>{(data) => <Order {...data} />}</LoadView>;
 */
export function useLoad<Data>(
  request: () => Promise<Data>,
  deps: DependencyList = [],
  options: LoadOptions<Data> = {},
): Load<Data> {
  const latest = useRef({ request, options });
  latest.current = { request, options };
  const { failure } = options;
  const { state, retry, refresh, need, setData } = useOwned<LoaderState<Data>, Loader<Data>>(
    (owner) =>
      createLoader(() => latest.current.request(), {
        ...options,
        ...owner,
        failure:
          typeof failure === 'function'
            ? (error) => (latest.current.options.failure as typeof failure)(error)
            : failure,
        onSuccess: (data) => latest.current.options.onSuccess?.(data),
        onError: (error) => latest.current.options.onError?.(error),
      }),
    deps,
  );
  return { ...state, retry, refresh, need, setData };
}
