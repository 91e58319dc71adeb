import { initialWindowMetrics } from 'react-native-safe-area-context';

/** What the phone itself says of its notch, which is at a side while the phone lies sideways. */
export const topInset = (): number => {
  const { top = 0, left = 0 } = initialWindowMetrics?.insets ?? {};
  return Math.max(top, left);
};
