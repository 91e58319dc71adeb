/*
 * Shows a notice that its owner opens through a ref, keeping text and visibility in one state.
 */
import { AlertWindow } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { type Ref, useImperativeHandle, useState } from 'react';
import { alertLook } from '@/component/dialog/alertLooks';

export interface SkuChangeTipsModal {
  show(title: string | undefined, message: string, actionText: string): void;
  close(): void;
}

const look = { ...alertLook('view', true), width: PreDimens.fill_width - PreDimens.p180 };

/** A notice with one button. `onDismiss` runs however it closes. @public */
export function SkuChangeTipsModal({ onDismiss, ref }: { onDismiss(): void; ref?: Ref<SkuChangeTipsModal> }) {
  const [notice, setNotice] = useState({ isOpen: false, title: '', message: '', actionText: '' });
  // Does nothing when already closed, so `onDismiss` doesn't run for a notice that isn't open. The
  // texts stay in the state and don't go blank while the window disappears.
  const close = () => {
    if (!notice.isOpen) return;
    setNotice({ ...notice, isOpen: false });
    onDismiss();
  };
  // Without a dependency list the handle is renewed on each render, so its `close` sees the
  // current `notice`.
  useImperativeHandle(ref, () => ({
    show: (title, message, actionText) =>
      setNotice({ isOpen: true, title: title || '温馨提示', message, actionText }),
    close,
  }));
  return (
    <AlertWindow
      look={look}
      visible={notice.isOpen}
      title={notice.title}
      contain={notice.message}
      bottom={[{ title: notice.actionText, onPress: close }]}
      close={close}
    />
  );
}
