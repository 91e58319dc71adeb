import { DAY } from '../dates';
import { Refusal } from '../endpoint';
import type { Order } from '../order/orders';
import { hasReached, moveOrder, reachedAt } from '../order/stages';
import { type World, worldPart } from '../World';
import { DAYS_A_LINE } from './diary';
import { PLAN_DAYS, phases } from './phases';

const DAYS_TO_START = 14;

interface Site {
  planDays: number;
  /** When the nodes after the first began, as far as staff have started them. */
  begun: number[];
  /** How many nodes the steward has passed. */
  passed: number;
  /** The owner's verdicts, by the node's position. */
  verdicts: Record<number, { isSatisfied: boolean; comment: string }>;
  /** Oldest first. */
  broadcasts: Broadcast[];
}

export interface Broadcast {
  at: number;
  /** The node that was under way, and how far its diary had come. */
  position: number;
  line: number;
}

/** An order that was being built before the world began has kept to its plan so far. */
function seedSite(order: Order): Site {
  const start = reachedAt(order, 'building') ?? Date.now();
  const end = reachedAt(order, 'furnishing');
  const daysBuilt = Math.floor(((end ?? Date.now()) - start) / DAY);
  const planDays = end && daysBuilt ? daysBuilt : PLAN_DAYS;
  const begun = phases
    .slice(1)
    .map(({ day }) => start + Math.round((day * planDays) / PLAN_DAYS) * DAY)
    .filter((at) => at <= start + daysBuilt * DAY);
  const days = Array.from({ length: 18 }, (_, index) => daysBuilt - 1 - DAYS_A_LINE * index);
  const broadcasts = days
    .filter((day) => day >= 0)
    .reverse()
    .map((day): Broadcast => {
      const at = start + day * DAY;
      const position = begun.filter((time) => time <= at).length;
      const daysIn = Math.round((at - [start, ...begun][position]) / DAY);
      return { at, position, line: Math.floor(daysIn / DAYS_A_LINE) };
    });
  const verdicts = Object.fromEntries(
    phases.map((_, position) => [position, { isSatisfied: true, comment: '' }]),
  );
  return { planDays, begun, passed: begun.length, verdicts: end && daysBuilt ? verdicts : {}, broadcasts };
}

const sites = worldPart(() => new Map<number, Site>());

/** The order's building site. Its stage follows the order's, however that was moved. */
export function siteOf(world: World, order: Order) {
  const site = sites(world).get(order.orderId) ?? seedSite(order);
  sites(world).set(order.orderId, site);
  const start = reachedAt(order, 'building');
  const end = reachedAt(order, 'furnishing');
  const scheduled = reachedAt(order, 'scheduled');
  const planStart = start ?? (scheduled && scheduled + DAYS_TO_START * DAY);
  const begins = start ? [start, ...site.begun] : [];
  while (end && begins.length < phases.length) begins.push(end);
  return {
    site,
    start,
    end,
    /** When each node began; the ones to come are missing. */
    begins,
    passed: end ? phases.length : site.passed,
    hardStatus: end ? (hasReached(order.stage, 'checking') ? 6 : 5) : begins.length,
    /** The moment of a day of the standard plan; none before the order is scheduled. */
    planned: (day: number) => planStart && planStart + Math.round((day * site.planDays) / PLAN_DAYS) * DAY,
  };
}

export type SiteView = ReturnType<typeof siteOf>;

export function beginNextNode(world: World, order: Order) {
  const { site, begins, passed } = siteOf(world, order);
  if (passed < begins.length) throw new Refusal('当前节点尚未通过验收');
  if (begins.length === phases.length) moveOrder(order, 'furnish');
  else site.begun.push(Date.now());
}
