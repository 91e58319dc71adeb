import { isValidElement } from 'react';
import { Animated } from 'react-native';

function isSame(before: unknown, after: unknown): boolean {
  if (before === after || (typeof before === 'function' && typeof after === 'function')) return true;
  const isData = (value: unknown) => !isValidElement(value) && !(value instanceof Animated.Value);
  return isData(before) && isData(after) && JSON.stringify(before) === JSON.stringify(after);
}

/** For `memo`: compares props by content and ignores new callbacks, so these must not close over state. */
export const hasSameData = <Props extends object>(before: Props, after: Props): boolean =>
  (Object.keys({ ...before, ...after }) as (keyof Props)[]).every((name) =>
    isSame(before[name], after[name]),
  );
