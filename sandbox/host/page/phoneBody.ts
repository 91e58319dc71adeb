import type { Host } from '../Host';
import { h } from './h';
import type { PhoneScreen } from './PhoneScreen';

const clock = () => new Date().toLocaleTimeString('zh-CN', { hour: '2-digit', minute: '2-digit' });

const MARGIN = 24;

/** Scales the phone down to fit a small window; its layout sizes stay the same. */
function fitIntoWindow(phone: HTMLElement) {
  const { offsetWidth, offsetHeight } = phone;
  const room = Math.min((innerWidth - MARGIN) / offsetWidth, (innerHeight - MARGIN) / offsetHeight);
  const scale = Math.min(1, room);
  phone.style.scale = String(scale);
  phone.style.marginBottom = `${(scale - 1) * offsetHeight}px`;
}

/** The phone around the screen: status bar, the float of a running render, and Android's keys. */
export function phoneBody(host: Host, screen: PhoneScreen) {
  const time = h('time', {}, clock());
  const network = h('i');
  const render = h('div', { className: 'render' });
  const keys = h(
    'div',
    { className: 'keys' },
    h('button', { ariaLabel: '返回键', className: 'back-key', onclick: () => host.back() }),
    h('button', { ariaLabel: '主屏幕键', className: 'home-key', onclick: () => screen.leave() }),
  );
  screen.element.append(
    render,
    h('div', { className: 'status-bar' }, time, network, h('i', { className: 'battery' })),
  );
  setInterval(() => {
    time.textContent = clock();
  }, 5000);

  const element = h(
    'main',
    { className: `phone ${host.options.os}` },
    screen.element,
    host.isAndroid ? keys : '',
  );
  new ResizeObserver(() => fitIntoWindow(element)).observe(element);
  addEventListener('resize', () => fitIntoWindow(element));

  return {
    element,
    refresh() {
      network.className = host.phone.online ? (host.phone.wifi ? 'wifi' : 'mobile') : 'offline';
      const { shown } = host.renderView;
      render.hidden = !shown;
      render.textContent = shown?.text ?? '';
      render.className = `render status-${shown?.status}`;
      screen.showCount(host.iconCount);
    },
  };
}
