import type { Selection } from './changes';
import { designsOf, roomIdsOf, type Solution } from './designs/solutions';
import { basePriceOf } from './prices';
import type { UpgradeRights } from './upgradeRights';

/** A solution as offered or as a customer saved it. It never changes: saving again makes a new one. */
export interface Version extends Selection {
  /** Text, because it is above 2^53. */
  readonly versionId: string;
  readonly solutionId: number;
  /** Absent on the offered version, which anybody may see. */
  readonly orderId?: number;
  /** `secondVersionNum`: 0 as offered, then counted by order and solution. */
  readonly number: number;
  readonly heatedRooms: readonly number[];
  readonly price: number;
  readonly savedAt: number;
  readonly savedBy: string;
}

/** What `order.solution` holds. */
export interface OrderedSolution extends Selection {
  solutionId: number;
  name: string;
  styleId: number;
  price: number;
  versionId: string;
  orderedAt: number;
  rights: UpgradeRights;
  /** Agreed on in the store: the app shows pictures and a product sheet instead of rooms. */
  isOffline?: boolean;
  /** The customer has confirmed its checklist. */
  isConfirmed?: boolean;
}

const FIRST_ID = 7_300_000_000_000_000_000n;
const PUBLISHED_AT = Date.parse('2025-03-18T10:00:00+08:00');

export const versionIdOf = (serial: number) => String(FIRST_ID + BigInt(serial));

export const defaultHeatedRooms = (rooms: readonly number[]) =>
  designsOf(rooms)
    .filter(({ room }) => !['whole', 'kitchen', 'bath', 'balcony'].includes(room.kind))
    .map(({ designId }) => designId);

export function offeredVersion(solution: Solution): Version {
  const rooms = roomIdsOf(solution);
  return {
    versionId: solution.versionId ?? versionIdOf(solution.solutionId),
    solutionId: solution.solutionId,
    number: 0,
    rooms,
    changes: [],
    heatedRooms: defaultHeatedRooms(rooms),
    price: basePriceOf(rooms),
    savedAt: PUBLISHED_AT,
    savedBy: '',
  };
}

export const toOrdered = (
  { solutionId, name, style }: Solution,
  { versionId, rooms, changes, price }: Version,
  orderedAt: number,
  rights: UpgradeRights,
): OrderedSolution => ({
  solutionId,
  name,
  styleId: style.id,
  price,
  versionId,
  rooms,
  changes,
  orderedAt,
  rights,
});
