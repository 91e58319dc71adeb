/*
 * Connects the checklist to the service: one handler returns the record of an order's chosen
 * solution, another the fixed hard standard. Sample links open the list pages with different
 * orders, users and types. The staff action puts a loan-only solution into an order, after which
 * the record follows that solution.
 */
import { feature } from '../feature';
import type { Handlers } from '../handlers';
import { askedOrder } from '../order/orders';
import { hasReached } from '../order/stages';
import { jsonLink, type SampleLinks } from '../sampleLinks';
import { askedSolution, loanSolution } from '../solution/designs/solutions';
import { hardStandard } from '../solution/hardStandard';
import { orderSolution } from '../solution/orderSolution';
import { offeredVersion } from '../solution/Version';
import { planOfOrder } from '../solution/versions';
import type { StaffActions } from '../staffActions';
import { hardListLink } from './feedCards';
import { checklistRecord } from './record';

const handlers: Handlers = {
  '/programOrder/v5/querySelectedDesign': ({ orderId }, call) =>
    checklistRecord(call.world, askedOrder(call, orderId)),
  '/productprogram/v5/queryHardStandard': () => ({ spaceList: hardStandard }),
};

/** The decoration list keeps its loading view until there is a draft. */
const allows = ['never ends loading'];

const links: SampleLinks = [
  jsonLink('decoration/WholeDetailedListPage', {
    orderId: 10013633,
    isNeedConfirm: true,
    leaveRoomDays: 120,
  }),
  { link: 'rn://decoration/WholeDetailedListPage?orderId=10015005', user: 'landlord' },
  { link: 'rn://decoration/DecorationListPage?type=0&orderId=10013633', allows },
  // The trial draft is there once a design of the demo house has been chosen on this phone.
  { link: 'rn://decoration/DecorationListPage?type=1', allows },
  hardListLink(askedSolution(3042).designs),
  'rn://decoration/AdjustIntroductionPage',
  ...[1, 2, 3, 4].map((type) => jsonLink('decoration/AdjustStaticPage', { type })),
];

/**
 * Offered from the deposit until just before signing, and only if the order's plan is the one the
 * loan solution was drawn for. Otherwise the entry is a falsy value instead of an action.
 */
const staffActions: StaffActions = ({ world, order }) => [
  order &&
    hasReached(order.stage, 'deposited') &&
    !hasReached(order.stage, 'signing') &&
    planOfOrder(world, order) === loanSolution.plan && {
      label: 'Enter a loan-only solution',
      // The version is looked up when the action runs, not when it is listed. void drops the
      // result, so run returns nothing.
      run: () => void orderSolution(world, order, offeredVersion(loanSolution)),
    },
];

export default feature({ handlers, links, staffActions });
