import type { RouteTable } from '@/shell';

export const routes = {
  JoinActivitySuccessPage: { name: '参加活动成功', screen: () => import('./JoinActivitySuccessPage') },
  MarketingActivityDetailPage: {
    name: '营销活动详情',
    screen: () => import('./MarketingActivityDetailPage'),
  },
  MarketingActivityPage: { name: '营销活动', screen: () => import('./MarketingActivityPage') },
  RightsActivityPage: { name: '权益活动', screen: () => import('./RightsActivityPage') },
} satisfies RouteTable<'decoration'>;
