import type { RouteTable } from '@/shell';

export const routes = {
  CharityProjectPage: { name: '公益项目', screen: () => import('./CharityProjectPage') },
  CharitySubmitResultPage: { name: '提交结果', screen: () => import('./CharitySubmitResultPage') },
  WelfareSelectKidsPage: { name: '选择儿童', screen: () => import('./WelfareSelectKidsPage') },
} satisfies RouteTable<'decoration'>;
