import { FunNativeUtils } from '@/services';

export const uncaptioned = { roomName: '', roomPraise: '', brandPraise: '' };
export const titleOnly = { ...uncaptioned, onlyTitle: true };

interface ViewerOptions {
  index?: number;
  /** What each picture's entry holds besides its address. */
  entry?: object;
  openFrom?: string;
}

/** Opens the host's picture viewer. */
export function showPictures(
  urls: (string | undefined)[],
  { index = 0, entry, openFrom }: ViewerOptions = {},
): void {
  const imgListBeen = urls.map((imgUrl = '') => ({ ...entry, imgUrl }));
  FunNativeUtils.redirectLookBigImg(JSON.stringify({ index, imgListBeen, openFrom }));
}
