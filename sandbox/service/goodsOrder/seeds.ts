/*
 * Gives the owner of a new world a history of goods orders. Each row of the seeds table names an
 * order's id, kind, age, goods and the steps it went through. seedOrders places the order in the
 * past with newOrder and then replays the steps in turn, mostly through the same moves that the
 * running service uses. The goods are put together when the module loads, from the art mall, the
 * product list, the furniture catalogue and two lines written out here.
 */
import { DAY, daysAgo } from '../dates';
import { goodsOf as artGoods } from '../mall/goods';
import { productOf } from '../mall/products';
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

const hotel = productOf(6201)!;
const original = artGoods(61290, 1);
const cityPrint = artGoods(61121, 1);
const morning = artGoods(630161010, 1);
const courtyard = artGoods(630161023, 1);
const lilies = artGoods(630261090, 1);
const cushions = artGoods(630361080, 2);
const tapestry = artGoods(630461100, 1);
const mugs = artGoods(630561120, 2);
const plate = artGoods(630661210, 1);
const clock = artGoods(631061160, 1);
/**
 * The spread makes a new line, so the engraving is not written onto the object that artGoods
 * returned.
 */
const lamp = { ...artGoods(610461020, 1), customization: '灯座刻字“知远·晚晴”' };
const plants = artGoods(610561070, 2);

const stay: Goods = {
  skuId: 6201,
  name: hotel.name,
  image: hotel.pictures[0],
  attributes: '山景大床房',
  price: hotel.price,
  count: 1,
  productId: '6201',
};
const kitchen: Goods = {
  skuId: 6401,
  name: '厨房焕新套餐',
  image: 'picture://furniture/kitchen-cream',
  attributes: '含拆旧与安装',
  price: 23_800,
  count: 1,
};

/**
 * Makes an order line from the seeded SKU of a category and style. A size of 1800*900*750 turns
 * into the attribute text 1800×900×750mm, and only the vanity counts as hard fitting; other
 * categories get the furniture type.
 */
function fromCatalogue(key: CategoryKey, styleId: number, count = 1): Goods {
  const sku = seededSkuOf(skuIdOf(categories[key], styleId));
  return {
    skuId: sku.skuId,
    name: sku.name,
    image: skuPicture(sku),
    attributes: `${sku.size.replaceAll('*', '×')}mm`,
    price: sku.price,
    count,
    skuType: key === 'vanity' ? Kind.hard : Kind.furniture,
  };
}

