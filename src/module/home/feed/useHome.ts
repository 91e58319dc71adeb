import { store, useStore } from '../store';
import { type HomeState, pickFields } from './model/homeState';
import './model/homeModel';

/** The operations of the home model. */
export const home = store.dispatch.homeModel;

/** Selects fields of the home model; the component re-renders when one of them changes. */
export const useHome = <Name extends keyof HomeState>(...names: Name[]): Pick<HomeState, Name> =>
  useStore(({ homeModel }) => pickFields(homeModel, names));
