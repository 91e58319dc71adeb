/*
 * Holds the open state of a bottom sheet itself, so that a parent opens and closes it through a
 * ref instead of passing `visible`; the sheet's own close request clears the same state.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { BottomSheet, type BottomSheetProps } from '../core/overlay/BottomSheet';

export interface ActionSheet {
  open(): void;
  close(): void;
}

export interface ActionSheetProps extends Omit<BottomSheetProps, 'visible' | 'onClose'> {
  ref?: Ref<ActionSheet>;
}

export function ActionSheet({ ref, ...props }: ActionSheetProps) {
  const [isOpen, setIsOpen] = useState(false);
  useImperativeHandle(ref, () => ({ open: () => setIsOpen(true), close: () => setIsOpen(false) }), []);
  return <BottomSheet {...props} visible={isOpen} onClose={() => setIsOpen(false)} />;
}
