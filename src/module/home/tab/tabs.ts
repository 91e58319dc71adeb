import type { ComponentType } from 'react';
import type { RouteEntry } from '@/shell';
import * as HomeFeedPage from '../feed/HomeFeedPage';
import { MessageTabIcon } from '../message/MessageTabIcon';
import type { Tab } from './RouteConfig';

interface TabEntry extends RouteEntry {
  /** A tab icon that shows more than a picture. It is there before the tab's screen is. */
  icon?: ComponentType<{ focused: boolean }>;
}

/** The home's tabs in the order of the bar. */
export const tabs: Record<Tab, TabEntry> = {
  // The home always starts with it.
  Home: { name: '首页', screen: async () => HomeFeedPage },
  YouZan: { name: 'Kel商城', screen: () => import('../outsideMall/YouZanTabPage') },
  HomeMessage: {
    name: '消息',
    screen: () => import('../message/MessageTabPage'),
    icon: MessageTabIcon,
  },
  Life: { name: '生活', screen: () => import('../life/LifePage') },
  User: { name: '我的', screen: () => import('../mine/MinePage') },
};
