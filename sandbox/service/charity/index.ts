/*
 * Lets a user start renovation orders for children in need and serves the project's web page. A
 * request names children and a solution version; after the checks, startOrder runs for each chosen
 * child and the child leaves the waiting list. That list and the set of charity order ids live in
 * the world, so they are shared between requests.
 */
import { Hono } from 'hono';
import { type Call, number, Refusal } from '../endpoint';
import { type Env, feature } from '../feature';
import type { Handlers } from '../handlers';
import { houses, noFlat } from '../house/houses';
import { plans } from '../house/plans';
import { TRANSFER } from '../order/ledger';
import { DEPOSIT, openOrder } from '../order/orders';
import { pay } from '../order/payments';
import type { SampleLinks } from '../sampleLinks';
import { checkDeliverable } from '../solution/changes';
import { askedSolution } from '../solution/designs/solutions';
import { orderSolution } from '../solution/orderSolution';
import type { Version } from '../solution/Version';
import { askedVersion } from '../solution/versions';
import type { World } from '../World';
import { charityOrderIds, waitingChildren } from './children';
import { projectPage } from './projectPage';

/** Registers the child's home with the user, who then follows its order like any other. */
function startOrder(
  { world, user }: Call,
  child: ReturnType<typeof waitingChildren>[number],
  version: Version,
) {
  // The id is made first because two records need it: the order is opened for this house, and the
  // house then stores the order's id.
  const customerHouseId = world.newId();
  const order = openOrder(world, user.id, customerHouseId);
  const { area } = plans[askedSolution(version.solutionId).plan];
  houses(world).push({
    ...noFlat,
    customerHouseId,
    ownerId: user.id,
    orderId: order.orderId,
    customerName: child.name,
    styleIds: [],
    remainEditCount: 0,
    buildingInfo: JSON.stringify({ ...child.address, area }),
  });
  charityOrderIds(world).add(order.orderId);
  // The project's fund pays it.
  pay(world, order, DEPOSIT, TRANSFER);
  orderSolution(world, order, version);
}

const handlers: Handlers = {
  '/bidding/queryChildrenInfoList': (_, call) => call.user && waitingChildren(call.world),
  '/bidding/startSolutionDownOrder': ({ solutionId, solutionVersionId, liveIdList }, call) => {
    // This is the world's own array and not a copy, so the splice below also takes the child off
    // the list that queryChildrenInfoList returns.
    const waiting = waitingChildren(call.world);
    // The Set folds duplicates, so an id sent twice counts once and does not upset the comparison
    // of lengths below. Anything but an array counts as no choice.
    const ids = new Set(Array.isArray(liveIdList) ? liveIdList.map((id) => number(id)) : []);
    const chosen = waiting.filter(({ liveId }) => ids.has(liveId));
    if (ids.size === 0) throw new Refusal('请选择儿童');
    // Fewer matches than ids means that some id is unknown or its child already has an order. One
    // such id refuses the whole request: for 4201 and 9999, chosen has 1 entry and ids has 2.
    if (chosen.length < ids.size) throw new Refusal('所选儿童已有改造订单');
    if (askedSolution(solutionId).isOffSale) throw new Refusal('方案已下架');
    const version = askedVersion(call, solutionId, solutionVersionId);
    // The last check before the loop. A request refused up to here has opened no order for any
    // child.
    checkDeliverable(call.world, version);
    // chosen is a new array made by filter, so taking children out of waiting inside the loop
    // skips nobody.
    for (const child of chosen) {
      startOrder(call, child, version);
      waiting.splice(waiting.indexOf(child), 1);
    }
  },
};

const site = new Hono<Env>().get('/', (context) =>
  context.html(projectPage(context.req.query('fromApp') === 'true')),
);

const links = ({ url }: World): SampleLinks => [
  `rn://decoration/CharityProjectPage?title=梦想小屋&webUrl=${url}/site/charity`,
  'rn://decoration/WelfareSelectKidsPage?solutionId=3031',
  'rn://decoration/CharitySubmitResultPage?isSuccess=true',
  'rn://decoration/CharitySubmitResultPage',
];

export default feature({ handlers, routes: { '/site/charity': site }, links });
