import { PersistentUtils, PreDimens } from 'pre_box';
import { TypeCode } from '@/component/common/constants/TypeCode';
import { deepCopy } from '@/component/common/utils/deepCopy';
import { type Id, payloadOf, sameId } from '@/services';
import { VisualFurnitureMatchingService } from '../api/VisualFurnitureMatchingService';
import {
  calPriceDiff,
  isDefaultPiece,
  optionsOf,
  softChoices,
  softGroups,
  updateFurnitureSelectedStatus,
} from '../furniture/softGroups';
import type { WizardPage } from '../steps/WizardPage';
import type { FurnitureGroup, FurnitureOption, SoftSpaceList, VisualSpace } from '../types';

export interface VisualState {
  visualSoftData: VisualSpace[];
  /** What a confirmed discard puts back. */
  copyOptionalSoftSpaceList?: VisualSpace[];
  /** The current room and its current category. */
  space?: VisualSpace;
  category?: FurnitureGroup;
  /** A piece was chosen during this visit. */
  nowPageSelected?: boolean;
  showSelectedList?: boolean;
}

type VisualPage = WizardPage<VisualState>;

const newestPictures = new WeakMap<VisualSpace, object>();

export const chosenAlternatives = (list: SoftSpaceList) =>
  softChoices(list).filter(({ option }) => !isDefaultPiece(option));

export class VisualSelectCaseAction {
  static load(page: VisualPage): void {
    PersistentUtils.loadCache<{ arr?: VisualSpace[]; programId?: Id }>(
      TypeCode.CACHE_VISUAL_DATA,
      (record) => {
        const visualSoftData = deepCopy(record?.data?.arr);
        if (!visualSoftData || !page.scope.isOpen) return;
        page.run.update({ optionalSoftSpaceList: visualSoftData, suitId: record?.data.programId ?? null });
        page.setState({ visualSoftData, copyOptionalSoftSpaceList: deepCopy(visualSoftData) });
        calPriceDiff(visualSoftData);
        const [first] = visualSoftData;
        if (!first) return;
        VisualSelectCaseAction.touchSpace(page, first);
        // Other rooms may carry a picture as designed, which no longer holds once something in them was replaced.
        for (const space of visualSoftData) {
          if (space === first || !space.visualImg || chosenAlternatives([space]).length > 0)
            VisualSelectCaseAction.spaceImg(page, space);
        }
      },
    );
  }

  /** Has the room rendered with its chosen pieces. An older response only fills in its piece. */
  static async spaceImg(page: VisualPage, space: VisualSpace, piece?: FurnitureOption): Promise<void> {
    const body = {
      solutionId: page.run.state.suitId,
      roomId: softGroups([space])[0]?.roomId,
      skuIdList: chosenAlternatives([space]).flatMap(({ option }) => option.skuId ?? []),
      width: PreDimens.fill_height,
    };
    newestPictures.set(space, body);
    const picture = payloadOf(await VisualFurnitureMatchingService.spaceImg.send(body))?.imgs?.[0];
    if (!picture) return;
    if (piece) piece.visualImg = picture;
    if (newestPictures.get(space) !== body) return;
    space.visualImg = picture;
    page.setState({ visualSoftData: page.state.visualSoftData });
  }

  /** Returns to the category that was last tapped in the room. */
  static touchSpace(page: VisualPage, space: VisualSpace): void {
    const groups = softGroups([space]);
    const category =
      groups.find(({ defaultSkuId }) => sameId(defaultSkuId, space.selectDefaultSkuId)) ?? groups[0];
    page.setState({ space, category });
  }

  static touchSpaceFurniCategory(page: VisualPage, category: FurnitureGroup, space: VisualSpace): void {
    space.selectDefaultSkuId = category.defaultSkuId;
    page.setState({ category });
  }

  static touchSpaceFurniture(page: VisualPage, index: number): void {
    const { space, category, visualSoftData } = page.state;
    if (!space || !category) return;
    const pieces = optionsOf(category);
    updateFurnitureSelectedStatus(index, pieces);
    page.setState({ nowPageSelected: chosenAlternatives(visualSoftData).length > 0 });
    VisualSelectCaseAction.spaceImg(page, space, pieces[index]);
  }
}
