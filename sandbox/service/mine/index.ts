/*
 * Answers the personal centre's own requests: the menu, its corner marks, membership, and the
 * address of a house. Most answers start from ordersOf, which goes from the user's houses to their
 * orders, and are derived on each call without storing anything. The menu can also be had without
 * a visitor. houseChoices is registered in the same feature and shares progressOf with it.
 */
import { type Call, number } from '../endpoint';
import { familyOf } from '../family/families';
import { feature } from '../feature';
import type { Handlers } from '../handlers';
import { findPlace } from '../house/communities';
import { type House, housesOf } from '../house/houses';
import { listed } from '../house/houseViews';
import { rightsVersionOf } from '../order/grades';
import { pointsOf } from '../order/ledger';
import { askedOrder, gradeName, type Order, orderOf } from '../order/orders';
import { openIdOf } from '../outsideMall/customers';
import type { World } from '../World';
import { houseChoices, progressOf } from './houseChoices';
import { familyMenu, menu } from './menu';

/**
 * Gives one order per house, in the sequence of housesOf.
 */
const ordersOf = (call: Call) => housesOf(call).map((house) => orderOf(call.world, house));

/**
 * The ids must match those of the entries in menu. One order in the right stage is enough for a
 * mark: with one order signed and another building, the result has ids 10 and 30.
 */
function cornerMarks(own: Order[]) {
  const marks: [menuId: number, text: string, isDue: boolean][] = [
    [10, '待付款', own.some(({ stage }) => stage === 'signed')],
    [11, '新方案', own.some(({ stage }) => stage === 'designed')],
    [13, '待签', own.some(({ stage }) => stage === 'unsigned' || stage === 'signing')],
    [30, '施工中', own.some(({ stage }) => stage === 'building')],
  ];
  // Marks that are not due are left out altogether, so with no orders the list is empty.
  return marks.filter(([, , isDue]) => isDue).map(([id, cornerMark]) => ({ id, cornerMark }));
}

/**
 * Always gives two texts: without a house both are empty, and a zone that findPlace does not know
 * leaves only the city empty.
 */
const addressOf = (world: World, house: House | undefined) => ({
  cityName: (house && findPlace(house.zoneId)?.city.cityName) ?? '',
  buildingAddress: house ? listed(world, house).buildingName : '',
});

const handlers: Handlers = {
  '/personalCenter/queryPersonalCenter': (_, call) => {
    const { world, visitor } = call;
    // Has to come before the orders and the family are looked up, as there is no user to look them
    // up for.
    if (!visitor) return { ...menu(), topMenu: undefined };
    const own = ordersOf(call);
    // The rights version is passed on only if there is exactly one order. With none or several it
    // stays undefined, since no single version would fit.
    return {
      ...menu(own.length === 1 ? rightsVersionOf(own[0]) : undefined),
      topMenu: familyMenu(familyOf(world, visitor.id)?.familyId),
    };
  },
  '/personalCenter/queryPersonalCenterCornerMark': (_, call) => ({
    resourceList: cornerMarks(ordersOf(call)),
    kelIntegral: pointsOf(call.world, call.user.id),
    userNickName: call.user.nickName,
  }),
  '/personalCenter/queryUserOrderIdList': (_, call) => ordersOf(call).map(({ orderId }) => ({ orderId })),
  '/personalCenter/queryOrderDeliverAndOrderSaleType': ({ orderId }, call) =>
    progressOf(askedOrder(call, orderId)),

  '/account/queryUserMemberInfo': (_, call) => {
    const { id, nickName, sex, mobile, avatar } = call.user;
    // The order with the highest gradeId stands for the member: grades 1, 3 and 2 give 3. Sorting
    // in place is harmless here because ordersOf returns a new array. Without orders this is
    // undefined, and the reply has grade 0 and an empty name.
    const best = ordersOf(call).sort((a, b) => b.gradeId - a.gradeId)[0];
    return {
      userId: id,
      nickName,
      sex,
      avatar,
      mobile,
      gradeId: best?.gradeId ?? 0,
      gradeName: best ? gradeName(best) : '',
    };
  },
  '/account/getYouzanOpenUserId': (_, { user }) => ({ userId: openIdOf(user) }),

  '/shareorder/queryUserHouseInfo': ({ orderId }, call) => {
    const own = housesOf(call);
    // An orderId that is absent or not among the user's houses falls back to their first house,
    // and a user without houses gets empty texts.
    return addressOf(call.world, own.find((house) => house.orderId === number(orderId)) ?? own[0]);
  },
};

export default feature({
  handlers: [handlers, houseChoices],
  links: [
    // Labels that claim nothing stand in for a missing telephone number and sum.
    {
      link: 'rn://user/UserHomePage',
      allows: ['shows "查看编辑个人资料 | Kel积分"', 'asks for no log-in'],
    },
    'rn://user/MyDesignListPage?localFrom=UserHomePage',
    'rn://user/MyOptPayOrderPage',
    { link: 'rn://user/MyRepairPage', user: 'resident' },
    'rn://user/MyPlantListPage?localFrom=UserHomePage',
    'rn://user/MyPlantPage?localFrom=UserHomePage',
    'rn://user/AgreementPage',
  ],
});
