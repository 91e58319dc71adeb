/*
 * Shows a newcomer's remaining draws and won prizes, and draws one when the form is posted. GET
 * only renders; POST changes the world and sends the browser back to the same address for a fresh
 * page. The userKey in the query identifies the user on both.
 */
import { Hono } from 'hono';
import type { User } from '../account/people';
import type { Env } from '../feature';
import { htmlPage } from '../site/htmlPage';
import type { World } from '../World';
import { drawPrize, prizesOf, welfareDrawsLeft } from './newcomer';

const style =
  '.prize { margin: 10px 24px; padding: 12px 18px; border-radius: 12px; background: #fff; text-align: left; } .prize b { display: block; color: #ed5a00; }';

function page(world: World, user: User | undefined) {
  if (!user) return htmlPage('新人福利', '<h1>登录已过期</h1><p>请回到Kelvra生活APP重新登录</p>');
  const left = welfareDrawsLeft(world, user);
  const prizes = prizesOf(world, user).map(
    ({ prizeName, msg }) => `<p class="prize"><b>${prizeName}</b>${msg}</p>`,
  );
  return htmlPage(
    '新人福利',
    `<img src="/pictures/common-system/staticImage/toc_welfare_header_no_icon.png" alt="" style="aspect-ratio: 5 / 2">
<h1>您还有${left}次抽奖机会</h1>
<form method="post"><button${left ? '' : ' disabled'}>立即抽奖</button></form>
${prizes.join('')}`,
    style,
  );
}

/** The mobile site's page on which a new user collects the gift pack. */
export const luckDrawPage = new Hono<Env>().on(['GET', 'POST'], '/', (context) => {
  const world = context.get('world');
  const user = world.whoHolds(context.req.query('userKey') ?? '');
  if (context.req.method === 'GET') return context.html(page(world, user));
  if (user) drawPrize(world, user);
  // Status 303 makes the browser follow with GET, so reloading the result does not draw again.
  // Without a user nothing is drawn and the page asks for a new log-in.
  return context.redirect(context.req.url, 303);
});
