/*
 * Handles the requests about design demands: committing one, drafting one for the customer to
 * confirm, confirming it, adding to it and showing it. readWishes and readMoreNeeds check the body
 * and turn it into the stored form, and the functions of the demands module change the state. For
 * reading, recordedRooms and demandHeading turn a stored demand back into what the client shows.
 * Bad input ends in a Refusal, whose text is the message for the customer.
 */
import type {
  DemandQuestions,
  DemandRoom,
  MoreNeeds,
  RecordedRoom,
} from '@/module/decoration/submitDesign/api/Demand';
import { timeText } from '../dates';
import { dnaRoomIdOf, findCase, roomPicture, shownUsages } from '../designCase/cases';
import { type Body, number, Refusal, text } from '../endpoint';
import { pushNews } from '../feed/push';
import type { Handlers } from '../handlers';
import { listed } from '../house/houseViews';
import { demandPopUps } from '../life/demandPopUp';
import { askedOrder, houseOf, type Order } from '../order/orders';
import type { World } from '../World';
import {
  askedDemand,
  commitDemand,
  confirmDemand,
  type Demand,
  demandsOf,
  draftDemand,
  statusNames,
  styleAnswer,
  submitStatus,
  type Wishes,
} from './demands';
import { roomsOfType } from './layouts';
import { findUsage, usageBackground } from './usages';

/**
 * Anything but an array counts as an empty list, and empty entries are dropped, so callers can
 * read fields of each entry without a check.
 */
const records = (list: unknown): Body[] => (Array.isArray(list) ? list.filter(Boolean) : []);

/** The rooms are always those of the order's own house; the body only says what differs. */
function readWishes(
  world: World,
  order: Order,
  body: Body<'submitType' | 'dnaId' | 'dnaRoomList' | 'questions'>,
): Wishes {
  const planned = roomsOfType(houseOf(world, order).houseTypeId);
  if (!planned.length) throw new Refusal('设计师正在进行户型图绘制，请稍后再提交');
  const sent = records(body.dnaRoomList);
  // One unknown room refuses the whole demand. Rooms that the body leaves out are fine and keep
  // their planned usage.
  if (sent.some((room) => !planned.some(({ roomId }) => roomId === number(room.roomId)))) {
    throw new Refusal('房间与户型不符，请重新选择');
  }
  const isDetailed = number(body.submitType) === 1;
  // The result has one entry for each planned room, in the plan's order. If the body names a room
  // twice, the first entry counts.
  const rooms = planned.map(({ roomId, usage }): DemandRoom => {
    const room = sent.find((candidate) => number(candidate.roomId) === roomId);
    // An unknown or missing usage falls back to the planned one. `userSelected` is 1 only when the
    // two differ, so sending the planned usage again still gives 0.
    const wished = findUsage(number(room?.roomUsageId)) ?? usage;
    const design = isDetailed ? findCase(number(room?.dnaId)) : undefined;
    return {
      roomId,
      roomUsageId: wished.usageId,
      userSelected: wished === usage ? 0 : 1,
      ...(design && { dnaId: design.dnaId, dnaRoomId: dnaRoomIdOf(design, wished) }),
    };
  });
  const questions = (body.questions ?? {}) as DemandQuestions;
  if (isDetailed) {
    // A detailed demand needs a known case for one room at least; the others may go without. The
    // `dnaId` of the body itself is not used in this mode.
    if (!rooms.some(({ dnaId }) => dnaId)) throw new Refusal('请至少为一个房间选择效果图');
    return { submitType: 1, dnaId: null, rooms, questions };
  }
  const design = findCase(number(body.dnaId));
  if (!design) throw new Refusal('该案例已下架，请重新选择');
  // A simple demand keeps only the global answers. Without a chosen style they are replaced as a
  // whole by those that styleAnswer takes from the case.
  const global = questions.global?.dnaStyleId ? questions.global : styleAnswer(design);
  return { submitType: 0, dnaId: design.dnaId, rooms, questions: { global } };
}

