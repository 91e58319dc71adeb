/*
 * Turns a saved or offered version into the object that describes its solution in full, with
 * prices, permissions, pictures and recorded changes. The solution's fixed data come from the
 * version's solution id, while rooms, changes and price come from the version itself. Each room is
 * worked out once, and the lists of the answer are then cut from that result, so they agree in
 * order and content. The order is optional and decides only the house type and whether changes are
 * still offered. The stage numbers are a separate small view that needs nothing but the order.
 */
import { layoutText, plans } from '../../house/plans';
import { houseOf, type Order } from '../../order/orders';
import { hasReached, stages } from '../../order/stages';
import type { World } from '../../World';
import { goodsOf } from '../changes';
import { ideas } from '../designs/ideas';
import { askedSolution, designsOf } from '../designs/solutions';
import { basePriceOf } from '../prices';
import type { Version } from '../Version';
import { newestOf } from '../versions';
import { coverOf, planPicture, roomPictures } from './pictures';
import { changeRecords } from './records';
import { serviceItemList, spacesOf } from './spaces';

const ON_SALE = 4;
const OFF_SALE = 5;
const DEMO_HOUSE_TYPE = 1495;
/**
 * `rendered` needs both change records and pictures, so a room without changes reports `none`.
 */
const TaskStatus = { none: 1, rendered: 3 };
/** The solution pages number an order's stages from 13, and know none after delivery. */
const FIRST_STATUS = 12;
const DELIVERY = 5;

export const tourUrl = (solutionId: number) => `activity://#/WebSolutionTour?solutionId=${solutionId}`;

/**
 * Without an order the stage counts as 'deposited'. The status is capped before the offset is
 * added: 1 gives 13, 5 gives 17, and anything above 5 gives 17 too. The sub-status passes through
 * uncapped.
 */
export function stageView(order?: Order) {
  const { orderStatus, orderSubStatus } = stages[order?.stage ?? 'deposited'];
  return { orderStatus: FIRST_STATUS + Math.min(orderStatus, DELIVERY), orderSubStatus, isLoan: false };
}

export const solutionStatusOf = ({ isOffSale }: { isOffSale?: boolean }) => (isOffSale ? OFF_SALE : ON_SALE);

/**
 * Cancellation is tested by itself because it ends changes at whatever point it happens, whereas
 * `hasReached` compares progress towards 'signed'.
 */
export const canStillChange = (order: Order) =>
  order.stage !== 'cancelled' && !hasReached(order.stage, 'signed');

export function solutionView(world: World, version: Version, order?: Order) {
  const { solutionId, name, plan, style, isOffSale } = askedSolution(version.solutionId);
  const { changes, price } = version;
  // Priced from the rooms alone, so the gap between this and `price` is what the changes add. It
  // goes out only as the original price; the other price fields all carry the version's own.
  const basePrice = basePriceOf(version.rooms);
  // The house type belongs to the order's house, so a view without an order needs this fixed one.
  const houseTypeId = order ? houseOf(world, order).houseTypeId : DEMO_HOUSE_TYPE;
  // The changes go into all three lookups, so pictures and gifts show the room as changed, not as
  // designed. For the whole house `pictures` is empty, which keeps its task status at `none` even
  // when it has records.
  const rooms = designsOf(version.rooms).map((design) => ({
    design,
    records: changeRecords(world, design, changes),
    pictures: roomPictures(world, design, { changes }),
    gifts: goodsOf(world, design, changes).flatMap(({ sku }) => (sku.isGift ? sku.name : [])),
  }));
  const floorPlan = planPicture(solutionId);
  const covers = [coverOf(world, version), (rooms[3] ?? rooms[1]).pictures[0]];
  return {
    solutionId,
    solutionName: name,
    solutionVersionId: version.versionId,
    firstVersionNum: 1,
    secondVersionNum: version.number,
    isLatestMinorVersion: newestOf(world, version).versionId === version.versionId,
    solutionStatus: solutionStatusOf({ isOffSale }),
    tenantId: 1,
    hasSet: false,
    showOperation: !isOffSale && (!order || canStillChange(order)),
    showSignButton: !isOffSale,
    apartmentId: houseTypeId,
    apartmentVersion: 1,
    houseTypeId,
    totalPrice: price,
    solutionPrice: price,
    solutionTotalSalePrice: price,
    oldSolutionTotalSalePrice: price,
    originalSolutionTotalSalePrice: basePrice,
    solutionStyleName: style.name,
    solutionDesignIdea: ideas[style.key].text,
    tagList: ideas[style.key].tags,
    layoutDesc: layoutText(plans[plan].counts),
    size: `${plans[plan].area}㎡`,
    houseTypeNameSimple: plans[plan].name,
    solutionGlobalViewURL: tourUrl(solutionId),
    solutionVideo: 'media://design.webm',
    programImageDtoList: [
      ...covers.map((url) => ({ url, freeFurnitureNameList: [] })),
      ...rooms.flatMap(({ pictures, gifts }) =>
        pictures.map((url) => ({ url, freeFurnitureNameList: gifts })),
      ),
    ],
    apartmentImageList: [{ value: floorPlan, copyWriter: '平面设计图' }],
    solutionGraphicDesignUrl: floorPlan,
    reformApartmentUrl: floorPlan,
    serviceItemList,
    spaceDesignList: spacesOf(world, version),
    roomList: rooms.map(({ design: { designId }, pictures, gifts }) => ({
      roomId: designId,
      spaceDesignId: designId,
      roomPicListNew: pictures.map((url) => ({ url, freeFurnitureNameList: gifts })),
    })),
    solutionRoomDetailVoList: rooms.map(({ design: { designId, room }, pictures, records }) => ({
      roomId: designId,
      newRoomId: designId,
      roomUsageId: room.usageId,
      roomUsageName: room.name,
      taskStatus: records.length > 0 && pictures.length > 0 ? TaskStatus.rendered : TaskStatus.none,
      solutionRoomPicVoList: pictures.map((solutionRoomPicURL) => ({ solutionRoomPicURL })),
      solutionVersionRecordList: records,
    })),
  };
}
