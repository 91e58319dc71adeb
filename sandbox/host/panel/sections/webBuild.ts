/*
 * Lists the sample links that have a web route and opens their web pages in a web view. The rows
 * are added once the links arrive, after `render` has returned.
 */
import { type ListedLink, webRouteOf } from '../../../service/sampleLinks';
import type { Host } from '../../Host';
import { openWeb } from '../../links';
import { h } from '../../page/h';
import { button, note } from '../controls';
import { section } from '../section';

function row(host: Host, { link, user = 'owner' }: ListedLink) {
  const route = webRouteOf(link);
  // `flatMap` flattens the empty array away, so such a link gets no row.
  if (!route) return [];
  return button(route, async () => {
    // Awaited so that the person has changed before the page opens.
    await host.set({ user });
    openWeb(host, link.replace('rn://decoration', `${host.service.hosts.activityWebHost}/#`));
  });
}

export default section({
  title: 'Web build, in a web view',
  column: 'right',
  order: 25,
  render({ host }) {
    const list = h('div');
    host.service.links().then(
      (links) => list.append(...links.flatMap((link) => row(host, link))),
      () => list.append(note('The links could not be loaded.')),
    );
    return [list];
  },
});
