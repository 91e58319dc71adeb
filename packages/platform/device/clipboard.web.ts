import { Clipboard as PageClipboard } from 'react-native-web';

/** Copying fails by rejecting, so that the caller can say so. */
export const clipboard = {
  async setString(text: string): Promise<void> {
    // Browsers offer their clipboard on https and on this machine only.
    if (navigator.clipboard) await navigator.clipboard.writeText(text);
    else PageClipboard.setString(text);
  },
  getString: async (): Promise<string> => (await navigator.clipboard?.readText()) ?? '',
};
