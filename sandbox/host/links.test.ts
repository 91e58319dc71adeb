import { expect, test, vi } from 'vitest';
import { openLink } from './links';

const caseUrl = 'native://decoration/dnaDetail?dnaId=8001&index=0';

test.each<[string, 'openBundle' | 'openPage' | 'toast', ...unknown[]]>([
  [
    'rn://life/NewHomeSun?a=1',
    'openBundle',
    'life',
    { extra_int_rn: 100, app_router: 'rn://life/NewHomeSun?a=1' },
  ],
  [
    'native://user/integral?orderId=7',
    'openBundle',
    'user',
    { extra_int_rn: 100, app_router: 'rn://user/KelIntegralPage?orderId=7' },
  ],
  ['https://example.org/a?b=1', 'openPage', { kind: 'web', url: 'https://example.org/a?b=1' }],
  ['native://user/setting', 'openPage', { kind: 'setting' }],
  [caseUrl, 'openPage', { kind: 'case', dnaId: '8001' }],
  [
    'native://page_id=1?title=片&url=http://a/v.mp4',
    'openPage',
    { kind: 'video', url: 'http://a/v.mp4', title: '片' },
  ],
  ['native://user/login', 'openPage', { kind: 'login' }],
  ['rn://constructor/Home', 'toast', '请升级最新版本app'],
  ['native://user/constructor', 'toast', '请升级最新版本app'],
  ['javascript://%0aalert(1)', 'toast', '请升级最新版本app'],
  ['https://%', 'toast', '请升级最新版本app'],
  ['', 'toast', '请升级最新版本app'],
])('%s leads to %s', (url, operation, ...args) => {
  const screen = { openBundle: vi.fn(), openPage: vi.fn(), toast: vi.fn() };
  openLink({ screen, os: 'android', token: '', askForLogIn: async () => '' }, url);
  expect(screen[operation]).toHaveBeenCalledExactlyOnceWith(...args);
});
