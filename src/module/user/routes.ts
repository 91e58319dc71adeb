import { routes as webRoutes } from '@/component/web/routes';
import { type RouteTable, unsupportedRoute } from '@/shell';

export const routes = {
  ModuleIndexPage: { name: '模块页面列表', screen: () => import('./ModuleIndexPage') },
  UserHomePage: { name: '我的', screen: () => import('./mine/UserHomePage') },
  MyDesignListPage: { name: '我的方案(列表)', screen: () => import('./houses/MyDesignListPage') },
  MyOptPayOrderPage: { name: '收银台(列表)', screen: () => import('./houses/MyOptPayOrderPage') },
  MyRepairPage: { name: '极速报修(列表)', screen: () => import('./houses/MyRepairPage') },
  MyCollectionPage: { name: '我的收藏(列表)', screen: () => import('./footprints/MyCollectionPage') },
  MyPlantListPage: { name: '我的工地列表页', screen: () => import('./houses/MyPlantListPage') },
  MyPlantPage: { name: '我的工地详情页', screen: () => import('./houses/MyPlantPage') },
  PelmoDnaVotePage: { name: '选出你心中的最佳设计', screen: () => import('./vote/PelmoDnaVotePage') },
  PelmoDnaVoteDetailPage: {
    name: '选出你心中的最佳设计',
    screen: () => import('./vote/PelmoDnaVoteDetailPage'),
  },
  ...unsupportedRoute,
  FamilyListPage: { name: '家庭成员列表页', screen: () => import('./family/FamilyListPage') },
  WhyInvitationFamilyPage: {
    name: '邀请家人初始页面',
    screen: () => import('./family/WhyInvitationFamilyPage'),
  },
  FamilyInvitationListPage: {
    name: '邀请家人页面',
    screen: () => import('./family/FamilyInvitationListPage'),
  },
  FamilyInvitationSuccessPage: {
    name: '邀请家人成功页面',
    screen: () => import('./family/FamilyInvitationSuccessPage'),
    navigationOptions: { gesturesEnabled: false },
  },
  FamilyAccountInstructionsPage: {
    name: '邀请家人说明页',
    screen: () => import('./family/FamilyAccountInstructionsPage'),
  },
  KelIntegralPage: { name: 'Kel积分首页', screen: () => import('./points/KelIntegralPage') },
  KelIntegralDetail: { name: 'Kel积分详情页面', screen: () => import('./points/KelIntegralDetail') },
  KelIntegralInstructionsPage: {
    name: 'Kel积分使用说明页',
    screen: () => import('./points/KelIntegralInstructionsPage'),
  },
  HomeSystemMessage: { name: '消息盒子(列表)', screen: () => import('./message/HomeSystemMessage') },
  KelIntegralTaskPage: { name: '福利任务页面', screen: () => import('./points/KelIntegralTaskPage') },
  MyFootPrintPage: { name: '我的足迹页面', screen: () => import('./footprints/MyFootPrintPage') },
  AgreementPage: { name: '服务协议', screen: () => import('./agreement/AgreementPage') },
  ...webRoutes,
} satisfies RouteTable<'user'>;

declare global {
  interface RouteTables {
    user: typeof routes;
  }
}
