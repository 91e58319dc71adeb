import type { Route } from 'pre_box';
import type { Host } from './Host';
import type { PhoneScreen } from './page/PhoneScreen';

declare global {
  interface Window {
    /** In a bundle's frame, while developing: the page that it shows. */
    openRoute?: () => Route | undefined;
  }
}

/** Has the address name the person and the page in view, so that a reload comes back to them. */
export function keepPlace({ phone }: Host, { bundleInView }: PhoneScreen): void {
  const frame = document.querySelector<HTMLIFrameElement>(`iframe[name=${bundleInView}]`);
  const route = frame?.contentWindow?.openRoute?.();
  // Still loading after an earlier reload, whose address holds on.
  if (!route) return;
  const query = new URLSearchParams(location.search);
  for (const name of ['open', 'bundle', 'props']) query.delete(name);
  query.set('user', phone.user);
  if (route.routeName !== 'HomeTab') {
    // Links carry their params undecoded.
    const params = route.params ? `?jsonObj=${JSON.stringify(route.params)}` : '';
    query.set('open', `rn://${bundleInView}/${route.routeName}${params}`);
  }
  history.replaceState(null, '', `?${query}`);
}
