import { setBundleName } from '@kelvra/platform';
import { startHost, told } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { mount, press } from '@sandbox/testing/mount';
import type { Navigation } from 'pre_box';
import { ScrollView } from 'react-native';
import { expect, inject, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { measuredHtml } from './measuredHtml';
import { SiteFrame } from './SiteFrame';
import { WebViewAutoHeight } from './WebViewAutoHeight';
import WebViewPage, { type WebViewParams } from './WebViewPage';

const frame = () => document.querySelector('iframe');

test.each([
  [`${inject('service')}/pictures/room/nordic-living`, true],
  ['javascript:alert(1)', false],
  ['blob:http://localhost/1', false],
  ['', false],
  [undefined, false],
])('the address %s is opened: %s', async (url, isOpened) => {
  setBundleName('user');
  await startHost();
  const goBack = vi.fn();
  const navigation = { state: { params: { url, title: '隐私政策' } }, setParams() {}, goBack };
  mount(
    <WebViewPage
      navigation={navigation as unknown as Navigation<WebViewParams>}
      screenProps={{ index: 0 }}
    />,
  );
  expect(page.getByRole('heading').element().textContent).toBe('隐私政策');
  expect(frame()?.src).toBe(isOpened ? url : undefined);
  press('返回');
  expect(goBack).toHaveBeenCalledOnce();
});

test.each([
  ['kelvra', 0, 1],
  ['tessik', 1, 0],
] as const)(
  'a foreign page opens in the host of %s, in a frame only for staff',
  async (app, frames, pages) => {
    await startHost({ app });
    const url = 'https://login.example.com/';
    mount(<SiteFrame url={url} />);
    await eventually(() =>
      expect(document.querySelectorAll('iframe').length + told('pushNative').length).toBe(1),
    );
    expect(document.querySelectorAll('iframe')).toHaveLength(frames);
    expect(told('pushNative')).toEqual(Array(pages).fill([url]));
  },
);

test('an article is as high as its content, also when that grows later', async () => {
  const article = `<body><style>
    p { height: 300px; animation: grow 0s 0.3s forwards }
    @keyframes grow { to { height: 500px } }
  </style><p>文章</p></ body>`;
  mount(
    <ScrollView>
      <WebViewAutoHeight source={{ html: article }} minHeight={200} initialHeight={400} />
    </ScrollView>,
  );
  const height = () => frame()?.getBoundingClientRect().height;
  expect(height()).toBe(400);
  await eventually(() => expect(height()).toBe(300));
  await eventually(() => expect(height()).toBe(500));
});

test('only the first end of a body is taken, and a document without one is refused', () => {
  const [first, second] = measuredHtml('<body>$&</body><p></body>').split('<p>');
  expect(first).toMatch(/^<body>\$&<style>(.|\n)*<\/style>\n<\/body>$/);
  expect(second).toBe('</body>');
  expect(() => measuredHtml('<p>文章</BODY>')).toThrow('<p>文章</BODY>');
  expect(() => measuredHtml()).toThrow('HTML');
});
