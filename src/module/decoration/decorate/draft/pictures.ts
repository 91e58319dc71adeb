/*
 * Covers three tasks around room pictures. It reads and updates the picture lists in a draft's
 * selected designs, lays out a solution's panorama, video and room pictures as one gallery with
 * tabs, and collects the replaced SKUs that a render has to show. Updates go through
 * `withPictures`, which copies the spaces that it changes. The render functions compare the chosen
 * SKU with the designed one and report only differences.
 */
import { type Id, sameId } from '@/services';
import type { HardReplacement } from '../api/solutionCalls';
import { ItemKind } from '../DecorateConst';
import type {
  DraftContent,
  HardItem,
  HardSku,
  RoomDetail,
  RoomImage,
  SoftItem,
  Solution,
  Space,
} from '../types';
import { bySpaceKey, hardItemsOf, presentIds, spaceKey, spacesOf } from './spaces';

/**
 * Pictures without a URL are dropped, so the result can be shorter than the space's list.
 */
export const pictureUrlsOf = (space?: Space | null): string[] =>
  (space?.roomPictureDtoList ?? []).flatMap(({ pictureUrl }) => pictureUrl ?? []);

/**
 * Order counts: the same URLs in another order are a change. A missing earlier list equals an
 * empty one.
 */
export const isDraftImageChanged = (before: string[] | undefined, after: string[]): boolean =>
  JSON.stringify(before ?? []) !== JSON.stringify(after);

/** Sets the current pictures of each space for which `picturesOf` returns a list. */
export function withPictures(
  draft: DraftContent,
  picturesOf: (spaceId: string) => string[] | undefined,
): DraftContent {
  const spaceDesignSelected = spacesOf(draft).map((space) => {
    const pictureList = picturesOf(spaceKey(space));
    const image = space.selected?.roomImage;
    // An empty list is still a list and clears the pictures; only undefined leaves the space
    // alone.
    if (!pictureList || !image) return space;
    // The flag compares with the list being replaced, not with `oldPictureList`. Passing the same
    // list a second time therefore sets it to false.
    const roomImage = {
      ...image,
      pictureList,
      imageHasUpdate: isDraftImageChanged(image.pictureList, pictureList),
    };
    return { ...space, selected: { ...space.selected, roomImage } };
  });
  return { ...draft, spaceDesignSelected };
}

export function addImageDataToDraft(draft: DraftContent, list: Space[]): DraftContent {
  const designs = bySpaceKey(list);
  return withPictures(draft, (id) =>
    designs.get(id)?.roomPictureDtoList ? pictureUrlsOf(designs.get(id)) : undefined,
  );
}

export interface SpaceHeadImage {
  spaceDesignId?: Id;
  headImage: string;
}

/**
 * Gives the first current picture, or the first old one if the current list is empty. An empty
 * list with old picture `a` gives `a`, but without any current list the result is an empty text.
 */
export const getDraftNewImageList = (draft?: DraftContent | null): SpaceHeadImage[] =>
  spacesOf(draft).map(({ spaceDesignId, selected }) => {
    const { pictureList, oldPictureList } = selected?.roomImage ?? {};
    return { spaceDesignId, headImage: (pictureList && (pictureList[0] ?? oldPictureList?.[0])) || '' };
  });

export const getSpaceImageMap = (draft: DraftContent): Map<string, RoomImage> =>
  new Map(spacesOf(draft).map((space) => [spaceKey(space), space.selected?.roomImage ?? {}]));

/**
 * Room pictures carry no `type`; the panorama and the video carry no `roomId`.
 */
export interface SpaceImage {
  type?: 'threeD' | 'video';
  url: string;
  /** The position of its tab. */
  index: number;
  title: string;
  roomId?: Id;
}

export interface SpaceImageTab {
  title: string;
  num: number;
  /** The position of its first image. */
  initIndex: number;
}

