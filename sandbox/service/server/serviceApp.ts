/*
 * Assembles the HTTP application from middleware, the features' routes and the service's own.
 * Requests below /worlds pass the local check, then CORS and the body limit, and get their world
 * from the name in the address before a route runs. Handlers read that world from the context, so
 * registration order matters here: middleware comes before routes, and the static client files
 * come last. Pictures, films and assets belong to no world.
 */
import { fileURLToPath } from 'node:url';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { cors } from 'hono/cors';
import type { Env } from '../feature';
import { drawPicture } from '../pictures/drawPicture';
import { webRouteOf } from '../sampleLinks';
import { webPage, webPageShell } from '../site/webPages';
import type { World } from '../World';
import { decodePath, inertFile, limitBody, localOnly } from './access';
import { answer } from './answer';
import type { ForcedAnswer } from './ForcedAnswers';
import { type Features, handlersByPath } from './features';
import { linksOf, panelRoutes } from './panelRoutes';
import { handleRequest, receiveUpload, respond, sendJson } from './requests';
import type { Worlds } from './Worlds';

interface Files {
  /** Holds the built client, when this server shall serve it. */
  clientFolder?: string;
  /**
   * One file that stands in for the pictures, whatever their address.
   */
  photo?: string;
}

/** The service's HTTP side. */
export function serviceApp(worlds: Worlds, features: Features, { clientFolder, photo }: Files) {
  // Built at the start, so two features claiming one path stop the service before it takes a
  // request.
  const handlers = handlersByPath(features);
  const app = new Hono<Env>();
  // Registered first, so a refused request neither has its body read nor creates a world.
  app.use('/worlds/*', localOnly);
  // Unit tests run on another port.
  app.use(cors({ origin: '*' }), limitBody);
  app.use('/worlds/:name/*', async (context, next) => {
    // The origin matters only for the request that creates the world; later ones get the existing
    // world back and refresh its last use.
    context.set('world', worlds.get(context.req.param('name'), new URL(context.req.url).origin));
    await next();
  });

  // The four prefixes lead to the same handlers, as handleRequest cuts the prefix off:
  // /worlds/a/api/x and /worlds/a/iop/x both become /x.
  app.all('/worlds/:name/api/*', (context) => handleRequest(handlers, context));
  app.all('/worlds/:name/webApi/*', (context) => handleRequest(handlers, context));
  app.all('/worlds/:name/collector/*', (context) => handleRequest(handlers, context));
  app.all('/worlds/:name/iop/*', (context) => handleRequest(handlers, context));

  app.post('/worlds/:name/unifyfile/file/upload', (context) => receiveUpload(context));
  app.get('/worlds/:name/file/:id', (context) => {
    const file = context.get('world').uploads.read(context.req.param('id'));
    return file
      ? context.body(file.bytes, 200, { ...inertFile, 'content-type': file.type })
      : context.notFound();
  });

  // Before the sites, of which a feature may serve single pages itself.
  for (const { routes = {} } of Object.values(features)) {
    // Mounted below the world's address, so a feature's own routes find the world in their context
    // as well.
    for (const [path, own] of Object.entries(routes)) app.route(`/worlds/:name${path}`, own);
  }

  for (const site of ['activity', 'site']) {
    app.get(`/worlds/:name/${site}`, (context) => context.html(webPageShell));
    app.get(`/worlds/:name/${site}/*`, (context) => context.html(webPageShell));
  }
  app.get('/worlds/:name/content', (context) => {
    const { page = '', ...query } = context.req.query();
    const world = context.get('world');
    // A page that a sample link reaches in the web build is answered with the flag alone; for
    // others webPage supplies the content.
    const isInWebBuild = linksOf(features, world).some(({ link }) => webRouteOf(link) === page);
    return sendJson(context, isInWebBuild ? { isInWebBuild } : webPage(world, page, query));
  });

  app.route('/worlds/:name', panelRoutes(features));
  app.get('/worlds/:name/log', (context) => context.json(context.get('world').log));
  app.post('/worlds/:name/answers', async (context) => {
    context.get('world').forced.add(await context.req.json<ForcedAnswer>());
    return context.json({});
  });
  app.delete('/worlds/:name/answers', (context) => {
    context.get('world').forced.clear();
    return context.json({});
  });
  app.get('/worlds/:name/connection', (context) => context.json(connection(context.get('world'))));
  app.post('/worlds/:name/session', async (context) => {
    const { user: name } = await context.req.json<{ user?: string }>();
    const world = context.get('world');
    // Searching the entries considers the object's own keys, so a name like "constructor" finds
    // nobody and gets the 404.
    const user = Object.entries(world.people).find(([key]) => key === name)?.[1];
    if (!user) return context.json({ error: `no person "${name}"` }, 404);
    return sendJson(context, { accessToken: world.signIn(user), user });
  });
  app.post('/worlds/:name/payments', async (context) => {
    const path = '/payments';
    const body = await context.req.json();
    return respond(context, path, async () => {
      // Uses the common handler table, so some feature must have a handler for "/payments". The
      // envelope's code also sets the HTTP status: 1 gives 200, anything else 402.
      const envelope = await answer(handlers, context.get('world'), path, body, context.req.raw.headers);
      return context.json(envelope, envelope.code === 1 ? 200 : 402);
    });
  });
  app.delete('/worlds/:name/session', async (context) => {
    context.get('world').signOut((await context.req.json<{ accessToken: string }>()).accessToken);
    return context.json({});
  });

  // Comes before the drawing route and so wins over it, also for addresses that end in .mp4.
  if (photo) app.get('/pictures/*', serveStatic({ path: photo }));
  app.get('/pictures/*', (context) => {
    // The raw pathname is still escaped: /pictures/a%20b.png gives "a b.png", while a broken
    // escape such as %E0%A gives undefined and a 400.
    const address = decodePath(new URL(context.req.url).pathname.slice('/pictures/'.length));
    if (address === undefined) return context.text('Malformed address', 400);
    // An address that contains guarantee_fund and ends in .mp4 leads to /media/fund.webm.
    if (address.endsWith('.mp4')) return context.redirect(`/media/${filmOf(address)}.webm`);
    return context.body(drawPicture(address), 200, {
      ...inertFile,
      'content-type': 'image/svg+xml',
      'cache-control': 'max-age=3600',
    });
  });

  // The root is the folder above this one, so /media/home.webm is read from its media folder.
  app.get('/media/*', serveStatic({ root: fileURLToPath(new URL('..', import.meta.url)) }));

  // Built files carry a hash in their names, so a bundle's second start needs no request.
  app.get('/assets/*', async (context, next) => {
    // The file is served by a later route, so its status is known only after next; a missing asset
    // thus gets no cache header.
    await next();
    if (context.res.ok) context.header('cache-control', 'max-age=3600, immutable');
  });
  // Must stay last, since its pattern matches any address, including those of the routes above.
  if (clientFolder) app.use('/*', serveStatic({ root: clientFolder }));
  return app;
}

/** The client names some films itself, as files among its fixed pictures. */
const filmOf = (address: string) =>
  address.includes('guarantee_fund') ? 'fund' : address.includes('摄像头') ? 'camera' : 'home';

/** What the host application knows of its service and hands to the bundles. */
function connection(world: World) {
  return {
    requestKey: world.requestKey,
    brokerUrl: `${world.url.replace('http', 'ws')}/mqtt`,
    brokerPassword: world.broker.password,
    screenLogin: world.broker.screenLogin,
  };
}
