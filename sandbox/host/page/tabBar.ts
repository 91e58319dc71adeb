import { h } from './h';

const tabs = { Home: 'Tavora', YouZan: 'Kel商城', HomeMessage: '消息', Life: '生活', User: '我的' };

/** The host's tab bar, for bundles that ask for it; each tab leads to that of the home. */
export function tabBar(choose: (tab: string) => void) {
  return h(
    'nav',
    { className: 'tab-bar', hidden: true },
    ...Object.entries(tabs).map(([tab, label]) => h('button', { onclick: () => choose(tab) }, label)),
  );
}
