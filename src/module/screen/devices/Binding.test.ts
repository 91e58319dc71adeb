import { startHost, told } from '@sandbox/testing';
import { CacheUtil } from 'pre_box';
import { afterEach, expect, test, vi } from 'vitest';
import { PageScope } from '@/component/page';
import { ServiceError } from '@/services';
import type { Screen } from '../records';
import { readCode } from '../service/screens';
import { Binding } from './Binding';
import { DeviceService } from './DeviceService';

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

test.for<[string, object?]>([
  ['A4:7B:01:KS1', { macId: 'A4:7B:01', productId: 'KS1' }],
  ['+:x'],
  ['a/#:x'],
  ['https://example.com:80/menu'],
  ['A47B:'],
  ['hello'],
])('the code %s', ([text, code]) => expect(readCode(text)).toEqual(code));

type Case = [
  string,
  { isAdmin: boolean; bindState?: number; isLost?: boolean; screenAt?: number; closesAt?: number },
  string[],
];

test.for<Case>([
  ['the screen confirms', { isAdmin: true, bindState: 0, screenAt: 1000 }, ['画屏绑定成功！', 'guide']],
  [
    'service and screen both confirm',
    { isAdmin: true, bindState: 1, screenAt: 1000 },
    ['画屏绑定成功！', 'guide'],
  ],
  ['only the service confirms', { isAdmin: true, bindState: 1 }, ['画屏绑定成功！', 'first page']],
  ['the screen is late', { isAdmin: true, bindState: 0, screenAt: 6000 }, ['question']],
  ['the request fails', { isAdmin: true }, ['']],
  [
    'only the response is lost',
    { isAdmin: false, bindState: 2, isLost: true },
    ['绑定成功，等待管理员审核', 'guide'],
  ],
  ['a member', { isAdmin: false, bindState: 2 }, ['绑定成功，等待管理员审核', 'guide']],
  ['the page closes first', { isAdmin: false, bindState: 2, closesAt: 1000 }, ['绑定成功，等待管理员审核']],
])('binding: %s', async ([, { isAdmin, bindState, isLost, screenAt, closesAt }, expected]) => {
  await startHost({ bundle: 'screen' });
  vi.useFakeTimers();
  vi.spyOn(CacheUtil, 'read').mockImplementation(async (_key, callback) => callback(null));
  vi.spyOn(DeviceService, 'bindScreen').mockImplementation(async () => {
    if (isLost) throw new ServiceError({ code: -1 }, '网络异常');
    return bindState ?? Promise.reject(new Error());
  });
  vi.spyOn(DeviceService, 'queryScreenList').mockResolvedValue([{ macId: 'a', bindState } as Screen]);
  const seen: string[] = [];
  const scope = new PageScope();
  const unmount = scope.attach();
  const binding = new Binding(
    { macId: 'a', isAdmin },
    {
      scope,
      show: (box) => box?.isAutoClose && seen.push(box.textDesc ?? ''),
      askAboutScreen: () => seen.push('question'),
      toFirstPage: () => seen.push('first page'),
    },
  );
  binding.submit('客厅');
  if (screenAt) setTimeout(() => binding.hear({ code: 13, message: '{}' }), screenAt);
  if (closesAt) setTimeout(unmount, closesAt);
  await vi.advanceTimersByTimeAsync(20_000);
  expect([...seen, ...told('saveScreenGuideFlag').map(() => 'guide')]).toEqual(expected);
});
