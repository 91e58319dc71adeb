import type { RouteTable } from '@/shell';

/** The iPhone's swipe would leave without asking, or instead of turning the panorama. */
const navigationOptions = { gesturesEnabled: false };

export const routes = {
  ScenePage: { name: '全景图', navigationOptions, screen: () => import('./packages/ScenePage') },
  SpaceSoftVisualSelectionPage: {
    name: '空间软装可视化选配',
    navigationOptions,
    screen: () => import('./room/SpaceSoftVisualSelectionPage'),
  },
  SuitDetailPage: { name: '套餐详情', screen: () => import('./packages/SuitDetailPage') },
  VisualExperiencePage: {
    name: '套餐体验',
    navigationOptions,
    screen: () => import('./packages/VisualExperiencePage'),
  },
  VisualSchemeChoosePage: {
    name: '选择套餐',
    navigationOptions,
    screen: () => import('./packages/VisualSchemeChoosePage'),
  },
  VisualSchemeEditPage: {
    name: '更换套餐',
    navigationOptions,
    screen: () => import('./packages/VisualSchemeEditPage'),
  },
  VisualSelectPage: { name: '实时选配', navigationOptions, screen: () => import('./VisualSelectPage') },
  VisualSelectVirtualPage: { name: '实时选配体验', screen: () => import('./VisualSelectVirtualPage') },
} satisfies RouteTable<'decoration'>;
