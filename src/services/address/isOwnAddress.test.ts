import { startHost } from '@sandbox/testing';
import { expect, test } from 'vitest';
import { ApiConfigs } from './ApiConfigs';
import { isOwnAddress } from './isOwnAddress';

test('an address is our own inside the app and on the servers in use', async () => {
  await startHost();
  const { origin, host } = new URL(ApiConfigs.host);
  const own = ['rn://im/chat', 'native://user/info', 'h5://Page', `${ApiConfigs.activityHostWeb}/#/Page`];
  ApiConfigs.fileHost = 'https://files.example.com/unifyfile';
  const strange = [
    'https://files.example.com/unifyfile/page.html',
    'https://example.com/',
    `${origin}@example.com/`,
    `${origin}.example.com/`,
    `ftp://${host}/`,
    `javascript:"${origin}/"`,
    '',
  ];
  expect(own.filter(isOwnAddress)).toEqual(own);
  expect(strange.filter(isOwnAddress)).toEqual([]);
});
