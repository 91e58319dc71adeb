import { phoneOS } from '@kelvra/platform';
import { FunNativeUtils } from '@/services';

/** Asks a visitor to log in. Resolves with an empty text when nobody has. */
export const fetchToken = () =>
  new Promise<string>((resolve) => {
    if (phoneOS() === 'ios') FunNativeUtils.fetchTokenNoJumpIOS(resolve);
    else FunNativeUtils.fetchTokenEvents(resolve);
  });

/** The same without asking. */
export const onlyFetchToken = () => new Promise<string>((resolve) => FunNativeUtils.fetchToken(resolve));
