import type { RouteTable } from '@/shell';

export const routes = {
  SpecialSubjectPage: { name: '专题推荐', screen: () => import('./SpecialSubjectPage') },
} satisfies RouteTable<'decoration'>;
