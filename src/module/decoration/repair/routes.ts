import type { RouteTable } from '@/shell';

export const routes = {
  RepairRecordPage: { name: '报修记录', screen: () => import('./records/RepairRecordPage') },
  RepairInfoPage: { name: '报修详情', screen: () => import('./records/RepairInfoPage') },
  RepairPage: { name: '极速报修', screen: () => import('./form/RepairPage') },
  RepairSubmitSuccessPage: { name: '提交报修成功', screen: () => import('./form/RepairSubmitSuccessPage') },
  GuaranteePolicyPage: { name: '保修政策', screen: () => import('./guarantee/GuaranteePolicyPage') },
  EvaluateServePage: { name: '评价服务', screen: () => import('./evaluation/EvaluateServePage') },
  EvaluateServeSuccessPage: {
    name: '评价成功',
    screen: () => import('./evaluation/EvaluateServeSuccessPage'),
  },
} satisfies RouteTable<'decoration'>;
