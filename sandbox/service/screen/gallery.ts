/*
 * Answers the gallery's requests and sells the right to show a painting on a screen. Lists and
 * details are read from the works and albums, while orders and purchases live on the person's
 * shelf. A purchase runs from `createArtOrder` over the bill to `artPay`, which marks the order as
 * paid and records the purchase. Bill and payment go through the same check, so a paid order
 * passes neither.
 */
import { type Body, type Call, Refusal, text } from '../endpoint';
import type { Handlers, UndeclaredHandlers } from '../handlers';
import { pageOf } from '../page';
import { albumOf, albums } from './albums';
import { owns, shelfOf } from './shelves';
import { type GalleryWork, recordOf, workOf, worksOnSale } from './works';

/**
 * `totalCount` counts all rows, not those of the page, so the app can tell whether more follow.
 */
export const listPage = <Row>(rows: Row[], { pageNo, pageSize }: Body<'pageNo' | 'pageSize'>) => ({
  list: pageOf(rows, pageNo, pageSize).items,
  totalCount: rows.length,
});

/**
 * A work without `days` is described as valid for good.
 */
const noticeOf = ({ days }: GalleryWork) =>
  `您购买的是画作在画屏上的展示权，不含实物与版权。本画作购买后${days ? `${days}天内` : '永久'}有效，有效期内可不限次数推送到您绑定的画屏。数字商品一经购买，不支持退款。`;

function interpretationOf({ name, description, artist, style }: GalleryWork): string {
  const about = `《${name}》是${artist.name}的${style}作品。${description}${artist.name}，${artist.introduction}。${artist.story}`;
  const advice =
    '观看这幅画，不妨先退后几步，感受整体的色调与气息，再走近去看层次之间细微的过渡。清晨与傍晚的光线不同，画面也会显出不同的表情。它适合挂在视线平齐的位置，四周留出足够的墙面，配以原木或素色的家具，让画成为房间里安静的中心。';
  // The advice on viewing is added for ink and oil paintings; other styles end with the artist's
  // story.
  return style === '水墨' || style === '油画' ? about + advice : about;
}

/** An order that may still be paid. */
function openOrder(orderId: unknown, { world, user }: Call) {
  // The search stays within the person's own shelf, so someone else's order is refused as if it
  // did not exist.
  const shelf = shelfOf(world, user);
  const order = shelf.orders.find((own) => text(own.orderId) === text(orderId));
  if (!order) throw new Refusal('订单不存在');
  if (order.isPaid) throw new Refusal('该订单已支付');
  return { shelf, order };
}

export const gallery: Handlers = {
  '/artGallery/queryArtHomePage': () => ({
    hostList: worksOnSale.slice(0, 6).map(recordOf),
    albumList: albums.slice(0, 3).map(({ record }) => record),
    recommendList: [6, 9, 12].map((index) => recordOf(worksOnSale[index])),
  }),

  '/artGallery/queryHostScreenSimple': (body) =>
    listPage(
      worksOnSale.map((work) => ({ resourceDetail: recordOf(work), browseCount: work.views })),
      body,
    ),

  '/artGallery/querySelectedScreenSimple': (body) =>
    listPage(
      albums.map(({ record }) => ({ resourceDetail: record })),
      body,
    ),

  '/artGallery/querySelectedScreenSimpleDetail': (body) =>
    listPage(albumOf(body.id).works.map(recordOf), body),

  '/artGallery/queryBrowseCount': ({ id }) => ({ count: albumOf(id).views }),

  '/artGallery/queryScreenSimple': ({ id }, { world, visitor }) => {
    const work = workOf(id);
    // Without a signed-in visitor there is no shelf, and the work shows as neither collected nor
    // bought.
    const shelf = visitor && shelfOf(world, visitor);
    return {
      resourceDetail: recordOf(work),
      isCollect: shelf?.collection.includes(work) ?? false,
      buy: shelf ? owns(shelf, work) : false,
      guessScreenSimpleList: worksOnSale
        .filter((other) => other !== work && other.artist === work.artist)
        .map(recordOf),
      sendCount: Math.round(work.views / 37),
      interpretation: interpretationOf(work),
      album: albums.find(({ works }) => works.includes(work))?.record,
      notice: work.price ? noticeOf(work) : undefined,
    };
  },

  '/artGallery/createArtOrder': ({ orderItemDtoList: items }, { world, user }) => {
    // The first item alone is ordered, whatever else the list holds.
    const work = workOf(Array.isArray(items) ? items[0]?.itemId : undefined);
    const shelf = shelfOf(world, user);
    // A work with a price of 0 cannot be ordered, nor one whose `sellState` is other than 1.
    if (!work.price || work.sellState !== 1) throw new Refusal('该画作不可购买');
    if (owns(shelf, work)) throw new Refusal('您已购买该画作，无需重复购买');
    // One open order a painting, so that it cannot be paid twice.
    const open = shelf.orders.find((order) => order.work === work && !order.isPaid);
    // Asking again before paying returns the id of the open order and adds nothing to the shelf.
    const order = open ?? { orderId: world.newId(), work, isPaid: false };
    if (!open) shelf.orders.push(order);
    return { orderId: order.orderId };
  },

  '/artGallery/queryOrderDetail': ({ orderId }, { world, user }) => {
    // `openOrder` would refuse a paid order, but its state 1 must be readable here.
    const order = shelfOf(world, user).orders.find((own) => text(own.orderId) === text(orderId));
    if (!order) throw new Refusal('订单不存在');
    return { orderState: order.isPaid ? 1 : 0 };
  },

  '/artGallery/artPay': ({ orderId }, call) => {
    const { shelf, order } = openOrder(orderId, call);
    order.isPaid = true;
    // An earlier purchase of the same work is replaced, so the shelf holds one entry for it, with
    // the new time and at the front.
    const others = shelf.purchases.filter(({ work }) => work !== order.work);
    shelf.purchases = [{ work: order.work, time: Date.now() }, ...others];
  },
};

export const payPage: UndeclaredHandlers = {
  '/artGallery/bill': ({ orderId }, call) => {
    // The title and amount come from the work in the order, not from the request.
    const { name, price } = openOrder(orderId, call).order.work;
    return { title: `画作《${name}》`, amount: price };
  },
};
