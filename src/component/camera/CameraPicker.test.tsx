/*
 * Drives the album page through its checkboxes and buttons against a test host and checks what
 * reaches the caller. The cases mount the page through `open`, with a stubbed navigation, except
 * the last, which enters by `openScreen` as a link would. Pictures are compared by the two digits
 * in their file names, so orders read as short lists. `host` is set by `open`, so read it only
 * after that call.
 */
import { startHost, type TestHost, type TestHostOptions, told } from '@sandbox/testing';
import { eventually, shows } from '@sandbox/testing/eventually';
import { mount, press } from '@sandbox/testing/mount';
import { openScreen } from '@sandbox/testing/openScreen';
import type { Navigation } from 'pre_box';
import { Alert } from 'react-native';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import CameraPicker, { type CameraPickerParams } from './CameraPicker';

let host: TestHost;

/**
 * Resolves only when twelve checkboxes are on the page, so a test can press at once. An override
 * in `phone` has to keep the album at 12 pictures, or the wait fails.
 */
async function open(params: Partial<CameraPickerParams> = {}, phone: TestHostOptions = {}) {
  host = await startHost({ album: 12, ...phone });
  const callBack = vi.fn();
  const navigation = {
    state: { routeName: 'CameraPicker', key: '', params: { imageSave: [], callBack, ...params } },
    setParams: vi.fn(),
    navigate: vi.fn(),
    goBack: vi.fn(),
    addListener: () => ({ remove() {} }),
  };
  mount(<CameraPicker navigation={navigation as unknown as Navigation<CameraPickerParams>} />);
  await eventually(() => expect(page.getByRole('checkbox').elements()).toHaveLength(12));
  /** The numbers of the pictures that the caller got. */
  const chosen = () => callBack.mock.lastCall?.[0].map(nameOf);
  return { navigation, callBack, chosen };
}

/**
 * 'IMG_0012.jpg' gives '12': the slice takes the two characters before '.jpg'. A string stands for
 * itself, and a record without a file name gives its URI, as 'older' does below.
 */
const nameOf = (picture: string | { filename?: string; uri: string }) =>
  typeof picture === 'string' ? picture : (picture.filename?.slice(-6, -4) ?? picture.uri);
const tick = (...names: string[]) => {
  for (const name of names) press(`IMG_00${name}.jpg`, 'checkbox');
};
const toast = () => page.getByRole('status').elements()[0]?.textContent;

test('what is ticked goes to the caller in that order, up to the maximum', async () => {
  const { navigation, chosen } = await open({ imageSave: ['old', { uri: 'older' }], maximum: 4 });
  // The second press on 12 unticks it, leaving 'old', 'older' and '11': three of four places.
  tick('12', '11', '12');
  expect(toast()).toBe(undefined);
  // 12 takes the fourth place, now behind 11, and 10 is refused.
  tick('12', '10');
  expect(toast()).toBe('最多可以添加4张图片哦！');
  press('拍照');
  expect(navigation.navigate).not.toHaveBeenCalled();
  press('确定');
  expect(chosen()).toEqual(['old', 'older', '11', '12']);
  expect(navigation.goBack).toHaveBeenCalledOnce();
  await eventually(() => expect(host.log.at(-1)?.operation).toBe('popTracker'));
});

test('a caller that moves on by itself gets the navigation, also from the back key', async () => {
  const { navigation, callBack } = await open({ isScreen: true });
  tick('09');
  // The back handler is passed through `setParams`, so the latest call holds the one that knows
  // the tick.
  navigation.setParams.mock.lastCall?.[0].backPressed();
  expect(callBack).toHaveBeenCalledWith([expect.objectContaining({ filename: 'IMG_0009.jpg' })], navigation);
  expect(navigation.goBack).not.toHaveBeenCalled();
});

test('a new photo stands first, before what was chosen meanwhile', async () => {
  const { navigation, chosen } = await open();
  press('拍照');
  await eventually(() => expect(navigation.navigate).toHaveBeenCalledOnce());
  const [route, { takenPhoto }] = navigation.navigate.mock.lastCall!;
  expect(route).toBe('Photograph');
  tick('05');
  // The test album gains no picture here, so its newest one, 12, plays the new photo.
  takenPhoto('file:///photo.jpg');
  await eventually(() => expect(page.getByRole('checkbox', { checked: true }).elements()).toHaveLength(2));
  press('确定');
  expect(chosen()).toEqual(['12', '05']);
});

test('a new photo does not exceed the maximum when the last place was taken meanwhile', async () => {
  const { navigation, chosen } = await open({ maximum: 1 });
  press('拍照');
  await eventually(() => expect(navigation.navigate).toHaveBeenCalledOnce());
  // Takes the only place after the camera was opened, so the limit has to be checked again when
  // the photo arrives.
  tick('05');
  navigation.navigate.mock.lastCall![1].takenPhoto('file:///photo.jpg');
  await shows('最多可以添加1张图片哦');
  press('确定');
  expect(chosen()).toEqual(['05']);
});

test('an album that could not be read at first appears all the same', async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  // The check is in `open`: its twelve checkboxes appear only if the album is read again after the
  // failure.
  await open({}, { albumFails: true });
});

test('without the permission the camera stays closed, and the page says why', async () => {
  const { navigation } = await open(
    {},
    { permissions: { camera: false, photos: true, notifications: true } },
  );
  const alert = vi.spyOn(Alert, 'alert').mockImplementation(() => {});
  press('拍照');
  await eventually(() => expect(alert).toHaveBeenCalledWith('没有相机权限'));
  expect(navigation.navigate).not.toHaveBeenCalled();
});

test('text from a link in place of the earlier pictures counts as none', async () => {
  const { chosen } = await open({ imageSave: 'x' as never });
  tick('12');
  press('确定');
  expect(chosen()).toEqual(['12']);
});

test('opened by a link, it returns to the host', async () => {
  await startHost();
  await openScreen(CameraPicker);
  await eventually(() => press('确定'));
  expect(told('finish')).toHaveLength(1);
});
