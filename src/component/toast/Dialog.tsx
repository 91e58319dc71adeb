import { Spinner } from 'dovra-design/core';
import { PreDialog } from 'pre_box';

export interface DialogProps {
  visible?: boolean;
  text?: string;
}

/** Covers the screen while something is being done that its text names. */
export const Dialog = (props: DialogProps) => (
  <PreDialog {...props}>
    <Spinner size={20} />
  </PreDialog>
);
