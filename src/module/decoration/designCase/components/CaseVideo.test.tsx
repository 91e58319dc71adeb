/*
 * Runs the case video against a simulated phone on both systems, since iOS and Android use
 * different players. The tests cover what interrupts a video, how it goes on after its end, and
 * how it recovers from a failure.
 */
import { startHost } from '@sandbox/testing';
import { drag } from '@sandbox/testing/drag';
import { eventually, hides, shows } from '@sandbox/testing/eventually';
import { mount, press } from '@sandbox/testing/mount';
import { Message } from 'dovra-design';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { phone } from '../../../../../packages/platform/video/nativeVideo.testing';
import { CaseVideo } from './CaseVideo';

// The tests run in a browser, so the native player has to be put in by name for `phone` to drive
// it.
vi.mock('@kelvra/platform/video', () => import('../../../../../packages/platform/video/Video.native'));

test.each(['ios', 'android'] as const)('a recording in the chat above silences a video on %s', async (os) => {
  await startHost({ bundle: 'decoration', os });
  // Finishing takes the video off the screen, as a parent would. On iOS the pause message arrives
  // as `onFinish`, so the sound stops only because of this.
  const { draw } = mount(<CaseVideo uri="https://example.com/v.mp4" onFinish={() => draw(null)} />);
  expect(phone.isPlaying()).toBe(true);
  Message.sendMessage('message.sound.pause');
  await vi.waitFor(() => expect(phone.isPlaying()).toBe(false));
});

// Without a drag, playing after the end seeks to 0. A drag seeks first, which clears the ended
// mark, so playing goes on from the chosen place.
test.each([
  ['its start', 0],
  ['its middle', 30],
])('on Android a call also pauses a video that has ended and plays again from %s', async (_, seconds) => {
  await startHost({ bundle: 'decoration', os: 'android' });
  mount(<CaseVideo uri="https://example.com/v.mp4" onFinish={() => {}} />);
  press('视频');
  phone.endVideo();
  const thumb = page.getByRole('slider').element();
  // The thumb is at the right end by now; half the track to the left is the middle, 30 seconds in.
  if (seconds) await drag(thumb, thumb.parentElement!.clientWidth / -2, 0);
  press('播放');
  await vi.waitFor(() => expect(phone.isPlaying()).toBe(true));
  // With 0 digits the position may be off by less than half a second.
  expect(Number(thumb.ariaValueNow)).toBeCloseTo(seconds, 0);
  phone.ring();
  await vi.waitFor(() => expect(phone.isPlaying()).toBe(false));
});

// On iOS the failure notice is itself the button; on Android the video is tapped first and then
// its play button.
test.each([
  ['ios', ['视频无法播放，点击重试']],
  ['android', ['视频', '播放']],
] as const)(
  'on %s a video that failed without a network says so, and a tap plays it on',
  async (os, buttons) => {
    await startHost({ bundle: 'decoration', os });
    mount(<CaseVideo uri="https://example.com/v.mp4" onFinish={() => {}} />);
    phone.failVideo(12);
    await shows('视频无法播放');
    for (const button of buttons) press(button);
    await eventually(() => expect(phone.isPlaying()).toBe(true));
    await hides('视频无法播放');
  },
);
