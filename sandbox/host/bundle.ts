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

await entries[location.hash.slice(1) as BundleName]?.();
