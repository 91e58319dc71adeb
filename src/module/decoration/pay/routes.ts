/*
 * Maps the payment pages' route names to their titles and screens. Each screen sits behind a
 * dynamic import, so its module is requested only when `screen` is called.
 */
import type { RouteTable } from '@/shell';

/**
 * Other files use these keys as plain strings, as resultExits.ts does with OptPayOrderPage, so a
 * renamed key must be changed there too.
 */
export const routes = {
  OptPayOrderPage: { name: '收银台', screen: () => import('./cashier/OptPayOrderPage') },
  AddBankPage: { name: '添加银行卡付款', screen: () => import('./card/AddBankPage') },
  LimitInfoPage: { name: '支持银行与银行限额', screen: () => import('./card/LimitInfoPage') },
  OptPayResultPage: { name: '支付结果', screen: () => import('./result/OptPayResultPage') },
  ComResultPage: { name: '公共结果页', screen: () => import('./result/ComResultPage') },
  PayDetailPage: { name: '支付明细', screen: () => import('./records/PayDetailPage') },
  PayIndexDetailPage: { name: '交款明细', screen: () => import('./records/PayIndexDetailPage') },
  PayRecordPage: { name: '款项记录', screen: () => import('./houses/PayRecordPage') },
  MyEContractPage: { name: '我的合同', screen: () => import('./houses/MyEContractPage') },
  MyRightsListPage: { name: '我的权益', screen: () => import('./houses/MyRightsListPage') },
} satisfies RouteTable<'decoration'>;
