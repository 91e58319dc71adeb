/*
 * Keeps each world's design demands in one list and takes them from draft to finished design. A
 * draft starts as waiting, the customer's confirmation makes it submitted, and finishDesign makes
 * it designed; the step to designing is set from the staff actions. Nothing is removed from the
 * list: a demand that is replaced only changes its status to cancelled. Confirming and finishing
 * also move the order to its next stage, so a demand and its order have to be changed through
 * these functions together.
 */
import type {
  DemandQuestions,
  DemandRoom,
  MoreNeeds,
  SubmitStatus,
} from '@/module/decoration/submitDesign/api/Demand';
import { daysAgo } from '../dates';
import { cases, type DesignCase, dnaRoomIdOf } from '../designCase/cases';
import { colorLabels } from '../designCase/colors';
import { type Call, number, Refusal } from '../endpoint';
import { askedOrder, houseOf, type Order, orders } from '../order/orders';
import { canMove, moveOrder } from '../order/stages';
import { type World, worldPart } from '../World';
import { roomsOfType } from './layouts';
import { occupantLabels, sceneLabels } from './usages';

/**
 * The object and the type share a name, so callers write TaskStatus.waiting as a value and
 * TaskStatus as the union of its numbers.
 */
export const TaskStatus = { cancelled: -1, submitted: 1, designing: 2, designed: 3, waiting: 112 } as const;
export type TaskStatus = (typeof TaskStatus)[keyof typeof TaskStatus];

/**
 * The Record type makes a new status fail to compile until it has a name here. The key -1 needs
 * its brackets, because a bare negative number is no valid property name.
 */
export const statusNames: Record<TaskStatus, string> = {
  [-1]: '已取消',
  1: '已提交',
  2: '设计中',
  3: '设计完成',
  112: '待确认',
};

/** What the customer wishes for. */
export interface Wishes {
  /**
   * 0 goes with a case in dnaId for the whole house; 1 goes with a null dnaId and cases set on
   * single rooms.
   */
  submitType: 0 | 1;
  /** The whole-house case of a simple demand. */
  dnaId: number | null;
  /**
   * In a detailed demand some rooms may carry no case of their own; they then keep just their id,
   * usage and userSelected.
   */
  rooms: DemandRoom[];
  questions: DemandQuestions;
}

export interface Demand extends Wishes, MoreNeeds {
  taskId: number;
  orderId: number;
  /** Of the form that it was made with; the client submits only 3. */
  version: 1 | 2 | 3;
  /**
   * Changed in place on the stored object, so everyone who holds the demand sees the new status.
   */
  status: TaskStatus;
  at: number;
  /** Who submitted or confirmed it; nobody while it waits for the customer. */
  submitterId?: number;
  storeId?: number;
}

/**
 * Offers the labels of the style's colours, narrowed to those that the case itself uses.
 */
export const styleAnswer = ({ style, colorIds }: DesignCase) => ({
  dnaStyleId: style.id,
  dnaStyleName: style.name,
  answerMaps: colorLabels(style).filter(({ labelId }) => colorIds.includes(labelId)),
});

/**
 * Empty when the house type has no drawn plan, which leaves the wishes without rooms.
 */
const roomsOfOrder = (world: World, order: Order) => roomsOfType(houseOf(world, order).houseTypeId);

/** One case for the whole house, every room in the use of the house type. */
export const simpleWishes = (world: World, order: Order, design: DesignCase): Wishes => ({
  submitType: 0,
  dnaId: design.dnaId,
  rooms: roomsOfOrder(world, order).map(({ roomId, usage }) => ({
    roomId,
    roomUsageId: usage.usageId,
    userSelected: 0,
  })),
  questions: { global: styleAnswer(design) },
});

/**
 * Gives the case to the first four rooms and leaves the rest as in the simple wishes. With six
 * rooms, indexes 0 to 3 get dnaId and dnaRoomId, while 4 and 5 pass through unchanged.
 */
function detailedWishes(world: World, order: Order, design: DesignCase): Wishes {
  // Both this list and the rooms below come from roomsOfOrder, so the same index means the same
  // room in each.
  const configured = roomsOfOrder(world, order).slice(0, 4);
  const { rooms } = simpleWishes(world, order, design);
  // Labels 1001 and 1002, one person each; only the room whose usage is 主卧 gets them as an answer.
  const couple = occupantLabels.slice(0, 2).map((label) => ({ ...label, number: 1 }));
  return {
    submitType: 1,
    dnaId: null,
    rooms: rooms.map((room, index) =>
      configured[index]
        ? { ...room, dnaId: design.dnaId, dnaRoomId: dnaRoomIdOf(design, configured[index].usage) }
        : room,
    ),
    questions: {
      global: styleAnswer(design),
      roomAnswerList: configured.map(({ roomId, usage }) => ({
        roomId,
        roomUsageId: usage.usageId,
        questionList: [
          ...(usage.name === '主卧' ? [{ questionCode: '201', answerMaps: couple }] : []),
          { questionCode: '202', answerMaps: sceneLabels(usage).slice(0, 2) },
        ],
      })),
    },
  };
}

