/*
 * Opens web pages the way a friend would see them in WeChat: the link shared last, and the sample
 * links that have a web route. The list is returned empty and filled when the links arrive.
 */
import { webRouteOf } from '../../../service/sampleLinks';
import type { Host } from '../../Host';
import { h } from '../../page/h';
import { button, note } from '../controls';
import { section } from '../section';

function lastSharedLink(host: Host): string | undefined {
  // Only the newest share is looked at. If its `mUrl` is no web address, the result is
  // `undefined`, even if an earlier share had one.
  const json = host.log.findLast(({ operation }) => operation === 'share')?.args[1];
  const link = typeof json === 'string' ? JSON.parse(json).mUrl : undefined;
  return /^https?:\/\//.test(link) ? link : undefined;
}

export default section({
  title: "In a friend's WeChat",
  column: 'right',
  order: 26,
  read: lastSharedLink,
  render({ host, state: sharedLink }) {
    const open = (url: string) => () => host.screen.openPage?.({ kind: 'weChat', url });
    const site = `${host.service.hosts.activityWebHost}/#`;
    const list = h('div');
    host.service.links().then(
      (links) => {
        // The staff's tools never run in WeChat.
        for (const { link } of links.filter(({ link, app }) => webRouteOf(link) && !app)) {
          list.append(button(`${webRouteOf(link)} in WeChat`, open(link.replace('rn://decoration', site))));
        }
      },
      () => list.append(note('The links could not be loaded.')),
    );
    return [
      sharedLink
        ? button('Open the last shared link', open(sharedLink))
        : note('Share a link to open it here.'),
      list,
    ];
  },
});
