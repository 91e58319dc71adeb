import type { ComponentOf } from '@kelvra/platform';
import { init } from '@rematch/core';
import { type ComponentType, createElement, memo, useContext, useMemo } from 'react';
import { ReactReduxContext, shallowEqual, useSelector } from 'react-redux';
import type { Store } from 'redux';
import { type NewestOnly, newestOnly } from '@/component/load/newestOnly';
import type { DispatchOf, StateOf } from './createModel';

type Selected<Models> = {
  [Name in keyof Models]: Models[Name] extends { selectors?: infer S }
    ? {
        [Selector in keyof S]: S[Selector] extends (state: never) => infer Value
          ? (root: StateOf<Models>) => Value
          : never;
      }
    : never;
};

/** Gives a screen state fields and operations of the store as props. */
type Connect<Models> = <StateProps extends object, OperationProps extends object = object>(
  state: (root: StateOf<Models>) => StateProps,
  operations?: (dispatch: DispatchOf<Models>) => OperationProps,
) => <Props extends StateProps & OperationProps>(
  screen: ComponentOf<Props>,
) => ComponentType<Omit<Props, keyof StateProps | keyof OperationProps>>;

/** The models as one visit to the bundle has them. */
export interface VisitStore<Models> extends Omit<Store<StateOf<Models>>, 'dispatch'> {
  dispatch: DispatchOf<Models>;
}

export interface Visit<Store = object> {
  store: Store;
  /** Begins another visit above this one, for a page of the same stack. */
  openAbove(): Visit<Store>;
  close(): void;
}

interface BundleStore<Models> {
  /**
   * The models of the visit in front, whichever that is at each call: right for what a press does at once. What runs
   * later (after an `await`, on a message, in a cleanup) keeps to its own visit with `store.current()`, read
   * beforehand, or `useVisitStore()`.
   */
  store: VisitStore<Models> & {
    current(): VisitStore<Models>;
    /** Returns all shared models to their first state. */
    reset(): void;
    /** Begins a visit, with models in their first state. */
    open(): Visit<VisitStore<Models>>;
  };
  useVisitStore(): VisitStore<Models>;
  /** `select.<model>.<selector>(rootState)` */
  select: Selected<Models>;
  connect: Connect<Models>;
  /**
   * `addModel({ houseModel })` at the end of the model's file, after it has declared itself in `Models`. Each visit
   * has a state of its own: a page that a link or a message opens over another one leaves that as it is.
   */
  addModel(model: Partial<Models>): void;
  /** Adds a model whose state all visits share. Its effects reach shared models only. */
  addSharedModel(model: Partial<Models>): void;
  /** Renders again when the value changes; an object or array is compared by its members. */
  useStore<Value>(read: (root: StateOf<Models>) => Value): Value;
}

type AnyState = Record<string, unknown>;
type AnyDispatch = Record<string, Record<string, (...values: unknown[]) => unknown>>;
type AnyModel = {
  state: unknown;
  reducers: object;
  effects?: (dispatch: unknown, getState: () => unknown, requests: NewestOnly) => object;
  selectors?: Record<string, (state: unknown) => unknown>;
};
type Rematch = ReturnType<typeof init>;

const useStore = <Value>(read: (root: unknown) => Value) => useSelector(read, shallowEqual);
const useVisitStore = () => useContext(ReactReduxContext)!.store;

/** Every bundle starts with this file, and react-redux's own `connect` is larger than the rest of react-redux. */
const connect =
  (state: (root: unknown) => object, operations?: (dispatch: unknown) => object) =>
  (screen: ComponentType<object>) =>
    memo((props: object) => {
      const { dispatch } = useVisitStore();
      const stateProps = useStore(state);
      const operationProps = useMemo(() => operations?.(dispatch), [dispatch]);
      return createElement(screen, { ...props, ...stateProps, ...operationProps });
    });

