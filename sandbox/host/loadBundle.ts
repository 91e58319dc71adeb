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

export const name = location.hash.slice(1) as BundleName;

/** On its way before the toolkit runs, which takes longer than anything else at the start. */
export const loading = entries[name]();
