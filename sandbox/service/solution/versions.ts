import { type Call, number, Refusal, text } from '../endpoint';
import { askedOrder, houseOf, type Order } from '../order/orders';
import type { World } from '../World';
import { checkedChanges, type Selection } from './changes';
import { planOfHouse } from './designs/rooms';
import { askedDesign, askedSolution, solutionInStyle } from './designs/solutions';
import { priceOf } from './prices';
import { versions } from './seeds';
import { defaultHeatedRooms, offeredVersion, type Version, versionIdOf } from './Version';

/** The order of the virtual experience. It is nobody's, so nothing is kept for it. */
export const DEMO_ORDER = 10041520;

/** What it shows, whichever solution a request names. */
export const demoSolution = solutionInStyle('classic', 2);

/** The order that a request names, if it names a real one. */
export const optionalOrder = (call: Call, orderId: unknown) =>
  number(orderId) && number(orderId) !== DEMO_ORDER ? askedOrder(call, orderId) : undefined;

export const planOfOrder = (world: World, order: Order) => planOfHouse(houseOf(world, order));

/** Oldest first. */
export const versionsOf = (world: World, order: Order, solutionId?: number) =>
  versions(world).filter(
    (version) =>
      version.orderId === order.orderId && version.solutionId === (solutionId ?? version.solutionId),
  );

export const orderedVersion = (world: World, order: Order) =>
  versionsOf(world, order).find(({ versionId }) => versionId === order.solution?.versionId);

/** The newest saved version of the same order and solution. An offered version is always its own newest. */
export const newestOf = (world: World, version: Version) =>
  versions(world).findLast(
    ({ orderId, solutionId }) => orderId === version.orderId && solutionId === version.solutionId,
  ) ?? version;

/** A saved version, if the person may see its order. */
export function savedVersion(call: Call, versionId: unknown): Version {
  const version = versions(call.world).find((saved) => saved.versionId === text(versionId));
  if (!version) throw new Refusal('方案版本不存在');
  askedOrder(call, version.orderId);
  return version;
}

/** Without a version id it is the one that the order ordered, else saved last, else the offered one. */
export function askedVersion(call: Call, solutionId: unknown, versionId: unknown, order?: Order): Version {
  const solution = askedSolution(solutionId);
  const offered = offeredVersion(solution);
  const id = text(versionId);
  if (id === offered.versionId) return offered;
  // Some pages send the solution's id where they know no version.
  if (id === '' || id === text(solution.solutionId)) {
    const saved = order ? versionsOf(call.world, order, solution.solutionId) : [];
    return (
      saved.find((version) => version.versionId === order?.solution?.versionId) ?? saved.at(-1) ?? offered
    );
  }
  const version = savedVersion(call, id);
  if (version.solutionId !== solution.solutionId || (order && order.orderId !== version.orderId)) {
    throw new Refusal('方案版本不存在');
  }
  return version;
}

/** Refuses rooms that are not of the order's floor plan, or two designs for one room. */
export function checkRooms(world: World, order: Order, rooms: readonly number[]) {
  if (rooms.length === 0) throw new Refusal('请先选择方案');
  const designs = rooms.map(askedDesign);
  for (const { solutionId } of designs) {
    const { plan, isOffSale } = askedSolution(solutionId);
    if (plan !== planOfOrder(world, order)) throw new Refusal('该方案不适用于您的户型');
    if (isOffSale) throw new Refusal('方案已下架');
  }
  if (new Set(designs.map(({ room }) => room.roomNo)).size < rooms.length) {
    throw new Refusal('同一空间只能选择一个方案');
  }
}

interface Draft extends Selection {
  /** That of the first room unless it is given. */
  solutionId?: number;
  heatedRooms?: readonly number[];
  savedBy?: string;
}

export const numberedNext = (world: World, order: Order, solutionId: number) => ({
  versionId: versionIdOf(world.newId()),
  number: versionsOf(world, order, solutionId).length + 1,
  savedAt: Date.now(),
});

/** Checks and prices a selection as the order's next version; `keepVersion` saves it. */
export function nextVersion(world: World, order: Order, draft: Draft): Version {
  const rooms = [...draft.rooms];
  checkRooms(world, order, rooms);
  const changes = checkedChanges(world, rooms, draft.changes);
  const solutionId = draft.solutionId ?? askedDesign(rooms[0]).solutionId;
  return {
    ...numberedNext(world, order, solutionId),
    solutionId,
    orderId: order.orderId,
    rooms,
    changes,
    heatedRooms: (draft.heatedRooms ?? defaultHeatedRooms(rooms)).filter((id) => rooms.includes(id)),
    price: priceOf(world, rooms, changes),
    savedBy: draft.savedBy ?? '',
  };
}

export const keepVersion = (world: World, version: Version) => void versions(world).push(version);
