/*
 * Shows a design case and leads from it into the decoration bundle. The case is looked up by its
 * number, and one that isn't found gives a page saying so. Both buttons run `startDemand`, which
 * gathers log-in, order and store one after the other and stops at the first that is missing,
 * before it opens a route.
 */
import { findCase } from '../../../service/designCase/cases';
import type { Host } from '../../Host';
import { openLink } from '../../links';
import type { HostPage } from '../../Phone';
import { h } from '../h';
import type { PageView } from './PageView';

export function casePage({ dnaId, orderId }: Extract<HostPage, { kind: 'case' }>, host: Host): PageView {
  const shown = findCase(Number(dnaId));
  if (!shown) return { title: '案例详情', content: h('div', { className: 'body empty' }, '案例已下架') };
  // Visits are noted only for a person who is logged in, and the page doesn't wait for it.
  if (host.token) void host.service.noteCaseVisit(host.token, shown.dnaId);

  /** Starts a demand for the link's order, or else for the house on the home feed, at the person's store. */
  async function startDemand(route: string, params: object = {}) {
    const token = await host.askForLogIn();
    if (!token) return;
    const order = orderId ?? host.home.feedOrderId;
    if (!order) return host.screen.toast?.('请先在首页添加您的房产');
    // A failed request becomes undefined, so it ends in the same message as having no store.
    const store = await host.service.firstStore(token).catch(() => undefined);
    if (!store) return host.screen.toast?.('网络异常，请稍后再试');
    // Later entries win: `params` can replace a value of the store, and the store one of the first
    // two. An order 7 starts the query as openFrom=DNA详情&orderId=7.
    const values = Object.entries({ openFrom: 'DNA详情', orderId: order, ...store, ...params });
    // Bundles take the values of a route URL as they stand, without decoding them.
    const query = values.map((pair) => pair.join('=')).join('&');
    openLink(host, `rn://decoration/${route}?${query}`);
  }

  const ofCase = { dnaId, styleId: shown.style.id, dnaStyleName: shown.style.name };
  // The service takes the picture's name without its scheme. The first picture goes above the
  // title and the others below the summary.
  const pictures = shown.pictures.map((address) =>
    h('img', { src: host.service.picture(address.replace('picture://', '')), alt: '' }),
  );
  return {
    title: '案例详情',
    content: h(
      'div',
      { className: 'body case' },
      ...pictures.slice(0, 1),
      h('h2', {}, shown.title),
      h('p', {}, shown.summary),
      ...pictures.slice(1),
      h(
        'footer',
        {},
        h(
          'button',
          { className: 'wide', onclick: () => startDemand('SubmitDesignDemandProcess') },
          '自己搭配',
        ),
        h(
          'button',
          { className: 'wide main', onclick: () => startDemand('DnaSubmitDesignDemandPage', ofCase) },
          '照这套装我家',
        ),
      ),
    ),
  };
}
