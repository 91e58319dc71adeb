import { MathUtils } from './MathUtils';

/** The exact sum of prices. A missing one counts as 0. */
export const sum = (amounts: readonly (number | string | null | undefined)[]): number =>
  amounts.reduce<number>((total, amount) => MathUtils.add(total, amount), 0);
