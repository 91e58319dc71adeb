/*
 * Plays WeChat's part for the sandbox. Posting the consent page creates a code, stores it in the
 * world's set and redirects back with it; the user-info handler then trades that code for the one
 * fixed user. Page signing stands apart from this and keeps no state.
 */
import { createHash, randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import { type Body, Refusal, text } from '../endpoint';
import { type Env, feature } from '../feature';
import type { Handlers } from '../handlers';
import { htmlPage } from '../site/htmlPage';
import { worldPart } from '../World';

const unusedCodes = worldPart(() => new Set<string>());

const weChatUser = {
  openid: 'sandbox-openid-1002',
  nickname: '小满',
  sex: 2,
  headimgurl: 'picture://face/new',
};

function signPage({ shareUrl, appId }: Body<'shareUrl' | 'appId'>) {
  if (!text(shareUrl)) throw new Refusal('缺少页面地址');
  const timestamp = Math.floor(Date.now() / 1000);
  const nonceStr = randomUUID();
  // The caller gets the timestamp and nonce back, because the hash can be recomputed only from the
  // same values in the same field order.
  const signature = createHash('sha1')
    .update(`noncestr=${nonceStr}&timestamp=${timestamp}&url=${text(shareUrl)}`)
    .digest('hex');
  return { appid: text(appId) || 'sandbox-account', timestamp, nonceStr, signature };
}

const handlers: Handlers = {
  '/weixin/meetSign': signPage,
  '/weixin/queryWeChatUserInfo': ({ code }, { world }) => {
    // `delete` returns false for a code that was never issued or is already spent, so checking and
    // spending are one step.
    if (!unusedCodes(world).delete(text(code))) throw new Refusal('授权码无效或已被使用');
    return weChatUser;
  },
};

const consentPage = htmlPage(
  '微信登录',
  `<img src="/pictures/face/new" alt="">
<h1>Kelvra生活 申请使用</h1><p>你的微信昵称、头像（${weChatUser.nickname}）</p>
<form method="post"><button>允许</button></form>`,
  'body { background: #fff; } img { width: 72px; margin: 96px auto 0; border-radius: 8px; } button { margin-top: 48px; background: #07c160; }',
);

/** Stands in for WeChat's own authorisation page. */
const authorize = new Hono<Env>()
  .get('/', (context) => context.html(consentPage))
  .post('/', (context) => {
    const world = context.get('world');
    const { redirect_uri: target = '', state = '' } = context.req.query();
    // The slash matters: for a world at `/worlds/a`, an address under `/worlds/ab` would pass a
    // bare prefix test. A missing target becomes '' and is refused too.
    if (!target.startsWith(`${world.url}/`)) return context.text('redirect_uri 参数错误', 400);
    const code = randomUUID().replaceAll('-', '');
    unusedCodes(world).add(code);
    const address = new URL(target);
    address.searchParams.set('code', code);
    address.searchParams.set('state', state);
    return context.redirect(address.href, 303);
  });

export default feature({
  handlers,
  undeclaredHandlers: { '/weixin/sign': signPage },
  routes: { '/wechat/connect/oauth2/authorize': authorize },
});
