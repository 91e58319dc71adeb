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

/** Starts downloading before react-native-web initialises, which is the slowest part of the start. */
export const loading = entries[name]();
