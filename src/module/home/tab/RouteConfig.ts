import type { assets } from '../assets';

/** The names under which the home's tabs are opened. */
export const RouteConfig = {
  Home: 'Home',
  Life: 'Life',
  HomeMessage: 'HomeMessage',
  YouZan: 'YouZan',
  Quality: 'Quality',
  User: 'User',
} as const;

export type TabRoute = keyof typeof RouteConfig;

/** "Quality" has a name and a look, but isn't one of the tabs. */
export type Tab = Exclude<TabRoute, 'Quality'>;

export const isTab = (routeName: string): routeName is Tab =>
  Object.hasOwn(RouteConfig, routeName) && routeName !== RouteConfig.Quality;

interface TabLook {
  label: string;
  icon: { default: keyof typeof assets; selected: keyof typeof assets };
}

const look = (label: string, plain: keyof typeof assets, selected: keyof typeof assets): TabLook => ({
  label,
  icon: { default: plain, selected },
});

/** How the tab bar shows them. */
export const RouteMap: Record<TabRoute, TabLook> = {
  Home: look('Tavora', 'home', 'homeSelected'),
  Quality: look('品质', 'qualty', 'qualtySelected'),
  YouZan: look('Kel商城', 'mall', 'mallSelected'),
  HomeMessage: look('消息', 'message_un_seleted', 'message_seleted'),
  Life: look('生活', 'life', 'lifeSelected'),
  User: look('我的', 'wode', 'wodeSelected'),
};
