/*
 * Follows the system's colour scheme; an unknown one counts as light.
 */
import { useColorScheme } from 'react-native';

export const useIsDark = (): boolean => useColorScheme() === 'dark';