/** Oldest first. */
export const demands = worldPart<Demand[]>((world) => {
  // Builds one sample demand. The order must exist in this world, since the cast below hides a
  // failed search and the wishes need its house.
  const seed = (
    taskId: number,
    orderId: number,
    days: number,
    status: TaskStatus,
    caseIndex: number,
    wishes = simpleWishes,
  ): Demand => {
    const order = orders(world).find((candidate) => candidate.orderId === orderId) as Order;
    // The wishes come first, so the fixed fields after them win. The last argument of daysAgo
    // varies with the age and stays below 60: 510 days give 30, 181 give 1.
    return {
      ...wishes(world, order, cases[caseIndex]),
      taskId,
      orderId,
      status,
      version: 3,
      at: daysAgo(days, 20, days % 60),
      submitterId: order.ownerId,
      storeId: 1101,
      description: '',
      documents: [],
    };
  };
  // Keep the ages falling from 510 days to 1: demandsOf relies on this order when it reverses the
  // list.
  return [
    seed(6001, 10009871, 510, TaskStatus.designed, 2),
    { ...seed(6002, 10012987, 181, TaskStatus.cancelled, 12), version: 1 },
    { ...seed(6003, 10012987, 180, TaskStatus.designed, 4), version: 2 },
    { ...seed(6004, 10013633, 39, TaskStatus.cancelled, 3), submitterId: world.people.family.id },
    seed(6005, 10013633, 37, TaskStatus.designed, 1, detailedWishes),
    {
      ...seed(6006, 10013633, 1, TaskStatus.waiting, 9, detailedWishes),
      submitterId: undefined,
      description: '家里有一只猫，阳台想留出猫爬架的位置；主卧衣柜做到顶。',
      documents: [{ url: 'picture://room/nordic-balcony' }, { url: 'picture://room/nordic-bedroom' }],
    },
  ];
});

/** Newest first. */
export const demandsOf = (world: World, { orderId }: Order) =>
  demands(world)
    .filter((demand) => demand.orderId === orderId)
    .reverse();

/** The demand that a request names, with its order, if the person may see it. */
export function askedDemand(call: Pick<Call, 'world' | 'user'>, taskId: unknown) {
  // An unknown id is refused here, before askedOrder decides about the order.
  const demand = demands(call.world).find((candidate) => candidate.taskId === number(taskId));
  if (!demand) throw new Refusal('设计需求不存在');
  return { demand, order: askedOrder(call, demand.orderId) };
}

/** The one that a designer has, or is about to get. */
export const openDemand = (world: World, order: Order) =>
  demandsOf(world, order).find(
    ({ status }) => status === TaskStatus.submitted || status === TaskStatus.designing,
  );

/**
 * Order ids that may not submit a demand for now. A staff action adds and removes them.
 */
export const groupBookings = worldPart(() => new Set([10009871]));

/**
 * Only a demand in design blocks a new one. A submitted one still gives code 0, because confirming
 * a newer demand replaces it.
 */
export function submitStatus(world: World, order: Order): Required<SubmitStatus> {
  if (openDemand(world, order)?.status === TaskStatus.designing) {
    return { code: 1, message: '设计师正在为您设计方案，完成前暂不能提交新的需求' };
  }
  return { code: 0, message: '' };
}

/**
 * Runs both when drafting and when confirming, since a designer may start, or a group booking
 * begin, between the two.
 */
function checkSubmission(world: World, order: Order): void {
  const { code, message } = submitStatus(world, order);
  if (code) throw new Refusal(message);
  if (groupBookings(world).has(order.orderId)) throw new Refusal('您正在参加拼团活动，暂不支持提交设计需求');
}

/**
 * demandsOf returns a fresh array but the stored objects, so setting the status here changes the
 * world's own list.
 */
function cancelAll(world: World, order: Order, status: TaskStatus): void {
  for (const demand of demandsOf(world, order))
    if (demand.status === status) demand.status = TaskStatus.cancelled;
}

/** A new demand waits for the customer's confirmation, in place of any that waited before. */
export function draftDemand(world: World, order: Order, content: Wishes & Partial<Demand>): Demand {
  // Checked before anything is cancelled, so a refused draft leaves the earlier waiting demand as
  // it was.
  checkSubmission(world, order);
  cancelAll(world, order, TaskStatus.waiting);
  // Content may replace the empty description and documents above it, but not the id, order,
  // version, status and time that follow it.
  const demand: Demand = {
    description: '',
    documents: [],
    ...content,
    taskId: world.newId(),
    orderId: order.orderId,
    version: 3,
    status: TaskStatus.waiting,
    at: Date.now(),
  };
  // Appending keeps the list oldest first.
  demands(world).push(demand);
  return demand;
}

/** The customer stands behind a waiting demand, which replaces the one submitted before. */
export function confirmDemand(
  world: World,
  order: Order,
  demand: Demand,
  submitterId = order.ownerId,
): Demand {
  // A second confirmation of the same demand ends here, as the first one has already changed its
  // status.
  if (demand.status !== TaskStatus.waiting) throw new Refusal('该需求无需确认');
  checkSubmission(world, order);
  // Must come before the new status is assigned, or this demand would be cancelled along with the
  // old one.
  cancelAll(world, order, TaskStatus.submitted);
  Object.assign(demand, { status: TaskStatus.submitted, submitterId });
  // The demand counts as submitted even if the order's stage does not allow this move.
  if (canMove(order.stage, 'submitDemand')) moveOrder(order, 'submitDemand');
  return demand;
}

/**
 * Drafts and confirms in one go. Without a submitterId, the default of confirmDemand makes the
 * order's owner the submitter.
 */
export const commitDemand = (
  world: World,
  order: Order,
  content: Wishes & Partial<Demand>,
  submitterId?: number,
) => confirmDemand(world, order, draftDemand(world, order, content), submitterId);

/** The design is done. The order catches up if its deposit was paid only after the demand. */
export function finishDesign(world: World, order: Order): void {
  // There may be no open demand; the order is moved on all the same.
  const demand = openDemand(world, order);
  if (demand) demand.status = TaskStatus.designed;
  // This step has to precede the delivery below, which tests the stage that the order has by then.
  if (order.stage === 'deposited') moveOrder(order, 'submitDemand');
  if (canMove(order.stage, 'deliverDesign')) moveOrder(order, 'deliverDesign');
}
