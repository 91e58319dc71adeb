import PhoneClipboard from '@react-native-clipboard/clipboard';

/** Rejects when copying fails, so that the caller can report it. */
export const clipboard = {
  setString: async (text: string): Promise<void> => PhoneClipboard.setString(text),
  getString: (): Promise<string> => PhoneClipboard.getString(),
};