function join(rematch: Rematch, name: string, { effects, ...model }: AnyModel, getState: () => unknown) {
  const withState = (dispatch: unknown) => effects?.(dispatch, getState, newestOnly()) ?? {};
  rematch.addModel({ ...model, name, effects: withState } as never);
}

function remove<Value>(list: Value[], value: Value): void {
  const index = list.indexOf(value);
  if (index >= 0) list.splice(index, 1);
}

/** The state of the shared models and the visit's own as one object, which changes only when one of them does. */
function joinStates(shared: Rematch, own: Rematch): () => AnyState {
  let parts: unknown[] = [];
  let whole: AnyState = {};
  return () => {
    const states = [shared.getState(), own.getState()];
    if (states.some((state, index) => state !== parts[index])) {
      parts = states;
      whole = Object.assign({}, ...states);
    }
    return whole;
  };
}

/** An empty store. Each model adds itself when its file loads, so a bundle starts without them. */
export function createStore<Models extends object>(): BundleStore<Models> {
  const shared = init({ redux: { rootReducers: { RESET: () => undefined } } });
  const ownModels: [string, AnyModel][] = [];
  const select: Record<string, object> = {};

  function openVisit() {
    const own = init();
    const getState = joinStates(shared, own);
    const dispatch = own.dispatch as unknown as AnyDispatch;
    Object.assign(dispatch, shared.dispatch);
    for (const [name, model] of ownModels) join(own, name, model, getState);
    const subscribe = (listener: () => void) => {
      const ends = [shared.subscribe(listener), own.subscribe(listener)];
      return () => {
        for (const end of ends) end();
      };
    };
    return { ...own, own, getState, dispatch, subscribe };
  }

  type OwnVisit = ReturnType<typeof openVisit>;

  /** The visits of each stack of pages, lowest first. The first one serves code that runs before any page is open. */
  const stacks = [[openVisit()]];
  const current = () => stacks.at(-1)!.at(-1)!;

  function open(stack: OwnVisit[]): Visit<OwnVisit> {
    const visit = openVisit();
    stack.push(visit);
    return { store: visit, openAbove: () => open(stack), close: () => void remove(stack, visit) };
  }

  function declare(models: Record<string, AnyModel>, add: (name: string, model: AnyModel) => void): void {
    for (const [name, { selectors = {}, ...model }] of Object.entries(models)) {
      if (Object.hasOwn(select, name)) throw new Error(`The store has a model named ${name} already`);
      select[name] = Object.fromEntries(
        Object.entries(selectors).map(([selector, read]) => [selector, (root: AnyState) => read(root[name])]),
      );
      add(name, model);
    }
  }

  const operationOfCurrent = (name: string) =>
    new Proxy({} as AnyDispatch[string], {
      get:
        (_, operation: string) =>
        (...values: unknown[]) =>
          current().dispatch[name][operation](...values),
    });
  const dispatch: AnyDispatch = {};

  const store = {
    current,
    open() {
      const stack: OwnVisit[] = [];
      stacks.push(stack);
      return { ...open(stack), close: () => void remove(stacks, stack) };
    },
    reset: () => void shared.dispatch({ type: 'RESET' }),
    getState: () => current().getState(),
    subscribe: (listener: () => void) => current().subscribe(listener),
    dispatch,
  };

  return {
    store,
    select,
    connect,
    useStore,
    useVisitStore,
    addModel: (models: Record<string, AnyModel>) =>
      declare(models, (name, model) => {
        ownModels.push([name, model]);
        dispatch[name] = operationOfCurrent(name);
        for (const { own, getState } of stacks.flat()) join(own, name, model, getState);
      }),
    addSharedModel: (models: Record<string, AnyModel>) =>
      declare(models, (name, model) => {
        join(shared, name, model, shared.getState);
        dispatch[name] = (shared.dispatch as unknown as AnyDispatch)[name];
        for (const visit of stacks.flat()) visit.dispatch[name] = dispatch[name];
      }),
  } as unknown as BundleStore<Models>;
}
