/*
 * Shows the cart's lines with their total and lets the person remove a line or check out. Each of
 * these actions runs through `button`, which reads the cart again afterwards, so the view follows
 * the stored cart and not a copy kept here.
 */
import type { Goods } from '../../../service/goodsOrder/GoodsOrder';
import type { Host } from '../../Host';
import { openLink } from '../../links';
import { checkOutCart, readCart, removeFromCart } from '../../payments/goodsPayments';
import { h } from '../h';
import type { PageView } from './PageView';

export function cartPage(host: Host): PageView {
  const content = h('div', { className: 'body' });

  const button = (className: string, label: string, change: () => Promise<unknown>) =>
    h(
      'button',
      {
        className,
        async onclick() {
          // Inert until the action and the new reading are done, so that a second tap can't start
          // another action on lines about to be replaced.
          content.inert = true;
          await change();
          await load();
          content.inert = false;
        },
      },
      label,
    );

  const row = ({ skuId, image, name, attributes = '', price, count }: Goods) =>
    h(
      'div',
      { className: 'cart-line' },
      h('img', { src: image, alt: '' }),
      h('div', {}, name, h('small', {}, attributes), h('b', {}, `¥${price} × ${count}`)),
      button('', '删除', () => removeFromCart(host, skuId)),
    );

  async function load() {
    // Without a log-in the cart counts as empty. An answer without lines differs from an empty
    // list: it leaves what is shown as it is.
    const lines = host.token ? await readCart(host) : [];
    if (!lines) return;
    // For example, 2 pieces at 10.5 and 1 at 5 give 26, shown as ¥26.00.
    const total = lines.reduce((sum, { price, count }) => sum + price * count, 0);
    content.classList.toggle('empty', !lines.length);
    if (lines.length) {
      content.replaceChildren(
        ...lines.map(row),
        button('wide main', `去结算 ¥${total.toFixed(2)}`, () => checkOutCart(host)),
      );
      return;
    }
    content.replaceChildren(
      h('div', { className: 'file' }, '🛒'),
      h('p', {}, '购物车还是空的'),
      h('button', { className: 'wide main', onclick: () => openLink(host, 'rn://mall/Home') }, '去逛逛'),
    );
  }

  load();
  return { title: '购物车', content };
}
