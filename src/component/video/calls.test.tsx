/*
 * Checks on the phone's video implementation that an outside interruption pauses a standalone
 * player and that its controls know it.
 */
import { eventually } from '@sandbox/testing/eventually';
import { mount, press } from '@sandbox/testing/mount';
import { Message } from 'dovra-design';
import { expect, test, vi } from 'vitest';
import { phone } from '../../../packages/platform/video/nativeVideo.testing';
import { StandaloneVideoPlayer } from '.';

// Vitest hoists this above the imports, so the player already gets the replacement.
vi.mock('@kelvra/platform/video', () => import('../../../packages/platform/video/Video.native'));

test.each([
  ['a call', phone.ring],
  ['a recording', () => Message.sendMessage('message.sound.pause')],
])('%s pauses a video, and one tap plays it on', async (_, interrupt) => {
  mount(<StandaloneVideoPlayer source={{ uri: 'https://example.com/v.mp4' }} showOnStart />);
  expect(phone.isPlaying()).toBe(true);
  interrupt();
  await eventually(() => expect(phone.isPlaying()).toBe(false));
  // If the player's own state had missed the pause, its button would still offer to pause.
  press('播放');
  expect(phone.isPlaying()).toBe(true);
});
