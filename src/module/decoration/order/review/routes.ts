import type { RouteTable } from '@/shell';

export const routes = {
  OrderEvaluationList: { name: '评价晒单', screen: () => import('./OrderEvaluationList') },
  PublishEvaluation: { name: '发表评价', screen: () => import('./PublishEvaluation') },
  EvaluationSuccess: { name: '评价成功', screen: () => import('./EvaluationSuccess') },
  MyEvaluation: { name: '我的评价', screen: () => import('./MyEvaluation') },
} satisfies RouteTable<'decoration'>;
