/*
 * Maps the checklist's screen names to a title and a dynamic import, so a screen's code loads only
 * once its function is called; satisfies checks the table against RouteTable and still keeps the
 * exact keys.
 */
import type { RouteTable } from '@/shell';

export const routes = {
  AdjustIntroductionPage: { name: '调整设计介绍', screen: () => import('./adjust/AdjustIntroductionPage') },
  AdjustStaticPage: { name: '调整设计说明', screen: () => import('./adjust/AdjustStaticPage') },
  DecorationListPage: { name: '装修清单', screen: () => import('./draft/DecorationListPage') },
  HardListPage: { name: '硬装清单', screen: () => import('./HardListPage') },
  WholeDetailedListPage: { name: '签约方案清单', screen: () => import('./contract/WholeDetailedListPage') },
} satisfies RouteTable<'decoration'>;
