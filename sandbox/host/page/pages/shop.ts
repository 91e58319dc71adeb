/*
 * Builds the checkout, the update notice and the guide to the picture screen. Only the checkout
 * has an outcome: it tells `settle` whether the person confirmed, and does so when the page
 * closes.
 */
import type { Host } from '../../Host';
import type { HostPage } from '../../Phone';
import { h } from '../h';
import type { PageView } from './PageView';

const ways = ['支付宝', '微信支付', '银行卡'];

export function payPage(
  { payment, settle }: Extract<HostPage, { kind: 'pay' }>,
  close: () => void,
): PageView {
  let isPaid = false;
  const pay = () => {
    // Set before closing, as `onClose` passes it on. Leaving in another way settles with false.
    isPaid = true;
    close();
  };
  // `way` counts from 1: 2 gives slice(1, 2), which is 微信支付 alone. Without it all the ways are
  // offered, with the first one checked.
  const offered = payment.way ? ways.slice(payment.way - 1, payment.way) : ways;
  const choices = offered.map((way, index) =>
    h('label', { className: 'row' }, way, h('input', { type: 'radio', name: 'way', checked: index === 0 })),
  );
  // A payment without an amount shows a general label; an amount of 0 still shows ¥0.00.
  return {
    title: '收银台',
    content: h(
      'div',
      { className: 'body pay' },
      h('p', { className: 'hint' }, payment.title),
      h('strong', {}, payment.amount === undefined ? '本期应付款' : `¥${payment.amount.toFixed(2)}`),
      ...choices,
      h('button', { className: 'wide main', onclick: pay }, '确认支付'),
    ),
    onClose: () => settle(isPaid),
  };
}

export function updatePage(host: Host): PageView {
  return {
    title: '检查更新',
    content: h(
      'div',
      { className: 'body empty' },
      h('div', { className: 'logo' }, 'K'),
      h('p', {}, `Kelvra ${host.phone.appVersion}`),
      h('p', { className: 'hint' }, '已是最新版本'),
    ),
  };
}

const steps = ['在“我的画屏”里扫码绑定画屏', '在艺术馆挑选喜欢的画作', '点“推送”，画作就会出现在画屏上'];

export function guidePage(close: () => void): PageView {
  return {
    title: '画屏使用指南',
    content: h(
      'div',
      { className: 'body guide' },
      h('ol', {}, ...steps.map((step) => h('li', {}, step))),
      h('button', { className: 'wide main', onclick: close }, '我知道了'),
    ),
  };
}
