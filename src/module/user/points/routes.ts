import type { RouteTable } from '@/shell';

export const routes = {
  KelIntegralPage: { name: 'Kel积分首页', screen: () => import('./KelIntegralPage') },
  KelIntegralDetail: { name: 'Kel积分详情页面', screen: () => import('./KelIntegralDetail') },
  KelIntegralInstructionsPage: {
    name: 'Kel积分使用说明页',
    screen: () => import('./KelIntegralInstructionsPage'),
  },
  KelIntegralTaskPage: { name: '福利任务页面', screen: () => import('./KelIntegralTaskPage') },
} satisfies RouteTable<'user'>;
