/*
 * Turns a solution and its spaces into a new draft, and carries what a draft holds back onto the
 * solution's rooms for display. `draftOfSolution` goes the first way, with `draftSpace` building
 * each entry. `withItemCounts` and `withDraftPictures` go the other way and leave a room as it was
 * when the draft has nothing for it. All of them return new objects and leave their arguments
 * unchanged.
 */
import { MathUtils } from '@/component/common/money/MathUtils';
import { sameId } from '@/services';
import { ItemStatus } from '../DecorateConst';
import type { DraftContent, DraftSpace, HardItem, Room, Solution, Space } from '../types';
import { hasOffShelfItem } from './draftErrors';
import { pictureUrlsOf } from './pictures';
import { bySpaceKey, hardItemsOf, softItemsOf, spaceKey, spacesOf } from './spaces';

function draftSpace(space: Space): DraftSpace {
  // A space without a picture list falls back to its head image. If that is missing too, the list
  // holds one empty text, so its length is 1 and not 0.
  const pictures = space.roomPictureDtoList ? pictureUrlsOf(space) : [space.headImage ?? ''];
  // The current list is a copy of the old one, so a change to one array cannot show up in the
  // other.
  const design = { ...space, roomImage: { oldPictureList: pictures, pictureList: [...pictures] } };
  const { spaceDesignId, spaceUsageId, spaceUsageName, oldRoomId, newRoomId, visibleFlag } = space;
  // `defaultSpace` and `selected` start as the same object, so an edit must replace `selected`
  // with a copy, never write into it. `roomId` takes the design's id, and `withDraftPictures`
  // later matches rooms by it.
  return {
    spaceDesignId,
    spaceUsageId,
    spaceUsageName,
    oldRoomId,
    newRoomId,
    visibleFlag,
    roomId: spaceDesignId,
    defaultSpace: design,
    selected: design,
    hardItemList: space.hardItemList,
    softResponseList: space.optionalSoftResponseList,
    // In a stored draft the service sets this.
    ...(hasOffShelfItem(space) && { insideSkuStatus: 1 }),
  };
}

/** `spaces` already carry the version's changes. */
export function draftOfSolution(solution: Solution | null, spaces: Space[] | null): DraftContent {
  // A total that is missing or 0 leaves out all three price fields, and `solutionChangePriceNum`
  // then falls back to 0. With a total of 100000 and an old total of 98000, the change is 2000.
  const totalPrice = solution?.solutionTotalSalePrice;
  return {
    solutionSelected: solution
      ? {
          apartmentId: solution.apartmentId,
          apartmentVersion: solution.apartmentVersion,
          getSolutionGraphicDesignUrl: solution.solutionGraphicDesignUrl,
          solutionId: solution.solutionId,
          solutionName: solution.solutionName,
          solutionPrice: solution.originalSolutionTotalSalePrice,
          solutionStyle: solution.solutionStyleName,
        }
      : {},
    spaceDesignSelected: (spaces ?? []).map(draftSpace),
    ...(totalPrice
      ? {
          totalPrice,
          houseTypeId: solution.houseTypeId,
          totalPriceChangeFlag: MathUtils.minus(totalPrice, solution.oldSolutionTotalSalePrice),
        }
      : {}),
  };
}

/**
 * A standard item (1) counts until it is removed, so a replaced one still counts. An optional item
 * (0) counts only once it is added. An item with neither value is not counted.
 */
const isCounted = ({ isStandardItem, status }: HardItem) =>
  isStandardItem === 1 ? status !== ItemStatus.removed : isStandardItem === 0 && status === ItemStatus.added;

const withRooms = (solution: Solution, change: (room: Room) => Room): Solution => ({
  ...solution,
  roomList: solution.roomList?.map(change),
});

/** Gives each room the number of hard and soft items that it has in the draft. */
export function withItemCounts(solution: Solution, draft: DraftContent): Solution {
  // Spaces without a selected design are filtered out first, so their rooms keep the numbers that
  // they came with.
  const spaces = bySpaceKey(spacesOf(draft).filter((space) => space.selected));
  return withRooms(solution, (room) => {
    const space = spaces.get(spaceKey(room));
    if (!space) return room;
    return {
      ...room,
      hardNum: hardItemsOf(space).filter(isCounted).length,
      softNum: softItemsOf(space).length,
    };
  });
}

/** Gives each room the render state of the draft's pictures, and the pictures once they are ready. */
export function withDraftPictures(solution: Solution, draft: DraftContent): Solution {
  return withRooms(solution, (room) => {
    // This matches by room id, not by space key as the counts do. If several spaces share the id,
    // the last one wins.
    const space = spacesOf(draft).findLast(({ roomId }) => sameId(roomId, room.roomId));
    const { pictureList, taskStatus } = space?.selected?.roomImage ?? {};
    if (!pictureList?.length) return room;
    // Before status 3 only the status is passed on, and the room keeps the pictures that it had.
    if (taskStatus !== 3) return { ...room, taskStatus };
    // The draft holds bare URLs, so the furniture names of the room's first existing picture are
    // repeated on each new one.
    const freeFurnitureNameList = room.roomPicListNew?.[0]?.freeFurnitureNameList;
    return {
      ...room,
      taskStatus,
      roomPicListNew: pictureList.map((url) => ({ freeFurnitureNameList, url, source: 'draft' })),
    };
  });
}