function readMoreNeeds(body: Body<keyof MoreNeeds>): MoreNeeds {
  const documents = records(body.documents).map(({ url }) => ({ url: text(url) }));
  if (documents.some(({ url }) => !/^https?:\/\//.test(url))) throw new Refusal('图片地址无效');
  return { description: text(body.description), documents };
}

export function recordedRooms({ rooms, dnaId }: Demand): RecordedRoom[] {
  // A room whose usage is no longer known is left out, so the result can be shorter than the
  // demand's rooms.
  return rooms.flatMap((room) => {
    const usage = findUsage(room.roomUsageId);
    if (!usage) return [];
    // The room's own case comes first, then the one for the whole demand. With neither, 0 is
    // looked up; if no case is found, the room shows the background of its usage and
    // `dnaImageIsReal` is false.
    const design = findCase(room.dnaId ?? dnaId ?? 0);
    return {
      ...room,
      ...(design && { dnaId: design.dnaId, dnaRoomId: dnaRoomIdOf(design, usage), dnaName: design.title }),
      roomUsageName: usage.name,
      dnaRoomPicUrl: design ? roomPicture(design, usage) : usageBackground(usage),
      dnaImageIsReal: Boolean(design),
    };
  });
}

const personOf = (world: World, userId?: number) =>
  Object.values(world.people).find(({ id }) => id === userId);

/** What lists and the record say about a demand's state. */
export const demandHeading = (world: World, order: Order, { status, at, submitterId }: Demand) => ({
  taskStatus: status,
  taskStatusStr: statusNames[status],
  createTime: timeText(at),
  confirmUserFamilyName: submitterId === order.ownerId ? '' : (personOf(world, submitterId)?.nickName ?? ''),
});

export const demandHandlers: Handlers = {
  '/personalneed/commitDesignDemandV3': (body, call) => {
    const { world, user } = call;
    const order = askedOrder(call, body.orderId);
    const storeId = number(body.storeId) || undefined;
    // readWishes runs before commitDemand is called, so refused wishes leave the earlier demands
    // as they were.
    const { taskId } = commitDemand(world, order, { ...readWishes(world, order, body), storeId }, user.id);
    pushNews(world, order, 1);
    return { taskId };
  },
  '/designDemand/sendToUserAffirm': (body, call) => {
    const { world } = call;
    const order = askedOrder(call, body.orderId);
    const storeId = number(body.storeId) || undefined;
    const { taskId } = draftDemand(world, order, {
      ...readWishes(world, order, body),
      ...readMoreNeeds(body),
      storeId,
    });
    const { houseTypeId, buildingName, roomAddress } = listed(world, houseOf(world, order));
    return {
      orderId: order.orderId,
      houseTypeId,
      designDemandId: taskId,
      buildingName,
      houseNumber: roomAddress,
    };
  },
  '/personalneed/updateAndCommitConfirmedDesignDemand': (body, call) => {
    const { world, user } = call;
    const { demand, order } = askedDemand(call, body.taskId);
    // The wishes are read before confirmDemand for the same reason: a refusal must not leave the
    // demand confirmed. Without a `submitType` the customer confirms the draft unchanged.
    const changes = body.submitType === undefined ? {} : readWishes(world, order, body);
    Object.assign(confirmDemand(world, order, demand, user.id), changes);
    pushNews(world, order, 1);
    return { taskId: demand.taskId };
  },
  '/designDemand/supplyDatum': (body, call) => {
    // Both fields are overwritten, so a body without documents empties the list that was there.
    Object.assign(askedDemand(call, body.taskId).demand, readMoreNeeds(body));
  },
  '/designDemand/queryOrderSubmitDesignDemandNowStatus': ({ orderId }, call) => {
    // Only an explicit null means that the person has no house yet. A missing id goes on to
    // askedOrder.
    if (orderId === null && call.user)
      return { code: 1, message: '请先添加房产', popUpData: demandPopUps.noHouse };
    const status = submitStatus(call.world, askedOrder(call, orderId));
    return { ...status, popUpData: status.code ? demandPopUps.refusal(status.message) : undefined };
  },
  '/designDemand/queryDesignDemandInfoV3': ({ orderId, taskId }, call) => {
    const { world } = call;
    const { demand, order } = askedDemand(
      call,
      number(taskId) || demandsOf(world, askedOrder(call, orderId))[0]?.taskId,
    );
    const { submitType, dnaId, questions, description, documents } = demand;
    const design = findCase(dnaId ?? 0);
    return {
      ...demandHeading(world, order, demand),
      orderId: order.orderId,
      submitType,
      dnaId,
      dnaName: design?.title,
      dnaHeadImageList: design && shownUsages.map((usage) => roomPicture(design, usage)),
      dnaRoomList: recordedRooms(demand),
      questions,
      description,
      documents,
      mobileNum: personOf(world, order.ownerId)?.mobile,
    };
  },
};
