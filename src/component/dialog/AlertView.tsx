import { type AlertProps, DialogBox, DialogWindow } from 'dovra-design/core';
import { alertLook } from './alertLooks';

interface AlertViewProps extends Omit<AlertProps, 'visible' | 'close'> {
  /** Renders every button as the main one. */
  single?: boolean;
}

/** An alert that shows as long as it is mounted; only its buttons close it. */
export const AlertView = ({ single, ...box }: AlertViewProps) => (
  <DialogWindow visible shade="rgba(0,0,0,0.7)" label={box.title}>
    <DialogBox {...box} look={alertLook('view', single)} />
  </DialogWindow>
);
