import type { UseWheel } from './useWheel.types';

/** A phone has no mouse wheel. */
export const useWheel: UseWheel = () => {};
