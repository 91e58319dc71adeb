import type { Params, ScreenProps } from 'pre_box';

interface EarlyResponse<Data> {
  response: Promise<Data>;
  /** There once the response has arrived. */
  data?: Data;
}

/** A request that was sent before its page rendered. */
export interface Preloaded<Data> {
  readonly response: Promise<Data>;
  /** Hands the request to the page's first load; later ones send their own. */
  take(): EarlyResponse<Data> | undefined;
}

/** Keeps the response, so that the page can render with it at once. A failure shows when the page takes it. */
export function asPreloaded<Data>(response: Promise<Data>): Preloaded<Data> {
  const early: EarlyResponse<Data> = { response };
  let isTaken = false;
  const keep = (data: Data) => {
    early.data = data;
  };
  response.then(keep, () => {});
  return {
    response,
    take() {
      if (isTaken) return undefined;
      isTaken = true;
      return early;
    },
  };
}

/** The props of a screen whose module exports `preload`. */
export type PreloadedProps<Preload extends (params: never) => unknown, P = Params> = ScreenProps<P> & {
  preloaded?: ReturnType<Preload>;
};
