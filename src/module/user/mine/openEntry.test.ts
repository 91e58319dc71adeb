import { expect, test } from 'vitest';
import type { MenuNode } from '@/services/session/PersonalCenter';
import { type OnlyHouse, targetOf } from './openEntry';

const house = (orderDeliverData?: OnlyHouse['orderDeliverData']) => ({ orderId: 7, orderDeliverData });

test.for<[Partial<MenuNode>, OnlyHouse | undefined, string]>([
  [{ key: 'MY_RIGHTS', onlyRightsVersion: 4 }, house(), 'decoration/MyOrderRightsPage'],
  [{ key: 'MY_RIGHTS' }, house(), 'decoration/MineRightsPage'],
  [{ key: 'MY_RIGHTS', onlyRightsVersion: 4 }, undefined, 'list'],
  [{ key: 'MY_WORK_SITE' }, house(), 'user/MyPlantPage'],
  [{ key: 'MY_WORK_SITE' }, house({ startWork: true, orderSaleType: 1 }), 'decoration/SoftProgressPage'],
  [{ key: 'MY_WORK_SITE' }, house({ startWork: true, orderSaleType: 2 }), 'decoration/HardProgressPage'],
  [{ key: 'MY_ORDER' }, house(), 'list'],
])('%o with the only house %o opens %s', ([entry, only, page]) => {
  expect(targetOf({ openUrl: 'list', ...entry } as MenuNode, only)).toBe(
    page === 'list' ? page : `rn://${page}?localFrom=UserHomePage&orderId=7`,
  );
});
