import type { ViewProps } from 'react-native';

/** Props of a view that something else covers: screen readers pass over it. */
export const outOfReach = (isCovered: boolean): ViewProps => ({ 'aria-hidden': isCovered });
