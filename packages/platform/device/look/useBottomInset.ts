import { useContext } from 'react';
import { useKeyboardHeight } from '../input/useKeyboardHeight';
import { AbovePhoneBar } from './AbovePhoneBar';
import { bottomInset } from './bottomInset';

/** The bottom inset of what stands at the foot of a page or dialog, and rises with the keyboard. */
export function useBottomInset(): number {
  const isAbove = useContext(AbovePhoneBar);
  const keyboardHeight = useKeyboardHeight() ?? 0;
  return isAbove ? 0 : Math.max(0, bottomInset() - keyboardHeight);
}
