import { type Call, number, Refusal, text } from '../endpoint';
import type { BodyOf } from '../handlers';
import { openOrder, orderOf } from '../order/orders';
import { canMove, hasReached, moveOrder } from '../order/stages';
import { openDemand, TaskStatus } from '../submitDesign/demands';
import { findPlace, houseTypesOf } from './communities';
import { askedHouse, type House, houses, housesOf, noFlat, typedAddress } from './houses';

const DUPLICATE = 102610;
const FIRST_EDITS = 3;

type HouseBody = BodyOf<'/homeBuilding/addOrUpdateHouseInfo'>;
type Address = Pick<House, 'customerName' | 'buildingInfo' | keyof typeof noFlat>;

/** Registers a house, or changes the one that the request names. */
export function saveHouse(body: HouseBody, call: Call): House {
  const address = readAddress(body);
  const known = body.customerHouseId ? askedHouse(call, body.customerHouseId) : undefined;
  const isTaken = housesOf(call).some((house) => house !== known && isSameFlat(house, address));
  if (isTaken) throw new Refusal('该房产已存在，请勿重复添加。', DUPLICATE);
  return known ? update(known, body, address, call) : create(body, address, call);
}

const readStyles = ({ styleIds }: HouseBody) =>
  Array.isArray(styleIds) ? styleIds.map((id) => number(id)) : undefined;

function readAddress(body: HouseBody): Address {
  const customerName = text(body.customerName).trim();
  if (!customerName) throw new Refusal('姓名不能为空');
  const buildingInfo = text(body.buildingInfo);
  if (buildingInfo) {
    if (!isJsonObject(buildingInfo)) throw new Refusal('房产地址有误');
    return { ...noFlat, customerName, buildingInfo };
  }
  const place = findPlace(number(body.zoneId));
  if (!place) throw new Refusal('请选择小区');
  const houseTypeId = number(body.houseTypeId, -1);
  if (!houseTypesOf(place.zone).some((type) => type.houseTypeId === houseTypeId))
    throw new Refusal('请选择户型');
  return {
    customerName,
    buildingInfo,
    zoneId: place.zone.zoneId,
    buildingNo: text(body.buildingNo),
    unitNo: text(body.unitNo),
    roomNo: text(body.roomNo),
    houseTypeId,
    handoverDate: text(body.handoverDate).slice(0, 10),
  };
}

function isJsonObject(json: string) {
  try {
    const value = JSON.parse(json);
    return typeof value === 'object' && value !== null;
  } catch {
    return false;
  }
}

function create(body: HouseBody, address: Address, { world, user }: Call): House {
  const customerHouseId = world.newId();
  const house: House = {
    ...address,
    customerHouseId,
    ownerId: user.id,
    orderId: openOrder(world, user.id, customerHouseId).orderId,
    styleIds: readStyles(body) ?? [],
    remainEditCount: FIRST_EDITS,
  };
  houses(world).push(house);
  return house;
}

function update(house: House, body: HouseBody, address: Address, { world }: Call): House {
  if (house.remainEditCount <= 0) throw new Refusal(NO_EDITS_LEFT);
  const verdict = judgeUpdate(house, address, { world });
  if (verdict.checkResultType === 0) throw new Refusal(verdict.resultMessage);
  if (verdict.checkResultType === 2) {
    const order = orderOf(world, house);
    moveOrder(order, 'dropSolution');
    order.solution = undefined;
    const demand = openDemand(world, order);
    if (demand) demand.status = TaskStatus.cancelled;
  }
  Object.assign(house, address, { styleIds: readStyles(body) ?? house.styleIds });
  house.remainEditCount -= 1;
  return house;
}

export const NO_EDITS_LEFT = '该房产的修改次数已用完，如需修改请联系客服';

/** 0: no longer possible, 1: free, 2: possible, but it costs the design that was made for the old flat. */
function judgeUpdate(house: House, address: Address, { world }: Pick<Call, 'world'>) {
  const { stage } = orderOf(world, house);
  const isOtherFlat = house.houseTypeId !== address.houseTypeId || house.zoneId !== address.zoneId;
  if (hasReached(stage, 'scheduled')) {
    return { checkResultType: 0, resultMessage: '您的新家已进入施工交付阶段，房产信息不可修改' };
  }
  if (!isOtherFlat) return { checkResultType: 1, resultMessage: '' };
  if (canMove(stage, 'dropSolution')) {
    return {
      checkResultType: 2,
      resultMessage: '修改户型后，当前设计方案将失效并需要重新设计，确定修改吗？',
    };
  }
  return hasReached(stage, 'signing')
    ? { checkResultType: 0, resultMessage: '您的合同正在签署中，户型不可修改' }
    : { checkResultType: 1, resultMessage: '' };
}

export const checkUpdate = (body: HouseBody, call: Call) =>
  judgeUpdate(askedHouse(call, body.customerHouseId), readAddress(body), call);

function isSameFlat(house: House, address: Address) {
  const a = typedAddress(house);
  const b = typedAddress(address);
  if (a && b) return a.city === b.city && a.community === b.community && a.rooms.join() === b.rooms.join();
  if (a || b || !address.roomNo) return false;
  return (['zoneId', 'buildingNo', 'unitNo', 'roomNo'] as const).every((key) => house[key] === address[key]);
}
