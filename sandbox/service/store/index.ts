import { feature } from '../feature';
import type { Handlers } from '../handlers';
import { worldPart } from '../World';

interface Shop {
  storeId: number;
  storeName: string;
  storeAddress: string;
  storeManager: { name: string; mobile: string };
}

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
const tenants = worldPart<Tenant[]>(({ people }) => [
  {
    tenantId: 88,
    customers: [people.partner.id],
    shops: [
      shop(8801, 'Kelvra锦里体验馆', '成都市武侯区武侯祠大街268号二层', '何敏', '13900139001'),
      shop(8802, 'Kelvra天府家居中心', '成都市高新区天府大道北段1700号', '郑维', '13900139002'),
    ],
  },
]);

const handlers: Handlers = {
  '/store/queryStoreListByToken': (_, { world, user }) => {
    const tenant = tenants(world).find(({ customers }) => customers.includes(user.id));
    return { tenantId: tenant?.tenantId ?? 0, storeInfolist: tenant?.shops ?? [] };
  },
};

export default feature({ handlers });
