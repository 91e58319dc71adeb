import type { Order } from '../order/orders';
import { hasReached } from '../order/stages';
import { styleOf } from '../solution/styles';

const rows: [room: string, ...items: [name: string, picture: string, size: string, price: number][]][] = [
  [
    '客厅',
    ['三人布艺沙发', 'sofa', '2350×920×780mm', 6880],
    ['实木茶几', 'table', '1200×650×420mm', 1980],
    ['落地灯', 'lamp', '高1650mm', 699],
  ],
  ['餐厅', ['餐桌椅一桌四椅', 'dining', '1400×800×750mm', 4280]],
  [
    '主卧',
    ['软包双人床', 'bed', '1800×2000mm', 5680],
    ['床头柜', 'nightstand', '480×400×520mm', 799],
    ['三门衣柜', 'wardrobe', '1500×600×2200mm', 4980],
  ],
  ['书房', ['升降书桌', 'desk', '1400×700mm', 2380]],
];

const statusOf = (order: Order) =>
  hasReached(order.stage, 'checking')
    ? '已送达'
    : hasReached(order.stage, 'furnishing')
      ? '配送中'
      : '待发货';

/** The furniture that belongs to an order's solution, room by room, and how much of it has arrived. */
export function softList(order: Order) {
  const { solution } = order;
  if (!solution) return { orderSoftDetailResultDto: null, softTotal: 0, softFinishNum: 0 };
  const { key, name: style } = styleOf(solution.styleId);
  const deliveryStatusStr = statusOf(order);
  const product = ([productName, picture, productSize, price]: [string, string, string, number]) => ({
    productName: `${style}${productName}`,
    headImgUrl: `picture://furniture/${picture}-${key}`,
    productSize,
    productColor: '如图',
    productMaterial: '实木/棉麻',
    productCount: 1,
    productPrice: price,
    deliveryStatusStr,
  });
  const softRoomInfos = rows.map(([roomName, ...items]) => ({
    roomName,
    skuInfos: items.map(product),
    bomInfos: [],
  }));
  const presents = [product(['绿植盆栽', 'plant', '高600mm', 0])];
  const softTotal = softRoomInfos.reduce((sum, { skuInfos }) => sum + skuInfos.length, presents.length);
  return {
    orderSoftDetailResultDto: { softRoomInfos, softNoRoomList: [], softPresentList: presents },
    softTotal,
    softFinishNum: hasReached(order.stage, 'checking') ? softTotal : 0,
  };
}
