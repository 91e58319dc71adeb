/*
 * Describes the server's operations for the gallery and for a user's own screens as two tables of
 * typed calls. Each entry joins a path with the type of its request and, where one is given, of
 * its response. The services pass an entry to `ask` together with the request. Operations needed
 * on both sides are written once and spread into both tables, and the global declaration at the
 * end registers the tables by name.
 */
import { BaseService, type Id } from '@/services';
import type {
  Album,
  DeviceProperties,
  Painting,
  PaintingDetail,
  PlayingImage,
  PurchasedPainting,
  PushResults,
  Screen,
} from '../records';

export type Paging = { pageNo: number; pageSize: number };
/**
 * Both fields are optional, so code that maps over `list` passes it through listOf first.
 */
export type ListOf<Row> = { list?: Row[]; totalCount?: number };
export type ScreenCode = { macId: string; productId?: string };

/**
 * Any of the three lists may be absent, and a page that reads them has to allow for that.
 */
interface GalleryHome {
  hostList?: Painting[];
  albumList?: Album[];
  recommendList?: Painting[];
}

/**
 * One shape serves three uses. A painting goes with `artId` and resource type 1, an own picture
 * with `userArtId` and 0, and a removal with `artImage`, push type 2 and no resource type. The
 * compiler does not enforce these combinations, since the fields are optional, so the caller must
 * set the ones that belong together.
 */
interface PushRequest {
  macIdList: string[];
  /** 1 pushes a picture, 2 removes one. */
  pushType: 1 | 2;
  /** 1 a painting (`artId`), 0 an own picture (`userArtId`). */
  resourceType?: 0 | 1;
  artId?: Id;
  userArtId?: Id;
  /** The `imgId` of the picture to remove. */
  artImage?: Id;
}

/**
 * Taken off its object, so it is called without BaseService as `this`.
 */
const { operation } = BaseService;

/**
 * The first call takes the path. The second takes no values and only carries the request and
 * response types, which exist for the compiler and check nothing at run time. Paging is partial
 * for queryScreenList because one caller asks without any.
 */
const shared = {
  worksCollection: operation('/userScreen/worksCollection')<{ productionId: Id; collectionAction: 1 | 2 }>(),
  pushScreen: operation('/userScreen/pushScreen')<PushRequest, PushResults>(),
  queryScreenList: operation('/userScreen/queryScreenList')<
    Partial<Paging>,
    { list?: Screen[]; totalPage?: number; pageNo?: number }
  >(),
  queryUserDevice: operation('/userScreen/queryUserDevice')<
    { deviceId: Id },
    Screen & { totalCount?: number; facilityProperty?: DeviceProperties & { imageList?: PlayingImage[] } }
  >(),
};

/**
 * queryArtHomePage has null as its request type, so its caller passes null explicitly. For `send`,
 * `data` is a string: the caller has to serialise the payload before it fits. The shared entries
 * are spread first, so an entry of the same name below would replace one.
 */
export const GalleryApi = {
  ...shared,
  artPay: operation('/artGallery/artPay')<{ orderId: Id }>(),
  createArtOrder: operation('/artGallery/createArtOrder')<
    { orderItemDtoList: { itemId: Id; itemType: 0 }[] },
    { orderId?: Id }
  >(),
  queryArtHomePage: operation('/artGallery/queryArtHomePage')<null, GalleryHome>(),
  queryHostScreenSimple: operation('/artGallery/queryHostScreenSimple')<
    Paging,
    ListOf<{ resourceDetail?: Painting; browseCount?: number }>
  >(),
  queryScreenSimple: operation('/artGallery/queryScreenSimple')<{ id: Id }, PaintingDetail>(),
  querySelectedScreenSimple: operation('/artGallery/querySelectedScreenSimple')<
    Paging,
    ListOf<{ resourceDetail?: Album }>
  >(),
  querySelectedScreenSimpleDetail: operation('/artGallery/querySelectedScreenSimpleDetail')<
    Paging & { id: Id },
    ListOf<Painting>
  >(),
  queryBrowseCount: operation('/artGallery/queryBrowseCount')<{ id: Id }, { count?: number }>(),
  queryOrderDetail: operation('/artGallery/queryOrderDetail')<{ orderId: Id }, { orderState?: number }>(),
  send: operation('/userScreen/send')<{ directive: string; data: string }>(),
};

/**
 * Literal types such as `status: 1` and `a: 1` let the compiler refuse any other value.
 * addPersonalWorkPush answers with the same type as pushScreen, so results of a new photo and of a
 * stored picture can be handled alike. The shared entries are the very same values as in
 * GalleryApi.
 */
export const UserScreenApi = {
  ...shared,
  addOrUpdateScreen: operation('/userScreen/addOrUpdateScreen')<
    ScreenCode & { bindType?: number; facilityName?: string; userNikeName?: string },
    { bindState?: number }
  >(),
  batchDeletePersonalWorks: operation('/userScreen/batchDeletePersonalWorks')<
    { productionIdList: Id[] },
    object
  >(),
  deleteScreen: operation('/userScreen/deleteScreen')<{ facilityId: Id; userId?: Id }>(),
  queryPurchasedList: operation('/userScreen/queryPurchasedList')<Paging, ListOf<PurchasedPainting>>(),
  queryUserCollection: operation('/userScreen/queryUserCollection')<Paging, ListOf<Painting>>(),
  queryUserCustomList: operation('/userScreen/queryUserCustomList')<Paging, ListOf<Painting>>(),
  queryUserCustomUsageRate: operation('/userScreen/queryUserCustomUsageRate')<
    { a: 1 },
    { used?: number; sum?: number }
  >(),
  updateScreenAuthor: operation('/userScreen/updateScreenAuthor')<{ bindId: Id; status: 1 }>(),
  uploadPersonalWorks: operation('/userScreen/uploadPersonalWorks')<
    { imageId: Id; imageWidth: number; imageHeight: number },
    { artId?: Id }
  >(),
  queryScreenInfo: operation('/userScreen/queryScreenInfo')<
    ScreenCode,
    { facilityName?: string; bindType?: number }
  >(),
  addPersonalWorkPush: operation('/userScreen/addPersonalWorkPush')<
    { macIdList: string[]; imageUrl: string; imageId?: Id; accessToken: string },
    PushResults
  >(),
};

/**
 * `typeof` keeps the declared types in step with the tables: an operation added above appears here
 * without a further edit.
 */
declare global {
  interface ServiceCalls {
    GalleryApi: typeof GalleryApi;
    UserScreenApi: typeof UserScreenApi;
  }
}
