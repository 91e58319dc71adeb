import { useKeyboardHeight } from '../input/useKeyboardHeight';
import { bottomInset } from './bottomInset';

/** The bottom inset of a bar that rises with the keyboard, which covers the phone's own bar. */
export const useBottomInset = (): number => Math.max(0, bottomInset() - (useKeyboardHeight() ?? 0));
