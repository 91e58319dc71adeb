import { type Ref, useImperativeHandle } from 'react';

export const CameraType = { Back: 'back' };

/** Whether the camera has opened by now. */
export const phone = { isReady: true };

/** Like the library's view on Android, it never answers when it isn't ready. */
export function Camera({ ref }: { ref: Ref<{ capture(): Promise<{ uri: string }> }> }) {
  useImperativeHandle(ref, () => ({
    capture: () =>
      phone.isReady
        ? Promise.resolve({ uri: 'data:image/gif;base64,R0lGODlhAQABAAAAACw=' })
        : new Promise(() => {}),
  }));
  return null;
}
