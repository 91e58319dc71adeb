import type { ComponentOf } from '@kelvra/platform';
import { init } from '@rematch/core';
import type { ComponentType } from 'react';
import { connect, shallowEqual, useSelector } from 'react-redux';
import type { Store } from 'redux';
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

interface BundleStore<Models> {
  store: Omit<Store<StateOf<Models>>, 'dispatch'> & { dispatch: DispatchOf<Models> };
  /** `select.<model>.<selector>(rootState)` */
  select: Selected<Models>;
  connect: Connect<Models>;
  /** `addModel({ houseModel })` at the end of the model's file, after it has declared itself in `Models`. */
  addModel(model: Partial<Models>): void;
  /** Renders again when the value changes; an object or array is compared by its members. */
  useStore<Value>(read: (root: StateOf<Models>) => Value): Value;
}

type AnyModel = {
  state: unknown;
  effects?: (dispatch: unknown, getState: () => unknown) => object;
  selectors?: Record<string, (state: unknown) => unknown>;
};

const useStore = (read: (root: unknown) => unknown) => useSelector(read, shallowEqual);

/** An empty store. Each model adds itself when its file loads, so a bundle starts without them. */
export function createStore<Models extends object>(): BundleStore<Models> {
  const store = init();
  const select: Record<string, object> = {};

  function addModel(models: Record<string, AnyModel>): void {
    for (const [name, { selectors = {}, effects, ...model }] of Object.entries(models)) {
      if (Object.hasOwn(select, name)) throw new Error(`The store has a model named ${name} already`);
      select[name] = Object.fromEntries(
        Object.entries(selectors).map(([selector, read]) => [
          selector,
          (root: Record<string, unknown>) => read(root[name]),
        ]),
      );
      const withState = (dispatch: unknown) => effects?.(dispatch, store.getState) ?? {};
      store.addModel({ ...model, name, effects: withState } as never);
    }
  }

  return { store, addModel, select, connect, useStore } as unknown as BundleStore<Models>;
}
