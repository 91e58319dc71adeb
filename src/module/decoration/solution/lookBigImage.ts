import { AppUtils } from '@/component/common/utils/AppUtils';

export interface BigImage {
  roomName?: string;
  roomPraise?: string;
  brandPraise?: string;
  imgUrl?: string;
  bigImgUrl?: string;
}

/** Opens the host's picture viewer. */
export const lookBigImage = (index: number, imgListBeen: BigImage[], openFrom?: string): void =>
  AppUtils.redirectLookBigImg(JSON.stringify({ index, imgListBeen, openFrom }));
