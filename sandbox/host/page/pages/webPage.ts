import type { Host } from '../../Host';
import type { HostPage } from '../../Phone';
import { h } from '../h';
import type { PageView } from './PageView';

/** Gives a page of our own site the session and the bridge. Returns the cleanup. */
function connect(frame: HTMLIFrameElement, host: Host, close: () => void) {
  const setCookie = (token: string, age: number) => {
    // biome-ignore lint/suspicious/noDocumentCookie: the cookie must be there before the frame loads
    document.cookie = `accessToken=${token}; path=${new URL(host.service.url).pathname}/webApi; max-age=${age}; samesite=strict`;
  };
  const onMessage = ({
    source,
    origin,
    data,
  }: MessageEvent<{ method?: string; argument?: string } | null>) => {
    if (source !== frame.contentWindow || origin !== location.origin || !data?.method) return;
    host.log.push({ module: 'WebViewBridge', operation: data.method, args: [data.argument] });
    if (data.method === 'plan.submitIdea') host.screen.toast?.('修改意见已保存');
    if (data.method === 'navigation.goBack') close();
  };
  setCookie(host.token, 3600);
  window.addEventListener('message', onMessage);
  return () => {
    setCookie('', 0);
    window.removeEventListener('message', onMessage);
  };
}

/** A page of any other site is untrusted: it runs scripts, but isolated from this origin and its storage. */
export function webPage(
  { kind, url }: Extract<HostPage, { kind: 'web' | 'vr' }>,
  host: Host,
  close: () => void,
): PageView {
  const { href, hostname } = new URL(url);
  const isOwn = ['activity', 'site'].some((site) => href.startsWith(`${host.service.url}/${site}/`));
  const frame = h('iframe', { className: 'web', title: '网页' });
  frame.setAttribute('sandbox', `allow-scripts allow-forms allow-popups${isOwn ? ' allow-same-origin' : ''}`);
  const onClose = isOwn ? connect(frame, host, close) : undefined;
  frame.src = url;
  return {
    title: kind === 'vr' ? '3D漫游' : hostname,
    content: frame,
    look: kind === 'vr' ? 'dark' : undefined,
    onClose,
  };
}
