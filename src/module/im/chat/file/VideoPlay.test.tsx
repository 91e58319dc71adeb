import { startHost, told } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { press } from '@sandbox/testing/mount';
import { openScreen } from '@sandbox/testing/openScreen';
import { expect, test, vi } from 'vitest';
import { phone } from '../../../../../packages/platform/video/nativeVideo.testing';
import VideoPlay from './VideoPlay';

vi.mock('@kelvra/platform/video', () => import('../../../../../packages/platform/video/Video.native'));

test('the back key leaves full screen first', async () => {
  await startHost({ bundle: 'im' });
  const routes = await openScreen(VideoPlay, { isAbove: true });
  await eventually(() => press('全屏'));
  (routes().at(-1)!.params as { backPressed(): void }).backPressed();
  await eventually(() => press('全屏'));
  expect(routes()).toHaveLength(2);
});

test('a video that ends in full screen leaves the chat behind it, upright and uncovered', async () => {
  await startHost({ bundle: 'im' });
  const routes = await openScreen(VideoPlay, { params: { url: 'https://example.com/v.mp4' }, isAbove: true });
  await eventually(() => press('全屏'));
  expect(told('setScreenOrientation')).toEqual([['landscape']]);
  phone.endVideo();
  expect(told('setScreenOrientation')).toEqual([['landscape'], ['portrait']]);
  await eventually(() => expect(routes().map(({ routeName }) => routeName)).toEqual(['Other']));
  expect(phone.players()).toBe(0);
});
