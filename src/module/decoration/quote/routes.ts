import type { RouteTable } from '@/shell';

export const routes = {
  DecorationQuotePage: { name: '装修报价', screen: () => import('./DecorationQuotePage') },
  QuoteDecorationPage: { name: '装修报价-结果页', screen: () => import('./QuoteDecorationPage') },
} satisfies RouteTable<'decoration'>;
