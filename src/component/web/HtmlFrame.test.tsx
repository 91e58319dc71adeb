/*
 * Loads HTML into a real frame through the phone's implementation and checks what gets out of it:
 * web links to `onLink`, phone numbers to the system, nothing from the content's own scripts. Both
 * tests wait for the frame's address to reach a certain fragment before they look inside.
 */
import { eventually } from '@sandbox/testing/eventually';
import { mount } from '@sandbox/testing/mount';
import { Linking } from 'react-native';
import { expect, test, vi } from 'vitest';
import { WebViewAutoHeight } from './WebViewAutoHeight';

// Replaces the frame alone; the rest of the platform module stays real.
vi.mock(import('@kelvra/platform'), async (load) => ({
  ...(await load()),
  WebFrame: (await import('../../../packages/platform/device/web/WebFrame.native')).WebFrame as never,
}));

test('on a phone a tap opens a link once, however often the page was measured, and nothing else opens', async () => {
  const onLink = vi.fn();
  const openURL = vi.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const html = `<body>
    <script>ReactNativeWebView.postMessage('rn://user/LogIn')</script>
    <img src="data:," onerror="document.title = 9999">
    <a id="script" href="javascript://%0Adocument.title = 9999">脚本</a>
    <a id="link" href="https://example.com/a?b=1"><b>链接</b></a>
    <a id="phone" href="tel:400-820-8820">电话</a>
  </body>`;
  mount(<WebViewAutoHeight source={{ html }} minHeight={0} onLink={onLink} />);
  const page = () => document.querySelector('iframe')!.contentWindow!;
  await eventually(() => expect(page().location.hash).toBe('#3'));
  // The second click lands on the bold text inside the link, so the listener has to look up to the
  // enclosing anchor.
  for (const link of ['#script', '#link b', '#phone'])
    page().document.querySelector<HTMLElement>(link)!.click();
  // The first address has a scheme and "://" like a web link, and is refused for its `javascript:`
  // start.
  expect(onLink.mock.calls).toEqual([['https://example.com/a?b=1']]);
  expect(openURL.mock.calls).toEqual([['tel:400-820-8820']]);
  // Lacks the nonce that HtmlFrame puts before its own messages, so it is ignored.
  (page() as unknown as { ReactNativeWebView: Window }).ReactNativeWebView.postMessage('rn://user/LogIn');
  expect(onLink).toHaveBeenCalledOnce();
  expect(page().document.title).not.toBe('9999');
});

test('a phone lays a fragment out in the width that it has', async () => {
  // The content brings no head, so the viewport has to be added for it.
  mount(<WebViewAutoHeight source={{ html: '<body>商品详情</body>' }} minHeight={0} />);
  const frame = () => document.querySelector('iframe')!;
  await eventually(() => expect(frame().contentWindow!.location.hash).toBe('#3'));
  expect(frame().clientWidth).toBeLessThanOrEqual(innerWidth);
});
