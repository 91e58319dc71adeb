/*
 * Assembles the record of what an order will deliver, in the shape the checklist page reads. Each
 * room's design goes through linesOf with the changes stored in the order's solution, and the
 * resulting lines are split into hard and soft ones and mapped by hardItem and softItem. The order
 * itself adds its source and whether it can still be confirmed, which depends on its stage.
 */
import type {
  ChecklistHardItem,
  ChecklistRecord,
  ChecklistSoftItem,
} from '@/module/decoration/checklist/types';
import { Refusal } from '../endpoint';
import type { Order } from '../order/orders';
import { canMove } from '../order/stages';
import { ADVISER_MOBILE } from '../order/whole/facts';
import { isSoft } from '../solution/designs/items';
import { askedSolution, containsLoan, designsOf } from '../solution/designs/solutions';
import { planPicture, skuPicture } from '../solution/views/pictures';
import { childView, hardSkuView, softSkuView } from '../solution/views/skus';
import { serviceItemList, spaceSummary } from '../solution/views/spaces';
import type { World } from '../World';
import { bomFlagOf, cabinetQueryOf, isCabinet, type Line, linesOf, nameOf } from './lines';

const OrderSource = { app: 1, staff: 6 };

function hardItem(line: Line): ChecklistHardItem {
  const { item } = line;
  // Needs at least one of the goods, as taking apart the first of none would throw;
  // checklistRecord filters such lines out beforehand. The first is the item's own SKU, the rest
  // are its children.
  const [{ sku, craft }, ...others] = line.goods;
  const common = { hardItemName: item.name, bomFlag: bomFlagOf(item) };
  // A cabinet has no single SKU to show: its name joins those of its parts, its picture is the
  // first part's, and the query list carries the parts.
  if (isCabinet(item))
    return {
      ...common,
      hardItemDesc: nameOf(line),
      hardItemImage: skuPicture(sku),
      guiBomGroupQueryList: cabinetQueryOf(line),
    };
  const children = others.map((child) => childView(item, child.sku));
  return { ...common, hardItemSelected: hardSkuView(item, sku, { craftId: craft?.craftId, children }) };
}

function softItem(line: Line): ChecklistSoftItem {
  const { item } = line;
  // Like hardItem, this relies on a line with goods. Outside cabinets only the first one is shown.
  const [{ sku }] = line.goods;
  const bomFlag = bomFlagOf(item);
  const common = { category: item.name, bomFlag };
  if (isCabinet(item))
    return {
      ...common,
      itemName: nameOf(line),
      itemImage: skuPicture(sku),
      guiBomGroupQueryList: cabinetQueryOf(line),
    };
  // The category names come from two sources: the last category is that of the SKU now chosen,
  // while the root keeps the item's name. The flag is repeated inside furnitureSelected.
  return {
    ...common,
    lastCategoryId: sku.category.id,
    lastCategoryName: sku.category.name,
    rootCategoryName: item.name,
    furnitureSelected: { ...softSkuView(item, sku), bomFlag },
  };
}

/** What the order delivers, as its one record has it now. */
export function checklistRecord(world: World, { solution, stage, traits }: Order): Required<ChecklistRecord> {
  // Stops here because everything below reads the solution, which an order lacks until one has
  // been chosen.
  if (!solution) throw new Refusal('订单还没有选择方案');
  const { solutionId, name, rooms, changes } = solution;
  return {
    solutionInfo: {
      solutionName: name,
      styleName: askedSolution(solutionId).style.name,
      containLoan: Number(containsLoan(rooms)),
      reformApartmentUrl: planPicture(solutionId),
    },
    spaceDesignSelected: designsOf(rooms).map((design) => {
      // Items removed or never added have no goods and drop out, so the record shows what is
      // delivered and not what was taken away.
      const lines = linesOf(world, design, changes).filter(({ goods }) => goods.length > 0);
      return {
        ...spaceSummary(world, design, solution),
        roomId: design.designId,
        hardItemList: lines.filter(({ item }) => !isSoft(item)).map(hardItem),
        optionalSoftResponseList: lines.filter(({ item }) => isSoft(item)).map(softItem),
      };
    }),
    serviceItemList,
    orderSource: traits?.isValet ? OrderSource.staff : OrderSource.app,
    homeAdviserMobile: ADVISER_MOBILE,
    confirmationFlag: canMove(stage, 'startWork'),
  };
}
