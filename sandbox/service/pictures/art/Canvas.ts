export interface Canvas {
  w: number;
  h: number;
  /** The ground first, the darkest last. */
  colors: string[];
  between(from: number, to: number): number;
  pick<Item>(items: Item[]): Item;
}

export const times = (count: number, paint: (index: number) => string) =>
  Array.from({ length: Math.ceil(count) }, (_, index) => paint(index)).join('');

export const points = (...values: number[]) => values.map(Math.round).join(' ');

/** A filled outline from the curve `y(x)` down to the bottom edge. */
export const below = ({ w, h }: Canvas, y: (x: number) => number) =>
  `M0 ${h}${times(w / 10 + 1, (index) => `L${points(index * 10, y(index * 10))}`)}V${h}z`;
