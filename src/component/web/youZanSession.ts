import { warn } from 'pre_box';
import { FunNativeUtils, UserSession } from '@/services';
import { readJson } from '../common/utils/readJson';
import { ShareUtils } from '../common/utils/ShareUtils';
import { newestOnly } from '../load/newestOnly';
import type { YouZanNotice, YouZanShare } from './YouZanWebView';

export const NEEDS_LOG_IN = 1;
const WANTS_TO_SHARE = 2;

function share(response: YouZanNotice['response']): void {
  const shared = typeof response === 'string' ? readJson<YouZanShare>(response) : response;
  if (!shared?.link) return;
  const { link, title = '', desc = '', img_url, imgurl } = shared;
  ShareUtils.share(ShareUtils.share_type.WECHAT_SHARE, link, { desc, title, url: img_url || imgurl || '' });
}

/** The log-in and the sharing of one web view of the shop. */
export function createShopSession() {
  const logIns = newestOnly();

  /** The host logs the user in to the shop under the id that they have there. */
  async function logIn(): Promise<void> {
    const isNewest = logIns.begin();
    try {
      const { userId } = await UserSession.queryYouZanUserId();
      if (isNewest()) FunNativeUtils.loginYouZan(String(userId ?? ''));
    } catch (error) {
      warn('The outside mall knows no user:', error);
    }
  }

  return {
    /** The shop doesn't know by itself who is logged in to the app. */
    async start(): Promise<void> {
      if (await UserSession.getToken()) await logIn();
    },
    logIn,
    /** A late response for the previous user must not log them in to the shop again. */
    dropLogIn: () => void logIns.begin(),
    receiveNotice({ type, response }: YouZanNotice): void {
      if (type === NEEDS_LOG_IN) FunNativeUtils.fetchTokenEvents((token) => token && logIn());
      if (type === WANTS_TO_SHARE) share(response);
    },
  };
}
