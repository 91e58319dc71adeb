/*
 * Answers requests about revision opinions, the wishes per room that a customer records for an
 * order's solution. Requests that name an order or an opinion pass through `askedOrder`, so one
 * the caller may not see is refused before anything changes. The opinions live in one list per
 * world, whose objects are changed in place. An opinion goes from draft to submitted, to confirmed
 * by SMS code, to finished; each step adds one to its status.
 */
import { verifySms } from '../account/sms';
import { timeText } from '../dates';
import { type Body, type Call, number, Refusal, text } from '../endpoint';
import { isShared } from '../family/families';
import { feature } from '../feature';
import type { Handlers } from '../handlers';
import { listed } from '../house/houseViews';
import { askedOrder, houseOf, orders } from '../order/orders';
import { pageOf } from '../page';
import { listOf } from '../solution/requests';
import type { StaffActions } from '../staffActions';
import { links } from './links';
import {
  DRAFT,
  FINISHED,
  IN_DESIGN,
  opinions,
  solutionsOf,
  spacesOf,
  UNCONFIRMED,
  type Wishes,
} from './opinions';

function askedOpinion(call: Call, id: unknown) {
  const opinion = opinions(call.world).find((candidate) => candidate.id === number(id));
  if (!opinion) throw new Refusal('修改意见不存在');
  return { opinion, order: askedOrder(call, opinion.orderId) };
}

function askedSolution(call: Call, body: Body<'orderNum' | 'solutionId'>) {
  const order = askedOrder(call, body.orderNum);
  const solutionId = number(body.solutionId);
  if (!solutionsOf(call.world, order).some((one) => one.solutionId === solutionId))
    throw new Refusal('方案不存在');
  // A new array, oldest first, but of the stored objects themselves, so changing one of them
  // changes the world.
  const recorded = opinions(call.world).filter(
    (one) => one.orderId === order.orderId && one.solutionId === solutionId,
  );
  return { order, solutionId, recorded };
}

/** The client keeps no id after a save, so a request without one means the solution's open draft. */
function target(call: Call, body: Body<'orderNum' | 'solutionId'>, id: unknown) {
  // An id wins over the order and solution in the body, which are then not read. Without one,
  // `opinion` may be undefined: the detail then shows empty wishes, and a save creates a new
  // draft.
  if (id) {
    const { opinion, order } = askedOpinion(call, id);
    return { opinion, order, solutionId: opinion.solutionId };
  }
  const { recorded, ...solution } = askedSolution(call, body);
  return { ...solution, opinion: recorded.find(({ status }) => status === DRAFT) };
}

const handlers: Handlers = {
  '/programOpinion/queryUserOrderProgramList': ({ userId }, { world, user }) => {
    if (!isShared(world, user, number(userId))) throw new Refusal('无权查看该用户的方案');
    const orderList = orders(world)
      .filter(({ ownerId }) => ownerId === number(userId))
      .map((order) => {
        const { buildingName, houseType } = listed(world, houseOf(world, order));
        const solutionInfoList = solutionsOf(world, order).map(({ solutionId, name, style }) => ({
          solutionId,
          solutionName: name,
          solutionStyleName: style.name,
          solutionTypeName: '全屋方案',
          solutionImage: `picture://room/${style.key}-living`,
          reviseOpinionNum: opinions(world).filter(
            (one) => one.orderId === order.orderId && one.solutionId === solutionId,
          ).length,
        }));
        return { orderNum: order.orderId, buildingName, houseLayoutName: houseType, solutionInfoList };
      });
    const solutionCount = orderList.flatMap(({ solutionInfoList }) => solutionInfoList).length;
    return { houseCount: orderList.length, solutionCount, orderList };
  },

  '/programOpinion/queryProgramOpinionList': (body, call) => {
    const { recorded } = askedSolution(call, body);
    // `reverse` works in place to put the newest first. The stored list keeps its order only
    // because `recorded` is a filtered copy; the staff action below relies on that order.
    const { items } = pageOf(recorded.reverse(), body.pageNo, body.pageSize);
    return {
      totalRecordCount: recorded.length,
      records: items.map(({ id, status, at }) => ({
        programOpinionId: id,
        reviseOpinionId: id,
        status,
        time: timeText(at),
      })),
    };
  },

  '/programOpinion/queryProgramOpinionDetail': (body, call) => {
    const { opinion, order, solutionId } = target(call, body, body.programOpinionId || body.reviseOpinionId);
    return {
      programOpinionId: opinion?.id,
      userId: order.ownerId,
      solutionId,
      orderNum: order.orderId,
      source: undefined,
      createUserId: undefined,
      reviseOpinionList: spacesOf(solutionId, opinion?.wishes),
    };
  },

  '/programOpinion/addOrUpdateProgramOpinionDraft': (body, call) => {
    const { opinion, order, solutionId } = target(call, body, body.programOpinionId);
    // A submitted opinion can still be edited until it is confirmed: status 1 and 2 pass, 3 and 4
    // are refused.
    if (opinion && opinion.status > UNCONFIRMED) throw new Refusal('设计师已开始处理，该意见不能再修改');
    // Replaces the wishes as a whole, so a room left out of the request loses what it had. If a
    // room name comes twice, the last entry wins.
    const wishes: Wishes = Object.fromEntries(
      listOf(body.reviseOpinionList).map((space) => [
        text(space.roomUsageName),
        {
          tagIds: listOf(space.selectedTagList).map(({ tagId }) => number(tagId)),
          remarks: text(space.remarks),
        },
      ]),
    );
    const at = Date.now();
    // Status and place in the list stay, so an edit neither withdraws a submitted opinion nor
    // moves it up in the listing.
    if (opinion) Object.assign(opinion, { wishes, at });
    else
      opinions(call.world).push({
        id: call.world.newId(),
        orderId: order.orderId,
        solutionId,
        status: DRAFT,
        at,
        wishes,
      });
  },

  '/programOpinion/submitProgramOpinion': ({ programOpinionId }, call) => {
    const { opinion } = askedOpinion(call, programOpinionId);
    if (opinion.status !== DRAFT) throw new Refusal('该意见已经提交');
    opinion.status = UNCONFIRMED;
  },

  '/programOpinion/affirmProgramOpinion': ({ programOpinionId, authCode }, call) => {
    const { opinion, order } = askedOpinion(call, programOpinionId);
    if (opinion.status !== UNCONFIRMED) throw new Refusal('该意见无需确认');
    const owner = Object.values(call.world.people).find(({ id }) => id === order.ownerId);
    // The code is checked against the phone of the order's owner, even when someone who shares the
    // order sends it. This comes before the status change, so a throw here leaves the opinion
    // unconfirmed.
    verifySms(call.world, { mobile: owner?.mobile ?? '', kind: 'survey' }, authCode);
    opinion.status = IN_DESIGN;
  },
};

const staffActions: StaffActions = ({ world, order }) => {
  // Takes the opinion added last among all solutions of the order. One `run` raises its status by
  // one, for example from 3 to 4, after which it is no longer found here.
  const open = opinions(world).findLast(
    ({ orderId, status }) => orderId === order?.orderId && status < FINISHED,
  );
  return [open && { label: 'Process the latest design feedback', run: () => (open.status += 1) }];
};

export default feature({ handlers, links: ({ origin }) => links(origin), staffActions });
