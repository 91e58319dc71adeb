/*
 * Builds a menu tree that the mine pages can show without a response. Leaves come from `entry` and
 * carry a link and an icon; `group` wraps them and may hold further groups, as the function list
 * does. The tree is built once, when the module loads, so the static host and the links must be
 * available by then.
 */
import { setting } from '@kelvra/platform';
import { routeLink } from '@/services/link/routeLink';
import type { MenuNode, PersonalCenter } from '@/services/session/PersonalCenter';

/**
 * The key doubles as the icon's file name: `USER_SHOPPING_CART` gives a path that ends in
 * `/icon/USER_SHOPPING_CART`. `mustLogin` is 3 unless the caller passes 2, as the art gallery
 * does. A leaf has null for its children, not an empty list.
 */
const entry = (
  id: number,
  copyWriter: string,
  key: string,
  openUrl: string,
  mustLogin: 2 | 3 = 3,
): MenuNode => ({
  id,
  icon: `${setting('staticHost')}/icon/${key}`,
  openUrl,
  copyWriter,
  type: 2,
  clientNodes: null,
  key,
  mustLogin,
});

/**
 * A group has neither icon nor link of its own, and its `mustLogin` of 2 does not pass down to its
 * entries, which keep their own value.
 */
const group = (id: number, copyWriter: string | null, key: string, clientNodes: MenuNode[]): MenuNode => ({
  id,
  icon: null,
  openUrl: null,
  copyWriter,
  type: 3,
  clientNodes,
  key,
  mustLogin: 2,
});

/**
 * Tells the opened page where the user came from. The work site entry passes its own `localFrom`
 * instead.
 */
const fromMine = { localFrom: 'UserHomePage' };

/** What the mine pages show until the service has responded. */
export const MineMenuConfig: PersonalCenter = {
  userCenter: group(1, null, 'USER_CENTER', [
    entry(5, '购物车', 'USER_SHOPPING_CART', 'native://user/shop'),
    entry(6, 'Kel积分', 'KVF', 'native://user/integral'),
    entry(8, '我的福利', 'MY_WELFARE_FOR_OLD', routeLink('decoration', 'MyWelfarePage', fromMine)),
  ]),
  brands: group(22, null, 'BRAND', []),
  functions: group(2, '', 'FUCTION_LIST', [
    group(3, 'Tavora', 'TVX', [
      entry(9, '我的房产', 'MY_HOUSE', routeLink('decoration', 'HousePropertyPage', fromMine)),
      entry(10, '我的订单', 'MY_ORDER', routeLink('decoration', 'OrderList', fromMine)),
      entry(11, '设计方案', 'DESION_PROGRAM', routeLink('user', 'MyDesignListPage', fromMine)),
      entry(12, '款项记录', 'FUND_RECORD', routeLink('decoration', 'PayRecordPage', fromMine)),
      entry(13, '我的合同', 'MY_CONTRACT', routeLink('decoration', 'MyEContractPage', fromMine)),
      entry(14, '我的权益', 'MY_RIGHTS', routeLink('decoration', 'MyRightsListPage', fromMine)),
      entry(
        30,
        '我的工地',
        'MY_WORK_SITE',
        routeLink('user', 'MyPlantListPage', { localFrom: 'MyPlantListPage' }),
      ),
      entry(17, '极速报修', 'QUICK_REPAIRS', routeLink('decoration', 'RepairPage', fromMine)),
    ]),
    group(4, '云画屏', 'YHP', [
      entry(18, '艺术画廊', 'ART_GALLERY', routeLink('screen', 'ArtGalleryPage', fromMine), 2),
      entry(19, '我的画屏', 'MY_PAINTED_SCREEN', routeLink('screen', 'MyScreenPage', fromMine)),
      entry(20, '设备管理', 'FACILITY_MANAGE', routeLink('screen', 'DeviceManagePage', fromMine)),
      entry(21, '遥控器', 'REMOTE_CONTROL', routeLink('screen', 'RemoteControllerPage', fromMine)),
    ]),
  ]),
};
