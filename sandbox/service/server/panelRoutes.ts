/*
 * Lets the panel and tests see and run what features offer in a world. An offer is computed from
 * the world's present state, for one person and one order, and nothing of it is stored. Running an
 * action therefore computes the offer twice: before, to find the action by its label, and after,
 * to return the new state.
 */
import { Hono } from 'hono';
import { HTTPException } from 'hono/http-exception';
import { Refusal } from '../endpoint';
import { isShared } from '../family/families';
import type { Env } from '../feature';
import { orders } from '../order/orders';
import type { ListedLink } from '../sampleLinks';
import type { StaffOffer, StaffQuery } from '../staffActions';
import type { World } from '../World';
import type { Features } from './features';
import { sendJson } from './requests';

const conflict = (message: string) => new HTTPException(409, { message });

export function linksOf(features: Features, world: World): ListedLink[] {
  return Object.entries(features).flatMap(([feature, { links = [] }]) =>
    (typeof links === 'function' ? links(world) : links).map((sample) => ({
      ...(typeof sample === 'string' ? { link: sample } : sample),
      feature,
    })),
  );
}

function offerOf(features: Features, world: World, { user: name = 'owner', orderId }: StaffQuery) {
  const user = Object.entries(world.people).find(([key]) => key === name)?.[1];
  const own = orders(world).filter(({ ownerId }) => isShared(world, user, ownerId));
  // An unknown orderId gives no order instead of falling back to the first. Both sides become
  // strings, since a query string carries text.
  const order = orderId ? own.find((candidate) => String(candidate.orderId) === String(orderId)) : own[0];
  const actions = Object.entries(features).flatMap(([feature, { staffActions }]) =>
    (staffActions?.({ world, user, order }) ?? []).flatMap((action) =>
      action ? { ...action, feature } : [],
    ),
  );
  // POST picks actions by label, so labels must be unique. findIndex returns the first match: with
  // labels A, B, A, the third has index 2 but finds 0 and is the twin.
  const twin = actions.find(({ label }, at) => actions.findIndex((other) => other.label === label) !== at);
  if (twin) throw new Error(`Two staff actions are labelled "${twin.label}"`);
  // A strict true beats other truthy values, even later in the list. The mapping below then leaves
  // at most one action marked as next.
  const next = actions.find(({ isNext }) => isNext === true) ?? actions.find(({ isNext }) => isNext);
  return {
    orders: own.map(({ orderId, stage }) => ({ orderId, stage })),
    orderId: order?.orderId,
    actions: actions.map((action) => ({ ...action, isNext: action === next })),
  } satisfies StaffOffer;
}

/** What the features offer to the panel and to tests: sample links and staff actions. */
export const panelRoutes = (features: Features) =>
  new Hono<Env>()
    .get('/links', (context) => sendJson(context, linksOf(features, context.get('world'))))
    .get('/actions', (context) => context.json(offerOf(features, context.get('world'), context.req.query())))
    // Without a label it runs the order's next step.
    .post('/actions', async (context) => {
      const { label, ...query } = await context.req.json<StaffQuery & { label?: string }>();
      const offer = () => offerOf(features, context.get('world'), query);
      const { actions } = offer();
      const action = actions.find((offered) => (label ? offered.label === label : offered.isNext));
      if (!action) {
        const offered = actions.map((other) => `"${other.label}"`).join(', ');
        throw conflict(
          `${label ? `"${label}" is not offered` : 'There is no next step'}. Offered: ${offered}`,
        );
      }
      try {
        await action.run();
      } catch (reason) {
        // A refusal becomes a 409 with its message; other errors pass on unchanged.
        throw reason instanceof Refusal ? conflict(reason.msg) : reason;
      }
      return context.json(offer());
    });
