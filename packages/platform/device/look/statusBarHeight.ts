import { Dimensions, StatusBar } from 'react-native';
import { phoneOS } from '../../host/host';
import { topInset } from './topInset';

/** Window heights of the first iPhones with a notch. */
const notched = [780, 812, 844, 896, 926];

/** Whether the window of an iPhone has a notch at its top and a home indicator at its bottom. */
function hasNotch(): boolean {
  const { width, height } = Dimensions.get('window');
  return notched.includes(Math.max(width, height));
}

/** How much of the upright window's top lies under the phone's status bar. */
export function statusBarHeight(): number {
  if (phoneOS() === 'ios') return hasNotch() ? 44 : Math.max(20, topInset());
  return StatusBar.currentHeight ?? 0;
}
