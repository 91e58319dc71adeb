/*
 * Maps two library screens to their titles and imports each one on demand.
 */
import type { RouteTable } from '@/shell';

export const routes = {
  DnaListPage: { name: '设计案例', screen: () => import('./DnaCaseLibraryPage') },
  StoreDetailPage: { name: '门店详情', screen: () => import('./StoreDetailPage') },
} satisfies RouteTable<'decoration'>;
