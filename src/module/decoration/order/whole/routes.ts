import type { RouteTable } from '@/shell';

const orderPage = { name: 'Tavora订单', screen: () => import('./WholeProjectOrderPage') };

export const routes = {
  WholeProjectOrderPage: orderPage,
  CaseOrderDetailPage: orderPage,
  ValetWholeProjectOrderPage: {
    name: '代客下单订单',
    screen: () => import('./valet/ValetWholeProjectOrderPage'),
  },
  ServiceFlowPage: { name: '服务流程', screen: () => import('./lists/ServiceFlowPage') },
  IncrementListPage: { name: '增减项目', screen: () => import('./lists/IncrementListPage') },
  SoftOrderListPage: { name: '软装清单', screen: () => import('./lists/SoftOrderListPage') },
  WholeListPage: { name: 'Tavora清单', screen: () => import('../checklist/WholeListPage') },
  WholeConfirmPage: { name: '清单确认成功', screen: () => import('../checklist/WholeConfirmPage') },
  StartWorkConfirmSuccessPage: {
    name: '开工确认成功',
    screen: () => import('../checklist/StartWorkConfirmSuccessPage'),
    navigationOptions: { gesturesEnabled: false },
  },
  ActivityListPage: { name: '优惠活动', screen: () => import('../promotion/ActivityListPage') },
} satisfies RouteTable<'decoration'>;
