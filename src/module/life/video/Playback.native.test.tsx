import { startHost } from '@sandbox/testing';
import { mount } from '@sandbox/testing/mount';
import { flushSync } from 'react-dom';
import { expect, test, vi } from 'vitest';
import { phone } from '../../../../packages/platform/video/nativeVideo.testing';
import Playback from './Playback';
import { VideoAction } from './VideoAction';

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
