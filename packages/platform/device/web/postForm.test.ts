/*
 * Tests the native upload: how it ends on an answer, on silence and on an abort, and how many
 * requests run at once. The queue and its count belong to the module and outlive a test, so an
 * upload left unfinished would take a place from the next test.
 */
import { startHost } from '@sandbox/testing';
import { expect, onTestFinished, test, vi } from 'vitest';
import { servers } from '@/services/address/servers';
import { postForm } from './postForm.native';

const upload = (signal?: AbortSignal) =>
  postForm(`${servers.fileHost}/file/upload`, { headers: {}, parts: { bucketType: 0 }, signal });

test('on a phone, an upload that nothing moves on ends, as does one that is no longer wanted', async () => {
  const { answers } = await startHost();
  await answers({ path: '/file/upload', answer: { code: 200 } });
  expect(await (await upload()).json()).toEqual({ code: 200 });

  // Faked before the upload begins, as its silence timer is set on sending.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const halted = upload();
  vi.advanceTimersByTime(60_000);
  vi.useRealTimers();
  await expect(halted).rejects.toThrow('halt');
  // Aborted before it is queued, so it is rejected without being sent.
  await expect(upload(AbortSignal.abort())).rejects.toThrow('ended');
});

test('of nine pictures four are on their way at a time, and one that is no longer wanted never is', async () => {
  const { answers } = await startHost();
  await answers({ path: '/file/upload', answer: { code: 200 }, times: 8 });
  const send = vi.spyOn(XMLHttpRequest.prototype, 'send');
  onTestFinished(() => send.mockRestore());
  const leave = new AbortController();
  const first = upload(leave.signal);
  const uploads = Array.from({ length: 8 }, () => upload());
  const unwanted = upload(leave.signal);
  // The first and three of the eight; the other five and the unwanted one wait.
  expect(send).toHaveBeenCalledTimes(4);
  leave.abort();
  await expect(unwanted).rejects.toThrow('ended');
  await expect(first).rejects.toThrow('ended');
  for (const { status } of await Promise.all(uploads)) expect(status).toBe(200);
  // The first and the eight make nine. The unwanted one was dropped from the queue without taking
  // a place.
  expect(send).toHaveBeenCalledTimes(9);
});
