import { startHost } from '@sandbox/testing';
import { drag } from '@sandbox/testing/drag';
import { mount, press } from '@sandbox/testing/mount';
import { Message } from 'dovra-design';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { phone } from '../../../../../packages/platform/video/nativeVideo.testing';
import { CaseVideo } from './CaseVideo';

vi.mock('@kelvra/platform/video', () => import('../../../../../packages/platform/video/Video.native'));

test.each(['ios', 'android'] as const)('a recording in the chat above silences a video on %s', async (os) => {
  await startHost({ bundle: 'decoration', os });
  const { draw } = mount(<CaseVideo uri="https://example.com/v.mp4" onFinish={() => draw(null)} />);
  expect(phone.isPlaying()).toBe(true);
  Message.sendMessage('message.sound.pause');
  await vi.waitFor(() => expect(phone.isPlaying()).toBe(false));
});

test.each([
  ['its start', 0],
  ['its middle', 30],
])('on Android a call also pauses a video that has ended and plays again from %s', async (_, seconds) => {
  await startHost({ bundle: 'decoration', os: 'android' });
  mount(<CaseVideo uri="https://example.com/v.mp4" onFinish={() => {}} />);
  press('视频');
  phone.endVideo();
  const thumb = page.getByRole('slider').element();
  if (seconds) await drag(thumb, thumb.parentElement!.clientWidth / -2, 0);
  press('播放');
  await vi.waitFor(() => expect(phone.isPlaying()).toBe(true));
  expect(Number(thumb.ariaValueNow)).toBeCloseTo(seconds, 0);
  phone.ring();
  await vi.waitFor(() => expect(phone.isPlaying()).toBe(false));
});
