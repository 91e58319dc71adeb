import type { RouteTable } from '@/shell';

export const routes = {
  DecoratePlanGuidePage2: { name: '方案导览', screen: () => import('./DecoratePlanGuidePage2') },
} satisfies RouteTable<'decoration'>;
