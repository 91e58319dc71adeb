import type { Id } from '@/services';
import { listOf } from '@/services';

export interface FilterOption {
  filterId: Id;
  filterName?: string;
}

export interface FilterInfo {
  styleInfo?: { styleName?: string; styleList?: FilterOption[] };
  roomInfo?: { roomName?: string; roomList?: FilterOption[] };
  priceInfo?: { priceName?: string; priceList?: FilterOption[] };
}

/** The groups that the bar offers; the price is always that of its first option. */
export type FilterGroup = 'style' | 'room';

/** The position of the chosen option. A group is absent until it has been changed. */
export type FilterChoice = Partial<Record<FilterGroup, number>>;

export const optionsOf = ({ styleInfo, roomInfo, priceInfo }: FilterInfo) => ({
  style: listOf(styleInfo?.styleList),
  room: listOf(roomInfo?.roomList),
  price: listOf(priceInfo?.priceList),
});

export function filterValues(info: FilterInfo, choice: FilterChoice) {
  const { style, room, price } = optionsOf(info);
  return {
    room: room[choice.room ?? 0]?.filterId ?? 0,
    style: style[choice.style ?? 0]?.filterId ?? 0,
    price: price[0]?.filterId ?? 0,
  };
}

export const filterLabel = (
  info: FilterInfo,
  choice: FilterChoice,
  group: FilterGroup,
): string | undefined =>
  group === 'style' && !choice.style
    ? (info.styleInfo?.styleName ?? '风格')
    : optionsOf(info)[group][choice[group] ?? 0]?.filterName;

/** What the scroll events of one drag have been so far. */
export interface Drag {
  startY?: number;
  moveNum: number;
}

/** Whether the bar shows after this scroll event; nothing leaves it as it is. Android judges only a drag's start. */
export function showsBar({ startY, moveNum }: Drag, y: number, isIOS: boolean): boolean | undefined {
  if (isIOS) {
    if (startY === undefined) return undefined;
    return y <= 0 || (y === startY ? undefined : y < startY);
  }
  if (y === 0) return true;
  return startY !== undefined && moveNum < 5 ? y < startY : undefined;
}
