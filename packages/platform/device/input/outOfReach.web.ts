import type { ViewProps } from 'react-native';

/** Props of a view that something else covers: no key, no finger and no screen reader gets there. */
export const outOfReach = (isCovered: boolean) => ({ inert: isCovered }) as ViewProps;
