import { Spinner } from 'dovra-design/core';
import { PreDialog } from 'pre_box';

interface DialogProps {
  visible?: boolean;
  text?: string;
}

/** A loading overlay with a text. */
export const Dialog = (props: DialogProps) => (
  <PreDialog {...props}>
    <Spinner size={20} />
  </PreDialog>
);
