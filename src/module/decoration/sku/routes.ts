import type { RouteTable } from '@/shell';

export const routes = {
  DecorateSoftSelectionItemPage: {
    name: '软装选配',
    screen: () => import('./item/DecorateSoftSelectionItemPage'),
  },
  DecorateHardSelectionItemPage: {
    name: '硬装选配',
    screen: () => import('./item/DecorateHardSelectionItemPage'),
  },
  MoreSoftSelectPage: { name: '更多选配', screen: () => import('./catalogue/MoreSoftSelectPage') },
  LampMoreSoftSelectPage: { name: '灯具选择', screen: () => import('./catalogue/LampMoreSoftSelectPage') },
  SoftSkuDetailPage: { name: '软装商品详情', screen: () => import('./detail/SoftSkuDetailPage') },
  HardSkuDetailPage: { name: '硬装商品详情', screen: () => import('./detail/HardSkuDetailPage') },
} satisfies RouteTable<'decoration'>;
