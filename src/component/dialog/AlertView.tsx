import { type AlertProps, DialogBox, DialogWindow } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { alertLook } from './alertLooks';
import { WindowLayer } from './WindowLayer';

interface AlertViewProps extends Omit<AlertProps, 'visible' | 'close'> {
  /** Renders every button as the main one. */
  single?: boolean;
}

/** An inline alert: it shows as long as it is mounted. */
export const AlertView = ({ single, ...box }: AlertViewProps) => (
  <WindowLayer width={PreDimens.fill_width} height={PreDimens.fill_height}>
    <DialogWindow visible place="view" shade="rgba(0,0,0,0.7)" label={box.title}>
      <DialogBox {...box} look={alertLook('view', single)} />
    </DialogWindow>
  </WindowLayer>
);
