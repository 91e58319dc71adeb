import type { ComponentOf } from '@kelvra/platform';
import { init } from '@rematch/core';
import type { ComponentType } from 'react';
import { connect } from 'react-redux';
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

export interface BundleStore<Models> {
  store: Omit<Store<StateOf<Models>>, 'dispatch'> & { dispatch: DispatchOf<Models> };
  /** `select.<model>.<selector>(rootState)` */
  select: Selected<Models>;
  connect: Connect<Models>;
}

type AnyModel = {
  state: unknown;
  effects?: (dispatch: unknown, getState: () => unknown) => object;
  selectors?: Record<string, (state: unknown) => unknown>;
};

export function createStore<Models extends object>(models: Models): BundleStore<Models> {
  const getState = (): unknown => store.getState();
  const reading = Object.entries(models as Record<string, AnyModel>).map(([name, model]) => [
    name,
    { ...model, effects: (dispatch: unknown) => model.effects?.(dispatch, getState) ?? {} },
  ]);
  const store = init({ models: Object.fromEntries(reading) as never });
  const select = Object.fromEntries(
    Object.entries(models as Record<string, AnyModel>).map(([name, { selectors = {} }]) => [
      name,
      Object.fromEntries(
        Object.entries(selectors).map(([selector, read]) => [
          selector,
          (root: Record<string, unknown>) => read(root[name]),
        ]),
      ),
    ]),
  );
  return { store, select, connect } as unknown as BundleStore<Models>;
}
