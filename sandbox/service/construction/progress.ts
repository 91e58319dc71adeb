/*
 * Shows how far a construction has come, as a whole and for each node, and takes the owner's
 * verdict on a node. Requests resolve the order first and then read its site through siteOf, which
 * supplies actual and planned times. A node's place in phases links everything: its id, its start,
 * whether it has passed and its verdict. Verdicts are written into the site itself, so later
 * requests see them.
 */
import { DAY, dayText } from '../dates';
import { softList } from '../decorationHome/softList';
import { type Body, type Call, number, Refusal, text } from '../endpoint';
import type { Handlers } from '../handlers';
import { askedOrder } from '../order/orders';
import { craftPictures, PLAN_DAYS, phases, stageName, steward } from './phases';
import { type SiteView, siteOf } from './sites';

const FIRST_NODE_ID = 101;

export const dateOf = (time: number | undefined) => (time ? dayText(time) : null);
/**
 * Counts the first day as well: the same moment gives 1, two and a half days give 3. Without a
 * start it is 0, and without an end it counts up to now.
 */
export const daysBetween = (from: number | undefined, to = Date.now()) =>
  from ? Math.floor((to - from) / DAY) + 1 : 0;

/**
 * Passed is tested first, since a passed node has begun too. With three begun and two passed, the
 * nodes read 2, 2, 1, 0.
 */
const statusOf = ({ begins, passed }: SiteView, position: number) =>
  position < passed ? 2 : position < begins.length ? 1 : 0;

function askedNode({ orderId, nodeId }: Body<'orderId' | 'nodeId'>, call: Call) {
  const order = askedOrder(call, orderId);
  const position = number(nodeId) - FIRST_NODE_ID;
  // Ids 101 to 104 map to positions 0 to 3; other ids find no phase and are refused.
  if (!phases[position]) throw new Refusal('施工节点不存在');
  return { order, position, view: siteOf(call.world, order) };
}

function nodeDetail(body: Body<'orderId' | 'nodeId'>, call: Call) {
  const { position, view } = askedNode(body, call);
  const { day, description, checks } = phases[position];
  // The first node runs from day 0 to 5, the day before the next begins. The last has no successor
  // and ends on PLAN_DAYS itself, day 110.
  const lastDay = (phases[position + 1]?.day ?? PLAN_DAYS + 1) - 1;
  const isPassed = position < view.passed;
  const begin = view.begins[position];
  // A passed node ends when the next one begins. If that has not happened yet, the end of the
  // whole construction counts, or else the present moment.
  const end = isPassed ? (view.begins[position + 1] ?? view.end ?? Date.now()) : undefined;
  const verdict = view.site.verdicts[position];
  // While the node is under way, only its first check has been made.
  const made = Object.entries(checks).slice(0, isPassed ? undefined : begin ? 1 : 0);
  return {
    surveyorCheckStatus: isPassed ? 1 : 0,
    ownerCheckStatus: verdict ? (verdict.isSatisfied ? 1 : 2) : 0,
    planBeginDate: dateOf(view.planned(day)),
    planEndDate: dateOf(view.planned(lastDay)),
    // The length is known before the dates are.
    planDays: view.planned(day) ? daysBetween(view.planned(day), view.planned(lastDay)) : lastDay - day + 1,
    planDaysUnit: '天',
    actualBeginDate: dateOf(begin),
    actualEndDate: dateOf(end),
    days: daysBetween(begin, end),
    daysUnit: '天',
    nodeDesc: description,
    checkNodeVos: made.map(([name, works]) => ({
      name,
      nodeProcessRecordVos: works.map(([title, itemDesc, ...crafts]) => ({
        picOperationDesc: title,
        urlDate: dayText(end ?? Date.now()),
        picRecordDetailVos: [
          { itemDesc, pics: craftPictures(crafts) },
          { itemDesc: 'Kel师傅现场复核', pics: craftPictures(crafts.slice(1)) },
        ],
      })),
    })),
  };
}

export const progress: Handlers = {
  '/delivery/getHardDetail': ({ orderId }, call) => {
    const order = askedOrder(call, orderId);
    const view = siteOf(call.world, order);
    const { hardStatus, start, end, planned } = view;
    const { softTotal, softFinishNum } = softList(call.world, order);
    const isBuilding = order.stage === 'building';
    return {
      hardOrderDetailVo: {
        hardStatus,
        hardStatusName: stageName(hardStatus),
        planBeginDate: dateOf(planned(0)),
        planEndDate: dateOf(planned(PLAN_DAYS)),
        actualBeginDate: dateOf(start),
        actualEndDate: dateOf(end),
        days: daysBetween(start, end),
        surveyorName: steward.name,
        surveyorPhone: steward.phone,
      },
      nodeStatusVos: phases.map(({ name }, position) => ({
        nodeId: FIRST_NODE_ID + position,
        nodeName: name,
        status: statusOf(view, position),
      })),
      cameraDetailVo: isBuilding
        ? {
            bindStatus: 0,
            url: 'picture://site/building',
            brand: 1,
            cameraSn: `KV${order.orderId}`,
            mokanToken: `live-${order.orderId}`,
            deviceVersion: '2.0',
          }
        : { bindStatus: 1 },
      noticeBoard: isBuilding ? { title: '关于法定节假日暂停噪音施工的通知' } : null,
      solfSimpleInfo: { finished: softFinishNum, sum: softTotal },
    };
  },
  '/delivery/getNodeDetail': nodeDetail,
  '/delivery/getNodeDetailV2': nodeDetail,

  '/delivery/confirmNode': (body, call) => {
    const { order, position, view } = askedNode(body, call);
    // Both refusals must come before the write: a verdict needs the steward's pass, and an earlier
    // verdict must not be overwritten.
    if (position >= view.passed) throw new Refusal('Kel师傅尚未验收该节点，暂不能评价');
    if (view.site.verdicts[position]) throw new Refusal('您已评价过该节点');
    const verdict = { isSatisfied: number(body.confirm) === 1, comment: text(body.comment) };
    view.site.verdicts[position] = verdict;
    // A confirm value other than 1 counts as dissatisfied, and its comment also goes to the
    // order's complaints.
    if (!verdict.isSatisfied) order.complaints.push(verdict.comment);
  },
};
