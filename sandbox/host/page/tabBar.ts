import home from '../../../src/module/home/images/home.svg?url';
import life from '../../../src/module/home/images/life.svg?url';
import mall from '../../../src/module/home/images/mall.svg?url';
import message from '../../../src/module/home/images/message_un_seleted.svg?url';
import mine from '../../../src/module/home/images/wode.svg?url';
import { h } from './h';

const tabs = {
  Home: { label: 'Tavora', icon: home },
  YouZan: { label: 'Kel商城', icon: mall },
  HomeMessage: { label: '消息', icon: message },
  Life: { label: '生活', icon: life },
  User: { label: '我的', icon: mine },
};

/** The host's tab bar, for bundles that ask for it; each tab leads to that of the home. */
export function tabBar(choose: (tab: string) => void) {
  return h(
    'nav',
    { className: 'tab-bar', hidden: true },
    ...Object.entries(tabs).map(([tab, { label, icon }]) =>
      h('button', { onclick: () => choose(tab) }, h('img', { src: icon, alt: '' }), label),
    ),
  );
}
