/*
 * Registers the screens of the privilege pages by route name, each with a title and a dynamic
 * import that loads its module when screen is called. The keys are the names passed to navigate,
 * as RightsRulePage does with RightsDetailPage, so renaming one means changing its callers too.
 */
import type { RouteTable } from '@/shell';

export const routes = {
  RightsRulePage: { name: '订单权益', screen: () => import('./rules/RightsRulePage') },
  RightsDetailPage: { name: '订单权益详情', screen: () => import('./rules/RightsDetailPage') },
  RightsClassifyPage: { name: '权益分类', screen: () => import('./privileges/RightsClassifyPage') },
  RightsSelectPage: { name: '权益选择', screen: () => import('./privileges/RightsSelectPage') },
  MineRightsPage: { name: '我的订单权益', screen: () => import('./mine/MineRightsPage') },
  MyOrderRightsPage: { name: '我的订单权益（补贴）', screen: () => import('./subsidy/MyOrderRightsPage') },
  RightsPublicityPage: { name: '权益说明', screen: () => import('./subsidy/RightsPublicityPage') },
  SubsidiesSubsidiaryPage: { name: '补贴明细', screen: () => import('./subsidy/SubsidiesSubsidiaryPage') },
} satisfies RouteTable<'decoration'>;
