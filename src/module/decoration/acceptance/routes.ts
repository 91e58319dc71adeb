import type { RouteTable } from '@/shell';

export const routes = {
  CommentPage: { name: '服务点评', screen: () => import('./CommentPage') },
  CommentSuccessPage: { name: '点评完成', screen: () => import('./CommentSuccessPage') },
  CommentFalePage: { name: '点评失败', screen: () => import('./CommentFalePage') },
} satisfies RouteTable<'decoration'>;
