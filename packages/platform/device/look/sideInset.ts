import { bottomInset } from './bottomInset';
import { topInset } from './topInset';

/** How much of either side the notch or Android's keys may cover while the phone lies sideways. */
export const sideInset = (): number => Math.max(topInset(), bottomInset());
