import type { RouteTable } from '@/shell';

export const routes = {
  AboutLoanPage: { name: '申请装修贷款', screen: () => import('./guide/AboutLoanPage') },
  LoanGuidePage: { name: 'Solvi贷引导', screen: () => import('./guide/LoanGuidePage') },
  LoanHelpPage: { name: 'Solvi贷帮助', screen: () => import('./guide/LoanHelpPage') },
  LoanPage: { name: '装修贷款', screen: () => import('./guide/LoanPage') },
  LoanListPage: { name: 'Solvi贷列表', screen: () => import('./LoanListPage') },
  LoanDetailPage: { name: '贷款详情', screen: () => import('./detail/LoanDetailPage') },
} satisfies RouteTable<'decoration'>;
