/*
 * Answers the app's requests for an order's contracts and contract amount, and supplies sample
 * links to the contract page. Contracts are built afresh for a request, split into online and
 * offline ones, and published as PDFs whose paths go into the reply.
 */
import { feature } from '../feature';
import type { Handlers } from '../handlers';
import { askedOrder, type Order, orders } from '../order/orders';
import { finalPriceOf } from '../order/price';
import { hasReached } from '../order/stages';
import { publishPdf } from '../pdf/publishPdf';
import { jsonLink, type SampleLinks } from '../sampleLinks';
import type { World } from '../World';
import { contractsOf } from './documents';

/**
 * The default is needed because most templates leave isOffline undefined, which would equal
 * neither true nor false. Filtering comes before publishing, so the other kind isn't published in
 * vain.
 */
const published = (world: World, order: Order, areOffline: boolean) =>
  contractsOf(world, order)
    .filter(({ isOffline = false }) => isOffline === areOffline)
    .map(({ title, blocks }) => ({ typeName: title, filePath: publishPdf(world, { title, blocks }) }));

const handlers: Handlers = {
  '/programOrder/queryContractListByOrderId': ({ orderId }, call) => {
    const order = askedOrder(call, orderId);
    return {
      contractList: published(call.world, order, false),
      offlineContractList: published(call.world, order, true),
    };
  },
  '/personalCenter/queryOrderInfoByOrderId': ({ orderId }, call) => {
    const order = askedOrder(call, orderId);
    // Before signing the amount is null, even if a price could already be worked out.
    return { contractAmount: hasReached(order.stage, 'signing') ? finalPriceOf(order) : null };
  },
};

const BUILT_ORDER = 10012987;

/**
 * The built order must exist in the world and have at least one online contract, since the first
 * one is taken apart without a check.
 */
function links(world: World): SampleLinks {
  const order = orders(world).find(({ orderId }) => orderId === BUILT_ORDER) as Order;
  const [{ typeName, filePath }] = published(world, order, false);
  return [
    { link: `rn://decoration/EContractPage?orderId=${BUILT_ORDER}`, allows: ['never ends loading'] },
    { link: 'rn://decoration/EContractPage?orderId=10014210', allows: ['never ends loading'] },
    {
      link: jsonLink('decoration/EContractPage', { pdfUrl: filePath, title: typeName, needAgree: true }),
      // The time to read it runs out.
      allows: ['changed by'],
    },
    'rn://decoration/EContractPage',
  ];
}

export default feature({ handlers, links });
