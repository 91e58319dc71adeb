import type { DraftContent, DraftSpace } from '@/module/decoration/decorate/types';
import type { House } from '../house/houses';
import type { World } from '../World';
import { askedSku } from './catalogue/catalogue';
import { planOfHouse } from './designs/rooms';
import { designsOf, solutionInStyle } from './designs/solutions';
import { priceOf } from './prices';
import { itemIn, swap } from './seeds';
import { offeredVersion } from './Version';
import { coverOf } from './views/pictures';
import { Operation } from './views/records';
import { chosenHardSkuView, softSkuView } from './views/skus';
import { spaceSummary, spaceView } from './views/spaces';

/** What a customer has chosen of a style and not ordered yet: another sofa, another way to lay the floor. */
export function selectionDraft(world: World, house: House, styleId: number): string {
  const solution = solutionInStyle(planOfHouse(house), styleId);
  const offered = offeredVersion(solution);
  const sofa = itemIn(solution, 'living', 'sofa');
  const floor = itemIn(solution, 'bedroom', 'woodFloor');
  const newSofa = swap(solution, 'living', 'sofa', 2);
  const newFloor = swap(solution, 'bedroom', 'woodFloor', 0, 1);
  const status = Operation.replace;
  const furnitureSelected = softSkuView(sofa, askedSku(world, newSofa.choice?.skuId));
  const hardItemSelected = chosenHardSkuView(world, floor, newFloor);

  const spaceDesignSelected = designsOf(offered.rooms).map((design): DraftSpace => {
    const { optionalSoftResponseList, hardItemList, ...space } = spaceView(world, design, offered);
    const summary = spaceSummary(world, design, offered);
    return {
      ...space,
      roomId: design.designId,
      defaultSpace: summary,
      selected: summary,
      optionalSoftResponseList: optionalSoftResponseList?.map((item) =>
        item.itemId === sofa.itemId ? { ...item, status, furnitureSelected } : item,
      ),
      hardItemList: hardItemList?.map((item) =>
        item.itemId === floor.itemId ? { ...item, status, hardItemSelected } : item,
      ),
    };
  });
  return JSON.stringify({
    solutionSelected: {
      solutionId: solution.solutionId,
      solutionName: solution.name,
      solutionPrice: offered.price,
      solutionStyle: solution.style.family,
      headImage: coverOf(world, offered),
    },
    spaceDesignSelected,
    houseTypeId: house.houseTypeId,
    solutionTotalPrice: offered.price,
    totalPrice: priceOf(world, offered.rooms, [newSofa, newFloor]),
    totalPriceChangeFlag: 0,
    customSelectItemCount: 2,
    process: 0.25,
  } satisfies DraftContent);
}
