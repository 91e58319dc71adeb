/*
 * Builds the sections of a product list: one title with one entry that holds pictures, hard goods
 * and soft goods. The goods come either from the items of designs or drafts, filtered by status
 * and turned into products by the rules of their kind, or straight from the lists in the room
 * details. `mergeHardAndSoftSkuList` takes finished sections and lines them up with the spaces
 * that have pictures.
 */
import { deepCopy } from '@/component/common/utils/deepCopy';
import { ItemStatus } from '../DecorateConst';
import { rulesOf } from '../kinds/itemKinds';
import type {
  CaseSpace,
  DraftSpace,
  HardItem,
  Item,
  ProductSection,
  RoomDetail,
  RoomPicture,
  Solution,
  Space,
} from '../types';
import { hardItemsOf, softItemsOf, spaceKey } from './spaces';

/**
 * Added items are always in and removed ones always out. Otherwise an optional item (0) needs
 * `contain`, and an item without `isStandardItem` is included, which matters because soft items
 * pass through here as well.
 */
const isIncluded = ({ status, contain, isStandardItem }: HardItem) =>
  status === ItemStatus.added || (status !== ItemStatus.removed && (isStandardItem !== 0 || !!contain));

/**
 * One item can give several products or none, as the rules of its kind decide.
 */
const productsOf = (items: Item[]) =>
  items.filter(isIncluded).flatMap((item) => rulesOf(item).products(item));

/** A draft's space shows the pictures that were rendered for it. */
function picturesOf(space: DraftSpace): RoomPicture[] {
  // A plain space design has no `selected`, so the space itself is read instead.
  const { roomPictureDtoList, roomImage } = space.selected ?? space;
  const own = roomPictureDtoList ?? [];
  if (!roomImage?.pictureList?.length) return own;
  // A rendered URL that the design already lists keeps the design's picture data; any other URL
  // gets a minimal entry marked to be shown.
  return roomImage.pictureList.map(
    (url) => own.find(({ pictureUrl }) => pictureUrl === url) ?? { pictureUrl: url, showPicFlag: true },
  );
}

/** The goods of space designs or of a draft's spaces: one section for each space that has any. */
export const mapSpaceDesignListToSoftHardArr = (spaces?: DraftSpace[] | null): ProductSection[] =>
  (spaces ?? []).flatMap((space): ProductSection[] => {
    const hardSkuList = productsOf(hardItemsOf(space));
    const softSkuList = productsOf(softItemsOf(space));
    // A space without goods gets no section, even if it has pictures.
    if (!hardSkuList.length && !softSkuList.length) return [];
    const entry = {
      spaceDesignId: space.spaceDesignId,
      solutionRoomPicVoList: picturesOf(space),
      hardSkuList,
      softSkuList,
    };
    return [{ title: space.spaceUsageName ?? '', data: [entry] }];
  });

export const getSpaceNameList = (sections?: ProductSection[] | null): string[] =>
  (sections ?? []).map(({ title }) => title);

/** The spaces that have pictures, each with its goods. */
export function mergeHardAndSoftSkuList(
  sections: ProductSection[],
  list?: Space[] | null,
): (ProductSection & CaseSpace)[] {
  // Reads only the first entry of each section, which matches the single entry that
  // `mapSpaceDesignListToSoftHardArr` creates.
  const goods = new Map(sections.map(({ data: [entry] }) => [spaceKey(entry), entry]));
  return (list ?? []).flatMap((space) => {
    const { spaceDesignId, spaceUsageName: roomName, roomPictureDtoList } = space;
    if (!roomPictureDtoList?.length) return [];
    // A space with pictures but no goods stays in the result with empty lists.
    const { hardSkuList = [], softSkuList = [] } = goods.get(spaceKey(space)) ?? {};
    // The goods arrays appear twice, in `data` and as `softItemList` and `hardItemList`. They are
    // the same arrays, so a change in place shows in both.
    return {
      title: roomName ?? '',
      data: [{ spaceDesignId, solutionRoomPicVoList: roomPictureDtoList, hardSkuList, softSkuList }],
      spaceDesignId,
      roomName,
      roomPictureDtoList,
      softItemList: softSkuList,
      hardItemList: hardSkuList,
    };
  });
}

/**
 * Default items come first, then the groups; a missing list adds nothing.
 */
const hardGoodsOf = (room: RoomDetail) => [
  ...(room.defaultHardItemList ?? []),
  ...(room.hardBomGroupList ?? []),
];

/** Sections from the goods that the room details list themselves. */
export const getSpaceSkuList = (solution?: Solution | null) =>
  (solution?.solutionRoomDetailVoList ?? []).flatMap((room) => {
    const [hardSkuList, softSkuList] = [hardGoodsOf(room), room.solutionRoomItemVoList ?? []];
    if (!hardSkuList.length && !softSkuList.length) return [];
    const entry = {
      solutionRoomPicVoList: room.solutionRoomPicVoList ?? [],
      hardSkuList,
      softSkuList,
      roomId: room.roomId,
    };
    return { title: room.roomUsageName, data: [entry] };
  });

/**
 * Soft goods here are the room's items followed by its groups. The deep copy separates the result
 * from the data passed in, and a missing `solutionDataCopy` stays undefined.
 */
export const setSelectedInfoToSolutionData = <Data extends { solutionDataCopy?: RoomDetail[] }>(data: Data) =>
  deepCopy({
    ...data,
    solutionDataCopy: data.solutionDataCopy?.map((room) => ({
      ...room,
      softSkuList: [...(room.solutionRoomItemVoList ?? []), ...(room.bomGroupList ?? [])],
      hardSkuList: hardGoodsOf(room),
    })),
  });
