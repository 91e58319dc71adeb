import type { RouteTable } from '@/shell';

export const routes = {
  SubmitApartmentPage: { name: '提交户型', screen: () => import('./SubmitApartmentPage') },
  EditApartmentPage: { name: '编辑户型', screen: () => import('./EditApartmentPage') },
  SubmitApartmentSuccessPage: {
    name: '提交户型成功',
    screen: () => import('./SubmitApartmentSuccessPage'),
  },
  NonApartmentPage: { name: '户型提交成功-其他户型', screen: () => import('./NonApartmentPage') },
} satisfies RouteTable<'decoration'>;
