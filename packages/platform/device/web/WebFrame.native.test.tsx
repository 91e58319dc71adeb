/*
 * Tests the native frame on a simulated web view, whose network and processes are steered through
 * `phone`. An iframe stands in the document only while a page is shown, so the tests count
 * iframes.
 */
import { eventually } from '@sandbox/testing/eventually';
import { mount, press } from '@sandbox/testing/mount';
import { beforeEach, expect, test } from 'vitest';
import { phone } from './nativeWebView.testing';
import { WebFrame } from './WebFrame.native';

const frames = () => document.querySelectorAll('iframe');
const mall = <WebFrame source={{ uri: `${location.origin}/missing` }} />;

beforeEach(() => {
  // A test that fails midway would leave the shared `phone` offline for the next.
  phone.isOnline = true;
});

test('a page that was opened without network is loaded by a tap', () => {
  phone.isOnline = false;
  mount(mall);
  press('网页加载失败，点击重试');
  expect(frames()).toHaveLength(0);
  phone.isOnline = true;
  press('网页加载失败，点击重试');
  expect(frames()).toHaveLength(1);
});

test('a page that was opened without network loads when it is back', async () => {
  phone.isOnline = false;
  mount(mall);
  phone.isOnline = true;
  // The reload follows only after the settle time of `onComeback`, hence the waiting.
  window.dispatchEvent(new Event('online'));
  await eventually(() => expect(frames()).toHaveLength(1));
});

test('a page whose process the system has ended comes again', () => {
  mount(mall);
  const [before] = frames();
  phone.endProcesses();
  expect(frames()).toHaveLength(1);
  // A new key mounts a new view: the count stays 1, but the element differs.
  expect(frames()[0]).not.toBe(before);
});
