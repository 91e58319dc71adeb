import { FunNativeUtils } from '@/services';

/** Asks a visitor to log in. Resolves with an empty text when nobody has. */
export const fetchToken = () => new Promise<string>(FunNativeUtils.fetchTokenEvents);

/** The same without asking. */
export const onlyFetchToken = () => new Promise<string>((resolve) => FunNativeUtils.fetchToken(resolve));
