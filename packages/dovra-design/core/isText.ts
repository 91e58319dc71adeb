import { Children, type ReactNode } from 'react';

/** Whether children are a text (maybe in several pieces) that still needs a text view around it. */
export function isText(children: ReactNode): boolean {
  const parts = Children.toArray(children);
  return parts.length > 0 && parts.every((part) => typeof part === 'string' || typeof part === 'number');
}
