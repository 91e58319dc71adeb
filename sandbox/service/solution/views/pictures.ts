import { skuAddress, spaceAddress } from '../../pictures/address';
import type { World } from '../../World';
import { askedSku } from '../catalogue/catalogue';
import { relatedCategories } from '../catalogue/categories';
import type { Sku } from '../catalogue/skus';
import { type Change, type Choice, goodsOf, type Selection } from '../changes';
import { askedDesign, askedSolution, type Design } from '../designs/solutions';

/** The angles from which every room can be shown. */
export const VIEW_IDS = [1, 2];

const pictured = ({ skuId, baseSkuId }: Sku) => baseSkuId ?? skuId;

export const skuPicture = (sku: Sku, craftId = sku.piece) => skuAddress({ skuId: pictured(sku), craftId });

export const planPicture = (solutionId: number) => `picture://plan/${askedSolution(solutionId).plan}`;

interface View {
  viewId?: number;
  changes?: readonly Change[];
  /** For requests that name SKUs but no items: each takes the place of the SKU of its category. */
  skus?: readonly Choice[];
}

/** The room with what stands in it. The whole house has no picture of its own. */
export function roomPicture(
  world: World,
  design: Design,
  { viewId = 1, changes, skus = [] }: View = {},
): string {
  const goods = [
    ...skus.map(({ skuId, craftId }) => ({ sku: askedSku(world, skuId), craftId })),
    ...goodsOf(world, design, changes).map(({ sku, craft }) => ({ sku, craftId: craft?.craftId })),
  ];
  const shown = goods
    .filter(
      (line) => line === goods.find(({ sku }) => relatedCategories(line.sku.category).includes(sku.category)),
    )
    .map(({ sku, craftId }) => ({
      skuId: pictured(sku),
      craftId: craftId === sku.category.crafts[0]?.craftId ? undefined : craftId,
    }))
    .sort((a, b) => a.skuId - b.skuId);
  return spaceAddress(`${design.style.key}-${design.room.kind}`, viewId, shown);
}

/** From every angle; none for the whole house. */
export const roomPictures = (world: World, design: Design, view: View = {}) =>
  design.room.kind === 'whole'
    ? []
    : VIEW_IDS.map((viewId) => roomPicture(world, design, { ...view, viewId }));

/** The first room of a version or of `order.solution`. */
export const coverOf = (world: World, { rooms, changes }: Selection) =>
  roomPicture(world, askedDesign(rooms[0]), { changes });
