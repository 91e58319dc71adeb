import { sameId } from '@/services';
import type { CurtainComponent, CurtainMaterial } from '../types';

export const replaceId = (part?: CurtainComponent) => part?.replaceMaterial?.materialId;

export const isChanged = (part: CurtainComponent) =>
  !sameId(replaceId(part) ?? '', part.defaultMaterial?.materialId ?? '');

export const shownMaterial = (part: CurtainComponent) =>
  replaceId(part) != null && isChanged(part) ? part.replaceMaterial : part.defaultMaterial;

export const shownFlag = (part: CurtainComponent) => part.replaceMaterial?.showFreeFlag ?? 0;

export const isRail = ({ componentCategoryName: name }: CurtainComponent) =>
  name === '罗马杆' || name === '轨道';

export const hasCancelItem = (parts: CurtainComponent[]) =>
  parts.some((part) => !shownMaterial(part)?.brandId);

export const judgeSelected = (parts: CurtainComponent[], loaded: CurtainComponent[]) =>
  parts.some((part, index) => !sameId(replaceId(part) ?? '', replaceId(loaded[index]) ?? ''));

export function changeItemComponents(part: CurtainComponent, material: CurtainMaterial): CurtainComponent {
  const { materialId, brandId, brandName, showFreeFlag, priceDifferences, banners } = material;
  const { materialCategoryId } = part.defaultMaterial ?? {};
  return {
    ...part,
    priceDifferences,
    showFreeFlag,
    replaceMaterial: {
      materialId,
      brandId,
      brandName,
      showFreeFlag,
      materialCategoryId,
      materialImageList: banners,
    },
  };
}

/** A gift (2) among the parts counts before a recommendation (4). */
export const groupFlag = (parts: CurtainComponent[], withoutParts?: number) =>
  parts.length ? ([2, 4].find((flag) => parts.some((part) => shownFlag(part) === flag)) ?? 0) : withoutParts;
