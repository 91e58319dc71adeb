import { Hono } from 'hono';
import { type Env, feature } from '../feature';
import { logInToShop, shopOf } from './customers';
import { findGoods } from './goods';
import { goodsPage, homePage, lostPage, ordersPage } from './pages';

/** A shop at an outside mall: its pages run inside the client and ask it for log-ins and for sharing. */
const shop = new Hono<Env>()
  .get('/v2/home/:shop', (context) => context.html(homePage(context.get('world'))))
  .get('/v2/goods/:id', (context) => {
    const world = context.get('world');
    const goods = findGoods(context.req.param('id'));
    return goods ? context.html(goodsPage(world, goods)) : context.html(lostPage(world), 404);
  })
  .get('/wsctrade/order/list', (context) => context.html(ordersPage(context.get('world'))))
  .post('/v2/orders', (context) => {
    const world = context.get('world');
    const { customer, orders } = shopOf(world);
    const goods = findGoods(context.req.query('goods') ?? '');
    if (customer && goods) orders.unshift({ number: world.newId(), buyer: customer, goods });
    return context.redirect(`${world.url}/shop/wsctrade/order/list`, 303);
  })
  // The host application logs the phone's user in and out.
  .put('/customer', async (context) => {
    const { openId } = await context.req.json<{ openId?: string }>();
    return context.json({ isLoggedIn: Boolean(logInToShop(context.get('world'), openId)) });
  });

export default feature({ routes: { '/shop': shop } });
