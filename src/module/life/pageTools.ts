import { FunNativeUtils } from '@/services';

/** Shows the log-in page if need be; empty when the user leaves it. */
export const tokenAfterLogIn = () => new Promise<string>(FunNativeUtils.fetchTokenEvents);
