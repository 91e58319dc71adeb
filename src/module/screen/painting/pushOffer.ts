import type { Painting } from '../records';

/** The label of a button that costs the painting's price. */
export const withPrice = ({ artPrice }: Painting, label: string): string =>
  artPrice == null ? label.trim() : `￥${artPrice}${label}`;

interface Standing {
  hasScreens: boolean;
  /** Bought, and not expired. */
  isOwned: boolean;
}

/** Where the push control leads; without an offer there is no control. */
export function pushOffer(
  painting: Painting,
  { hasScreens, isOwned }: Standing,
): 'bind' | 'pay' | 'push' | undefined {
  const { artName, artType, sellState } = painting;
  if (!artName) return undefined;
  if (!hasScreens) return 'bind';
  if (artType === 1 && isOwned) return 'push';
  if (sellState !== 1) return undefined;
  if (artType === 1) return 'pay';
  return artType === 0 ? 'push' : undefined;
}
