/*
 * Runs the sound functions in a real browser, with files from the test service. The first test
 * covers loading, pausing and the end; the second takes a recording from the microphone through an
 * upload back to playback.
 */
import { startHost } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { beforeEach, expect, inject, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { uploadPicture, uploadProfiles } from '@/services/upload';
import { loadSound, startRecording } from '.';

// A browser makes no sound before the first touch.
beforeEach(() => userEvent.click(document.documentElement, { force: true, position: { x: 1, y: 0 } }));

test('a sound reports its end, not its pause; a missing one is rejected', async () => {
  await expect(loadSound(`${inject('service')}/media/none.wav`)).rejects.toThrow();
  const sound = await loadSound(`${inject('service')}/media/voice-message.wav`);
  const [interrupted, onEnd] = [vi.fn(), vi.fn()];
  // The pause comes before playback has really begun, so the pending attempt is aborted. Neither
  // that nor the later end may reach this first callback.
  sound.play(interrupted);
  sound.pause();
  expect(sound.isPlaying()).toBe(false);
  sound.play(onEnd);
  expect(sound.isPlaying()).toBe(true);
  await eventually(() => expect(onEnd).toHaveBeenCalledExactlyOnceWith(true));
  expect(interrupted).not.toHaveBeenCalled();
});

test('a recording can be uploaded, and played from the file service', async () => {
  await startHost();
  const voice = await eventually(async () => {
    const recording = await startRecording();
    await new Promise((resolve) => setTimeout(resolve, 500));
    const { uri } = await recording.stop();
    // Loading proves that the recording is playable before it is uploaded; the half second above
    // gives the recorder something to encode.
    (await loadSound(uri)).release();
    return uri;
  });
  const { fileUrl } = await uploadPicture(voice, uploadProfiles.chat('', 'chat-voice', 'voice.aac'));
  const onEnd = vi.fn();
  (await loadSound(fileUrl)).play(onEnd);
  await eventually(() => expect(onEnd).toHaveBeenCalledWith(true));
});
