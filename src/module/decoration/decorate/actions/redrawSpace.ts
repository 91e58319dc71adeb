import '../models';
import { PreDimens } from 'pre_box';
import { ScreenUtil } from '@/component/basic/ScreenUtil';
import type { Id } from '@/services';
import { VisualFurnitureMatchingService } from '../../dnaCase/api/VisualFurnitureMatchingService';
import type { Dispatch } from '../../store';
import type { HardReplacement } from '../api/solutionCalls';
import { getHardVisualImageGroupSkuIds, getVisualImageGroupSkuIds } from '../draft/pictures';
import { spaceKey } from '../draft/spaces';
import type { HardItem, SoftItem, Space } from '../types';

/** "pending": the service renders the picture later. "outdated": a newer choice, an undo or leaving came first. */
export type Redraw = 'reset' | 'updated' | 'pending' | 'failed' | 'outdated';

type Editor = Dispatch['decorateModel'];

/** The newest request of each space. */
const requests = new WeakMap<Editor, Map<string, symbol>>();

export const dropPendingRedraws = (model: Editor): void => void requests.delete(model);

export interface Replacements {
  skuIdList: Id[];
  replaceHardSkuIds: HardReplacement[];
}

type SpaceRecords = [soft?: Map<string, SoftItem> | null, hard?: Map<string, HardItem> | null];

export const replacementsOf = (
  space?: Space | null,
  ...[softRecords, hardRecords]: SpaceRecords
): Replacements => ({
  skuIdList: getVisualImageGroupSkuIds(space, softRecords),
  replaceHardSkuIds: getHardVisualImageGroupSkuIds(space, hardRecords),
});

/** Updates the space's picture in the editor's model to show these replacements. */
export async function redrawWith(
  model: Editor,
  space: Space,
  { skuIdList, replaceHardSkuIds }: Replacements,
  isWanted = () => true,
): Promise<Redraw> {
  const [key, request] = [spaceKey(space), Symbol()];
  const roomId = space.spaceDesignId ?? key;
  requests.set(model, new Map(requests.get(model)).set(key, request));

  if (!skuIdList.length && !replaceHardSkuIds.length) {
    model.removeDrawOfflineSpace(roomId);
    model.resetSpaceImage(key);
    return 'reset';
  }

  const width = Math.round(ScreenUtil.dp2px(PreDimens.fill_width));
  const { code, obj } = await VisualFurnitureMatchingService.spaceImg.send({
    solutionId: space.solutionId,
    roomId,
    skuIdList,
    replaceHardSkuIds,
    width,
  });
  if (requests.get(model)?.get(key) !== request || !isWanted()) return 'outdated';
  if (code !== 1) return 'failed';
  if (!obj?.imgs?.length) {
    model.addDrawOfflineSpace(roomId);
    return 'pending';
  }
  model.updateSpaceImage({ spaceDesignId: key, imgs: obj.imgs });
  model.removeDrawOfflineSpace(roomId);
  return 'updated';
}

export const redrawSpace = (model: Editor, space: Space, ...records: SpaceRecords) =>
  redrawWith(model, space, replacementsOf(space, ...records));
