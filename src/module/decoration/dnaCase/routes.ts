/*
 * Maps each route name of the scheme module to its title and to a function that imports its
 * screen. Because the import sits inside the function, a page's module is loaded by this table
 * only when that function is called. DNACaseList and WebDNACasePage load the same module under
 * different titles.
 */
import type { RouteTable } from '@/shell';

/** The iPhone's swipe would drag a page away that lies sideways, or lead back into what was submitted. */
const navigationOptions = { gesturesEnabled: false };

/**
 * The keys are the names used for navigation: SpaceCollocationPage opens 'SpaceReplacePage' by
 * this string, so a renamed key must be changed at its callers too. `satisfies` checks the table
 * against RouteTable but keeps the exact keys in its type.
 */
export const routes = {
  DNACaseList: { name: '选择方案', beginsVisit: true, screen: () => import('./list/DNACaseList') },
  WebDNACasePage: { name: '分享的方案', screen: () => import('./list/DNACaseList') },
  SpaceCollocationPage: { name: '换换空间', screen: () => import('./rooms/SpaceCollocationPage') },
  SpaceReplacePage: {
    name: '空间替换搭配',
    navigationOptions,
    // This page is drawn in a LandscapeScreen and asks before it drops a changed choice, so it
    // turns the swipe off.
    screen: () => import('./rooms/SpaceReplacePage'),
  },
  SelectFurniPage: { name: '换换家具', screen: () => import('./furniture/SelectFurniPage') },
  VisualSelectCasePage: {
    name: '可视化选配',
    navigationOptions,
    screen: () => import('./visual/VisualSelectCasePage'),
  },
  SelectHardPage: { name: '高级选配', screen: () => import('./hard/SelectHardPage') },
  AddBagPage: { name: '高级选配包', screen: () => import('./hard/AddBagPage') },
  DNACommitPage: { name: '确认提交', screen: () => import('./commit/DNACommitPage') },
  ChooseSuccess: { name: '提交方案结果', navigationOptions, screen: () => import('./commit/ChooseSuccess') },
  SpaceListPage: { name: '空间方案搭配', screen: () => import('./combination/SpaceListPage') },
  SpaceMatchListPage: { name: '空间方案列表', screen: () => import('./combination/SpaceMatchListPage') },
  MultiSpaceSummaryPage: {
    name: '多空间自由组合搭配',
    screen: () => import('./combination/MultiSpaceSummaryPage'),
  },
  OptSpaceCaseDetailPage: { name: '空间详情', screen: () => import('./spaceDetail/OptSpaceCaseDetailPage') },
  MyDnaCasePage: { name: '我的方案', screen: () => import('./overview/MyDnaCasePage') },
  DNADesignDemandStepOnePage: {
    name: '个性化设计定制',
    screen: () => import('./demand/DNADesignDemandStepOnePage'),
  },
  DNADesignPreviewPage: { name: '我的个性化定制', screen: () => import('./demand/DNADesignPreviewPage') },
} satisfies RouteTable<'decoration'>;
