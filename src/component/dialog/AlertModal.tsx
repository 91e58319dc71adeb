import { type AlertProps, AlertWindow } from 'dovra-design/core';
import { alertLook } from './alertLooks';

export interface AlertModalProps extends AlertProps {
  /** Renders every button as the main one. */
  single?: boolean;
}

/** The alert with an orange main button. Only its buttons and the back button close it. */
export const AlertModal = ({ single, ...alert }: AlertModalProps) => (
  <AlertWindow {...alert} look={alertLook('modal', single)} closesOnTap={false} />
);
