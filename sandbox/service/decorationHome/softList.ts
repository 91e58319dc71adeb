import type { Order } from '../order/orders';
import { hasReached } from '../order/stages';
import { type Goods, goodsOf } from '../solution/changes';
import { isSoft } from '../solution/designs/items';
import { designsOf } from '../solution/designs/solutions';
import { skuPicture } from '../solution/views/pictures';
import type { World } from '../World';

const statusOf = (order: Order) =>
  hasReached(order.stage, 'checking')
    ? '已送达'
    : hasReached(order.stage, 'furnishing')
      ? '配送中'
      : '待发货';

/** The furniture that belongs to an order's solution, room by room, and how much of it has arrived. */
export function softList(world: World, order: Order) {
  const { solution } = order;
  if (!solution) return { orderSoftDetailResultDto: null, softTotal: 0, softFinishNum: 0 };
  const product = ({ item, sku }: Goods) => ({
    productName: sku.name,
    headImgUrl: skuPicture(sku),
    productSize: `${sku.size.replaceAll('*', '×')}mm`,
    productColor: sku.color.name,
    productMaterial: sku.material,
    productCount: item.quantity,
    productPrice: sku.price,
    deliveryStatusStr: statusOf(order),
  });
  const rooms = designsOf(solution.rooms).map((design) => ({
    roomName: design.room.markName,
    goods: goodsOf(world, design, solution.changes).filter(({ item }) => isSoft(item)),
  }));
  const softRoomInfos = rooms
    .map(({ roomName, goods }) => ({
      roomName,
      skuInfos: goods.filter(({ sku }) => !sku.isGift).map(product),
      bomInfos: [],
    }))
    .filter(({ skuInfos }) => skuInfos.length > 0);
  const all = rooms.flatMap(({ goods }) => goods);
  const softPresentList = all.filter(({ sku }) => sku.isGift).map(product);
  return {
    orderSoftDetailResultDto: { softRoomInfos, softNoRoomList: [], softPresentList },
    softTotal: all.length,
    softFinishNum: hasReached(order.stage, 'checking') ? all.length : 0,
  };
}
