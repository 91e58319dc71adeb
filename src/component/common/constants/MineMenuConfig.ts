import { setting } from '@kelvra/platform';

/** An entry of the personal centre, or a group of them. */
export interface MenuNode {
  /** Corner marks name the entry by it. */
  id: number;
  icon: string | null;
  openUrl: string | null;
  copyWriter: string | null;
  /** 3 for a group, 2 for an entry. */
  type: number;
  clientNodes: MenuNode[] | null;
  key: string;
  /** 3 when only a logged-in user may open it. */
  mustLogin: number;
  /** Of the family entry: the user's family, if there is one. */
  familyId?: number;
}

export interface PersonalCenter {
  /** The entries in the header of the mine page. */
  userCenter: MenuNode;
  brands: MenuNode;
  /** Groups below the header. */
  functions: MenuNode;
  topMenu?: MenuNode;
}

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

const fromMine = (page: string) => `rn://${page}?localFrom=UserHomePage`;

/** What the mine pages show until the service has answered. */
export const MineMenuConfig: PersonalCenter = {
  userCenter: group(1, null, 'USER_CENTER', [
    entry(5, '购物车', 'USER_SHOPPING_CART', 'native://user/shop'),
    entry(6, 'Kel积分', 'KVF', 'native://user/integral'),
    entry(8, '我的福利', 'MY_WELFARE_FOR_OLD', fromMine('decoration/MyWelfarePage')),
  ]),
  brands: group(22, null, 'BRAND', []),
  functions: group(2, '', 'FUCTION_LIST', [
    group(3, 'Tavora', 'TVX', [
      entry(9, '我的房产', 'MY_HOUSE', fromMine('decoration/HousePropertyPage')),
      entry(10, '我的订单', 'MY_ORDER', fromMine('decoration/OrderList')),
      entry(11, '设计方案', 'DESION_PROGRAM', fromMine('user/MyDesignListPage')),
      entry(12, '款项记录', 'FUND_RECORD', fromMine('decoration/PayRecordPage')),
      entry(13, '我的合同', 'MY_CONTRACT', fromMine('decoration/MyEContractPage')),
      entry(14, '我的权益', 'MY_RIGHTS', fromMine('decoration/MyRightsListPage')),
      entry(30, '我的工地', 'MY_WORK_SITE', 'rn://user/MyPlantListPage?localFrom=MyPlantListPage'),
      entry(17, '极速报修', 'QUICK_REPAIRS', fromMine('decoration/RepairPage')),
    ]),
    group(4, '云画屏', 'YHP', [
      entry(18, '艺术画廊', 'ART_GALLERY', fromMine('screen/ArtGalleryPage'), 2),
      entry(19, '我的画屏', 'MY_PAINTED_SCREEN', fromMine('screen/MyScreenPage')),
      entry(20, '设备管理', 'FACILITY_MANAGE', fromMine('screen/DeviceManagePage')),
      entry(21, '遥控器', 'REMOTE_CONTROL', fromMine('screen/RemoteControllerPage')),
    ]),
  ]),
};
