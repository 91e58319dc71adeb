/** Runs one bundle in this frame: the one that the address names behind "#". */
import { loading, name } from './loadBundle';
import { rootsOf } from './roots';

const roots = loading.then(() => rootsOf(name));
if (window.kelvraHost) window.kelvraHost.showRoots?.(roots);
else void roots.then(({ open }) => open(Object.fromEntries(new URLSearchParams(location.search))));

// After a full reload, the development server's phone comes back to the page that was open.
if (import.meta.hot) {
  const { NavigatorStack } = await import('pre_box');
  window.openRoute = () => NavigatorStack.currentRoutes()?.at(-1);
}
