/*
 * Derives what the visual page shows, counts and checks from the rooms and the visit's state.
 * `visualSpaces` lays the recorded changes over the designed items, and the other readers walk the
 * resulting rooms through `itemsOf`. `settled` works from the maps instead: it prices their
 * records and stores the bed check, which `saveObstacle` and `hasNoMatching` read later. After a
 * change to the maps, `settled` therefore has to run before either of them is asked.
 */
import { sum } from '@/component/common/money/sum';
import { type Id, sameId } from '@/services';
import { checkBedFitWithDraftSync } from '../../decorate/draft/bedFit';
import { withoutChoices } from '../../decorate/draft/fold';
import { itemsOfSide, recordsOf } from '../../decorate/draft/selectionMaps';
import { isWholeHouse, presentIds, spaceKey } from '../../decorate/draft/spaces';
import { changePrice } from '../../decorate/kinds/itemKinds';
import type { SelectionMaps, Solution, Space } from '../../decorate/types';
import type { Category, ViewAngles, VisualSpace } from '../types';
import { isOffShelf } from './categories';
import type { VisualState } from './visualState';

export const itemsOf = (space?: VisualSpace): Category[] =>
  space ? [...space.optionalSoftResponseList, ...space.hardItemList] : [];

function pictureOf(space: Space, solution?: Solution | null): string | undefined {
  // The ids go through `sameId`, not `===`. A room the solution doesn't know leaves `room`
  // undefined and ends at the design's own picture.
  const room = solution?.roomList?.find(({ roomId }) => sameId(roomId, space.spaceDesignId));
  const own = isWholeHouse(space) ? solution?.solutionGraphicDesignUrl : room?.roomPicListNew?.[0]?.url;
  // `||` rather than `??`, so an empty address also falls back to the first picture of the room.
  return own || space.roomPictureDtoList?.[0]?.pictureUrl;
}

/** The rooms with their drawable items. With `maps`, the items show exactly those changes. */
export function visualSpaces(list: Space[], solution?: Solution | null, maps?: SelectionMaps): VisualSpace[] {
  return (maps ? withoutChoices(list) : list).map((space) => {
    const categories = (side: 'hard' | 'soft'): Category[] => {
      // The record's fields win over the designed ones because they are spread later, while the
      // room's id and `isSoft` come last and can't be overwritten. Records are looked up by
      // string, so a numeric `superKey` must be converted first. Without `maps` nothing is laid
      // over the item.
      const records = maps && recordsOf(maps, spaceKey(space), side);
      return itemsOfSide(space, side)
        .filter((item) => isWholeHouse(space) || item.supportDrawFlag)
        .map((item) => ({
          ...item,
          ...records?.get(String(item.superKey)),
          spaceDesignId: space.spaceDesignId,
          isSoft: side === 'soft',
        }));
    };
    return {
      ...space,
      hardItemList: categories('hard'),
      optionalSoftResponseList: categories('soft'),
      actualImage: pictureOf(space, solution),
    };
  });
}

export function viewAnglesOf(space: Space): ViewAngles {
  const imageListInfo = space.roomPictureDtoList ?? [];
  const first = imageListInfo.find(({ showPicFlag }) => showPicFlag) ?? imageListInfo[0];
  return { imageListInfo, currentVisualAngle: first?.viewId };
}

export const setupDualImageMap = (list: Space[]) =>
  new Map(list.map((space) => [spaceKey(space), viewAnglesOf(space)]));

/**
 * A list led by the whole house opens at 1, the first entry behind it; otherwise at 0.
 */
export const firstTab = (list: Space[]): number => (isWholeHouse(list[0]) ? 1 : 0);

/**
 * Gives -1 when no room has the id.
 */
export const getTabIndex = (list: Space[], roomId?: Id): number =>
  list.findIndex(({ spaceDesignId }) => sameId(spaceDesignId, roomId));

