// The phone's own pages use the fonts of the bundles, which then need no search for them.
import '../../packages/platform/web/phoneFonts';
import './style.css';
import './page/phone.css';
import './panel/panel.css';
import './page/pages/pages.css';
import { dismissGuides } from './guides';
import { Host } from './Host';
import { keepPlace } from './keepPlace';
import { isBundle, openLink } from './links';
import { listenForPushes } from './messages/push';
import type { ModelName } from './Phone';
import { h } from './page/h';
import { PhoneScreen } from './page/PhoneScreen';
import { phoneBody } from './page/phoneBody';
import { createPanel } from './panel/panel';

declare global {
  interface Window {
    /** What tests drive the phone by. */
    host: Host;
  }
}

/** Gives the requested page time to render before the home starts below it. */
const HOME_DELAY = 1500;

const query = new URLSearchParams(location.search);
const asked = (name: string, otherwise: string) => query.get(name) ?? otherwise;
/** For the benchmark: a bare phone, silent as a real one, that starts no bundle by itself. */
const isIdle = query.has('idle');

/** Safari has no idle callbacks. */
const whenIdle = window.requestIdleCallback ?? ((run: () => void) => setTimeout(run));

async function start() {
  const screen = new PhoneScreen();
  const host = await Host.start(
    {
      model: asked('os', 'android') as ModelName,
      app: asked('app', 'kelvra'),
      world: asked('world', 'main'),
      service: location.origin,
      phone: { user: asked('user', 'owner') },
      keepsBundles: query.get('bundles') === 'kept',
      settings: isIdle ? { keepConsole: '' } : {},
    },
    screen,
  );
  window.host = host;
  dismissGuides(host.store);
  screen.attach(host);
  drawPage(host, screen);
  openFirstPage(host, screen);
  // The server is gone when it restarts; its pages reload when it is back.
  for (const event of ['vite:beforeFullReload', 'vite:ws:disconnect'])
    import.meta.hot?.on(event, () => keepPlace(host, screen));
  await listenForPushes(host);
}

function drawPage(host: Host, screen: PhoneScreen) {
  const phone = phoneBody(host, screen);
  const panel = isIdle ? undefined : createPanel(host);
  document.body.append(panel?.left ?? '', phone.element, panel?.right ?? '');

  const draw = () => {
    phone.refresh();
    panel?.refresh();
  };
  let isDue = false;
  screen.onRefresh = () => {
    if (isDue) return;
    isDue = true;
    const drawWhenIdle = () => {
      isDue = false;
      draw();
    };
    // The bundles run on the same thread, and what they do comes first. One that waits for a response is idle too,
    // but only for a moment.
    setTimeout(() => whenIdle(drawWhenIdle, { timeout: 300 }), 200);
  };
  draw();
}

function openFirstPage(host: Host, screen: PhoneScreen) {
  if (isIdle) return;
  const url = query.get('open');
  const bundle = asked('bundle', '');
  if (url) openLink(host, url);
  else if (isBundle(bundle)) screen.openBundle(bundle, JSON.parse(asked('props', '{}')));
  else {
    screen.startHome();
    return;
  }
  // The home's prompts would cover another page of its own bundle; it starts when that page closes.
  if (!url?.startsWith('rn://home/')) setTimeout(() => screen.startHome(), HOME_DELAY);
}

start().catch((error: Error) => {
  console.error(error);
  document.body.append(h('p', { className: 'failure' }, `The sandbox did not start: ${error.message}`));
});
