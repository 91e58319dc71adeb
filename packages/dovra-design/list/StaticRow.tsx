import { memo, type ReactNode } from 'react';

export interface StaticRowProps {
  row: unknown;
  draw?: (row: never) => ReactNode;
}

/** Re-renders only when the row object changes identity. */
export const StaticRow = memo(
  ({ row, draw }: StaticRowProps) => draw?.(row as never),
  (old, next) => Object.is(old.row, next.row),
);
