/*
 * Controls for the phone's surroundings. Each passes its one changed field to `host.set`, and the
 * section reads the whole phone back, so changes made elsewhere show here too.
 */
import { bringBackGuides } from '../../guides';
import type { Host } from '../../Host';
import { button, select, toggle } from '../controls';
import { section } from '../section';

/**
 * "off" stands for no location: `null` is turned into its key for the box, and back into `null`
 * when it is chosen.
 */
const cities = { 上海市: 'Shanghai', 杭州市: 'Hangzhou', 成都市: 'Chengdu', '': 'off' };
const albums = { 0: 'empty', 12: '12 pictures', 700: '700 pictures' };

async function showGuides({ store, screen }: Host) {
  // Must be finished before the restart, or the fresh pages could still read the old flags.
  await bringBackGuides(store);
  // Pages that are open have read their flags already.
  screen.restart?.();
  screen.popToHome?.();
}

export default section({
  title: 'Environment',
  column: 'left',
  order: 20,
  read: ({ phone }) => phone,
  render: ({ host, state: phone }) => [
    toggle('Network', phone.online, (online) => host.set({ online })),
    toggle('Wi-Fi', phone.wifi, (wifi) => host.set({ wifi })),
    toggle('Dark mode', phone.dark, (dark) => host.set({ dark })),
    select('Location', cities, phone.location ?? '', (city) => host.set({ location: city || null })),
    select('Album', albums, String(phone.album), (count) => host.set({ album: Number(count) })),
    toggle('Album is slow', phone.albumDelay > 0, (isSlow) => host.set({ albumDelay: isSlow ? 3000 : 0 })),
    toggle('Next album read fails', phone.albumFails, (albumFails) => host.set({ albumFails })),
    button('Show the guides again', () => showGuides(host)),
  ],
});
