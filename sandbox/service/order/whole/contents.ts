import { softList } from '../../decorationHome/softList';
import { hardStandard } from '../../solution/hardStandard';
import type { World } from '../../World';
import type { Order } from '../orders';

const extraFurniture = [
  {
    name: '单人休闲椅',
    picture: 'armchair-retro',
    size: '760×820×850mm',
    color: '焦糖色',
    count: 1,
    price: 899,
  },
  { name: '床头阅读灯', picture: 'lamp-cream', size: '高420mm', color: '奶油白', count: 2, price: 199 },
];

/** A negative count takes the item out of the order. */
const extraWork = [
  { name: '阳台墙面贴砖', count: 12, unit: '㎡', price: 168 },
  { name: '新增五孔插座', count: 6, unit: '个', price: 85 },
  { name: '次卧石膏线', count: -14, unit: 'm', price: 36 },
];

const incrementsOf = ({ traits }: Order) =>
  traits?.hasIncrements ? { furniture: extraFurniture, work: extraWork } : { furniture: [], work: [] };

export function incrementInfo(order: Order) {
  const { furniture, work } = incrementsOf(order);
  const hardLines = (sign: number) =>
    work
      .filter(({ count }) => Math.sign(count) === sign)
      .map(({ name, count, unit }) => ({ hardItemName: name, hardCount: Math.abs(count), measure: unit }));
  return {
    incrementItemTotalCount: furniture.length + work.length,
    totalAmount: [...furniture, ...work].reduce((sum, { count, price }) => sum + count * price, 0),
    softProductInfoList: furniture.map(({ name, picture, size, color, count }) => ({
      headImgUrl: `picture://furniture/${picture}`,
      productName: name,
      productCount: count,
      productColor: color,
      productSize: size,
    })),
    hardChargeInfoList: hardLines(1),
    hardReductionInfoList: hardLines(-1),
  };
}

export const addBagsOf = (_order: Order): object[] => [];

export const softLines = (world: World, order: Order) =>
  softList(world, order).orderSoftDetailResultDto?.softRoomInfos.flatMap(({ skuInfos }) => skuInfos) ?? [];

/** The sections of the order's checklist. */
export function checklistOf(world: World, order: Order) {
  const { furniture, work } = incrementsOf(order);
  const soft = softList(world, order).orderSoftDetailResultDto;
  return {
    orderHardItem: {
      hardSpaceList: order.solution ? hardStandard : [],
      hardIncrementList: work.map(({ name, count, unit }) => ({
        itemDesciption: name,
        quantity: count,
        unit,
      })),
    },
    orderSoftItem: {
      spaceList: soft?.softRoomInfos.map(({ roomName, skuInfos }) => ({
        spaceName: roomName,
        furnitureList: skuInfos.map((sku) => ({
          imgUrl: sku.headImgUrl,
          furnitureName: sku.productName,
          itemSize: sku.productSize,
          itemCount: sku.productCount,
        })),
      })),
      softIncrementList: furniture.map(({ name, picture, size, color, count }) => ({
        imgUrl: `picture://furniture/${picture}`,
        furnitureName: name,
        itemSize: size,
        color,
        itemCount: count,
      })),
    },
    activeGift: soft?.softPresentList.map(({ productName }) => productName).join('、') ?? '',
  };
}
