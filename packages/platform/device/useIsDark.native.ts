import { useColorScheme } from 'react-native';

/** Whether the phone is in dark mode. */
export const useIsDark = (): boolean => useColorScheme() === 'dark';
