import { mount } from '@sandbox/testing/mount';
import { createRef } from 'react';
import { expect, onTestFinished, test, vi } from 'vitest';
import { phone as albumPhone } from '../files/nativeAlbum.testing';
import { Camera } from './Camera.native';
import type { CameraHandle } from './Camera.types';
import { phone } from './nativeCamera.testing';

test('a photo that was asked for too early is taken once the camera is ready', async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  phone.isReady = false;
  const camera = createRef<CameraHandle>();
  mount(<Camera ref={camera} />);
  // Asked at 0, 2 and 4 seconds without an answer; the request at 6 seconds, after the camera
  // became ready, gets the photo.
  const photo = camera.current!.capture();
  await vi.advanceTimersByTimeAsync(5000);
  phone.isReady = true;
  await vi.advanceTimersByTimeAsync(5000);
  await expect(photo).resolves.toMatch(/^data:/);
  // The repeating timer must end with the photo.
  expect(vi.getTimerCount()).toBe(0);
});

// The same error code has two outcomes; the domain decides whether the capture still succeeds.
test.each([
  ['unseen', 'RCTErrorDomain', true],
  ['not at all', 'PHPhotosErrorDomain', false],
])('a photo that the album saves %s is there: %s', async (_, domain, isThere) => {
  albumPhone.save = () => Promise.reject(Object.assign(new Error(), { code: 'E_UNABLE_TO_SAVE', domain }));
  const camera = createRef<CameraHandle>();
  mount(<Camera ref={camera} />);
  const isTaken = await camera.current!.capture().then(
    () => true,
    () => false,
  );
  expect(isTaken).toBe(isThere);
});
