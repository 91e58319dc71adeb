/*
 * Connects the home's paths to the blocks built next door, and holds the small changes an owner
 * makes there: dropping a solution, saving or deleting a draft, confirming changed dates. Those
 * handlers write straight to the order object, and later reads of the home see the result.
 */
import { type Body, type Call, number, text } from '../endpoint';
import { feature } from '../feature';
import type { Handlers } from '../handlers';
import { askedOrder } from '../order/orders';
import { hasReached, moveOrder } from '../order/stages';
import { pageOf } from '../page';
import { aboutUs, comments } from './comments';
import { contentBlocks, mainFrame, nodeData } from './frame';
import { links } from './links';
import { softList } from './softList';

/**
 * Gives undefined when nobody is signed in or the id reads as 0, and the home then shows what
 * visitors see. Another id goes through askedOrder.
 */
const knownOrder = (body: Body<'orderId'>, call: Call) =>
  call.visitor && number(body.orderId) ? askedOrder(call, body.orderId) : undefined;

const handlers: Handlers = {
  '/mainPage/v530/mainFrame': (body, call) => mainFrame(call.world, knownOrder(body, call)),
  '/mainPage/v530/getNodeContent': (body, call) => contentBlocks(call.world, knownOrder(body, call)),
  '/homePage/v510/mainFrame': ({ orderId }, call) => nodeData(call.world, askedOrder(call, orderId)),
  '/homePage/v5/aboutUs': () => aboutUs,
  '/homePage/v5/queryUserComment': ({ pageNo, pageSize }) => {
    // Clients expect the rows under list, so items is renamed and the other paging fields pass
    // through.
    const { items, ...page } = pageOf(comments, pageNo, pageSize);
    return { ...page, list: items };
  },

  '/programOrder/querySoftListByOrderId': ({ orderId }, call) =>
    softList(call.world, askedOrder(call, orderId)),
  '/programOrder/cancelOrderProgram': ({ orderId }, call) => {
    const order = askedOrder(call, orderId);
    // The move comes first: if it throws, the solution and promotions are still in place.
    moveOrder(order, 'dropSolution');
    order.solution = undefined;
    order.promotions = undefined;
    return { afreshFlag: true };
  },
  '/programOrder/v5/createSolutionCraft': ({ orderId, draftJsonStr, draftProgress, draftType }, call) => {
    // An order holds one draft, so saving replaces the previous one whole.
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
    // Emptying the list is the confirmation; the query above then has nothing to return.
    askedOrder(call, orderId).timeChanges = [];
  },
};

export default feature({ handlers, links });
