/*
 * Builds the personal centre's menu as a tree, in which group makes the branches and entry the
 * leaves. The tree is built anew on each call, and only the rights version and the family id vary.
 * Entries need a log-in unless they say otherwise.
 */
import type { MenuNode } from '@/services/session/PersonalCenter';

/**
 * ENTRY and GROUP are values of type, the next two of mustLogin. The number 2 occurs in both
 * fields with different meanings.
 */
const ENTRY = 2;
const GROUP = 3;
const OPEN_TO_ALL = 2;
const NEEDS_LOG_IN = 3;

const entry = (
  id: number,
  key: string,
  copyWriter: string,
  openUrl: string | null,
  mustLogin = NEEDS_LOG_IN,
): MenuNode => ({
  id,
  key,
  copyWriter,
  icon: `picture://icon/${key}`,
  openUrl: openUrl?.startsWith('rn:') ? `${openUrl}?localFrom=UserHomePage` : openUrl,
  type: ENTRY,
  mustLogin,
  clientNodes: null,
});

/**
 * A group is open to all itself, so its heading can show before log-in, and each entry inside sets
 * its own demand.
 */
const group = (id: number, key: string, copyWriter: string | null, clientNodes: MenuNode[]): MenuNode => ({
  id,
  key,
  copyWriter,
  icon: null,
  openUrl: null,
  type: GROUP,
  mustLogin: OPEN_TO_ALL,
  clientNodes,
});

/**
 * Entry ids are referred to from outside: cornerMarks puts its marks on 10, 11, 13 and 30, so a
 * change here must be made there too. onlyRightsVersion is added to entry 14 alone and is
 * undefined if the caller has no single version.
 */
export const menu = (onlyRightsVersion?: number) => ({
  userCenter: group(1, 'USER_CENTER', null, [
    entry(5, 'USER_SHOPPING_CART', '购物车', 'native://user/shop'),
    entry(6, 'KVF', 'Kel积分', 'native://user/integral'),
    entry(8, 'MY_WELFARE_FOR_OLD', '我的福利', 'rn://decoration/MyWelfarePage'),
    entry(31, 'BY_FAVORITE', '我的收藏', 'rn://user/MyCollectionPage'),
    entry(32, 'MY_TRACKS', '我的足迹', 'rn://user/MyFootPrintPage'),
  ]),
  brands: group(22, 'BRAND', null, []),
  functions: group(2, 'FUCTION_LIST', '', [
    group(3, 'TVX', 'Tavora', [
      entry(9, 'MY_HOUSE', '我的房产', 'rn://decoration/HousePropertyPage'),
      entry(10, 'MY_ORDER', '我的订单', 'rn://decoration/OrderList'),
      entry(11, 'DESION_PROGRAM', '设计方案', 'rn://user/MyDesignListPage'),
      entry(12, 'FUND_RECORD', '款项记录', 'rn://decoration/PayRecordPage'),
      entry(13, 'MY_CONTRACT', '我的合同', 'rn://decoration/MyEContractPage'),
      { ...entry(14, 'MY_RIGHTS', '我的权益', 'rn://decoration/MyRightsListPage'), onlyRightsVersion },
      entry(30, 'MY_WORK_SITE', '我的工地', 'rn://user/MyPlantListPage'),
      entry(17, 'QUICK_REPAIRS', '极速报修', 'rn://decoration/RepairPage'),
      entry(33, 'CHECKOUT', '收银台', 'rn://user/MyOptPayOrderPage'),
    ]),
    group(4, 'YHP', '云画屏', [
      entry(18, 'ART_GALLERY', '艺术画廊', 'rn://screen/ArtGalleryPage', OPEN_TO_ALL),
      entry(19, 'MY_PAINTED_SCREEN', '我的画屏', 'rn://screen/MyScreenPage'),
      entry(20, 'FACILITY_MANAGE', '设备管理', 'rn://screen/DeviceManagePage'),
      entry(21, 'REMOTE_CONTROL', '遥控器', 'rn://screen/RemoteControllerPage'),
    ]),
  ]),
});

/**
 * The entry has no link, only the family's id, which is undefined for a visitor without a family.
 */
export const familyMenu = (familyId: number | undefined) =>
  group(40, 'TOP_MENU', null, [{ ...entry(41, 'MY_FAMILY', '我的家庭', null), familyId }]);