export const heatedRoomIds = (list: Space[]): Id[] =>
  presentIds(
    list
      .filter(
        (space) => space.floorHeatingSelected && !isWholeHouse(space) && space.spaceUsageName !== '全屋',
      )
      .map((space) => space.newRoomId ?? space.spaceDesignId),
  );

/**
 * Compares the joined ids, so 3 and '3' are equal, but [3, 5] and [5, 3] are not: both lists must
 * keep their rooms in the same order.
 */
export const hasOtherHeatedRooms = ({ spaceDesignList, defaultSpaceDesignList }: VisualState): boolean =>
  String(heatedRoomIds(spaceDesignList)) !== String(heatedRoomIds(defaultSpaceDesignList));

export const judgeSpaceHasShelves = (space: VisualSpace): boolean => itemsOf(space).some(isOffShelf);

export const hasNoMatching = (state: VisualState, space?: Space): boolean =>
  !!state.bedAndMattressMatchingInfo?.spaceArr.some((id) => sameId(id, space?.spaceDesignId));

/** The number of rooms with changes. */
export function getSelectedCount({ spaceStatusMap, hardAddButNoSelectSkuMap }: VisualState): number {
  // The waiting add-ons are filed by room name, so their rooms' keys are taken from the items. The
  // set then counts a room once: changes in A and B and a waiting add-on in B make 2.
  const waiting = [...hardAddButNoSelectSkuMap.values()].flatMap((items) => [...items.values()]);
  return new Set([...spaceStatusMap.keys(), ...waiting.map(spaceKey)]).size;
}

/** Why the selection can't be saved yet. */
export function saveObstacle(state: VisualState): string | undefined {
  // The checks run in this order and the first that applies gives the message.
  const shelvesNum = state.spaceDesignList.flatMap(itemsOf).filter(isOffShelf).length;
  if (shelvesNum) return `方案中有${shelvesNum}个商品下架了，请替换后重新保存方案`;
  const misfits = state.bedAndMattressMatchingInfo?.spaceNameArr ?? [];
  if (misfits.length) return `${misfits.join('、')}下的床和床垫尺寸不匹配，请替换后重新保存方案`;
  const waiting = [...state.hardAddButNoSelectSkuMap].map(
    ([spaceName, items]) =>
      `${spaceName}下的${[...items.values()].map((item) => item.hardItemName).join('和')}`,
  );
  // Counts rooms, not items, so a room's entry must leave the map together with its last add-on.
  if (!waiting.length) return undefined;
  return `是否确定需要添加${waiting.join('、')}？如果确定，请去对应空间下的商品分类处选择具体的商品。`;
}

/** Brings the prices and the bed check up to date with the choices. */
export function settled(state: VisualState): VisualState {
  const priceOf = (side: 'hard' | 'soft') =>
    sum(
      state.designs
        .flatMap((space) => [...recordsOf(state.maps, spaceKey(space), side).values()])
        .map((record) => changePrice(record)),
    );
  const [hardPrice, softPrice] = [priceOf('hard'), priceOf('soft')];
  // With a base of 1000, hard changes of 200 and soft ones of -50, the total is 1150. `basePrice`
  // itself stays as it was loaded.
  return {
    ...state,
    hardPrice,
    softPrice,
    totalPrice: sum([state.basePrice, hardPrice, softPrice]),
    bedAndMattressMatchingInfo: checkBedFitWithDraftSync(state),
  };
}

/**
 * A SKU without a count is taken once and one without a price costs 0: 300 with a count of 2 gives
 * 600. Of `bomGroupList` only the first group is paid. Missing groups put `undefined` in the list,
 * which `sum` has to accept.
 */
export const getDefaultSoftPrice = (list: Space[]): number =>
  sum(
    list
      .flatMap((space) => space.optionalSoftResponseList ?? [])
      .flatMap(({ furnitureDefault: sku, bomGroupList, cabinetBomGroup }) => [
        (sku?.price ?? 0) * (sku?.itemCount ?? 1),
        bomGroupList?.[0]?.price,
        ...(cabinetBomGroup?.replaceBomList ?? []).map((part) => part.bomGroupDefault?.price),
      ]),
  );
