/*
 * Answers the questions that the demand wizard asks before anything is submitted: which house,
 * which rooms on its plan, which questions and labels. The handlers only read; demands are stored
 * elsewhere. Rooms in shared use get question 202 alone, the others 201 about their occupants as
 * well.
 */
import { number } from '../endpoint';
import type { Handlers } from '../handlers';
import { planOfType } from '../house/communities';
import { askedHouse, typedAddress } from '../house/houses';
import { listed } from '../house/houseViews';
import { askedOrder, houseOf } from '../order/orders';
import { groupBookings } from './demands';
import { roomsOfType } from './layouts';
import { occupantLabels, sceneLabels, usageBackground, usages } from './usages';

/**
 * Worked out once, as the usages are constant. It leaves out shared uses such as kitchen and
 * balcony, so the wizard can't offer them as a new use for a room.
 */
const editable = usages.filter(({ isEditable }) => isEditable);

export const wizardHandlers: Handlers = {
  // The home's current house may come with another order's id, so it counts only without an order.
  '/productprogram/queryBuildingHouseInfoByOrderNum': ({ orderId, customerHouseId }, call) => {
    const { world } = call;
    // An order id that is absent or zero leads to the customer's house instead. A given one goes
    // through askedOrder, so its refusal ends the request.
    const house = number(orderId)
      ? houseOf(world, askedOrder(call, orderId))
      : askedHouse(call, customerHouseId);
    const { houseTypeId, buildingName, houseType, pattern, area } = listed(world, house);
    // An address that was typed in wins over the house's own numbers. Its rooms must be in the
    // order building, unit, room, as they are unpacked by position.
    const [buildingNo, unitNo, roomNo] = typedAddress(house)?.rooms ?? [
      house.buildingNo,
      house.unitNo,
      house.roomNo,
    ];
    return {
      houseTypeId,
      buildingName,
      houseTypeName: houseType,
      buildingNo,
      unitNo,
      roomNo,
      layout: pattern,
      size: area,
    };
  },
  '/homeCard/getHouseInfoByLayoutId': ({ layoutId }, { world }) => {
    // The layoutId of the request is used as a house type id here and for the rooms below, while
    // the answer's newLayoutId is that of the drawn plan.
    const drawn = planOfType(number(layoutId));
    // Without a drawn plan, hasHouseExt is 0, the room list is empty, and the plan's id and
    // address are undefined, which JSON leaves out.
    return {
      hasHouseExt: drawn ? 1 : 0,
      newLayoutId: drawn?.plan.layoutId,
      roomLayOut: drawn && { layOutUrl: `${world.url}/floorPlan/${drawn.name}` },
      houseRoomVos: roomsOfType(number(layoutId)).map(({ roomId, usage }) => ({
        roomId,
        usageId: usage.usageId,
        usageName: usage.name,
      })),
      roomUsageFilterIdList: editable.map(({ usageId }) => usageId),
      roomUsageNameList: editable.map(({ usageId, name }) => ({
        usageId,
        roomUsageId: usageId,
        roomUsageName: name,
      })),
    };
  },
  '/designDemand/queryRoomBackgroundImage': () =>
    usages.map((usage) => ({ roomUsageId: usage.usageId, backgroundImage: usageBackground(usage) })),
  '/groupBooking/queryOrderGroupBookingByOrderId': ({ orderId }, call) => ({
    groupBooking: groupBookings(call.world).has(askedOrder(call, orderId).orderId),
  }),
  '/designDemand/queryAllQuestionsLabels': () =>
    usages.map(({ usageId, name, isShared }) => ({
      usageId,
      usageName: name,
      questions: [
        ...(isShared ? [] : [{ code: '201', questionDetail: `${name}主要是谁在使用？` }]),
        { code: '202', questionDetail: `希望${name}具备哪些功能？` },
      ],
    })),
  '/designDemand/queryLiveLabels': () => occupantLabels,
  '/designDemand/queryUsageLabels': () =>
    usages.map((usage) => ({ roomUsageId: usage.usageId, labelList: sceneLabels(usage) })),
};
