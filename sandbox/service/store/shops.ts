/*
 * Holds the stores and finds one by its id. The partners' data is built for each world from its
 * people, while our own stores are one constant list that all worlds share, so nothing may change
 * them in place.
 */
import { type World, worldPart } from '../World';

interface Shop {
  storeId: number;
  storeName: string;
  storeAddress: string;
  storeManager: { name: string; mobile: string };
}

/**
 * `customers` holds the ids of people, which the store list compares with the signed-in user's id.
 */
interface Tenant {
  tenantId: number;
  customers: number[];
  shops: Shop[];
}

const shop = (
  storeId: number,
  storeName: string,
  storeAddress: string,
  name: string,
  mobile: string,
): Shop => ({
  storeId,
  storeName,
  storeAddress,
  storeManager: { name, mobile },
});

/** Partner companies and the customers that they serve. */
export const tenants = worldPart<Tenant[]>(({ people }) => [
  {
    tenantId: 88,
    customers: [people.partner.id],
    shops: [
      shop(8801, 'Kelvra锦里体验馆', '成都市武侯区武侯祠大街268号二层', '何敏', '13900139001'),
      shop(8802, 'Kelvra天府家居中心', '成都市高新区天府大道北段1700号', '郑维', '13900139002'),
    ],
  },
]);

/** Our own stores, which serve everybody else. */
export const ownShops = [
  shop(1101, 'Kelvra杭州旗舰体验馆', '杭州市西湖区文三路478号华星时代广场一层', '陈思远', '13900139011'),
  shop(1102, 'Kelvra苏州园区店', '苏州市工业园区苏州大道东409号国金中心三层', '顾清', '13900139012'),
  shop(1103, 'Kelvra上海徐汇店', '上海市徐汇区宜山路450号家饰佳二层', '陆一鸣', '13900139013'),
];

/**
 * Our own stores are searched first, so a partner's shop with the same id would never be found. A
 * missing id matches nothing and gives undefined.
 */
export const findShop = (world: World, storeId?: number) =>
  [...ownShops, ...tenants(world).flatMap(({ shops }) => shops)].find((shop) => shop.storeId === storeId);
