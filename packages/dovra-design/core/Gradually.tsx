import { type ReactNode, startTransition, useEffect, useState } from 'react';

interface GraduallyProps {
  /** Each member is one step. */
  children: ReactNode[];
  /** How many the first screen needs. */
  first?: number;
}

/** Renders a long page from its top on: the first children at once, the others one by one, while it takes presses. */
export function Gradually({ children, first = 1 }: GraduallyProps): ReactNode {
  const [count, setCount] = useState(first);
  const isComplete = count >= children.length;
  useEffect(() => {
    if (!isComplete) startTransition(() => setCount(count + 1));
  }, [count, isComplete]);
  return children.slice(0, count);
}
