/*
 * Maps each selection route to its title and a loader that imports the screen's module when it is
 * called.
 */
import type { RouteTable } from '@/shell';

export const routes = {
  DecorateDesignPage: { name: '选择全屋设计方案', screen: () => import('./design/DecorateDesignPage') },
  DecorateSelectionPage: { name: '软硬装选配页', screen: () => import('./editor/DecorateSelectionPage') },
  HardSelectionPackagePage: {
    name: '硬装选配包',
    screen: () => import('./packages/HardSelectionPackagePage'),
  },
} satisfies RouteTable<'decoration'>;
