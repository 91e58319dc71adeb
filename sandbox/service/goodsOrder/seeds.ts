import { DAY, daysAgo } from '../dates';
import { book } from '../order/ledger';
import { type CategoryKey, categories } from '../solution/catalogue/categories';
import { seededSkuOf, skuIdOf } from '../solution/catalogue/skus';
import { Kind } from '../solution/designs/items';
import { skuPicture } from '../solution/views/pictures';
import type { World } from '../World';
import type { Goods, GoodsKind, GoodsOrder } from './GoodsOrder';
import {
  acceptGoodsOrder,
  cancelGoodsOrder,
  deliverGoodsOrder,
  newOrder,
  type Purchase,
  payGoodsOrder,
  shipParcel,
} from './moves';

const goods = (
  skuId: number,
  name: string,
  picture: string,
  attributes: string,
  price: number,
  more?: Partial<Goods>,
): Goods => ({
  skuId,
  name,
  image: `picture://${picture}`,
  attributes,
  price,
  count: 1,
  ...more,
});

const morning = goods(6101, '《晨光》布面油画', 'art-product/frame/6101', '60×80cm/原木框', 1280, {
  worksId: '6101',
});
const courtyard = goods(6102, '《庭院》限量版画', 'art-product/frame/6102/2b2b2e', '50×50cm/黑色铝框', 680, {
  worksId: '6102',
});
const study = goods(6103, '《午后》水彩原作', 'art-product/frame/6103/6b4a32', '40×60cm/胡桃木框', 960, {
  worksId: '6103',
});
const lamp = goods(6104, '手作黄铜落地灯', 'art-product/lamp/6102', '暖光/高1650mm', 899, {
  productId: '6104',
  customization: '灯座刻字“知远·晚晴”',
});
const plant = goods(6105, '手绘陶盆绿植', 'art-product/pot/6107', '高600mm', 168, {
  productId: '6105',
  count: 2,
});
const stay = goods(6201, '莫干山设计民宿两晚', 'room/cream-bedroom', '山景大床房', 1688, {
  productId: '6201',
});

function fromCatalogue(key: CategoryKey, skuType: number, count = 1): Goods {
  const sku = seededSkuOf(skuIdOf(categories[key], 2));
  const attributes = `${sku.size.replaceAll('*', '×')}mm`;
  return {
    skuId: sku.skuId,
    name: sku.name,
    image: skuPicture(sku),
    attributes,
    price: sku.price,
    count,
    skuType,
  };
}

const sofa = fromCatalogue('sofa', Kind.furniture);
const table = fromCatalogue('coffeeTable', Kind.furniture);
const nightstands = fromCatalogue('nightstand', Kind.furniture, 2);
const vanity = fromCatalogue('vanity', Kind.hard);
const kitchen = goods(6401, '厨房焕新套餐', 'furniture/kitchen-cream', '含拆旧与安装', 23_800);

/** What happened to an order after it was placed, a day apart. */
const steps = {
  pay: (world, order, at) => payGoodsOrder(world, order, { at }),
  payPart: (world, order, at) => payGoodsOrder(world, order, { at, amount: 500 }),
  accept: (_, order, at) => acceptGoodsOrder(order, at),
  ship: (_, order, at) => shipParcel(order, at),
  deliver: (_, order, at) => deliverGoodsOrder(order, at),
  cancel: cancelGoodsOrder,
  build: (_, order) => Object.assign(order, { stage: 'building' }),
  askRefund: (_, order) => Object.assign(order, { stage: 'refunding' }),
  review(_, order, at) {
    for (const line of order.lines) {
      const images = [line.image, 'picture://room/cream-living', 'picture://room/nordic-bedroom'];
      line.review = {
        stars: 5,
        text: '实物比图片更有质感，包装很仔细，和家里的风格很搭。',
        images,
        isShared: false,
        at,
      };
    }
  },
} satisfies Record<string, (world: World, order: GoodsOrder, at: number) => unknown>;

type Step = keyof typeof steps;
const shipped: Step[] = ['pay', 'accept', 'ship'];
const received: Step[] = [...shipped, 'deliver'];

type Seed = [
  orderId: number,
  kind: GoodsKind,
  days: number,
  goods: Goods[],
  steps: Step[],
  more?: Partial<Purchase>,
];

const seeds: Seed[] = [
  [20010001, 'yishupin', 0, [morning], [], { points: 2000, remark: '请在周末送货' }],
  [20010002, 'yishupin', 2, [lamp, plant], ['payPart']],
  [20010003, 'yishupin', 3, [courtyard], ['pay']],
  [20010004, 'yishupin', 4, [study], ['pay', 'accept']],
  [20010005, 'yishupin', 5, [morning, courtyard, lamp, plant], shipped],
  [20010006, 'yishupin', 6, [lamp], shipped],
  [20010007, 'yishupin', 12, [morning, study, plant], [...shipped, 'ship', 'deliver']],
  [20010008, 'yishupin', 20, [courtyard], [...received, 'review']],
  [20010009, 'yishupin', 33, [study, lamp], [...received, 'review']],
  [20010010, 'yishupin', 41, [plant], ['cancel']],
  [20010011, 'tuangou', 0, [courtyard], []],
  [20010012, 'doz', 7, [plant], ['pay', 'accept'], { voucher: 50 }],
  [20010013, 'doz', 8, [study], ['pay']],
  [20010014, 'wenlv', 9, [stay], []],
  [20010015, 'wenlv', 60, [stay], ['pay', 'ship', 'deliver']],
  [20020001, 'ruanzhuang', 50, [sofa, table], []],
  [20020002, 'ruanzhuang', 95, [nightstands], ['pay', 'ship', 'deliver']],
  [20020003, 'yingzhuang', 70, [kitchen], ['pay', 'build']],
  [20020004, 'yingzhuang', 120, [vanity], ['pay', 'askRefund']],
  [20020005, 'tavora', 210, [sofa, nightstands], ['pay', 'ship', 'deliver']],
  [20030001, 'sku', 1, [sofa, vanity], []],
  [20030002, 'sku', 3, [table], ['pay']],
  [20030003, 'sku', 6, [nightstands], ['pay', 'ship']],
  [20030004, 'sku', 25, [vanity], ['pay', 'ship', 'deliver']],
  [20030005, 'sku', 30, [table], ['cancel']],
];

/** The owner has an order of every kind and state. */
export function seedOrders(world: World): GoodsOrder[] {
  const { owner } = world.people;
  return seeds.map(([orderId, kind, days, goods, history, more], index) => {
    const at = days ? daysAgo(days, 9 + (index % 11), (index * 17) % 60) : Date.now() - (index + 1) * 60_000;
    // Earned as they are spent, so the owner's balance is the same before and after seeding.
    if (more?.points)
      book(world, { userId: owner.id, unit: 'points', amount: more.points, title: '会员回馈', at });
    const order = newOrder(world, owner, { kind, goods, ...more }, orderId, at);
    order.payBy &&= at + DAY;
    history.forEach((step, day) => {
      steps[step](world, order, at + day * DAY + 60_000);
    });
    return order;
  });
}
