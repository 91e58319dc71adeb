/*
 * Tests the browser's frame with real iframes: which addresses it opens, how a page from a text
 * talks with the app, and what a reload does to the frame's window. Loads and messages arrive
 * later, so `eventually` waits for them.
 */
import { eventually } from '@sandbox/testing/eventually';
import { mount } from '@sandbox/testing/mount';
import { createRef } from 'react';
import { expect, test } from 'vitest';
import { WebFrame } from './WebFrame';

const frames = () => document.querySelectorAll('iframe');

test.each(['javascript:alert(1)', 'data:text/html,x', 'file:///etc/passwd', '', undefined])(
  'no page is opened for the address %s',
  (uri) => {
    // Without `html` a refused address leaves nothing to show, so no iframe is rendered.
    mount(<WebFrame source={{ uri: uri as string }} />);
    expect(frames()).toHaveLength(0);
  },
);

test('a page from a text exchanges messages with the app, but cannot reach into it', async () => {
  const heard: string[] = [];
  const titles: string[] = [];
  const ref = createRef<WebFrame>();
  // The bridge tells the title only on `load` and `hashchange`, so the page changes its hash after
  // its title. The sandbox gives it an origin of its own, so reaching for `parent.document`
  // throws.
  const script = `
    addEventListener('message', (event) => { document.title = event.data; location.hash = '1'; });
    try { parent.document.title = 'taken over'; } catch { ReactNativeWebView.postMessage('kept apart'); }`;
  mount(
    <WebFrame
      ref={ref}
      source={{ html: `<title>第一页</title><body><script>${script}</script></body>` }}
      onMessage={({ nativeEvent }) => heard.push(nativeEvent.data)}
      onNavigationStateChange={({ title }) => titles.push(title)}
    />,
  );
  await eventually(() => expect(titles).toEqual(['第一页']));
  expect(heard).toEqual(['kept apart']);

  // Comes from the app's own window instead of the frame's, so the listener drops it.
  window.postMessage('not from the page', '*');
  ref.current?.postMessage('第二页');
  await eventually(() => expect(titles).toEqual(['第一页', '第二页']));
  expect(heard).toEqual(['kept apart']);
});

test('a page that is loaded again before it has come begins in a new frame, where the browser cannot drop it', async () => {
  const ref = createRef<WebFrame>();
  let loads = 0;
  mount(<WebFrame ref={ref} source={{ uri: `${location.origin}/missing` }} onLoad={() => (loads += 1)} />);
  const [frame] = frames();
  const first = frame.contentWindow;
  // The first load is still under way, so the same iframe is taken out and put in again, which
  // gives it a new window.
  ref.current?.reload();
  const second = frame.contentWindow;
  expect(second === first).toBe(false);
  await eventually(() => expect(loads).toBe(1));
  // `onLoad` has ended the load before, so this time the frame stays in place and keeps its
  // window.
  ref.current?.reload();
  await eventually(() => expect(loads).toBe(2));
  expect(frame.contentWindow === second).toBe(true);
});
