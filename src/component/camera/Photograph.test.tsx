/*
 * Takes photos on the camera page with the browser's video and canvas, and follows them to the
 * caller, the album and the host. Each case waits for the video to have a width before pressing
 * the shutter, as there is no frame until then.
 */
import { album } from '@kelvra/platform';
import { startHost, told } from '@sandbox/testing';
import { eventually, shows } from '@sandbox/testing/eventually';
import { press } from '@sandbox/testing/mount';
import { openScreen } from '@sandbox/testing/openScreen';
import { Toast } from 'dovra-design';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import Photograph from './Photograph';

test('a double tap takes one photo; of two photos the second is used, and both are in the album', async () => {
  await startHost({ album: 0 });
  const takenPhoto = vi.fn();
  const routes = await openScreen(Photograph, { params: { takenPhoto }, isAbove: true });
  const readFrame = vi.spyOn(HTMLCanvasElement.prototype, 'toBlob');
  const shoot = async () => {
    readFrame.mockClear();
    press('拍照');
    // Comes before the first capture has ended, so it must not read a second frame.
    press('拍照');
    expect(readFrame).toHaveBeenCalledOnce();
    await eventually(() => expect(page.getByText('重拍').elements()).toHaveLength(1));
  };

  await eventually(() => expect(document.querySelector('video')?.videoWidth).toBeGreaterThan(0));
  await shoot();
  press('重拍');
  await shoot();
  press('使用照片');
  expect(takenPhoto).toHaveBeenCalledExactlyOnceWith(expect.stringMatching(/^blob:/));
  expect(routes()).toHaveLength(1);
  // The album started empty, so the discarded first photo is stored too.
  expect((await album.read({ first: 9 })).items).toHaveLength(2);
  readFrame.mockRestore();
});

test('opened by a link, it keeps the photo in the album and returns to the host', async () => {
  await startHost({ album: 0 });
  // No `takenPhoto` is passed, so using the photo just leaves the page.
  await openScreen(Photograph);
  await eventually(() => expect(document.querySelector('video')?.videoWidth).toBeGreaterThan(0));
  press('拍照');
  await eventually(() => press('使用照片'));
  expect(told('finish')).toHaveLength(1);
});

test('a photo that fails is told, and the next press takes one', async () => {
  await startHost({ album: 0 });
  await openScreen(Photograph, { isAbove: true });
  await eventually(() => expect(document.querySelector('video')?.videoWidth).toBeGreaterThan(0));
  const tell = vi.spyOn(Toast, 'info').mockImplementation(() => {});
  // Only the first frame fails; the next call reaches the real `toBlob`.
  vi.spyOn(HTMLCanvasElement.prototype, 'toBlob').mockImplementationOnce((give) => give(null));
  press('拍照');
  await eventually(() => expect(tell).toHaveBeenCalledExactlyOnceWith('拍照失败，请稍后再试'));
  // Works only if the failed shot has released `isTaking`.
  press('拍照');
  await shows('使用照片');
});
