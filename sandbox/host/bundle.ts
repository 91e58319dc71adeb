/** Runs one bundle in this frame: the one that the address names behind "#". */
import type { BundleName } from '@kelvra/platform';

const entries: Record<BundleName, () => Promise<unknown>> = {
  decoration: () => import('@/module/decoration'),
  home: () => import('@/module/home'),
  im: () => import('@/module/im'),
  life: () => import('@/module/life'),
  mall: () => import('@/module/mall'),
  screen: () => import('@/module/screen'),
  user: () => import('@/module/user'),
};

async function load() {
  const name = location.hash.slice(1) as BundleName;
  // The toolkit and the bundle load side by side.
  const [{ rootsOf }] = await Promise.all([import('./roots'), entries[name]()]);
  return rootsOf(name);
}

if (window.kelvraHost) window.kelvraHost.showRoots?.(load());
else void load().then((roots) => roots.open(Object.fromEntries(new URLSearchParams(location.search))));