/** The panorama, the video and the pictures of all rooms in one list, with a tab for each. */
export function getSpaceImageList(solution?: Solution | null): {
  images: SpaceImage[];
  spaces: SpaceImageTab[];
} {
  // The covers have fixed places, 0 for the panorama and 1 for the video, even when the solution
  // has only one of the two.
  const cover = (at: number) => solution?.programImageDtoList?.[at]?.url ?? '';
  // Each inner array becomes one tab and must not be empty, because the tabs take their title from
  // the first image.
  const tabs: Omit<SpaceImage, 'index'>[][] = [];
  if (solution?.solutionGlobalViewURL) tabs.push([{ type: 'threeD', url: cover(0), title: '全景' }]);
  if (solution?.solutionVideo) tabs.push([{ type: 'video', url: cover(1), title: '视频' }]);
  for (const {
    solutionRoomPicVoList,
    roomUsageName,
    newRoomId,
    roomId,
  } of solution?.solutionRoomDetailVoList ?? []) {
    const room = { title: roomUsageName ?? '', roomId: newRoomId ?? roomId };
    if (solutionRoomPicVoList?.length)
      tabs.push(solutionRoomPicVoList.map((picture) => ({ url: picture.solutionRoomPicURL ?? '', ...room })));
  }
  // `index` is the tab's position, not the image's. A panorama and a room with three pictures give
  // the indexes 0, 1, 1, 1 and tabs with `num` 1 and 3 and `initIndex` 0 and 1.
  const images = tabs.flatMap((tab, index) => tab.map((image) => ({ ...image, index })));
  const spaces = tabs.map(([{ title }, ...more]) => ({
    title,
    num: more.length + 1,
    initIndex: images.findIndex((image) => image.title === title),
  }));
  return { images, spaces };
}

/**
 * Here the index is the position in the flat image list. A panorama, a video or a position outside
 * the list gives undefined.
 */
export const getSelectRoomId = (index: number, images?: SpaceImage[] | null): Id | undefined =>
  images?.[index]?.roomId;

/**
 * Matches `newRoomId` only, takes the last hit, and falls back to 1 when there is no room or no
 * status.
 */
export const getSpaceImageTaskStatus = (roomId?: Id, details?: RoomDetail[] | null): number =>
  details?.findLast(({ newRoomId }) => sameId(newRoomId, roomId))?.taskStatus ?? 1;

/** The replaced furniture that a render of the space must show. */
export const getVisualImageGroupSkuIds = (
  space?: Space | null,
  records?: Map<string, SoftItem> | null,
): Id[] =>
  presentIds(
    (space?.optionalSoftResponseList ?? []).map((item) => {
      const skuId = records?.get(String(item.superKey))?.furnitureSelected?.skuId;
      // Items with a group list, even an empty one, customizable furniture and mattresses are left
      // out of the render.
      const isDrawn =
        !item.bomGroupList && !item.furnitureDefault?.appCustomizable && item.itemType !== ItemKind.mattress;
      return isDrawn && !sameId(skuId, item.defaultSkuId) ? skuId : undefined;
    }),
  );

/**
 * Returns a list of one or none so that callers can flatten it. A SKU with the designed item's id
 * yields nothing.
 */
const replacementOf = (item: HardItem, sku?: HardSku | null): HardReplacement[] =>
  sku && !sameId(sku.hardSelectionId, item.hardItemDefault?.hardSelectionId)
    ? [{ replaceSkuId: sku.hardSelectionId, replaceCraftId: sku.processSelected?.processId }]
    : [];

export const getHardVisualImageGroupSkuIds = (
  space?: Space | null,
  records?: Map<string, HardItem> | null,
): HardReplacement[] =>
  hardItemsOf(space).flatMap((item) => {
    const record = records?.get(String(item.superKey));
    // Whether the item can be drawn is read from its record, so an item without a record adds
    // nothing.
    return record?.supportDrawCategory ? replacementOf(item, record.hardItemSelected) : [];
  });

/**
 * Takes the SKU from the caller instead of the records, so it also works for a choice that has not
 * been filed.
 */
export const getSingleHardVisualImageGroupSkuIds = (
  space: Space | null | undefined,
  sku: HardSku | null | undefined,
  superKey?: string,
): HardReplacement[] =>
  hardItemsOf(space).flatMap((item) => (sameId(item.superKey, superKey) ? replacementOf(item, sku) : []));
