/*
 * Builds the link to a made card and passes links and pictures to WeChat's interface. Where
 * `weChat()` gives nothing, the optional calls do nothing.
 */
import { webPage } from '@kelvra/platform';
import { log } from 'pre_box';
import { Service } from '@/services';
import type { MadeCard } from '../activity/ActivityService';
import { staticPicture } from '../info/staticPicture';

export const CAMPAIGN_NAME = '艺术定制 挚爱Tervin';
export const CARD_INVITATION = '给最爱的人亲手制作一份贺卡！';

/**
 * Card 88001 ends the link in `?cardId=88001`, the parameter that the web list reads to show it.
 */
export const cardLink = ({ cardId }: MadeCard) =>
  `${Service.activityHostWeb}/#/WebMainCustomCardPage?cardId=${cardId}`;

/** Points WeChat's own share menu at the link. */
export function setMenuShares(link: string, desc: string): void {
  const share = {
    title: CAMPAIGN_NAME,
    link,
    imgUrl: staticPicture('tervin_share_logo.jpg'),
    success: () => log('分享成功'),
    cancel: () => log('取消分享'),
  };
  // Only the message to a friend gets `desc`; the timeline share goes without it.
  webPage.weChat()?.onMenuShareTimeline(share);
  webPage.weChat()?.onMenuShareAppMessage({ ...share, desc });
}

export function previewCard({ cardImageUrl }: MadeCard): void {
  if (cardImageUrl) webPage.weChat()?.previewImage({ current: cardImageUrl, urls: [cardImageUrl] });
}
