/** Runs one bundle in this frame: the one that the address names behind "#". */
import type { BundleName, BundleRoots } from '@kelvra/platform';
import { AppRegistry } from 'react-native';

const entries: Record<BundleName, () => Promise<unknown>> = {
  decoration: () => import('@/module/decoration'),
  home: () => import('@/module/home'),
  im: () => import('@/module/im'),
  life: () => import('@/module/life'),
  mall: () => import('@/module/mall'),
  screen: () => import('@/module/screen'),
  user: () => import('@/module/user'),
};

const name = location.hash.slice(1) as BundleName;
const running = new Map<HTMLElement, { unmount(): void }>();

const roots: BundleRoots = {
  open(initialProps) {
    const root = document.createElement('div');
    root.className = 'root';
    document.body.append(root);
    // In a browser the toolkit answers the React root, which its types leave out.
    const application: unknown = AppRegistry.runApplication(name, { rootTag: root, initialProps });
    running.set(root, application as { unmount(): void });
    return root;
  },
  close(root) {
    running.get(root)?.unmount();
    running.delete(root);
    root.remove();
  },
};

async function load() {
  await entries[name]();
  return roots;
}

if (window.kelvraHost) window.kelvraHost.showRoots?.(load());
else void load().then(() => roots.open(Object.fromEntries(new URLSearchParams(location.search))));
