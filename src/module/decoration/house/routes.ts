import type { RouteTable } from '@/shell';

export const routes = {
  HousePropertyPage: { name: '我的房产', screen: () => import('./HousePropertyPage') },
  PerfectApartmentPage: { name: '完善房产', screen: () => import('./PerfectApartmentPage') },
  PerfectApartmentSuccessPage: {
    name: '完善房产成功',
    screen: () => import('./PerfectApartmentSuccessPage'),
  },
  CityPick: { name: '选择城市', screen: () => import('./community/CityPick') },
  HousePick: { name: '选择小区', screen: () => import('./community/HousePick') },
  ZoneMatchPage: { name: '匹配小区', screen: () => import('./community/ZoneMatchPage') },
  SeeApartmentPage: { name: '查看户型图', screen: () => import('./SeeApartmentPage') },
} satisfies RouteTable<'decoration'>;
