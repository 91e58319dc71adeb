interface Spot {
  left: number;
  top: number;
  height: number;
}

interface Columns {
  width: number;
  columns: number;
  gap: number;
}

/** The gap lies between the columns and at both outer edges. */
export const columnWidth = ({ width, columns, gap }: Columns) => (width - gap * (columns + 1)) / columns;

/** Puts each item under the shortest column, the leftmost of equals. Stops at the first unknown height. */
export function place(heights: readonly (number | undefined)[], layout: Columns) {
  const { columns, gap } = layout;
  const width = columnWidth(layout);
  const stacked: number[] = Array(columns).fill(0);
  const spots: Spot[] = [];
  for (const height of heights) {
    if (height === undefined) break;
    const column = stacked.indexOf(Math.min(...stacked));
    spots.push({ left: column * width + (column + 1) * gap, top: stacked[column] + gap, height });
    stacked[column] += height + gap;
  }
  return { spots, height: Math.max(...stacked) };
}
