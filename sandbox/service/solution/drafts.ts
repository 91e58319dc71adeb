import type { House } from '../house/houses';
import { roomDesigns } from './rooms';
import { styles } from './styles';

const WHOLE_HOME = 25;

const furniture = (skuId: number, newSkuId = skuId) => ({
  furnitureDefault: { skuId, furnitureType: 0 },
  furnitureSelected: { skuId: newSkuId, furnitureType: 0 },
});

const hardItem = (hardItemId: number, skuId: number, craft: number, newCraft = craft) => {
  const selection = (processId: number) => ({ hardSelectionId: skuId, processSelected: { processId } });
  return {
    hardItemId,
    contain: true,
    hardItemDefault: selection(craft),
    hardItemSelected: selection(newCraft),
  };
};

/** What a customer has chosen of a style and not ordered yet: another sofa, another way to lay the floor. */
export function selectionDraft(house: House, styleId: number): string {
  const rooms = roomDesigns(house).flatMap(({ spaceId, spaceProgramList }) => {
    const design = spaceProgramList.find(({ seriesId }) => seriesId === styleId)?.spaceProgramList[0];
    const sku = styleId * 10_000 + spaceId * 100;
    return design
      ? {
          spaceDesignId: design.roomId,
          spaceUsageId: spaceId,
          headImageOrigin: `${design.headImgUrl}?x-oss-process=image/resize,w_750`,
          optionalSoftResponseList: [
            furniture(sku + 1, spaceId === 1 ? sku + 9 : sku + 1),
            furniture(sku + 2),
          ],
          hardItemList: [hardItem(1, sku + 51, 1, spaceId === 3 ? 2 : 1), hardItem(2, sku + 52, 1)],
        }
      : [];
  });
  const whole = {
    spaceDesignId: styleId * 100 + 99,
    spaceUsageId: WHOLE_HOME,
    hardItemList: [
      {
        hardItemId: 31,
        contain: true,
        hardPackageDefault: { packageId: 1 },
        hardPackageSelected: { packageId: 2 },
      },
    ],
  };
  return JSON.stringify({
    solutionSelected: { solutionName: styles.find(({ id }) => id === styleId)?.name },
    spaceDesignSelected: [...rooms, whole],
    hardDeleteMap: '',
    hardAddBagMap: '',
    process: 0.25,
  });
}
