import type { LoanStep } from '../loanStatuses';

const zIndexes: Record<LoanStep, number[]> = {
  2: [4, 5, 3, 2, 1],
  3: [3, 4, 5, 2, 1],
  4: [2, 3, 4, 5, 4],
  5: [1, 2, 3, 4, 5],
};

export const getViewZIndex = (step: LoanStep, card: number) => zIndexes[step][card];

const OVERLAP = -70;

/** For the cards 1 to 4: the margin that replaces the overlap while any of the listed cards is unfolded. */
const gaps: Record<LoanStep, [margin: number, ...unfolded: number[]][]> = {
  2: [
    [-10, 0],
    [-10, 2],
    [0, 3],
    [0, 4],
  ],
  3: [
    [0, 0],
    [-10, 1],
    [-10, 3],
    [0, 4],
  ],
  4: [
    [0, 0],
    [0, 1],
    [-10, 2],
    [0, 4],
  ],
  5: [
    [0, 0],
    [0, 1],
    [0, 2],
    [-10, 3, 4],
  ],
};

/** In design units. */
export function getCardMarginTop(step: LoanStep, card: number, unfolded: readonly number[]): number {
  if (card === 0) return 0;
  const [margin, ...cards] = gaps[step][card - 1];
  return cards.some((other) => unfolded.includes(other)) ? margin : OVERLAP;
}
