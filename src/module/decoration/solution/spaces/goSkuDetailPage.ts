import type { Navigation } from 'pre_box';
import { sameId } from '@/services';
import { cabinetQuery } from '../../decorate/kinds/cabinet';
import type { HardSku, ProductRow, ProductSpace } from '../../decorate/types';

/** The `itemType` of a row. A hard row with 2 is a curtain, a soft one a mattress. */
export const RowType = {
  switches: -1,
  mattress: 2,
  hardCurtain: 2,
  groups: 4,
  cabinet: 5,
  curtain: 6,
  guiGroups: 7,
};
const CUSTOM_FURNITURE = 3;

/** The floor design page shows the areas as designed, so it would be wrong for a floor of other products. */
function showsFloorDesign({ floorPavePasteDto: floor, replaceType }: ProductRow): boolean {
  const chosen = floor?.hardItemSelectedList ?? [];
  const isDesigned = ({ hardSelectionId }: HardSku) =>
    floor?.hardItemDefaultList?.some((entry) => sameId(entry.hardSelectionId, hardSelectionId));
  return replaceType === 1 && chosen.length !== 1 && chosen.every(isDesigned);
}

/** Opens the detail page that fits the row's kind. Without its space, a tiled floor opens as a plain material. */
export function goSkuDetailPage(
  { navigate }: Pick<Navigation, 'navigate'>,
  isHard: boolean,
  row: ProductRow,
  space?: ProductSpace,
): void {
  const { itemType, furnitureType, categoryName: skuName, skuName: title, headImage } = row;
  const skuId = row.skuId || row.hardSelectionId || undefined;
  const openCurtain = () => navigate('CurtainSkuDetailPage', { groupId: skuId, type: 1, skuName });

  if (isHard && itemType === RowType.hardCurtain) {
    openCurtain();
  } else if (itemType === RowType.switches) {
    navigate('CombinationSwitchDetail', { skuGroupId: row.skuId ?? undefined, skuName });
  } else if (space && row.floorPavePasteDto && showsFloorDesign(row)) {
    const data = {
      areaSkuListQueryList: row.areaSkuListQueryList ?? [],
      spaceId: space.spaceDesignId,
      headImage: space.solutionRoomPicVoList[0]?.pictureUrl,
    };
    navigate('CustomGroundDesignPage', { data });
  } else if (row.floorPavePasteDto) {
    navigate('HardSkuDetailPage', { skuId, skuName });
  } else if (itemType === RowType.groups) {
    const headerImage = row.roomPicList?.[0] ?? '';
    navigate('CustomAmbryDetailPage', { queryList: row.cabinetBomGroupInfoList, headerImage, skuName });
  } else if (itemType === RowType.cabinet) {
    navigate('CustomAmbryDetailPage', {
      queryList: cabinetQuery(row.replaceBomList),
      title,
      headerImage: headImage || row.image,
      skuName,
    });
  } else if (itemType === RowType.curtain) {
    openCurtain();
  } else if (itemType === RowType.guiGroups) {
    const queryList = row.guiBomGroupQueryList?.map(({ groupId, cabinetType, cabinetTypeName }) => ({
      groupId,
      cabinetType,
      cabinetTypeName,
    }));
    navigate('CustomAmbryDetailPage', { queryList, title, headerImage: headImage, skuName });
  } else if (isHard && furnitureType !== CUSTOM_FURNITURE) {
    navigate('HardSkuDetailPage', { skuId, skuName });
  } else {
    navigate('SoftSkuDetailPage', { skuId, furnitureType, skuName });
  }
}
