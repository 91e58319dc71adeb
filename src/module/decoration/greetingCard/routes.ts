import type { RouteTable } from '@/shell';

export const routes = {
  CardMakePage: { name: '写下您的祝福语', screen: () => import('./CardMakePage') },
  MainCustomCardPage: { name: '定制贺卡', screen: () => import('./MainCustomCardPage') },
  WebCardMakePage: { name: '写下您的祝福语', screen: () => import('./WebCardMakePage') },
  WebMainCustomCardPage: { name: '定制贺卡', screen: () => import('./WebMainCustomCardPage') },
} satisfies RouteTable<'decoration'>;
