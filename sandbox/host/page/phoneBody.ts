/*
 * Builds the phone's DOM around a given screen and returns it with a `refresh` that redraws what
 * depends on the host: the status bar, the float and the icon count. The model's sizes reach the
 * styles as CSS variables, while the fit into the window is a separate scale on top of them,
 * worked out again when the phone or the window changes size.
 */
import type { Host } from '../Host';
import { openRender } from '../links';
import { h } from './h';
import type { PhoneScreen } from './PhoneScreen';
import { statusBar } from './statusBar';

const MARGIN = 24;

/** Scales the phone down to fit into the window beside the panels; its layout sizes stay the same. */
function fitIntoWindow(phone: HTMLElement) {
  // Offset sizes leave the scale out, so measuring a phone that is already scaled gives the same
  // result again.
  const { offsetWidth, offsetHeight } = phone;
  const beside = Number(getComputedStyle(document.body).getPropertyValue('--beside'));
  const room = Math.min((innerWidth - beside) / offsetWidth, (innerHeight - MARGIN) / offsetHeight);
  const scale = Math.min(1, room);
  // Scaling leaves the layout box at full size, so negative margins take back the difference: 400
  // by 800 at a scale of 0.75 gets -50px on each side and -200px below.
  const spared = 1 - scale;
  phone.style.scale = String(scale);
  phone.style.margin = `0 ${(-spared * offsetWidth) / 2}px ${-spared * offsetHeight}px`;
}

const sizes = ({ width, height, statusBar, homeIndicator }: Host['model']) =>
  Object.entries({ width, height, 'status-bar': statusBar, 'home-indicator': homeIndicator })
    .map(([name, size]) => `--${name}: ${size}px`)
    .join('; ');

/** The phone around the screen: status bar, the float of a running render, and Android's keys. */
export function phoneBody(host: Host, screen: PhoneScreen) {
  const bar = statusBar(host);
  const render = h('button', { ariaLabel: '渲染进度', onclick: () => openRender(host) });
  const keys = h(
    'div',
    { className: 'keys' },
    h('button', { ariaLabel: '返回键', className: 'back-key', onclick: () => host.back() }),
    h('button', { ariaLabel: '主屏幕键', className: 'home-key', onclick: () => screen.leave() }),
  );
  screen.element.append(render, bar.element);

  const element = h(
    'main',
    { className: `phone ${host.os}`, style: sizes(host.model) },
    screen.element,
    host.isAndroid ? keys : '',
  );
  new ResizeObserver(() => fitIntoWindow(element)).observe(element);
  addEventListener('resize', () => fitIntoWindow(element));

  return {
    element,
    refresh() {
      bar.refresh();
      const { shown } = host.renderView;
      render.hidden = !shown;
      render.textContent = shown?.text ?? '';
      render.className = `render status-${shown?.status}`;
      screen.showCount(host.iconCount);
    },
  };
}
