import type { RouteTable } from '@/shell';

export const routes = {
  DnaSubmitDesignDemandPage: {
    name: '从案例提交需求',
    screen: () => import('./onePage/DnaSubmitDesignDemandPage'),
  },
  SubmitDemandGuidePage: {
    name: '提交我的设计需求',
    screen: () => import('./process/SubmitDemandGuidePage'),
  },
  SubmitDesignDemandProcess: {
    name: '设计我家',
    screen: () => import('./process/SubmitDesignDemandProcess'),
  },
  SubmitDesignSuccessPage: {
    name: '提交需求结果',
    screen: () => import('./process/SubmitDesignSuccessPage'),
    navigationOptions: { gesturesEnabled: false },
  },
  TaocanDnaListPage: { name: '门店套餐', screen: () => import('./cases/TaocanDnaListPage') },
  TheFourStepComponent: { name: '补充更多需求', screen: () => import('./moreNeeds/TheFourStepComponent') },
  TheSecondStepComponent: { name: '选择整体风格', screen: () => import('./style/TheSecondStepComponent') },
  TheThirdComplexStepComponent: {
    name: '逐个配置房间',
    screen: () => import('./rooms/TheThirdComplexStepComponent'),
  },
  TheThirdStepComponent: { name: '选择全屋效果', screen: () => import('./cases/TheThirdStepComponent') },
} satisfies RouteTable<'decoration'>;
