import type { BundleName, PhoneOS } from '@kelvra/platform';
import type { Host } from './Host';
import type { HostPage, LaunchProps } from './Phone';

/** Opens the route URL that comes with it. */
const ROUTE_URL = 100;

const bundles: Record<BundleName, true> = {
  decoration: true,
  home: true,
  im: true,
  life: true,
  mall: true,
  screen: true,
  user: true,
};

export const isBundle = (name: string): name is BundleName => Object.hasOwn(bundles, name);

/** Each phone kind names the page index in its own way. */
export function launchProps(os: PhoneOS, pageIndex: number, props: LaunchProps = {}): LaunchProps {
  return { [os === 'android' ? 'extra_int_rn' : 'pageIndex']: pageIndex, ...props };
}

/** Addresses of host pages that a bundle has taken over. */
const movedPages = new Map([
  ['native://user/integral', 'rn://user/KelIntegralPage'],
  ['native://user/message', 'rn://user/HomeSystemMessage'],
]);

const userPages = ['login', 'info', 'setting', 'shop', 'update'] as const;

/** The host's own page behind a native:// address. */
function hostPage(area: string, page: string, query: URLSearchParams): HostPage | undefined {
  const asked = (name: string) => query.get(name) ?? '';
  const kind = userPages.find((name) => name === page);
  if (area === 'user' && kind) return { kind };
  if (area === 'decoration' && page === 'dnaDetail') {
    // Callers without an order send the text "undefined".
    return { kind: 'case', dnaId: asked('dnaId'), orderId: Number(asked('orderId')) || undefined };
  }
  if (area.startsWith('page_id=')) return { kind: 'video', url: asked('url'), title: asked('title') };
  return undefined;
}

type LinkHost = Pick<Host, 'screen' | 'os' | 'askForLogIn' | 'token'>;

/** Opens an rn://, native:// or web address; one that this host does not know says so. */
export function openLink(host: LinkHost, address: string): void {
  const url = address.replace(/^[^?]+/, (place) => movedPages.get(place) ?? place);
  const [, scheme, area = '', name = ''] = /^(\w+):\/\/([^/?]*)\/?([^/?]*)/.exec(url) ?? [];
  const query = new URLSearchParams(url.slice(url.indexOf('?') + 1));
  const page = scheme === 'native' ? hostPage(area, name, query) : undefined;

  if ((scheme === 'http' || scheme === 'https') && URL.canParse(url)) openWeb(host, url);
  else if (scheme === 'rn' && isBundle(area)) {
    // A sample link can't know the session.
    const app_router = url.replace('token={token}', `token=${host.token}`);
    host.screen.openBundle?.(area, launchProps(host.os, ROUTE_URL, { app_router }));
  } else if (page) host.screen.openPage?.(page);
  else host.screen.toast?.('请升级最新版本app');
}

/** Any other scheme would run inside the host application, beside the person's token. */
export function openWeb({ screen }: LinkHost, url: string, kind: 'web' | 'vr' = 'web'): void {
  if (/^https?:\/\//i.test(url)) screen.openPage?.({ kind, url });
}

/** What a tap on the float of a running render opens: the design that is being rendered. */
export function openRender(host: Host): void {
  const programId = host.memory.get('MQTT_RENDER_PROGRESS');
  openLink(host, `rn://decoration/SolutionProgressDetailPage?programId=${programId}`);
}

/** The customer-service chat is a bundle, for signed-in people. */
export async function openChat(host: LinkHost): Promise<void> {
  const token = await host.askForLogIn();
  if (token) openLink(host, `rn://im/chat?token=${token}`);
}
