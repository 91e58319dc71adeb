import { feature } from '../feature';
import type { Handlers } from '../handlers';
import { askedOrder } from '../order/orders';
import { canMove, moveOrder } from '../order/stages';
import type { StaffActions } from '../staffActions';
import { detailHandlers } from './details';
import { giftHandlers } from './gifts';
import { hardStandard } from './hardStandard';
import { links } from './links';
import { offerHandlers } from './offers';
import { designedFor, orderSolution } from './orderSolution';
import { planListHandlers } from './planList';
import { recordRender } from './renders';
import { signingHandlers } from './signing';
import { offeredVersion } from './Version';

const handlers: Handlers = {
  '/productprogram/v5/querySolutionDraft': ({ orderId }, call) => ({
    draftJsonStr: askedOrder(call, orderId).draft?.text ?? '',
  }),
  '/productprogram/queryHardStandard': () => ({ spaceList: hardStandard }),
  '/productprogram/queryHardStandardDetail': () => ({ spaceList: hardStandard }),
  '/productprogram/updateLineUpStatus': (body, { world }) => recordRender(world, body),
};

const staffActions: StaffActions = ({ world, order }) => [
  order &&
    canMove(order.stage, 'chooseSolution') && {
      label: 'Agree on an offline solution',
      run() {
        orderSolution(world, order, offeredVersion(designedFor(world, order)[0])).isOffline = true;
        moveOrder(order, 'prepareContract');
      },
    },
];

export default feature({
  handlers: [handlers, detailHandlers, planListHandlers, signingHandlers, giftHandlers, offerHandlers],
  links,
  staffActions,
});
