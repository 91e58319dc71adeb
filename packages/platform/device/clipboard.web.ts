import { Clipboard as PageClipboard } from 'react-native-web';

/** Rejects when copying fails, so that the caller can report it. */
export const clipboard = {
  async setString(text: string): Promise<void> {
    try {
      await navigator.clipboard.writeText(text);
    } catch (error) {
      // Browsers expose the clipboard on https and localhost only, and may deny it there too.
      const isCopied: unknown = PageClipboard.setString(text);
      if (!isCopied) throw error;
    }
  },
  getString: async (): Promise<string> => (await navigator.clipboard?.readText()) ?? '',
};
