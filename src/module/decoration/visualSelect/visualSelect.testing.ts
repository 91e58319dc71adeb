import { owned, saveVersion, shown, solutions } from '../decorate/decorate.testing';
import { isCurrent, labelOf } from './model/categories';
import { heatedRoomIds, itemsOf } from './model/spaces';
import { visualDraft } from './model/visualDraft';
import { visual, visualState } from './model/visualSelectModel';
import { currentSpace, skuRequestItem } from './model/visualState';
import { itemClick } from './panels/panelActions';
import type { Category } from './types';

const offeredVersion = '7300000000000003042';

/** Opens a version of the owner's solution, as a link to the page does. */
export async function openVisual(
  solutionVersionId = offeredVersion,
  solutionId = owned.programId,
): Promise<void> {
  solutions.clearData();
  solutions.setExperienceVirtual(false);
  visual.clearModel();
  await visual.querySpaceDesignList({
    orderId: owned.orderId,
    solutionId,
    solutionVersionId,
  });
}

export const openItem = () => skuRequestItem(visualState()) as Category;
export const listed = () => visualState().skuList.data ?? [];

export const openRoom = (name: string) =>
  visual.spaceTabClick(visualState().spaceDesignList.findIndex((space) => space.spaceUsageName === name));

export async function openCategory(room: string, label: string): Promise<void> {
  openRoom(room);
  const item = itemsOf(currentSpace(visualState())).find((each) => labelOf(each) === label) as Category;
  await (item.isSoft ? visual.spaceSoftCategoryClick(item) : visual.spaceHardCategoryClick(item));
}

/** Presses one of the SKUs that are not the current one. */
export function pickAnother(at = 0) {
  const others = listed().filter((sku) => !isCurrent(openItem(), sku));
  const sku = others[at % others.length];
  itemClick(openItem(), sku);
  return sku;
}

/** Saves, and returns the id of the new version. The service refuses a total that it can't confirm. */
export async function saveVisual(): Promise<string> {
  const versionId = await saveVersion({
    saver: 'visual',
    draft: visualDraft(visualState()),
    heatedRoomIds: heatedRoomIds(visualState().spaceDesignList),
  });
  if (shown().solutionData?.totalPrice !== visualState().totalPrice)
    throw new Error('Another total was saved');
  return versionId;
}
