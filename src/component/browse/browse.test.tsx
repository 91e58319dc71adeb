/*
 * Tests saving, the full-screen page and the swiper against a simulated host with its own album.
 * Most steps go through `eventually`, which repeats a check until it holds, since pictures load
 * and pages slide in their own time. Pictures are found by address and gestures are aimed at their
 * parent element.
 */
import { album } from '@kelvra/platform';
import { takePhoto } from '@sandbox/host/device/photo';
import { startHost, told } from '@sandbox/testing';
import { drag } from '@sandbox/testing/drag';
import { eventually, shows } from '@sandbox/testing/eventually';
import { mount, press } from '@sandbox/testing/mount';
import { openScreen } from '@sandbox/testing/openScreen';
import { Toast } from 'dovra-design';
import { expect, inject, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { ImageSwiper } from './ImageSwiper';
import LargePicBrowsePage from './LargePicBrowsePage';
import { savePicture } from './savePicture';

const service = inject('service');
const rooms = ['nordic', 'chinese', 'modern'].map((style) => `${service}/pictures/room/${style}-living`);
/** The picture, once it has loaded. */
const pictureOf = (address: string) =>
  eventually(() => [...document.querySelectorAll('img')].find(({ src }) => src === address)!.parentElement!);

// The last row expects no message: on Android `savePicture` stays silent unless the download ends
// with status 200. On iOS the address goes straight to the album.
test.for<['android' | 'ios', address: string, message?: string]>([
  ['android', rooms[0], '保存成功'],
  ['ios', rooms[0], '保存成功'],
  // The URL exists but is not a picture.
  ['android', `${service}/worlds/any/log`, '保存失败'],
  ['ios', `${service}/worlds/any/log`, '保存失败'],
  ['android', `${service}/none`],
])('on %s, saving %s reports %s', async ([os, address, message]) => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  await startHost({ os, album: 0 });
  const info = vi.spyOn(Toast, 'info').mockImplementation(() => {});
  await savePicture(address);
  expect(info.mock.calls).toEqual(message ? [[message]] : []);
  // The album starts empty, so it holds one picture after a success and none otherwise; asking for
  // nine would reveal extra copies.
  expect((await album.read({ first: 9 })).items).toHaveLength(message === '保存成功' ? 1 : 0);
  vi.restoreAllMocks();
});

test('a long press saves the picture that was swiped to, a tap leaves the page', async () => {
  await startHost({ os: 'ios', album: 0 });
  const params = { showBigImgurls: rooms, topNumIndex: 1, description: '水电改造' };
  // `isAbove` puts the page on top of another, hence the two routes below, and one after leaving.
  const routes = await openScreen(LargePicBrowsePage, { params, isAbove: true });
  await shows('水电改造');
  const [first, picture] = [await pictureOf(rooms[1]), await pictureOf(rooms[2])];
  // The drag has to start from a settled page, with the second picture at the left edge.
  await eventually(() => expect(first.getBoundingClientRect().x).toBe(0));
  await drag(first, -300, 0);
  await eventually(() => expect(picture.getBoundingClientRect().x).toBe(0));

  // The button stays down until the sheet has appeared, which makes this a long press; it is
  // released only after the option was pressed.
  picture.dispatchEvent(new MouseEvent('mousedown', { bubbles: true, buttons: 1 }));
  await eventually(() => press('保存图片'));
  picture.dispatchEvent(new MouseEvent('mouseup', { bubbles: true }));
  const sizeAt = async (uri: string) => (await (await fetch(uri)).blob()).size;
  const { file } = await takePhoto(rooms[2]);
  // Saving goes on after the press, so the newest album entry is read again until its size in
  // bytes matches.
  await eventually(async () =>
    expect(await sizeAt((await album.read({ first: 1 })).items[0].uri)).toBe(file.size),
  );
  // Neither the long press nor its release counted as a tap that leaves the page.
  expect(routes()).toHaveLength(2);
  // A drag over no distance is a press and release in one place: a tap.
  await drag(picture, 0, 0);
  expect(routes()).toHaveLength(1);
});

test('opened by a link without pictures, it shows the placeholder, and a tap returns to the host', async () => {
  await startHost();
  await openScreen(LargePicBrowsePage);
  const placeholder = () =>
    [...document.querySelectorAll('img')].find(({ src }) => src.includes('default_img'));
  // The click belongs inside the repeated block: while the placeholder is missing, the line throws
  // and is tried again.
  await eventually(() => {
    placeholder()!.click();
    expect(told('finish')).toHaveLength(1);
  });
});

test('the swiper counts its pictures when there are several', async () => {
  const didSelectItem = vi.fn();
  const { draw } = mount(<ImageSwiper dataSource={rooms} didSelectItem={didSelectItem} />);
  // Gives `undefined` when no counter is rendered, instead of failing.
  const counter = () => page.getByText(/^\d\/\d$/).elements()[0]?.textContent;
  expect(counter()).toBe('1/3');
  await drag(await pictureOf(rooms[0]), -250, 0);
  expect(counter()).toBe('2/3');
  (await pictureOf(rooms[1])).click();
  // Both arguments are 1, since the pressed picture is the one swiped into view.
  expect(didSelectItem.mock.calls).toEqual([[1, 1]]);
  draw(<ImageSwiper dataSource={rooms.slice(0, 1)} />);
  expect(counter()).toBe(undefined);
});
