import { Hono } from 'hono';
import { type Env, feature } from '../feature';
import { sendJson } from '../server/requests';
import type { World } from '../World';
import { type DisplayView, displayModes } from './Display';
import { devices } from './devices';
import { gallery, payPage } from './gallery';
import { links } from './links';
import { ownWorks } from './ownWorks';
import { screens, setMode } from './screens';

const viewsOf = (world: World): DisplayView[] =>
  screens(world).map(({ macId, productId, name, bindings, display }) => ({
    macId,
    name,
    administrator: Object.entries(world.people).find(([, user]) => user === bindings[0]?.user)?.[0],
    code: `${macId}:${productId}`,
    mode: display.mode,
    ...display.face,
  }));

/** For the panel and for tests: what the simulated screens show, and their faults. */
const displays = new Hono<Env>()
  .get('/', (context) => sendJson(context, viewsOf(context.get('world'))))
  .post('/mode', async (context) => {
    const world = context.get('world');
    const asked = await context.req.json<{ macId?: string; mode?: string }>();
    const screen = screens(world).find(({ macId }) => macId === asked.macId);
    const mode = displayModes.find((known) => known === asked.mode);
    if (!screen || !mode) return context.notFound();
    setMode(world, screen, mode);
    return context.json({});
  })
  .post('/drop', (context) => {
    context.get('world').broker.dropScreenApps();
    return context.json({});
  });

export default feature({
  handlers: [devices, gallery, ownWorks],
  undeclaredHandlers: payPage,
  routes: { '/displays': displays },
  links,
});
