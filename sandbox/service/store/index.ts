/*
 * Answers the two store requests, the list for the signed-in person and the detail of one store. A
 * person found among a tenant's customers gets that tenant's shops; everyone else gets our own.
 */
import { number, Refusal } from '../endpoint';
import { feature } from '../feature';
import type { Handlers, PayloadOf } from '../handlers';
import { findShop, ownShops, tenants } from './shops';

const showrooms = ['luxury-entrance', 'modern-living', 'cream-bedroom', 'japanese-dining', 'nordic-kitchen'];

const handlers: Handlers = {
  '/store/queryStoreListByToken': (_, { world, user }) => {
    const tenant = tenants(world).find(({ customers }) => customers.includes(user.id));
    if (tenant) return { tenantId: tenant.tenantId, storeInfolist: tenant.shops };
    // Our own stores come as a plain list: the home reads a `storeInfolist` as the sign of a partner's customer.
    return ownShops as unknown as PayloadOf<'/store/queryStoreListByToken'>;
  },
  '/store/queryStoreDetail': ({ storeId }, { world }) => {
    const shop = findShop(world, number(storeId));
    if (!shop) throw new Refusal('门店不存在');
    return {
      storeName: shop.storeName,
      storeAddress: shop.storeAddress,
      mobile: shop.storeManager.mobile,
      storeImageList: showrooms.map((room) => ({ fileUrl: `picture://room/${room}-${shop.storeId}` })),
    };
  },
};

export default feature({ handlers });
