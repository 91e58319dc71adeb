import { Clipboard as PageClipboard } from 'react-native-web';

/** Rejects when copying fails, so that the caller can report it. */
export const clipboard = {
  async setString(text: string): Promise<void> {
    // Browsers expose the clipboard on https and localhost only.
    if (navigator.clipboard) await navigator.clipboard.writeText(text);
    else PageClipboard.setString(text);
  },
  getString: async (): Promise<string> => (await navigator.clipboard?.readText()) ?? '',
};
