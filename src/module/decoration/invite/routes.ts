import type { RouteTable } from '@/shell';

export const routes = {
  ActivityRulesPage: { name: '活动规则', screen: () => import('./redPacket/ActivityRulesPage') },
  InviteRewardPage: { name: '邀请好友', screen: () => import('./friends/InviteRewardPage') },
  MyInviteRewardPage: { name: '我的邀请', screen: () => import('./friends/MyInviteRewardPage') },
  MyWelfarePage: { name: '我的福利', screen: () => import('./welfare/MyWelfarePage') },
  NewWelfarePage: { name: '新人福利', screen: () => import('./welfare/NewWelfarePage') },
  OpenRedPackagePage: { name: '打开红包', screen: () => import('./redPacket/OpenRedPackagePage') },
  RewardDetailsPage: { name: '奖励详情', screen: () => import('./friends/RewardDetailsPage') },
  WelfareListPage: { name: '新人福利', screen: () => import('./welfare/WelfareListPage') },
} satisfies RouteTable<'decoration'>;
