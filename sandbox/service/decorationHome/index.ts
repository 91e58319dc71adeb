import { type Body, type Call, number, Refusal, text } from '../endpoint';
import { feature } from '../feature';
import type { BodyOf, Handlers } from '../handlers';
import { areaOf, askedHouse } from '../house/houses';
import { askedOrder, choose, orderOf } from '../order/orders';
import { hasReached, moveOrder } from '../order/stages';
import { pageOf } from '../page';
import { aboutUs, comments } from './comments';
import { contentBlocks, mainFrame, nodeData } from './frame';
import { links } from './links';
import { softList } from './softList';

const knownOrder = (body: Body<'orderId'>, call: Call) =>
  call.visitor && number(body.orderId) ? askedOrder(call, body.orderId) : undefined;

/** A selection that the customer finished becomes the order's solution. */
function createFamilyOrder(body: BodyOf<'/programOrder/v5/createFamilyOrder'>, call: Call) {
  const house = askedHouse(call, body.customerHouseId);
  const order = orderOf(call.world, house);
  if (!Array.isArray(body.roomIds) || body.roomIds.length === 0) throw new Refusal('请先选择方案');
  if (order.solution) throw new Refusal('您已选择方案，请先取消原方案', 1048580);
  // A room's id carries its design's id in front.
  choose(call.world, order, Math.floor(number(body.roomIds[0]) / 100), areaOf(house));
  return { orderId: order.orderId };
}

const handlers: Handlers = {
  '/mainPage/v530/mainFrame': (body, call) => mainFrame(call.world, knownOrder(body, call)),
  '/mainPage/v530/getNodeContent': (body, call) => contentBlocks(call.world, knownOrder(body, call)),
  '/homePage/v510/mainFrame': ({ orderId }, call) => nodeData(call.world, askedOrder(call, orderId)),
  '/homePage/v5/aboutUs': () => aboutUs,
  '/homePage/v5/queryUserComment': ({ pageNo, pageSize }) => {
    const { items, ...page } = pageOf(comments, pageNo, pageSize);
    return { ...page, list: items };
  },

  '/programOrder/querySoftListByOrderId': ({ orderId }, call) => softList(askedOrder(call, orderId)),
  '/programOrder/v5/createFamilyOrder': createFamilyOrder,
  '/programOrder/cancelOrderProgram': ({ orderId }, call) => {
    const order = askedOrder(call, orderId);
    moveOrder(order, 'dropSolution');
    order.solution = undefined;
    order.promotions = undefined;
    return { afreshFlag: true };
  },
  '/programOrder/v5/createSolutionCraft': ({ orderId, draftJsonStr, draftProgress, draftType }, call) => {
    askedOrder(call, orderId).draft = {
      text: text(draftJsonStr),
      progress: number(draftProgress),
      type: number(draftType, 1),
    };
  },
  '/programOrder/v5/deleteSolutionCraft': ({ orderId }, call) => {
    askedOrder(call, orderId).draft = undefined;
  },

  // Once construction is finished, changed dates no longer matter.
  '/owner/v5/getUnhandledTimeChange': ({ orderId }, call) => {
    const { stage, timeChanges } = askedOrder(call, orderId);
    return { itemList: hasReached(stage, 'furnishing') ? [] : timeChanges };
  },
  '/owner/v5/confirmTimeChange': ({ orderId }, call) => {
    askedOrder(call, orderId).timeChanges = [];
  },
};

export default feature({ handlers, links });
