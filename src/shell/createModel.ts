import type { NewestOnly } from '@/component/load/newestOnly';

// biome-ignore lint/suspicious/noExplicitAny: a table holds operations of every payload
type Payload = any;

type Reducers<State> = Record<string, (state: State, payload: Payload) => State>;
type Effects = Record<string, (payload: Payload, rootState: Payload) => void>;
type Selectors<State> = Record<string, (state: State) => unknown>;

export interface Model<State, R, E, S> {
  state: State;
  /** What a reducer returns becomes the model's state at once. */
  reducers: R;
  /**
   * Gets the whole store's dispatch. An effect runs synchronously up to its first `await`; after that its state
   * argument may be stale, so read `getState`. `requests` drops stale responses. Like all that `effects` declares
   * before it returns, it belongs to one visit: what another visit asks for outdates nothing here.
   */
  effects?: (dispatch: Payload, getState: () => Payload, requests: NewestOnly) => E;
  selectors?: S;
}

type Change<Reducer> = Reducer extends (state: Payload, ...payload: infer P) => unknown
  ? (...payload: P) => void
  : never;

type Call<Effect> = Effect extends (...values: infer Values) => infer Result
  ? Values extends []
    ? () => Result
    : undefined extends Values[0]
      ? (payload?: Values[0]) => Result
      : (payload: Values[0]) => Result
  : never;

type Operations<M> =
  M extends Model<Payload, infer R, infer E, Payload>
    ? { [Name in keyof R]: Change<R[Name]> } & { [Name in keyof E]: Call<E[Name]> }
    : never;

/** The state of a whole store, by model name. */
export type StateOf<Models> = {
  [Name in keyof Models]: Models[Name] extends { state: infer State } ? State : never;
};

/** The operations of all models of a store, by model name. */
export type DispatchOf<Models> = { [Name in keyof Models]: Operations<Models[Name]> };

/**
 * A model of a bundle's store. Its effects reach the other models through
 * `effects: (dispatch: Dispatch) => ({...})` with the types that the bundle's store.ts exports.
 */
export const createModel = <
  State,
  R extends Reducers<State>,
  E extends Effects = Record<never, never>,
  S extends Selectors<State> = Selectors<State>,
>(
  model: Model<State, R, E, S>,
): Model<State, R, E, S> => model;
