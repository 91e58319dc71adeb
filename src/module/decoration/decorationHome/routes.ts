/*
 * Registers the decoration home page, whose module is imported only when `screen` is called.
 */
import type { RouteTable } from '@/shell';

export const routes = {
  HomePage: { name: '装修首页', screen: () => import('./HomePage') },
} satisfies RouteTable<'decoration'>;
