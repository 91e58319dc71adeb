import { host, setBundleName } from '@kelvra/platform';
import { startHost } from '@sandbox/testing';
import { expect, test } from 'vitest';
import { apiEntries } from '../request/apiEntry';
import { uploadProfiles } from '../upload';
import { ApiConfigs } from './ApiConfigs';
import { endpoints } from './endpoints';

const first = {
  apiServer: 'https://api.one/',
  mSiteServer: 'https://m.one/',
  fileHost: 'https://file.one',
  iop: 'https://iop.one',
};

async function change(list: unknown): Promise<void> {
  host.NativeUtil!.getHosts = async () => (typeof list === 'string' ? list : JSON.stringify(list));
  await ApiConfigs.changeHosts();
}

test('addresses follow the list of the host application', async () => {
  await startHost();
  const own = endpoints({ HOUSES: '/house/list' });
  await change(first);
  expect(own.HOUSES).toBe('https://api.one/house/list');
  await change({ ...first, apiServer: 'https://api.two/', env: 'pre' });
  expect(own.HOUSES).toBe('https://api.two/house/list');
  expect(ApiConfigs.hostweb).toBe('https://m.one');
  expect(ApiConfigs.iop).not.toBe(first.iop);
});

test.each([
  ['no JSON', '<html>', 'https://api.one', 'https://file.one'],
  [
    'no file host',
    { apiServer: 'https://api.two/', mSiteServer: '/' },
    'https://api.two',
    'https://file.one',
  ],
  ['no API server', { fileHost: 'https://file.two' }, 'https://api.one', 'https://file.one'],
])('a list with %s leaves the rest as it was', async (_, list, api, file) => {
  await startHost();
  await change(first);
  await change(list);
  expect([ApiConfigs.host, ApiConfigs.fileHost]).toEqual([api, file]);
});

test('one file service of the build takes all uploads', async () => {
  await startHost();
  const atStart: typeof import('./servers') = await import(/* @vite-ignore */ `./servers.ts?${'start'}`);
  expect(`${atStart.servers.fileHost}/file/upload`).toBe(uploadProfiles.demand().url);
});

test('the chat takes its own servers from a list that lacks the others', async () => {
  await startHost({ bundle: 'im' });
  await change({ tessikApi: 'https://chat.one' });
  setBundleName('decoration');
  expect(ApiConfigs.tessikApi).toBe('https://chat.one');
});

test('a call is a path in the app and a whole address without a host', async () => {
  const calls = apiEntries('maintain', ['queryRecords']);
  await startHost();
  ApiConfigs.host = 'https://api.one';
  expect(calls.queryRecords.url).toBe('/maintain/queryRecords');
  expect(ApiConfigs.wrapUrl('programOrder', 'v5/confirm')).toBe('/programOrder/v5/confirm');
  await startHost({ os: 'web' });
  expect(calls.queryRecords.url).toBe('https://api.one/maintain/queryRecords');
});