/** What happened to an order after it was placed, a day apart. */
const steps = {
  pay: (world, order, at) => payGoodsOrder(world, order, { at }),
  // Hands over a fixed 500, where the plain pay step names no amount and leaves the sum to
  // payGoodsOrder.
  payPart: (world, order, at) => payGoodsOrder(world, order, { at, amount: 500 }),
  accept: (_, order, at) => acceptGoodsOrder(order, at),
  ship: (_, order, at) => shipParcel(order, at),
  deliver: (_, order, at) => deliverGoodsOrder(order, at),
  cancel: cancelGoodsOrder,
  // Sets the stage directly and ignores the step's time, so changedAt stays as the move before it
  // left it. The refund request below does the same.
  build: (_, order) => Object.assign(order, { stage: 'building' }),
  askRefund: (_, order) => Object.assign(order, { stage: 'refunding' }),
  // Reviews each line of the order with the line's own image and a room picture. The slice takes
  // the last five digits of the SKU without the final one: 630161023 gives 6102.
  review(_, order, at) {
    for (const line of order.lines) {
      const images = [line.image, `picture://art-room/${String(line.skuId).slice(-5, -1)}`];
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

/**
 * Derived from the table above, so a seed that names a step which does not exist fails to compile.
 */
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

/**
 * A row's position sets its time of day, so a row inserted in the middle shifts the times of the
 * rows after it. Steps run a day apart, so a row needs an age of at least its number of steps less
 * one, or its last steps would lie in the future.
 */
const seeds: Seed[] = [
  [20010001, 'yishupin', 0, [original], [], { points: 2000, remark: '请在周末送货' }],
  [20010002, 'yishupin', 2, [lamp, plants], ['payPart']],
  [20010003, 'yishupin', 3, [courtyard], ['pay']],
  [20010004, 'yishupin', 4, [cityPrint], ['pay', 'accept']],
  [20010005, 'yishupin', 4, [morning, cushions, clock, mugs], shipped],
  [20010006, 'yishupin', 4, [tapestry], shipped],
  [20010007, 'yishupin', 12, [lilies, plate, plants], [...shipped, 'ship', 'deliver']],
  [20010008, 'yishupin', 20, [courtyard], [...received, 'review']],
  [20010009, 'yishupin', 33, [lilies, lamp], [...received, 'review']],
  [20010010, 'yishupin', 41, [plants], ['cancel']],
  [20010011, 'tuangou', 0, [cushions], []],
  [20010012, 'doz', 7, [plants], ['pay', 'accept'], { voucher: 50 }],
  [20010013, 'doz', 8, [plate], ['pay']],
  [20010014, 'wenlv', 1, [stay], []],
  [20010015, 'wenlv', 60, [stay], ['pay', 'ship', 'deliver']],
  [20020001, 'ruanzhuang', 2, [fromCatalogue('sofa', 2), fromCatalogue('coffeeTable', 2)], []],
  [20020002, 'ruanzhuang', 95, [fromCatalogue('nightstand', 2, 2)], ['pay', 'ship', 'deliver']],
  [20020003, 'yingzhuang', 70, [kitchen], ['pay', 'build']],
  [20020004, 'yingzhuang', 120, [fromCatalogue('vanity', 4)], ['pay', 'askRefund']],
  [
    20020005,
    'tavora',
    210,
    [fromCatalogue('desk', 4), fromCatalogue('armchair', 7, 2)],
    ['pay', 'ship', 'deliver'],
  ],
  [20030001, 'sku', 1, [fromCatalogue('diningTable', 4), fromCatalogue('vanity', 2)], []],
  [20030002, 'sku', 3, [fromCatalogue('coffeeTable', 4)], ['pay']],
  [20030003, 'sku', 3, [fromCatalogue('floorLamp', 2, 2)], ['pay', 'ship']],
  [20030004, 'sku', 25, [fromCatalogue('bookshelf', 3)], ['pay', 'ship', 'deliver']],
  [20030005, 'sku', 30, [fromCatalogue('sideboard', 8)], ['cancel']],
];

/** The owner has an order of every kind and state. */
export function seedOrders(world: World): GoodsOrder[] {
  const { owner } = world.people;
  return seeds.map(([orderId, kind, days, goods, history, more], index) => {
    // The row at index 6, twelve days old, calls daysAgo with 12, 15 and 42, since 9 + 6 is 15 and
    // 102 % 60 is 42. Rows of today lie index + 1 minutes back instead: index 0 one minute, index
    // 10 eleven.
    const at = days ? daysAgo(days, 9 + (index % 11), (index * 17) % 60) : Date.now() - (index + 1) * 60_000;
    // Earned as they are spent, so the owner's balance is the same before and after seeding.
    if (more?.points)
      book(world, { userId: owner.id, unit: 'points', amount: more.points, title: '会员回馈', at });
    const order = newOrder(world, owner, { kind, goods, ...more }, orderId, at);
    // Moves the payment deadline to a day after the backdated order time, but only where newOrder
    // set one. It comes before the steps, so they work on the shifted value.
    order.payBy &&= at + DAY;
    history.forEach((step, day) => {
      // The first step falls one minute after the order was placed and each further one a day
      // later; with five steps, the last comes four days and one minute after placing.
      steps[step](world, order, at + day * DAY + 60_000);
    });
    return order;
  });
}
