/*
 * Builds the pages around the person's account: log-in, profile, settings, notifications and
 * identity check. Each function reads the host once while building its view, and the handlers
 * write back through the host, so a page that is already open doesn't follow later changes by
 * itself. Closing is left to the title bar unless an action has to end the page, as logging out
 * and verifying do.
 */
import type { Host } from '../../Host';
import { openLink } from '../../links';
import type { Phone } from '../../Phone';
import { people } from '../../people';
import { h } from '../h';
import type { PageView } from './PageView';

const row = (label: string, value: Node | string) =>
  h('div', { className: 'row' }, h('span', {}, label), value);

function toggle(isOn: boolean, change: (isOn: boolean) => void) {
  const box = h('input', { type: 'checkbox', className: 'switch', checked: isOn });
  // Reports only what the person switches; the initial state is given at creation and fires
  // nothing.
  box.onchange = () => change(box.checked);
  return box;
}

export function loginPage(host: Host): PageView {
  const accounts = Object.entries(people).map(([user, name]) =>
    h('button', { className: 'account', onclick: () => void host.logIn(user) }, name),
  );
  return {
    title: '登录',
    content: h(
      'div',
      { className: 'body login' },
      h('div', { className: 'logo' }, 'K'),
      h('h2', {}, '欢迎来到Kelvra'),
      h('p', {}, '请选择一个体验账号'),
      ...accounts,
    ),
    // Runs however the page is closed. With a token the log-in has succeeded and there is nothing
    // to report; without one, the host learns that the person gave up.
    onClose: () => {
      if (!host.token) void host.giveUpLogIn();
    },
  };
}

export function infoPage(host: Host): PageView {
  const user = host.session?.user;
  if (!user)
    return { title: '个人资料', content: h('div', { className: 'body empty' }, '登录后查看个人资料') };
  const name = h('input', { className: 'name', value: user.nickName, maxLength: 12, ariaLabel: '昵称' });
  // Fires when the input is committed, not on each key. The session's user is changed in place, so
  // the panel's refresh and the bundles' message come after it.
  name.onchange = () => {
    user.nickName = name.value;
    host.screen.refresh?.();
    void host.send('action_change_user_info');
  };
  // The sex is an index into the three labels, with the first also serving for other numbers. The
  // mobile number hides its fourth to seventh digits: 12345678901 becomes 123****8901.
  return {
    title: '个人资料',
    content: h(
      'div',
      { className: 'body' },
      row('头像', h('img', { className: 'avatar', src: user.avatar, alt: '' })),
      row('昵称', name),
      row('性别', ['保密', '男', '女'][user.sex] ?? '保密'),
      row('手机号', user.mobile.replace(/^(\d{3})\d{4}/, '$1****')),
      row('实名认证', host.phone.verified ? '已认证' : '未认证'),
    ),
  };
}

export function settingPage(host: Host, close: () => void): PageView {
  const notices = toggle(host.phone.permissions.notifications, (notifications) =>
    setPermission(host, { notifications }),
  );
  const dark = toggle(host.phone.dark, (isDark) => void host.set({ dark: isDark }));
  // Closes this page first, so it isn't left on the stack with the data of a session that has
  // ended.
  const leave = () => {
    close();
    void host.logOut();
  };
  return {
    title: '设置',
    content: h(
      'div',
      { className: 'body' },
      row('消息通知', notices),
      row('深色模式', dark),
      row('当前版本', host.phone.appVersion),
      h(
        'button',
        { className: 'wide', onclick: () => openLink(host, 'rn://user/AgreementPage') },
        '服务协议',
      ),
      ...(host.token ? [h('button', { className: 'wide', onclick: leave }, '退出登录')] : []),
    ),
  };
}

function setPermission(host: Host, changed: Partial<Phone['permissions']>) {
  // Reads the permissions at the time of the change, so switching one keeps the current state of
  // the others.
  void host.set({ permissions: { ...host.phone.permissions, ...changed } });
}

export function noticesPage(host: Host): PageView {
  const notices = toggle(host.phone.permissions.notifications, (notifications) =>
    setPermission(host, { notifications }),
  );
  return { title: '通知', content: h('div', { className: 'body' }, row('允许Kelvra发送通知', notices)) };
}

export function verifyPage(host: Host, close: () => void): PageView {
  const verify = () => {
    // The page closes once the phone has taken the change, while the toast appears at once.
    void host.set({ verified: true }).then(close);
    host.screen.toast?.('认证成功');
  };
  return {
    title: '实名认证',
    content: h(
      'div',
      { className: 'body' },
      row('姓名', host.session?.user.nickName ?? ''),
      row('证件', '居民身份证'),
      h('p', { className: 'hint' }, '认证信息仅用于签约和支付，我们会妥善保护。'),
      h('button', { className: 'wide main', onclick: verify }, '确认认证'),
    ),
  };
}
