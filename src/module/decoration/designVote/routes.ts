/*
 * Maps page names to titles and to screens, which load when `screen` is called.
 */
import type { RouteTable } from '@/shell';

export const routes = {
  CommentListPage: { name: '评论列表', screen: () => import('./CommentListPage') },
  DesignVotePage: { name: '设计投票', screen: () => import('./DesignVotePage') },
} satisfies RouteTable<'decoration'>;
