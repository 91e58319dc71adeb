import type { CategoryKey } from '../solution/catalogue/categories';
import type { RoomKind } from '../solution/designs/rooms';
import { askedSolution, wholeHouse } from '../solution/designs/solutions';

/** An item of a seeded solution, for sample links and tests. */
export function sampleItem(roomKind: RoomKind, key: CategoryKey, solutionId = 3042) {
  const design = askedSolution(solutionId).designs.find(({ room }) => room.kind === roomKind) ?? wholeHouse;
  const item = design.items.find(({ category }) => category.key === key);
  if (!item) throw new Error(`No ${key} in the ${roomKind}`);
  const { designId: spaceDesignId, room } = design;
  return {
    item,
    design,
    space: { spaceDesignId, solutionId, spaceUsageName: room.name, spaceMarkName: room.markName },
  };
}
