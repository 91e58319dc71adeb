import type { BundleName, PhoneOS } from '@kelvra/platform';
import { startHost } from '@sandbox/testing';
import { expect, test, vi } from 'vitest';
import { FunNativeUtils, saveOrderId } from './FunNativeUtils';

async function asked(call: () => unknown, bundle: BundleName = 'decoration', os: PhoneOS = 'android') {
  const { log } = await startHost({ bundle, os });
  await call();
  return log.map(({ operation, args }) => [operation, ...args]);
}

const pictures = JSON.stringify({ index: 1, imgListBeen: [{ imgUrl: 'a' }, { imgUrl: 'b' }] });
const utils = FunNativeUtils;

test.each<[string, () => unknown, unknown[], BundleName?, PhoneOS?]>([
  [
    'pictures get their large address',
    () => utils.redirectLookBigImg(pictures),
    [
      'jumpNative',
      7,
      '{"index":1,"imgListBeen":[{"imgUrl":"a","bigImgUrl":"a"},{"imgUrl":"b","bigImgUrl":"b"}]}',
    ],
  ],
  [
    'a case with its quote',
    () => utils.skipToDnaDetail('12', 34),
    ['jumpNative', 8, '{"dnaId":12, "quotePriceId":34 }'],
  ],
  [
    'a case whose id comes from a strange link',
    () => utils.skipToDnaDetail('1,"x":"'),
    ['jumpNative', 8, '{"dnaId":"1,\\"x\\":\\"" }'],
  ],
  ['a case on iOS', () => utils.skipToDnaDetail(12), ['skipToDnaDetail', '12', null], 'decoration', 'ios'],
  ['one page-path entry', () => utils.popTracker(0), ['popTracker', 1]],
  ['a hook that iOS lacks', () => utils.popToTop(() => {}), [], 'decoration', 'ios'],
  ['the tab bar of the decoration bundle', () => utils.handleTabbar(true, false), [], 'decoration', 'ios'],
  [
    'the tab bar of the life bundle',
    () => utils.handleTabbar(true, false),
    ['handleTabbar', true, false],
    'life',
    'ios',
  ],
  ['an id that is not there', () => saveOrderId('undefined'), ['saveOrderId', '']],
  [
    'a bank card',
    () => utils.redirectNativePayForDnaOrder(3, 7, 100, '6222 0000\u00a01', '王', '31', 1, 'HomePage'),
    ['payOnline', 3, '7', 100, 9, '622200001', '王', '31', 1, 'HomePage'],
  ],
  [
    'a payment without a card, in the mall',
    () => utils.redirectNativePayForDnaOrder(1, 7, 100, '6222', '王', '31', 1, 'HomePage'),
    ['payOnline', 1, '7', 100, 9, '', '', '', 1, 'HomePage'],
    'mall',
  ],
  ['a first payment without an order', () => utils.redirectNativePay(null, 2, 0), ['pay', '', 2, 0]],
  [
    'a result as text',
    () => utils.payResult(7, '{}', 'AddBankPage', 1),
    ['payResult', '7', 9, '{}', 'AddBankPage', 1],
  ],
])('%s', async (_, call, expected, bundle, os) => {
  expect(await asked(call, bundle, os)).toEqual(expected.length ? [expected] : []);
});

test('an unreadable album and a video without address open no page, and a host that lacks an operation is left alone', async () => {
  const broken = () => [utils.redirectLookBigImg('{broken'), utils.redirectVideoPage('{}')];
  expect(await asked(broken)).toEqual([]);
  window.kelvraHost!.modules.NativeUtil = {};
  const onToken = vi.fn();
  utils.popTracker();
  utils.fetchToken(onToken);
  expect(onToken).toHaveBeenCalledWith('');
});

test.each([
  ['6.0.0', 4, ['jumpNative', 4, 'u']],
  ['6.0.1', 6, ['jumpNative', 4, 'u']],
  ['6.3.0', 6, ['skipToWebView', 'u', true, {}]],
  ['', 4, ['jumpNative', 4, 'u']],
])('for version "%s" a page event has %i values', async (appVersion, count, webPage) => {
  const { log } = await startHost({ appVersion });
  const version = appVersion.replaceAll('.', '');
  utils.pageEvent(version, 'P', '{}', 1.5, 5, 'before', 'id');
  expect(log[0].args).toHaveLength(count);
  utils.showWebViewAndLogPage(version, 'u', true, {});
  expect([log[1].operation, ...log[1].args]).toEqual(webPage);
});

test('the version is asked for until the host tells it', async () => {
  const open = () => utils.skipWebView('u', false, {});
  const { log, set } = await startHost({ appVersion: '' });
  await open();
  await set({ appVersion: '6.3.0' });
  await open();
  await open();
  const question = 'getBaseRequest';
  utils.sendPageTracker('P');
  utils.popTracker();
  const operations = [question, 'jumpNative', question, 'skipToWebView', 'skipToWebView'];
  expect(log.map(({ operation }) => operation)).toEqual([...operations, 'sendPageTracker', 'popTracker']);
});
