import { startHost } from '@sandbox/testing';
import { mount } from '@sandbox/testing/mount';
import { Message } from 'dovra-design';
import { expect, test, vi } from 'vitest';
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
