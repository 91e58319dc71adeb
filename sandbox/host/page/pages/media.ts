/*
 * Builds the pages that show pictures, a video, the camera of a building site and a document. They
 * take what they show from the page's description and need the host only for saving, toasts and
 * the site's picture. The picture viewer keeps no index: the strip's scroll position says which
 * picture is in view.
 */
import { dragWithMouse } from '../../../../packages/platform/web/dragWithMouse';
import type { Host } from '../../Host';
import type { HostPage } from '../../Phone';
import { h } from '../h';
import type { PageView } from './PageView';

/**
 * Narrows the union of host pages to the member of one kind, which gives each builder its exact
 * fields.
 */
type Of<Kind extends HostPage['kind']> = Extract<HostPage, { kind: Kind }>;

export function picturesPage({ pictures, index }: Of<'pictures'>, host: Host, close: () => void): PageView {
  const count = h('span', { className: 'count' }, `${index + 1}/${pictures.length}`);
  const strip = h(
    'div',
    { className: 'strip', onclick: close },
    ...pictures.map((src) => h('img', { src, alt: '' })),
  );
  dragWithMouse(strip, true);
  // Rounds to the nearest picture: scrolled by 780 at a width of 390 gives index 2, shown as 3.
  // The strip needs a width, so this works only once it is laid out.
  const place = () => Math.round(strip.scrollLeft / strip.clientWidth);
  strip.onscroll = () => {
    count.textContent = `${place() + 1}/${pictures.length}`;
  };
  // Saves the picture in view at the time of the click, not the one the page was opened with.
  const save = () =>
    void host.album.save(pictures[place()]).then(
      () => host.screen.toast?.('已保存到相册'),
      () => host.screen.toast?.('保存失败'),
    );
  // Waits a frame because the strip is put into the document only after this function returns;
  // before that its width is 0 and it can't scroll.
  requestAnimationFrame(() => strip.scrollTo({ left: index * strip.clientWidth, behavior: 'instant' }));
  return {
    look: 'dark',
    content: h(
      'div',
      { className: 'viewer' },
      strip,
      count,
      h('button', { className: 'save', onclick: save }, '保存'),
    ),
  };
}

export function videoPage({ url, title }: Of<'video'>): PageView {
  const video = h('video', { src: url, controls: true, autoplay: true, playsInline: true });
  return { title: title || '视频', look: 'dark', content: h('div', { className: 'viewer' }, video) };
}

export function cameraPage({ site }: Of<'camera'>, host: Host): PageView {
  const clock = h('time', {}, new Date().toLocaleTimeString('zh-CN'));
  // The timer would go on after the page has gone, so `onClose` has to clear it.
  const ticking = setInterval(() => {
    clock.textContent = new Date().toLocaleTimeString('zh-CN');
  }, 1000);
  const picture = h('img', { src: host.service.picture('site/building'), alt: '工地画面' });
  return {
    title: '工地直播',
    look: 'dark',
    content: h(
      'div',
      { className: 'viewer live' },
      picture,
      h('span', { className: 'badge' }, '直播中'),
      clock,
      h('p', {}, `摄像头 ${site.sn ?? ''}`),
    ),
    onClose: () => clearInterval(ticking),
  };
}

/**
 * The name shown is the last part of the path, decoded: files/a%20b.pdf reads "a b.pdf". Resolving
 * against the current location allows relative addresses.
 */
export function documentPage({ url, title }: Of<'document'>): PageView {
  return {
    title,
    content: h(
      'div',
      { className: 'body empty' },
      h('div', { className: 'file' }, '📄'),
      h('p', {}, decodeURIComponent(new URL(url, location.href).pathname.split('/').pop() ?? '')),
      h('a', { className: 'wide main', href: url, target: '_blank', rel: 'noopener' }, '打开文件'),
    ),
  };
}
