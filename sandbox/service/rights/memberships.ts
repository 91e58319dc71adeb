/*
 * Supplies the PLUS membership orders and the endpoint that shows a person their own. One order is
 * seeded for the owner, made of bundles that may contain goods.
 */
import { daysAgo, timeText } from '../dates';
import { reply } from '../endpoint';
import type { Handlers } from '../handlers';
import { worldPart } from '../World';

/** 1 a right, 2 goods that are sent by courier, 3 goods that are handed over */
type PackageKind = 1 | 2 | 3;

/**
 * The courier number is set only for goods that are sent; both items of the welcome parcel share
 * one.
 */
interface Goods {
  headImg: string;
  skuName: string;
  skuCount: number;
  expressNo?: string;
  sellingPrice: number;
  marketPrice: number;
}

/**
 * The market price is 1.4 times the selling price, rounded to whole yuan: 199 gives 279.
 */
const goods = (picture: string, skuName: string, sellingPrice: number, expressNo?: string): Goods => ({
  headImg: `picture://furniture/${picture}`,
  skuName,
  skuCount: 1,
  expressNo,
  sellingPrice,
  marketPrice: Math.round(sellingPrice * 1.4),
});

/**
 * Products are optional trailing arguments, so a plain right such as the cleaning gets an empty
 * list.
 */
const bundle = (
  skuType: PackageKind,
  skuName: string,
  picture: string,
  skuRemark: string,
  ...products: Goods[]
) => ({
  itemStatus: 1,
  skuType,
  skuName,
  headImg: `picture://${picture}`,
  skuRemark,
  useRemark: '请联系专属客服小Kel预约使用',
  wzOrderItemProductVos: products,
});

/** Orders of the PLUS membership. */
export const memberships = worldPart(({ people: { owner } }) => [
  {
    ownerId: owner.id,
    orderName: 'Kelvra PLUS会员',
    realAmount: 399,
    createTime: timeText(daysAgo(150, 14)),
    wzOrderItemVos: [
      bundle(1, '全屋保洁一次', 'site/check', '一年内有效，覆盖120㎡以内住宅'),
      bundle(
        2,
        '入伙礼包',
        'furniture/tableLamp-cream',
        '开通后7天内寄出',
        goods('tableLamp-cream', '床头阅读灯', 199, 'SF1386620917'),
        goods('plant', '桌面绿植', 59, 'SF1386620917'),
      ),
      bundle(
        3,
        '到店好礼',
        'furniture/armchair-retro',
        '凭会员码到店领取',
        goods('armchair-retro', '单人休闲椅', 899),
      ),
    ],
  },
]);

/**
 * ownerId serves only to select the orders and is removed from the reply. A person without a
 * membership gets an empty list, not a refusal.
 */
export const membershipOrders: Handlers = {
  '/saas-war-zone/customer/rights': (_, { world, user }) =>
    reply({
      data: {
        wzOrderDetailVos: memberships(world)
          .filter(({ ownerId }) => ownerId === user.id)
          .map(({ ownerId, ...order }) => order),
      },
    }),
};
