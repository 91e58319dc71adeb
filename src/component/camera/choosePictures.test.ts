import { startHost, type TestHostOptions } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { expect, test, vi } from 'vitest';
import { choosePictures } from './choosePictures';

const denied = { camera: true, photos: false, notifications: true };

test.for<[TestHostOptions, asked: string]>([
  [{ os: 'android' }, 'page'],
  [{ os: 'ios', appVersion: '6.0.2' }, 'page'],
  [{ os: 'ios', appVersion: '6.0.3' }, 'host'],
  [{ os: 'ios', permissions: denied }, 'nobody'],
])('on %j pictures are asked of: %s', async ([phone, asked]) => {
  await startHost(phone);
  const [navigate, callBack] = [vi.fn(), vi.fn()];
  choosePictures({ navigate }, { imageSave: ['old'], maximum: 2, callBack });
  await new Promise((resolve) => setTimeout(resolve, 50));
  await eventually(() => expect(navigate).toHaveBeenCalledTimes(asked === 'page' ? 1 : 0));
  // The host of the test picks the newest picture.
  await eventually(() =>
    expect(callBack.mock.calls.map(([chosen]) => chosen.length)).toEqual(asked === 'host' ? [2] : []),
  );
});
