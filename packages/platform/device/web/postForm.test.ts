import { startHost } from '@sandbox/testing';
import { expect, test, vi } from 'vitest';
import { servers } from '@/services/address/servers';
import { postForm } from './postForm.native';

const upload = (signal?: AbortSignal) =>
  postForm(`${servers.fileHost}/file/upload`, { headers: {}, parts: { bucketType: 0 }, signal });

test('on a phone, an upload that nothing moves on ends, as does one that is no longer wanted', async () => {
  const { answers } = await startHost();
  await answers({ path: '/file/upload', answer: { code: 200 } });
  expect(await (await upload()).json()).toEqual({ code: 200 });

  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const halted = upload();
  vi.advanceTimersByTime(60_000);
  vi.useRealTimers();
  await expect(halted).rejects.toThrow('halt');
  await expect(upload(AbortSignal.abort())).rejects.toThrow('ended');
});
