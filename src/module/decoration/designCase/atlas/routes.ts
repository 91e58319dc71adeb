/*
 * Names the atlas screens for the router; a screen's module is imported only when its `screen`
 * function runs.
 */
import type { RouteTable } from '@/shell';

export const routes = {
  DnaDetailImagePage: { name: 'DNA图集页', screen: () => import('./DnaDetailImagePage') },
  DNASingleSpaceDetailPage: { name: 'DNA图集页', screen: () => import('./DNASingleSpaceDetailPage') },
  SoftListWebViewPage: { name: '软装列表网页', screen: () => import('./SoftListWebViewPage') },
} satisfies RouteTable<'decoration'>;
