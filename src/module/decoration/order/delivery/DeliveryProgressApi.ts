/*
 * Declares the delivery requests and reshapes their answers for display. An order's products
 * arrive by room, soft and hard furnishing apart, with a list of statuses for each.
 * restructuringProductListByStatus turns this into groups with one tab per status, and each tab
 * holds the rooms that have matching products. Lists may be missing at any level, so they pass
 * through listOf before use.
 */
import { HttpUtil, type Id, listOf } from '@/services';

/** A product, or a group of them such as a curtain or a cabinet. */
export interface DeliveryEntry {
  skuId?: Id;
  id?: Id;
  groupId?: Id;
  superKey?: string;
  groupType?: number;
  queryList?: object[];
  furnitureType?: number;
  /**
   * A group fills the group fields and a single product the product fields; the room section tries
   * the product's first.
   */
  groupName?: string;
  productName?: string;
  groupImage?: string;
  productImage?: string;
  groupNum?: number;
  productCount?: number;
  categoryName?: string;
  /** The `code` of its status. */
  productStatus?: number;
  /** Empty while there is no logistics. */
  productStatusStr?: string;
}

export interface DeliveryStatus {
  /** Null stands for all products. */
  code?: number | null;
  description?: string;
  count?: number;
}

interface Room {
  roomName?: string;
  skuInfos?: DeliveryEntry[];
  bomInfos?: DeliveryEntry[];
  bomGroupInfoDtos?: DeliveryEntry[];
}

interface OrderProducts {
  orderSoftDetailResultDto?: {
    softRoomInfos?: Room[];
    softNoRoomList?: DeliveryEntry[];
    frontDeliverStatusList?: DeliveryStatus[];
  };
  orderHardDetailResultDto?: { hardRoomInfos?: Room[]; frontDeliverStatusList?: DeliveryStatus[] };
}

export interface TrackLine {
  logPersonTime?: string;
  operationType?: number;
  logDesc?: string;
}

export interface TrackNode {
  statusDate?: string;
  statusName?: string;
  describe?: string;
  trackLogGoodsVoList?: { trackGoodsVo?: { trackLogVoList?: TrackLine[] }[] }[];
}

/**
 * Both status filters are typed as null, so a call can't narrow the answer by status; groupOf does
 * that afterwards.
 */
export const queryProductListByOrderId = HttpUtil.operation('/programOrder/queryProductListByOrderId')<
  { orderNum: Id; softProductStatus: null; hardProductStatus: null },
  OrderProducts
>();

export const queryProductLogistics = HttpUtil.operation('/delivery/queryProductLogistics')<
  { orderNum?: Id; superKey?: string; skuId?: Id },
  { logistics?: TrackNode[] }
>();

/**
 * Adds both operations to the global ServiceCalls type by declaration merging; it has no effect at
 * run time.
 */
declare global {
  interface ServiceCalls {
    queryProductListByOrderId: typeof queryProductListByOrderId;
    queryProductLogistics: typeof queryProductLogistics;
  }
}

export interface DeliveryRoom {
  roomName?: string;
  data: DeliveryEntry[];
  isHard: boolean;
}

export interface DeliveryGroup {
  label: string;
  tabs: (DeliveryStatus & { data: DeliveryRoom[] })[];
}

/**
 * With statuses of code null and 3, room A holding products of status 3 and 5 and room B one of 5,
 * the first tab has both rooms in full and the second only A with its single match.
 */
function groupOf(label: string, isHard: boolean, source: Room[], statuses?: DeliveryStatus[]): DeliveryGroup {
  // Puts single products before grouped ones. Hard rooms keep their groups in another field than
  // soft rooms, hence the choice by isHard.
  const rooms = source.map((room) => ({
    ...room,
    data: [...listOf(room.skuInfos), ...listOf(isHard ? room.bomGroupInfoDtos : room.bomInfos)],
    isHard,
  }));
  // Filters copies, so the rooms shared with the other tabs stay whole. Rooms left without a
  // product are dropped.
  const roomsIn = (code: number) =>
    rooms
      .map((room) => ({ ...room, data: room.data.filter(({ productStatus }) => productStatus === code) }))
      .filter(({ data }) => data.length);
  // The loose == null also covers a status without a code, while a code of 0 still filters. The
  // unfiltered tab keeps rooms that have no products.
  return {
    label,
    tabs: listOf(statuses).map((status) => ({
      ...status,
      data: status.code == null ? rooms : roomsIn(status.code),
    })),
  };
}

/**
 * Poses as a room for soft products that belong to none, so they can go through the same grouping.
 */
const wholeHouse = { roomName: '全屋', roomId: 25, spaceUsageId: 25, roomImage: '', bomInfos: [] };

export function restructuringProductListByStatus(products: OrderProducts): DeliveryGroup[] {
  const { orderSoftDetailResultDto: soft, orderHardDetailResultDto: hard } = products;
  // These come before the real rooms, and without any of them the extra room isn't added.
  const unroomed = listOf(soft?.softNoRoomList);
  const softRooms = [
    ...(unroomed.length ? [{ ...wholeHouse, skuInfos: unroomed }] : []),
    ...listOf(soft?.softRoomInfos),
  ];
  // A group is kept for its statuses, not its rooms: without a status list it has no tabs and
  // disappears.
  return [
    groupOf('软装', false, softRooms, soft?.frontDeliverStatusList),
    groupOf('硬装', true, listOf(hard?.hardRoomInfos), hard?.frontDeliverStatusList),
  ].filter(({ tabs }) => tabs.length);
}

/**
 * Reads only the first goods entry of a node and joins the lines of all its parts in order.
 * Anything missing on the way gives an empty list.
 */
export const restructuringLogisticsInfo = (list: TrackNode['trackLogGoodsVoList']): TrackLine[] =>
  listOf(list?.[0]?.trackGoodsVo).flatMap(({ trackLogVoList }) => listOf(trackLogVoList));
