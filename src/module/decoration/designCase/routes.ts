/*
 * Registers the case detail, goods list and designer screens, each imported on demand; two route
 * names share one detail entry, so they can't drift apart.
 */
import type { RouteTable } from '@/shell';

const caseDetail = {
  name: '方案详情',
  beginsVisit: true,
  screen: () => import('./detail/OptDNACaseDetailPage'),
};

export const routes = {
  OptDNACaseDetailPage: caseDetail,
  WebOptDNACaseDetailPage: caseDetail,
  OptDNACaseDetailSkuListPage: {
    name: '商品清单',
    screen: () => import('./products/OptDNACaseDetailSkuListPage'),
  },
  DesignMainPage: { name: '设计师主页', screen: () => import('./designer/DesignMainPage') },
} satisfies RouteTable<'decoration'>;
