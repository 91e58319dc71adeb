import { setting } from '@kelvra/platform';

const STATE = '&state=111';

export const authorizeAddress = (returnAddress: string) =>
  `${setting('weChatAuthorizeUrl')}?appid=${setting('weChatAppId')}` +
  `&redirect_uri=${encodeURIComponent(returnAddress)}` +
  `&response_type=code&scope=snsapi_userinfo${STATE}#wechat_redirect`;

/** The address without the code and the state that WeChat added; nothing for an address that lacks them. */
export function withoutCode(address: string): string | undefined {
  const marker = ['?&code=', '?code='].find((candidate) => address.includes(candidate));
  const state = address.indexOf('&state');
  if (!marker || state < 0) return undefined;
  return address.slice(0, address.indexOf(marker)) + address.slice(state + STATE.length);
}
