/*
 * Maps the screen names of the record pages to their titles and loaders. Each `import()` sits
 * inside a function, so a page's module is requested when its `screen` is called, not when this
 * table is read.
 */
import type { RouteTable } from '@/shell';

export const routes = {
  StyleSubmitRecordPage: { name: '我的选择记录', screen: () => import('./list/StyleSubmitRecordPage') },
  NewStyleSubmitDetailPage: { name: '我的选择', screen: () => import('./detail/NewStyleSubmitDetailPage') },
  StyleSubmitDetailPage: { name: '提交详情', screen: () => import('./older/StyleSubmitDetailPage') },
  SupplementaryMaterialPage: {
    name: '补充资料',
    screen: () => import('./supplement/SupplementaryMaterialPage'),
  },
  DesignDemandToolPage: { name: '选择房产', screen: () => import('./staff/DesignDemandToolPage') },
  BigImageBrowsePage: { name: '大图浏览', screen: () => import('./BigImageBrowsePage') },
} satisfies RouteTable<'decoration'>;
