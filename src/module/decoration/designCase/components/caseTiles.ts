import type { DnaCaseItem } from '../DnaCaseItem';

interface CaseTile {
  picture?: string;
  /** The atlas tab that it opens; the tour's tile has none. */
  position?: number;
  /** The last of four stands for all further pictures. */
  isMore?: boolean;
}

const MOST_TILES = 4;

/** In the atlas the video and the tour come before the rooms. */
export function caseTiles({ support3D, dnaVideo, headImgUrl, headImageList }: DnaCaseItem): CaseTile[] {
  const first = Number(Boolean(support3D)) + Number(Boolean(dnaVideo));
  const tiles: CaseTile[] = [
    ...(support3D ? [{ picture: headImgUrl }] : []),
    ...(headImageList ?? []).map((picture, index) => ({ picture, position: first + index })),
  ];
  return tiles.slice(0, MOST_TILES).map((tile, index) => ({ ...tile, isMore: index === MOST_TILES - 1 }));
}

export const shortTag = (tag: string) => (tag.length > 6 ? `${tag.slice(0, 6)}...` : tag);

export const orderCountText = (orderCount?: number) => (orderCount ? `${orderCount}人选择过` : '');
