import type { RouteTable } from '@/shell';

export const routes = {
  AboutPage: { name: '关于Kelvra（固定内容）', screen: () => import('./AboutPage') },
  AboutUsPage: { name: '关于Kelvra', screen: () => import('./AboutUsPage') },
  ProductServicePage: { name: '产品服务', screen: () => import('./ProductServicePage') },
  UserStoryPage: { name: '首席交付官', screen: () => import('./UserStoryPage') },
  ServiceProcessPage: { name: '服务流程', screen: () => import('./process/ServiceProcessPage') },
  CompareAdInfoPage: { name: '方案大比拼', screen: () => import('./CompareAdInfoPage') },
  ActivityTemplatePage: { name: '活动页', screen: () => import('./ActivityTemplatePage') },
  QualityEngineeringPage: {
    name: 'Kelvra品质工程',
    screen: () => import('./quality/QualityEngineeringPage'),
  },
  TechnologicalStandardDetailPage: {
    name: '工艺标准详情',
    screen: () => import('./quality/TechnologicalStandardDetailPage'),
  },
} satisfies RouteTable<'decoration'>;
