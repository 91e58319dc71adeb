import { useKeyboardHeight } from '../input/useKeyboardHeight';
import { bottomInset } from './bottomInset';

/** The bottom inset of a bar that rises with the keyboard, which covers the phone's own bar. */
export const useBottomInset = (): number => (useKeyboardHeight() === null ? bottomInset() : 0);
