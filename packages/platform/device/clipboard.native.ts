import PhoneClipboard from '@react-native-clipboard/clipboard';

/** Copying fails by rejecting, so that the caller can say so. */
export const clipboard = {
  setString: async (text: string): Promise<void> => PhoneClipboard.setString(text),
  getString: (): Promise<string> => PhoneClipboard.getString(),
};
