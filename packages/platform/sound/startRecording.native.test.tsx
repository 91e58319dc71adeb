/*
 * Mounts a paused video beside `KeepMicrophone`, then records: stopping must succeed and give a
 * `file:` address, which `startRecording` makes from a bare path.
 */
import { mount } from '@sandbox/testing/mount';
import { expect, test } from 'vitest';
import { Video } from '../video/Video.native';
import { KeepMicrophone } from './KeepMicrophone.native';
import { startRecording } from './startRecording.native';

test('an iPhone records while a page below holds a video', async () => {
  mount(
    <>
      <Video source={{ uri: 'https://example.com/v.mp4' }} paused />
      <KeepMicrophone />
    </>,
  );
  const recording = await startRecording();
  expect((await recording.stop()).uri).toMatch(/^file:.*m4a$/);
});
