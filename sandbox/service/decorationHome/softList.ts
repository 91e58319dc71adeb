/*
 * Lists the furniture of an ordered solution by room, with gifts kept apart, and counts the pieces
 * ordered and delivered. Each product gets its delivery step once, and both its status text and
 * the count of finished pieces rest on that number.
 */
import { DELIVERED, steps, stepTimes } from '../delivery/progress';
import type { Order } from '../order/orders';
import { type Goods, goodsOf, pieceCount } from '../solution/changes';
import { isSoft } from '../solution/designs/items';
import { designsOf } from '../solution/designs/solutions';
import { skuPicture } from '../solution/views/pictures';
import type { World } from '../World';

/** The furniture that belongs to an order's solution, room by room, and how much of it has arrived. */
export function softList(world: World, order: Order) {
  const { solution } = order;
  // Without a solution the details are null and both counts 0.
  if (!solution) return { orderSoftDetailResultDto: null, softTotal: 0, softFinishNum: 0 };
  // The step is the number of steps reached so far, so step 1 reads steps[0]. At 0 the lookup
  // finds nothing and the text for "not yet shipped" stands in.
  const product = ({ item, sku, step }: Goods & { step: number }) => ({
    productName: sku.name,
    headImgUrl: skuPicture(sku),
    productSize: `${sku.size.replaceAll('*', '×')}mm`,
    productColor: sku.color.name,
    productMaterial: sku.material,
    productCount: item.quantity,
    productPrice: sku.price,
    deliveryStatusStr: steps[step - 1]?.name ?? '待发货',
  });
  const rooms = designsOf(solution.rooms).map((design) => ({
    roomName: design.room.markName,
    goods: goodsOf(world, design, solution.changes)
      .filter(({ item }) => isSoft(item))
      .map((goods) => ({ ...goods, step: stepTimes(world, order, design, goods.item).length })),
  }));
  // A room whose furniture consists of gifts alone drops out here; its gifts still appear in the
  // list of presents.
  const softRoomInfos = rooms
    .map(({ roomName, goods }) => ({
      roomName,
      skuInfos: goods.filter(({ sku }) => !sku.isGift).map(product),
      bomInfos: [],
    }))
    .filter(({ skuInfos }) => skuInfos.length > 0);
  // Taken from the unfiltered rooms, so gifts count in both totals.
  const all = rooms.flatMap(({ goods }) => goods);
  const softPresentList = all.filter(({ sku }) => sku.isGift).map(product);
  return {
    orderSoftDetailResultDto: { softRoomInfos, softNoRoomList: [], softPresentList },
    softTotal: pieceCount(all),
    softFinishNum: pieceCount(all.filter(({ step }) => step === DELIVERED)),
  };
}
