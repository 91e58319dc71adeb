/*
 * Shows the service's displays as cards, each with its face, its mode and a button that puts its
 * code before the phone's camera. The displays are fetched only while the screen reports `screen`
 * as showing; otherwise the list is empty and the section hides. The code in view is state of the
 * phone, while the mode is kept by the service, so a change of mode is followed by a reload
 * instead of waiting for the next poll.
 */
import type { DisplayMode, DisplayView } from '../../../service/screen/Display';
import { codeCanvas } from '../../device/codeCanvas';
import type { Host } from '../../Host';
import { h } from '../../page/h';
import { button, select } from '../controls';
import { section } from '../section';

const modes: Record<DisplayMode, string> = {
  works: 'Works',
  offline: 'Offline',
  slow: 'Slow',
  silent: 'Silent',
  failing: 'Download fails',
};

const otherCodes = { 'A web address': 'https://example.com/menu', 'A topic wildcard': '+:x' };

function face({ mode, code, picture, light, isLandscape }: DisplayView, isScanned: boolean) {
  // The code replaces the picture while the camera points at the display, and also when there is
  // no picture yet.
  const showsCode = isScanned || !picture;
  const content = showsCode ? codeCanvas(code, 160, 160) : h('img', { src: picture, alt: 'Now playing' });
  // A light of 50 gives 0.7 and 100 gives 1; offline is 0.1 at any light. A scanned code is drawn
  // without this dimming.
  const brightness = mode === 'offline' ? 0.1 : 0.4 + light * 0.006;
  if (!isScanned) content.style.filter = `brightness(${brightness})`;
  return h('div', { className: 'wall' }, h('div', { className: isLandscape ? 'landscape' : '' }, content));
}

function card(host: Host, view: DisplayView, isScanned: boolean, reload: () => void) {
  const { macId, name, administrator, code, light, pictureCount } = view;
  const setMode = (mode: string) => void host.service.setDisplayMode(macId, mode).then(reload);
  const choice = select('', modes, view.mode, setMode);
  // `select` puts the box last in its label. The label text is empty here, so the box needs a name
  // of its own for screen readers.
  choice.lastElementChild?.setAttribute('aria-label', `State of ${name}`);
  const scan = button(isScanned ? 'In view' : 'Scan', () => host.set({ codeInView: isScanned ? '' : code }));
  return h(
    'figure',
    { ariaLabel: name },
    face(view, isScanned),
    h('b', {}, name),
    h('small', {}, administrator ? `admin: ${administrator}` : 'not bound'),
    h('small', {}, `${pictureCount} pictures · ☀ ${light}`),
    choice,
    Object.assign(scan, { ariaLabel: `Scan ${name}`, title: 'Points the camera at its code' }),
  );
}

export default section({
  title: 'Picture screens',
  column: 'right',
  order: 5,
  read: ({ phone }) => phone.codeInView,
  load: async ({ screen, service }) => (screen.isShowing?.('screen') ? service.displays() : []),
  render: ({ host, state: codeInView, loaded: views, reload }) =>
    views.length
      ? [
          h(
            'div',
            { className: 'displays' },
            ...views.map((view) => card(host, view, view.code === codeInView, reload)),
          ),
          ...Object.entries(otherCodes).map(([name, code]) =>
            button(`Scan ${name.toLowerCase()}`, () => host.set({ codeInView: code })),
          ),
          button('Disconnect from the broker', () => void host.service.dropScreenLinks()),
        ]
      : [],
});
