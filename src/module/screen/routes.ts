/*
 * Maps the page names of this module to a title and a loader. Each loader written here is a
 * dynamic import, so the code of a page is fetched when its loader is called and not together with
 * the table. The camera routes and `unsupportedRoute` are spread in after the module's own pages,
 * and the global declaration at the end makes the resulting names known to the type checker.
 */
import { routes as cameraRoutes } from '@/component/camera/routes';
import { type RouteTable, unsupportedRoute } from '@/shell';

/**
 * The keys are the names that pages navigate by, as in navigate('SwitchSettingsPage', …), so a
 * rename has to happen in both places. A spread route with the same key as an entry above it would
 * replace that entry. `satisfies` checks the table but keeps its exact keys, which `typeof routes`
 * below relies on.
 */
export const routes = {
  ArtGalleryPage: { name: '艺术画廊', screen: () => import('./gallery/ArtGalleryPage') },
  PaintingDetailsPage: { name: '作品详情', screen: () => import('./painting/PaintingDetailsPage') },
  PopularLiteraturePage: { name: '热门作品', screen: () => import('./gallery/PopularLiteraturePage') },
  SelectedAlbumPage: { name: '精选画集', screen: () => import('./gallery/SelectedAlbumPage') },
  MyScreenPage: { name: '我的画屏', screen: () => import('./myScreen/MyScreenPage') },
  AlbumDetailsPage: { name: '热门作品', screen: () => import('./gallery/AlbumDetailsPage') },
  ArtIntroductionPage: { name: '画集详解', screen: () => import('./gallery/ArtIntroductionPage') },
  DeviceManagePage: { name: '设备管理', screen: () => import('./devices/DeviceManagePage') },
  ScreenDetailPage: { name: '画屏设置', screen: () => import('./devices/ScreenDetailPage') },
  ScanQRCodePage: { name: '扫描设备二维码', screen: () => import('./devices/ScanQRCodePage') },
  QRCodeDetailPage: { name: '画屏二维码', screen: () => import('./devices/QRCodeDetailPage') },
  BindScreenPage: { name: '绑定画屏', screen: () => import('./devices/BindScreenPage') },
  CustomPicPage: { name: '添加画屏', screen: () => import('./photo/CustomPicPage') },
  SelectImagePage: { name: '画屏个人上传', screen: () => import('./photo/SelectImagePage') },
  RemoteControllerPage: { name: '遥控器', screen: () => import('./remote/RemoteControllerPage') },
  ShufflingSettingPage: { name: '轮播设置', screen: () => import('./remote/ShufflingSettingPage') },
  TimingSwitchDevicePage: { name: '定时开关机', screen: () => import('./remote/TimingSwitchDevicePage') },
  SwitchSettingsPage: { name: '开关机设置', screen: () => import('./remote/SwitchSettingsPage') },
  ...cameraRoutes,
  ...unsupportedRoute,
} satisfies RouteTable<'screen'>;

/**
 * Merges into the global interface, so other declarations can add keys of their own beside
 * `screen`.
 */
declare global {
  interface RouteTables {
    screen: typeof routes;
  }
}
