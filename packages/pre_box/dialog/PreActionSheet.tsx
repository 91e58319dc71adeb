import { ActionSheet, type ActionSheetProps } from 'dovra-design';
import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { PreDimens } from '../resources';

export interface PreActionSheetProps extends Omit<ActionSheetProps, 'children' | 'ref'> {
  renderContent?: () => ReactNode;
  /** Its presence makes the sheet a little taller. */
  title?: string;
  modalHeight?: number;
  /** Called after every `close()`; `onClosed` is called however the sheet closes. */
  onClose?: () => void;
  /** Accepted for callers that pass it; unused. */
  modalRef?: string;
  ref?: Ref<PreActionSheet>;
}

export type PreActionSheet = ActionSheet;

export function PreActionSheet({
  renderContent,
  title,
  modalHeight,
  onClose,
  modalRef,
  style,
  ref,
  ...rest
}: PreActionSheetProps) {
  const sheet = useRef<ActionSheet>(null);
  const close = useRef(onClose);
  close.current = onClose;
  useImperativeHandle(
    ref,
    () => ({
      open: () => sheet.current?.open(),
      close() {
        sheet.current?.close();
        close.current?.();
      },
    }),
    [],
  );
  const height = modalHeight ?? (title ? PreDimens.p362 : PreDimens.p330);
  return (
    <ActionSheet {...rest} ref={sheet} style={[{ height }, style]}>
      {renderContent?.()}
    </ActionSheet>
  );
}
