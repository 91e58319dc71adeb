import { phoneOS } from '../../host/host';
import { bottomInset } from './bottomInset';

/** Whether this is an iPhone of the tall kind, with a notch. Android's keys and gesture bar are a bottom inset too. */
export const hasHomeIndicator = (): boolean => phoneOS() === 'ios' && bottomInset() > 0;
