import { Linking as WebLinking } from 'react-native-web';

/** Under a host page a telephone number goes to its phone, not to this computer's dialler. */
export const Linking = Object.assign(Object.create(WebLinking), {
  async openURL(url: string): Promise<void> {
    const dial = window.kelvraHost?.dial;
    if (dial && url.startsWith('tel:')) dial(url.slice('tel:'.length));
    else await WebLinking.openURL(url);
  },
});
