/*
 * Runs the article player against the native Video module with a simulated phone, which can end,
 * fail or interrupt the sound. The tests drive it through VideoAction and check what the phone
 * plays.
 */
import { events } from '@kelvra/platform';
import { startHost } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { mount } from '@sandbox/testing/mount';
import { PreStrings } from 'pre_box';
import { flushSync } from 'react-dom';
import { expect, test, vi } from 'vitest';
import { phone } from '../../../../packages/platform/video/nativeVideo.testing';
import Playback from './Playback';
import { VideoAction } from './VideoAction';

// Vitest hoists this call above the imports, so Playback already gets the native module when it is
// loaded.
vi.mock('@kelvra/platform/video', () => import('../../../../packages/platform/video/Video.native'));

test("on Android an article's sound is silent after its end, and a call still pauses it when it plays again", async () => {
  await startHost({ bundle: 'life', os: 'android' });
  mount(<Playback />);
  const play = () => flushSync(() => VideoAction.play({}));
  VideoAction.changeSource('https://example.com/a.mp3');
  play();
  expect(phone.isPlaying()).toBe(true);
  phone.endVideo();
  expect(phone.isPlaying()).toBe(false);
  play();
  expect(phone.isPlaying()).toBe(true);
  phone.ring();
  expect(phone.isPlaying()).toBe(false);
});

test.each([
  ['when the network is back', () => events.emit('reconnected')],
  [
    'when it is played again',
    () => {
      // Each call is flushed by itself. Batched together, the stop and the play would leave isPlay
      // as it was, and the player would see no change of its paused prop.
      flushSync(VideoAction.stop);
      flushSync(() => VideoAction.play({}));
    },
  ],
])("an article's sound that failed goes on where it was %s", async (_, act) => {
  await startHost({ bundle: 'life' });
  mount(<Playback />);
  VideoAction.changeSource('https://example.com/a.mp3');
  flushSync(() => VideoAction.play({}));
  phone.failVideo(12);
  expect(phone.isPlaying()).toBe(false);
  act();
  await eventually(() => expect(phone.isPlaying()).toBe(true));
  expect(PreStrings.currentTime).toBe(12);
});
