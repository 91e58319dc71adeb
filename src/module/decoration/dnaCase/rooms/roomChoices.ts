/*
 * Holds the rules for a room's designs: which one is chosen, what it costs against the room, and
 * which rooms differ from the scheme. takeRoom combines them when a changed room comes back, and
 * writes the new list to both the run and the page so that they agree.
 */
import { MathUtils } from '@/component/common/money/MathUtils';
import { sum } from '@/component/common/money/sum';
import { sameId } from '@/services';
import type { RunPage } from '../actions/LoadingPage';
import { CaseWizardState } from '../CaseWizardState';
import type { ReplaceRoom, RoomDesign } from '../types';

export const designsOf = ({ optionalSpaceList }: ReplaceRoom): RoomDesign[] => optionalSpaceList ?? [];

/**
 * When several designs are marked, the last one wins; with none marked the result is undefined.
 */
export const chosenDesign = (room: ReplaceRoom) => designsOf(room).findLast(({ isSelect }) => isSelect);

/**
 * Positive when the design costs more: 5200 against a room price of 5000 gives 200, and 4500 gives
 * -500.
 */
export const differenceOf = (room: ReplaceRoom, design: RoomDesign): number =>
  MathUtils.minus(design.roomSalePrice, room.roomSalePrice);

/** The rooms that have another design than the scheme's own. */
export const swappedRooms = (rooms?: ReplaceRoom[] | null) =>
  (rooms ?? []).flatMap((room) => {
    // Returning an empty array makes flatMap drop the room, whether it has no choice or keeps the
    // default design.
    const design = chosenDesign(room);
    return design && design.isDefault !== 1 ? { design, difference: differenceOf(room, design) } : [];
  });

/**
 * Rooms with a single design offer no choice and are skipped: A with 3 designs, B with 1 and C
 * with 2 give "A、C".
 */
export const getReplaceRoomDesc = (rooms: ReplaceRoom[]): string =>
  rooms
    .filter((room) => designsOf(room).length > 1)
    .map(({ spaceName }) => spaceName)
    .join('、');

/** Takes a room back from the replacement page, and reprices the scheme. */
export function takeRoom(
  page: RunPage<{ replaceRoomList?: ReplaceRoom[] | null }>,
  changed: ReplaceRoom,
): void {
  const replaceRoomList = (page.state.replaceRoomList ?? []).map((room) =>
    sameId(room.spaceId, changed.spaceId) ? changed : room,
  );
  // The sum starts from price_case each time and not from the last discounted price, so repeated
  // swaps don't pile up. With 100000 and differences of 200 and -500 the new price is 99700.
  const differences = swappedRooms(replaceRoomList).map(({ difference }) => difference);
  const { state, update } = page.run;
  update({
    optionalReplaceRoomList: replaceRoomList,
    price_discount_case: sum([state.price_case, ...differences]),
    orderType: differences.length > 0 ? CaseWizardState.ORDER_SPACE : state.orderType,
  });
  page.setState({ replaceRoomList });
}
