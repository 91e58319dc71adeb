import { initialWindowMetrics } from 'react-native-safe-area-context';

/** How much of the window's bottom lies under the phone's own gesture bar or keys. */
export const bottomInset = (): number => initialWindowMetrics?.insets.bottom ?? 0;
