import { expect, test } from 'vitest';
import { readDemoLink } from './DemoQuickButton';

test.each([
  ['https://a/demo/push', 'https://a/demo/push', {}],
  ['https://a/b?orderId=1&name=%E5%AE%B6', 'https://a/b', { orderId: '1', name: '%E5%AE%B6' }],
  ['https://a/b?x=1=2&flag?y=3', 'https://a/b', { x: '1', flag: '' }],
])('%s', (link, url, jsonObj) => {
  expect(readDemoLink(link)).toEqual({ url, jsonObj });
});
