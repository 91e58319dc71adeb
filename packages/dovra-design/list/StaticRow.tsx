import { memo, type ReactNode } from 'react';

export interface StaticRowProps {
  row: unknown;
  draw?: (row: never) => ReactNode;
}

/** Is drawn again only when another object takes the row's place, whatever else changes around it. */
export const StaticRow = memo(
  ({ row, draw }: StaticRowProps) => draw?.(row as never),
  (old, next) => Object.is(old.row, next.row),
);
