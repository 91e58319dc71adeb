import type { Palette } from '../palettes';

/** What tells one SKU's drawing from another's. */
export interface Look {
  /** The SKU's own colour; `palette` is its style's, for everything else. */
  color: string;
  palette: Palette;
}

/** Stands on y = 0 and is centred on x = 0. */
export type Drawing = (look: Look) => string;

/** One drawing for each of a category's models, and the room that they take. */
export type Models = [width: number, height: number, ...drawings: Drawing[]];

export const times = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');

export const bothSides = (draw: (side: number) => string) => draw(-1) + draw(1);
