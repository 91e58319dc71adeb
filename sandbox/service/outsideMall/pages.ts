import { escaped } from '../site/htmlPage';
import type { World } from '../World';
import { shopHome } from './address';
import { shopOf } from './customers';
import { type Goods, shelves } from './goods';

const price = (amount: number) => `<b class="price"><small>¥</small>${amount}</b>`;

/** Sends a notice to the app when the element is pressed. */
const notice = (type: number, response: object = {}) =>
  `data-notice="${escaped(JSON.stringify({ type, response: JSON.stringify(response) }))}"`;

/** Tells the app around it which page this is, and what its buttons ask. */
const script = `
const send = (message) => parent.postMessage(message, '*');
send({ kelvraTitle: document.title, kelvraUrl: location.href });
addEventListener('click', ({ target }) => {
  const { notice } = target.closest('[data-notice]')?.dataset ?? {};
  if (notice) window.ReactNativeWebView ? ReactNativeWebView.postMessage(notice) : send(notice);
});`;

const style = `
* { box-sizing: border-box; scrollbar-width: none; }
body { margin: 0; padding-bottom: 24px; background: #f8f4ee; color: #423f3d; font: 14px/1.5 "PingFang SC", "Noto Sans CJK SC", sans-serif; -webkit-tap-highlight-color: transparent; }
a { color: inherit; text-decoration: none; }
img { display: block; width: 100%; }
h1, h2, p { margin: 0; }
.hero { position: relative; margin: 12px; border-radius: 14px; overflow: hidden; }
.hero img { height: 180px; object-fit: cover; }
.hero div { position: absolute; inset: auto 0 0; padding: 40px 16px 14px; color: #fff; background: linear-gradient(transparent, #3a2a1acc); }
.hero h1 { font-size: 20px; }
.me { display: flex; justify-content: space-between; margin: 0 12px; padding: 12px 16px; border-radius: 12px; background: #fff; }
.me a, .me button { color: #ed7100; }
h2 { margin: 22px 16px 10px; font-size: 17px; }
.shelf { display: grid; grid-template-columns: 1fr 1fr; gap: 10px; margin: 0 12px; }
.shelf a { padding-bottom: 12px; border-radius: 12px; overflow: hidden; background: #fff; }
.shelf p { margin: 8px 12px 0; }
.remark { color: #8d8b8a; font-size: 12px; }
.price { color: #ed5a00; font-size: 18px; }
.shelf .price { margin-left: 12px; }
.price small { margin-right: 1px; font-size: 12px; }
.goods { padding: 16px; background: #fff; }
.goods h1 { margin: 4px 0; font-size: 19px; }
.goods .price { font-size: 24px; }
.promise { margin: 10px 0; padding: 14px 16px; background: #fff; color: #6b6764; font-size: 13px; }
.buy { position: fixed; inset: auto 0 0; display: flex; gap: 10px; padding: 10px 16px; background: #fff; box-shadow: 0 -1px 6px #0000000f; }
.buy form { flex: 1; }
button { border: 0; padding: 0; background: none; font: inherit; }
.buy button { width: 100%; height: 42px; padding: 0 20px; border-radius: 21px; background: #ed7100; color: #fff; font-weight: 600; }
.buy button.share { width: auto; background: #fff1dd; color: #ed7100; }
.order { display: flex; gap: 12px; margin: 12px; padding: 12px; border-radius: 12px; background: #fff; }
.order img { width: 84px; border-radius: 8px; }
.order div { flex: 1; }
.order span { float: right; color: #ed7100; font-size: 12px; }
.empty { padding: 120px 20px; text-align: center; color: #8d8b8a; }`;

const page = (world: World, title: string, content: string) => `<!doctype html>
<html lang="zh-CN">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<base href="${escaped(`${world.url}/`)}">
<title>${escaped(title)}</title>
<style>${style}</style>
</head>
<body>
${content}
<script>${script}</script>
</body>
</html>
`;

const tile = ({ id, name, remark, price: amount, picture }: Goods) => `
<a href="shop/v2/goods/${id}"><img src="${picture}" alt=""><p>${name}</p><p class="remark">${remark}</p>${price(amount)}</a>`;

export function homePage(world: World): string {
  const { customer } = shopOf(world);
  const greeting = customer
    ? `<span>你好，${escaped(customer.nickName)}</span><a href="shop/wsctrade/order/list">我的订单</a>`
    : `<span>登录后查看订单</span><button ${notice(1)}>去登录</button>`;
  const shelf = ([title, goods]: [string, Goods[]]) =>
    `<h2>${title}</h2><div class="shelf">${goods.map(tile).join('')}</div>`;
  return page(
    world,
    'Kelvra家居好物',
    `<div class="hero"><img src="/pictures/room/cream-living-38" alt=""><div><h1>把好看的家搬回家</h1>设计师同款家具 · 送装一体</div></div>
<div class="me">${greeting}</div>
${Object.entries(shelves).map(shelf).join('')}`,
  );
}

export function goodsPage(world: World, { id, name, remark, price: amount, picture }: Goods): string {
  const { url, origin } = world;
  const shared = { link: `${url}/shop/v2/goods/${id}`, title: name, desc: remark, img_url: origin + picture };
  const buy = shopOf(world).customer
    ? `<form method="post" action="shop/v2/orders?goods=${id}"><button>立即购买</button></form>`
    : `<form><button type="button" ${notice(1)}>立即购买</button></form>`;
  return page(
    world,
    name,
    `<img src="${picture}" alt="">
<div class="goods">${price(amount)}<h1>${name}</h1><p class="remark">${remark}</p></div>
<p class="promise">免费送货上门并安装 · 7天无理由退换 · 三年质保</p>
<div class="buy"><button class="share" ${notice(2, shared)}>分享</button>${buy}</div>`,
  );
}

export function ordersPage(world: World): string {
  const { customer, orders } = shopOf(world);
  const rows = orders
    .filter(({ buyer }) => buyer === customer)
    .map(
      ({
        number,
        goods,
      }) => `<div class="order"><img src="${goods.picture}" alt=""><div><span>待发货</span>${goods.name}
<p class="remark">订单号 ${number}</p>${price(goods.price)}</div></div>`,
    );
  const none = customer
    ? '<p class="empty">还没有订单，去挑一件喜欢的吧</p>'
    : `<p class="empty">登录后查看订单<br><br><button ${notice(1)}>去登录</button></p>`;
  return page(world, '我的订单', rows.length ? rows.join('') : none);
}

export const lostPage = (world: World) =>
  page(
    world,
    '商品已下架',
    `<p class="empty">这件商品已下架<br><br><a href="${escaped(shopHome)}">看看别的</a></p>`,
  );
