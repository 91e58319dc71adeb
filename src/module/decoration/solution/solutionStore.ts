import '../appModel';
import '../decorate/models';
import { isStaffApp } from '@/services/session/isStaffApp';
import type { SolutionDetailState } from '../decorate/models/solutionDetailState';
import { store, useStore } from '../store';

export const useSolution = <Value>(read: (state: SolutionDetailState) => Value): Value =>
  useStore((root) => read(root.solutionDetailModel));

export const isInStaffApp = (): boolean => isStaffApp(store.getState().appModel.appInfo);

export const useIsStaffApp = (): boolean => useStore((root) => isStaffApp(root.appModel.appInfo));
