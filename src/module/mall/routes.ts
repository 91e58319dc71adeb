/*
 * Names the mall's pages and tells the shell how to load each of them. A screen is given as a
 * function with a dynamic import, so its module is fetched when the function is called and not
 * with this table.
 */
import { type RouteTable, unsupportedRoute } from '@/shell';

/**
 * The keys are the names used in `navigate` and in the back handling, so renaming one means
 * changing those too. `satisfies` checks the table but keeps its exact keys for the declaration
 * below.
 */
export const routes = {
  Home: { name: '首页', screen: () => import('./mallHome/MallHomePage') },
  ArtCustomization: { name: '艺术定制专区', screen: () => import('./zone/ArtCustomization') },
  ArtCustomizationList: {
    name: '艺术定制列表',
    beginsVisit: true,
    screen: () => import('./zone/ArtCustomizationList'),
  },
  ArtworkList: { name: '艺术原作', beginsVisit: true, screen: () => import('./artworks/ArtworkList') },
  ArtWorkSearchModal: {
    name: '艺术原作查找弹窗',
    beginsVisit: true,
    screen: () => import('./artworks/ArtWorkSearchModal'),
  },
  ProductDetail: { name: '产品详情列表', screen: () => import('./detail/ProductDetail') },
  ArtProductDetail: { screen: () => import('./detail/ArtProductDetail') },
  OrderList: { name: '订单列表', screen: () => import('./order/OrderList') },
  OrderDetail: { name: '订单详情', screen: () => import('./order/OrderDetail') },
  CustomizationProduct: {
    name: '定制产品',
    beginsVisit: true,
    screen: () => import('./customization/CustomizationProduct'),
  },
  ArtistDetail: { name: '艺术原作详情', beginsVisit: true, screen: () => import('./artist/ArtistDetail') },
  ...unsupportedRoute,
} satisfies RouteTable<'mall'>;

declare global {
  interface RouteTables {
    mall: typeof routes;
  }
}
