import { phoneOS } from '../../host/host';
import { hasNotch } from './statusBarHeight';

/** Only an iPhone with a notch lays its home indicator over the page; other phones end the page above their keys. */
export const bottomInset = (): number => (phoneOS() === 'ios' && hasNotch() ? 34 : 0);
