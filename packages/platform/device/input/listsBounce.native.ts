import { Platform } from 'react-native';

/** Whether a list can be pulled past its end and springs back. */
export const listsBounce: boolean = Platform.OS === 'ios';
