import { Dimensions, StatusBar } from 'react-native';
import { phoneOS } from '../../host/host';

/** Window heights of the iPhones with a notch. */
const notched = [780, 812, 844, 896, 926];

/** How much of the window's top lies under the phone's status bar. */
export function statusBarHeight(): number {
  if (phoneOS() === 'ios') return notched.includes(Dimensions.get('window').height) ? 44 : 20;
  return StatusBar.currentHeight ?? 0;
}
