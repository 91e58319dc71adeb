/*
 * Lists the sample links by feature and opens one as the person and in the app it is meant for.
 * The links are requested once per render, and each keystroke filters that same result. As the
 * section neither reads nor loads anything, it is rendered once and the typed filter is not lost
 * to a redraw.
 */
import type { ListedLink } from '../../../service/sampleLinks';
import type { Host } from '../../Host';
import { launchProps, openLink } from '../../links';
import { h } from '../../page/h';
import { button, note, restartWith } from '../controls';
import { section } from '../section';

async function open(host: Host, { link, user = 'owner', app }: ListedLink) {
  const wantedApp = app ?? 'kelvra';
  // Another app needs a reload, so the person and the link travel in the query. In the same app
  // the person is changed in place, and the link waits for that.
  if (wantedApp !== host.options.app) return restartWith({ app: wantedApp, user, open: link });
  await host.set({ user });
  openLink(host, link);
}

function row(host: Host, sample: ListedLink) {
  const [, bundle, route, params] = /^rn:\/\/(\w+)\/(\w+)\??(.*)/s.exec(sample.link) ?? [];
  const details = [bundle, sample.app, sample.user, params].filter(Boolean).join(' · ');
  const onclick = () => open(host, sample);
  return h('button', { title: sample.link, onclick }, route, ' ', h('small', {}, details));
}

function groups(host: Host, links: ListedLink[], filter: string) {
  const words = filter.toLowerCase().split(/\s+/).filter(Boolean);
  const found = links.filter(({ feature, link, user = '', app = '' }) =>
    words.every((word) => `${feature} ${link} ${user} ${app}`.toLowerCase().includes(word)),
  );
  if (!found.length) return [note('No such page.')];
  return [...new Set(found.map(({ feature }) => feature))].map((name) => {
    const own = found.filter(({ feature }) => feature === name);
    const summary = h('summary', {}, name, ' ', h('small', {}, String(own.length)));
    return h('details', { open: words.length > 0 }, summary, ...own.map((sample) => row(host, sample)));
  });
}

/** No link leads there, and only there does an article's sound go on in the floating window. */
const openLifeTab = (host: Host) => host.screen.openBundle?.('life', launchProps(host.os, 5));

export default section({
  title: 'Pages',
  column: 'right',
  order: 20,
  render({ host }) {
    const filter = h('input', { type: 'search', placeholder: 'Filter by route, feature or person' });
    const list = h('div', { className: 'links' });
    const links = host.service.links();
    const show = async () => list.replaceChildren(...groups(host, await links, filter.value));
    filter.oninput = show;
    show().catch(() => list.replaceChildren(note('The links could not be loaded.')));
    return [filter, list, button('Life with its floating player', () => openLifeTab(host))];
  },
});
