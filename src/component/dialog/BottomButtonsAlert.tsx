import { AlertWindow } from 'dovra-design/core';
import type { AlertModalProps } from './AlertModal';
import { alertLook } from './alertLooks';

/** The confirmation of the selection pages. A tap outside its buttons asks to close it; the caller hides it. */
export const BottomButtonsAlert = ({ single, ...alert }: AlertModalProps) => (
  <AlertWindow {...alert} look={alertLook('modal', single)} />
);
