/*
 * Maps the route names used for navigation to the card screens, each imported only when its
 * `screen` function is called.
 */
import type { RouteTable } from '@/shell';

export const routes = {
  MyBankPage: { name: '我的银行卡', screen: () => import('./MyBankPage') },
  AddBankCardPage: { name: '添加银行卡', screen: () => import('./AddBankCardPage') },
  CheckInfoPage: { name: '检验信息', screen: () => import('./CheckInfoPage') },
  CheckPhonePage: { name: '验证手机号', screen: () => import('./CheckPhonePage') },
} satisfies RouteTable<'decoration'>;
