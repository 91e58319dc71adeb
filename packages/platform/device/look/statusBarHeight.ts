import { Dimensions, StatusBar } from 'react-native';
import { phoneOS } from '../../host/host';

/** Window heights of the iPhones with a notch. */
const notched = [780, 812, 844, 896, 926];

/** Whether the window of an iPhone has a notch at its top and a home indicator at its bottom. */
export const hasNotch = () => notched.includes(Dimensions.get('window').height);

/** How much of the window's top lies under the phone's status bar. */
export function statusBarHeight(): number {
  if (phoneOS() === 'ios') return hasNotch() ? 44 : 20;
  return StatusBar.currentHeight ?? 0;
}
