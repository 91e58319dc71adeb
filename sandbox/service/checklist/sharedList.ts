/*
 * Prepares the public view of a shared decoration list from the draft saved with an order. The
 * draft names the solution and the furniture of each room; the solution supplies the title and one
 * picture per design. Only names and pictures are passed on, so a new field needs a look at what
 * it reveals.
 */
import type { DraftContent } from '@/module/decoration/decorate/types';
import { number } from '../endpoint';
import { orders } from '../order/orders';
import { findSolution } from '../solution/designs/solutions';
import { roomPictures } from '../solution/views/pictures';
import type { World } from '../World';

function readDraft(text = ''): DraftContent | null {
  // Text that is not valid JSON gives null, which sharedList answers with its page for a missing
  // list.
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}

/** What a friend sees behind a shared decoration list: rooms and furniture, nothing personal and no prices. */
export function sharedList({ orderId }: Record<string, string | undefined>, world: World) {
  const draft = readDraft(orders(world).find((order) => order.orderId === number(orderId))?.draft?.text);
  const solution = findSolution(draft?.solutionSelected?.solutionId);
  if (!draft || !solution) return { title: '装修清单不存在', lines: [], pictures: [] };
  const lines = (draft.spaceDesignSelected ?? []).flatMap(({ spaceUsageName, optionalSoftResponseList }) => {
    // The chosen furniture goes before the default. An item with neither yields an empty array,
    // which flatMap drops, and a room left without names gets no line.
    const names = (optionalSoftResponseList ?? []).flatMap(
      (item) => (item.furnitureSelected ?? item.furnitureDefault)?.furnitureName ?? [],
    );
    return names.length > 0 ? `${spaceUsageName}：${names.join('、')}` : [];
  });
  const pictures = solution.designs.map((design) => roomPictures(world, design)[0]);
  return { title: `装修清单 · ${solution.name}`, lines, pictures };
}
