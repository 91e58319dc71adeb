/*
 * Lists the sample links that open the rights pages, with the person to sign in and the behaviour
 * to tolerate where a page needs them. Most parameters are fixed ids, while the subsidy page
 * receives data computed from an order.
 */
import { orders } from '../order/orders';
import { jsonLink, type SampleLink, type SampleLinks } from '../sampleLinks';
import type { World } from '../World';
import { classifyNames } from './privileges';
import { subsidiesOf } from './subsidies';

/** After a failure these pages keep their loading view, which offers a retry later. */
const patient = (link: SampleLink['link'], user?: SampleLink['user']): SampleLink => ({
  link,
  user,
  allows: ['never ends loading'],
});

/**
 * A function of the world because the last link carries the subsidies of an order found there;
 * order 10012987 must therefore exist when the links are built. Of the four classification links,
 * the second uses grade 3 and the others grade 1.
 */
export const links = (world: World): SampleLinks => [
  patient('rn://decoration/RightsRulePage?orderId=10013633&orderGradeId=2'),
  patient('rn://decoration/RightsDetailPage?gradeId=3&orderNum=10012987'),
  patient('rn://decoration/RightsDetailPage?gradeId=0'),
  ...[1, 2, 3, 4].map((classifyId) =>
    patient(
      jsonLink('decoration/RightsClassifyPage', {
        classify: { classifyId, classifyName: classifyNames[classifyId], gradeId: classifyId === 2 ? 3 : 1 },
      }),
    ),
  ),
  patient('rn://decoration/RightsSelectPage?orderId=10009871&classifyNo=4', 'resident'),
  patient('rn://decoration/MineRightsPage?orderId=10009871', 'resident'),
  patient('rn://decoration/MineRightsPage?orderId=10013902', 'partner'),
  ...[10012987, 10014210].map((orderId) => patient(`rn://decoration/MineRightsPage?orderId=${orderId}`)),
  {
    link: 'rn://decoration/MyOrderRightsPage?orderId=10013633',
    // Each tap on the eye hides or shows the amounts.
    allows: ['sent twice by a double tap: /right/updateMoneyHideStatus'],
  },
  { link: 'rn://decoration/MyOrderRightsPage?orderId=10015005', user: 'landlord' },
  'rn://decoration/RightsPublicityPage?orderId=10013633',
  jsonLink(
    'decoration/SubsidiesSubsidiaryPage',
    subsidiesOf(world, orders(world).find(({ orderId }) => orderId === 10012987)!),
  ),
];
