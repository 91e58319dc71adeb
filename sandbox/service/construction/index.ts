/*
 * Brings together the construction handlers, staff actions and sample links, and answers two
 * requests itself. One serves a stored property as a JSON string. The other retells the order's
 * history as main steps with their notices, grouping the stages by the order status they share.
 */
import { daysAgo } from '../dates';
import { text } from '../endpoint';
import { feature } from '../feature';
import type { Handlers } from '../handlers';
import { noticesOf } from '../message/notices';
import { askedOrder } from '../order/orders';
import { stages } from '../order/stages';
import { jsonLink, type SampleLinks } from '../sampleLinks';
import { broadcastDay, broadcasts } from './broadcasts';
import { progress } from './progress';
import { schedule } from './schedule';
import { staffActions } from './staffActions';

const properties = new Map([
  [
    'business.properties.delivery.notice.detail',
    {
      imageList: ['site_notice', 'site_notice_foot'].map(
        (name) => `picture://common-system/staticImage/${name}.png`,
      ),
    },
  ],
]);

const IN_PROGRESS = 1;
const DONE = 2;
const masterNodes = ['接触', '意向', '定金', '签约', '交付', '售后', '取消'];

const handlers: Handlers = {
  '/properties/getPropertiesByKey': ({ propertiesKey }) => ({
    propertiesValue: JSON.stringify(properties.get(text(propertiesKey))) ?? null,
  }),

  '/decorationQuotation/queryDecorationProcess': ({ orderNum }, call) => {
    const order = askedOrder(call, orderNum);
    const notices = noticesOf(order);
    // Several stages can share a status, so it is listed once, at its first appearance in the
    // history.
    const statuses = [...new Set(order.history.map(({ stage }) => stages[stage].orderStatus))];
    // Statuses count from 1, so status 4 is 签约. A history entry and its notice are matched by an
    // identical time; an entry without a notice adds no event.
    return {
      masterNodeList: statuses.map((status) => ({
        masterNode: masterNodes[status - 1],
        masterStatus: status === stages[order.stage].orderStatus ? IN_PROGRESS : DONE,
        eventNodeList: order.history
          .filter(({ stage }) => stages[stage].orderStatus === status)
          .flatMap(({ at }) => notices.find((notice) => notice.at === at) ?? [])
          .map(({ title, content, at }) => ({
            eventNode: title,
            eventNodeId: status,
            createTime: at,
            eventContent: content,
          })),
      })),
    };
  },
};

const links = (): SampleLinks => [
  'rn://decoration/HardProgressPage?orderId=10012987',
  'rn://decoration/HardProgressPage?orderId=10013633',
  { link: 'rn://decoration/HardProgressPage?orderId=10009871', user: 'resident' },
  { link: 'rn://decoration/HardPlanPage?orderId=10012987', allows: ['never ends loading'] },
  'rn://decoration/UserBroadcastPage?orderId=10012987',
  'rn://decoration/UserBroadcastPage?orderId=10013633',
  jsonLink('decoration/UserBroadcastDetailPage', {
    detailArr: [1, 3].map((days) => broadcastDay({ at: daysAgo(days), position: 2, line: 8 - days })),
    detailArrIndex: 0,
  }),
  'rn://decoration/VirusPage',
];

export default feature({ handlers: [progress, schedule, broadcasts, handlers], links, staffActions });
