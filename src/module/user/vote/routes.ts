import type { RouteTable } from '@/shell';

const name = '选出你心中的最佳设计';

export const routes = {
  PelmoDnaVotePage: { name, screen: () => import('./PelmoDnaVotePage') },
  PelmoDnaVoteDetailPage: { name, screen: () => import('./PelmoDnaVoteDetailPage') },
} satisfies RouteTable<'user'>;
