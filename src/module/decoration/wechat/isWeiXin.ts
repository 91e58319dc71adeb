import { webPage } from '@kelvra/platform';

/** Whether the web build runs in WeChat's built-in browser. */
export const isWeiXin = (): boolean => webPage.userAgent().toLowerCase().includes('micromessenger');
