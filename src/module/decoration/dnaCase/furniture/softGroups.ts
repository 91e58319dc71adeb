import { MathUtils } from '@/component/common/money/MathUtils';
import { sum } from '@/component/common/money/sum';
import { deepCopy } from '@/component/common/utils/deepCopy';
import { sameId } from '@/services';
import type { FurnitureGroup, FurnitureOption, RoomReplacement, SoftSpaceList, VisualSpace } from '../types';

export interface FurnitureChoice {
  group: FurnitureGroup;
  option: FurnitureOption;
}

export const isDefaultPiece = ({ parentSkuId }: FurnitureOption): boolean => !Number(parentSkuId);

export const optionsOf = ({ furnitureList }: FurnitureGroup): FurnitureOption[] => furnitureList ?? [];

/** The groups of the list in either of its shapes. */
export const softGroups = (list?: SoftSpaceList | null): FurnitureGroup[] =>
  (list ?? []).flatMap((entry) =>
    'optionalSoftResponseList' in entry ? (entry.optionalSoftResponseList ?? []) : entry,
  );

export const softChoices = (list?: SoftSpaceList | null): FurnitureChoice[] =>
  softGroups(list).flatMap((group) =>
    optionsOf(group)
      .filter(({ isSelected }) => isSelected)
      .map((option) => ({ group, option })),
  );

/** The choices that change the price. */
export const pricedChoices = (list?: SoftSpaceList | null) =>
  softChoices(list).filter(({ option }) => option.price_diff);

export const furnitureAmount = (list?: SoftSpaceList | null): number =>
  sum(pricedChoices(list).map(({ option }) => option.price_diff));

/** The chosen option of a group, or else its default. */
export const shownOption = (group: FurnitureGroup): FurnitureOption | undefined =>
  optionsOf(group).find(({ isSelected }) => isSelected) ?? optionsOf(group).find(isDefaultPiece);

/** Gives every option its difference to the default piece, unless the service has. */
export function calPriceDiff(list: SoftSpaceList): void {
  const cost = (option?: FurnitureOption) =>
    MathUtils.roundNumber((option?.price ?? 0) * (option?.itemCount ?? 1));
  for (const options of softGroups(list).map(optionsOf)) {
    const standard = options.findLast(isDefaultPiece);
    for (const option of options) {
      if (!Number.isFinite(option.price_diff))
        option.price_diff = MathUtils.minus(cost(option), cost(standard));
      option.classSkuId = standard?.skuId;
    }
  }
}

/** Both the list's modal and the visual page choose through this, so each shows the other's choice. */
export function updateFurnitureSelectedStatus(index: number, options: FurnitureOption[]): void {
  const newSkuId = options[index]?.skuId;
  options.forEach((option, place) => {
    Object.assign(option, { isSelected: place === index, newSkuId });
  });
}

/** The order's `replaceProductDtos`: one entry for each room with a replaced piece. */
export function roomReplacements(list?: SoftSpaceList | null): RoomReplacement[] {
  const rooms: RoomReplacement[] = [];
  for (const group of softGroups(list)) {
    const options = optionsOf(group);
    const productDtos = options
      .filter(isDefaultPiece)
      .flatMap(({ skuId, newSkuId }) =>
        skuId && newSkuId && !sameId(skuId, newSkuId) ? { skuId, newSkuId } : [],
      );
    if (productDtos.length === 0) continue;
    const room = rooms.find(({ roomId }) => sameId(roomId, group.spaceId));
    if (room) room.productDtos.push(...productDtos);
    else
      rooms.push({
        roomId: group.spaceId,
        productDtos,
        visualImgs: options.filter(({ isSelected }) => isSelected).map(({ visualImg }) => visualImg ?? ''),
      });
  }
  return rooms;
}

/** The names of the spaces that have a choice, each once. */
export const replaceableSpaces = (groups: FurnitureGroup[]): string =>
  [...new Set(groups.filter((group) => optionsOf(group).length > 1).map(({ spaceName }) => spaceName))].join(
    '、',
  );

/** A copy of the groups by room, as the visual page shows them. */
export function toVisualSpaces(list?: SoftSpaceList | null): VisualSpace[] {
  const spaces: VisualSpace[] = [];
  for (const own of deepCopy(softGroups(list))) {
    const { spaceId, roomId, spaceName, visualImg } = own;
    const group = { ...own, defaultSkuId: optionsOf(own).findLast(isDefaultPiece)?.skuId };
    const space = spaces.find((candidate) => sameId(candidate.spaceId, spaceId));
    if (space) space.optionalSoftResponseList.push(group);
    else
      spaces.push({
        spaceId,
        roomId,
        spaceName,
        spaceUsageName: spaceName,
        visualImg,
        optionalSoftResponseList: [group],
      });
  }
  return spaces;
}
