import { FunNativeUtils } from '@/services/host/FunNativeUtils';

export interface ShareContent {
  title?: string;
  desc?: string;
  /** The picture of the card. */
  url?: string;
}

export const ShareUtils = {
  share_type: { WECHAT_SHARE: 1, FRIEND_CIRCLE_SHARE: 2, QQ_SHARE: 3, WEIBO_SHARE: 4 },

  /** The callback gets whether the user completed the share. */
  share(type: number, url: string, shareContent: ShareContent, callback?: (isShared: boolean) => void): void {
    FunNativeUtils.share(type, { mUrl: url, shareContent }, (isShared) => callback?.(isShared));
  },
} as const;
