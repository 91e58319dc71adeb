import { type Id, listOf, sameId } from '@/services';
import type { DnaCaseItem, DnaDetail } from '../DnaCaseItem';

export interface SpaceMark {
  spaceUsageName: string;
  spaceMarkImageCount: number;
}

export interface AtlasPicture {
  imgUrl?: string;
  imgWidth?: number;
  imgHeight?: number;
  roomName?: string;
  roomPraise?: string;
}

/** The tabs of a whole-house case and its pictures, tab after tab. Video and tour show the head picture. */
export function tabsAndPictures(detail: DnaDetail) {
  const head = { imgUrl: detail.headImgUrl, imgWidth: detail.headImgWidth, imgHeight: detail.headImgHeight };
  const images: AtlasPicture[] = [];
  const spaceMarkList: SpaceMark[] = [];
  const add = (spaceUsageName: string, picture: AtlasPicture) => {
    images.push(picture);
    const last = spaceMarkList.at(-1);
    if (last?.spaceUsageName === spaceUsageName) last.spaceMarkImageCount += 1;
    else spaceMarkList.push({ spaceUsageName, spaceMarkImageCount: 1 });
  };
  if (detail.dnaVideoUrl) add('视频', head);
  if (detail.vrLinkUrl) add('全景', head);
  for (const picture of listOf(detail.imgList)) add(picture.roomName ?? '', picture);
  return { images, spaceMarkList };
}

/** The first picture of a tab; of the first tab where there is no such one. */
export const firstPictureOf = (marks: readonly SpaceMark[], tab: number): number =>
  marks[tab] ? marks.slice(0, tab).reduce((sum, mark) => sum + mark.spaceMarkImageCount, 0) : 0;

/** The tab that holds a picture, and the picture's position in it, from 1. */
export function placeOf(marks: readonly SpaceMark[], picture: number) {
  const tab = Math.max(
    0,
    marks.findLastIndex((_, index) => firstPictureOf(marks, index) <= picture),
  );
  const count = marks[tab]?.spaceMarkImageCount ?? 0;
  return { tab, position: picture - firstPictureOf(marks, tab) + 1, count };
}

/** The entry after `index`, or the one after that if it is the case to skip. */
export function nextEntry(list: readonly DnaCaseItem[], index: number, skipId?: Id) {
  const next = index + (skipId && sameId(list[index + 1]?.productId, skipId) ? 2 : 1);
  return { entry: list[next] as DnaCaseItem | undefined, index: next, isLast: next + 1 >= list.length };
}
