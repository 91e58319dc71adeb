/*
 * Checks which way of choosing opens for each phone: our own page, the host's picker, or the alert
 * for a refusal. The three are gathered into one list, so an extra one fails as well as a missing
 * one.
 */
import { startHost, type TestHostOptions, told } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { Alert } from 'react-native';
import { expect, test, vi } from 'vitest';
import { FunNativeUtils } from '@/services/host/FunNativeUtils';
import { AppUtils } from '../common/utils/AppUtils';
import { choosePictures } from './choosePictures';

const denied = { camera: true, photos: false, notifications: true };

// On iOS the host's picker starts with app version 6.0.3, hence the pair around it.
test.for<[TestHostOptions, asked: string[]]>([
  [{ os: 'android' }, ['CameraPicker']],
  [{ os: 'ios', appVersion: '6.0.2' }, ['CameraPicker']],
  [{ os: 'ios', appVersion: '6.0.3' }, ['host']],
  [{ os: 'ios', permissions: denied }, ['没有相册权限']],
])('on %j pictures are asked of: %j', async ([phone, asked]) => {
  await startHost(phone);
  const [navigate, callBack] = [vi.fn(), vi.fn()];
  const alert = vi.spyOn(Alert, 'alert').mockImplementation(() => {});
  // One earlier picture and a maximum of 2 leave a single place, so a pick makes two in all.
  choosePictures({ navigate }, { imageSave: ['old'], maximum: 2, callBack });
  // The host answers in order: when it has answered the same questions again, nothing more will be asked.
  await new Promise<void>((done) =>
    FunNativeUtils.checkAuthorized(2, () => AppUtils.getAppVersion(() => done())),
  );
  const opened = navigate.mock.calls.map(([name]) => name);
  const said = alert.mock.calls.map(([text]) => text);
  expect([...opened, ...told('showPicker').map(() => 'host'), ...said]).toEqual(asked);
  // The host of the test picks the newest picture.
  if (asked[0] === 'host') await eventually(() => expect(callBack.mock.lastCall?.[0]).toHaveLength(2));
});
