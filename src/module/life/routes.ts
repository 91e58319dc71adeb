/*
 * Maps the page names of the life bundle to titles and to loaders for their screens. The screens
 * written out here come through dynamic imports, so a screen's module is fetched when its loader
 * is called, while the two camera entries reuse the camera component's routes under titles of
 * their own. The table is checked with `satisfies`, which keeps its exact keys for the global
 * declaration at the end.
 */
import { routes as cameraRoutes } from '@/component/camera/routes';
import { type RouteTable, unsupportedRoute } from '@/shell';

/**
 * Home and NewHomeSun load the same screen, so a change to that screen shows under both names.
 * Keys spread in at the end win over equal keys above them.
 */
export const routes = {
  NewHomeSun: { name: '新版晒家', screen: () => import('./post/NewHomeSun') },
  NewHomeSunRowDetail: { name: '新版晒家详情', screen: () => import('./post/NewHomeSunRowDetail') },
  SubjectDetailPage: { name: '专题运营详情', screen: () => import('./topic/SubjectDetailPage') },
  Home: { name: '新版晒家', screen: () => import('./post/NewHomeSun') },
  NewHomeSunDetail: { name: '新版晒家详情', screen: () => import('./post/NewHomeSunDetail') },
  PublishHome: { name: '发布晒家', screen: () => import('./publish/PublishHome') },
  PublishCollectPage: { name: '发表专题', screen: () => import('./publish/PublishCollectPage') },
  InspirationResultPage: { name: '参与征集', screen: () => import('./publish/InspirationResultPage') },
  CameraPicker: { ...cameraRoutes.CameraPicker, name: '相机选择' },
  Photograph: { ...cameraRoutes.Photograph, name: '照相' },
  LifeHomePage: { name: '生活板块首页', screen: () => import('./home/LifeHomePage') },
  LifeWayPage: { name: '业主故事列表', screen: () => import('./home/LifeWayPage') },
  LifeArticleCommentPage: { name: '文章全部评论', screen: () => import('./article/LifeArticleCommentPage') },
  EssayDetailPage: { name: '生活板块文章', screen: () => import('./article/EssayDetailPage') },
  TestPage: { screen: () => import('./developer/TestPage') },
  TestPage2: { screen: () => import('./developer/TestPage2') },
  ...unsupportedRoute,
} satisfies RouteTable<'life'>;

declare global {
  interface RouteTables {
    life: typeof routes;
  }
}
