import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ServiceError } from '@/services/request/ServiceError';
import { outcomeOf } from './outcomeOf';

const { isConnected, isSessionRefused } = vi.hoisted(() => ({
  isConnected: vi.fn(async () => true),
  isSessionRefused: vi.fn(() => false),
}));
vi.mock(import('@kelvra/platform'), async (load) => ({ ...(await load()), isConnected }));
vi.mock(import('@/services/session/baseRequest'), async (load) => ({ ...(await load()), isSessionRefused }));

const lost = new ServiceError({ code: -1 }, '');
const emptied = new ServiceError({ code: 1 }, '');
const refusal = new ServiceError({ code: 7 }, '库存不足');

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

async function run(options: Partial<Parameters<typeof outcomeOf<string>>[1]> & { error: unknown }) {
  const onUnknown = vi.fn();
  const refresh = vi.fn(async () => true);
  const pending = outcomeOf<string>(async () => Promise.reject(options.error), {
    refresh,
    isWaitedFor: () => true,
    onUnknown,
    ...options,
  });
  await vi.runAllTimersAsync();
  return { outcome: await pending, told: onUnknown.mock.calls.length };
}

const found = async () => ({ result: 'order 7' });
const none = async () => undefined;

test.for([
  ['a refusal', { error: refusal }, { status: 'refused', error: refusal }, 0],
  ['a lost response', { error: lost }, { status: 'unknown' }, 1],
  ['a success without its payload', { error: emptied }, { status: 'unknown' }, 1],
  ['a write that the service knows', { error: lost, find: found }, { status: 'done', result: 'order 7' }, 0],
  ['one that it does not know', { error: lost, find: none }, { status: 'refused', error: lost }, 0],
] as const)('%s', async ([, options, outcome, told]) => {
  expect(await run(options)).toEqual({ outcome, told });
});

test('what never left the phone is a failure', async () => {
  isConnected.mockResolvedValueOnce(false);
  expect((await run({ error: lost })).outcome.status).toBe('refused');
});

test('a failed upload before the write is a failure', async () => {
  const pending = outcomeOf(async (step) => void (await step(Promise.reject(lost))), {
    refresh: async () => true,
    isWaitedFor: () => true,
    onUnknown() {},
  });
  expect((await pending).status).toBe('refused');
});

test.for([
  ['goes on when the service has done the first one', lost, found, undefined, ['take', 'give'], 'done'],
  ['ends when it has not', lost, none, undefined, ['take'], 'refused'],
  ['ends when it has refused the first one', refusal, found, undefined, ['take'], 'refused'],
  ['knows that it is half done', lost, found, refusal, ['take', 'give'], 'half done'],
] as const)('a write of two requests %s', async ([, first, find, second, sent, expected]) => {
  const requests: string[] = [];
  const request = async (name: string, error?: ServiceError) => {
    requests.push(name);
    if (error) throw error;
    return name;
  };
  const outcome = await outcomeOf(
    async (step) => {
      await step(request('take', first), find);
      await request('give', second);
    },
    { refresh: async () => true, isWaitedFor: () => true, onUnknown() {} },
  );
  expect(requests).toEqual(sent);
  expect('isHalfDone' in outcome && outcome.isHalfDone ? 'half done' : outcome.status).toBe(expected);
});

test('it waits for the new log-in while the session has ended', async () => {
  const find = vi.fn(found).mockRejectedValueOnce(lost);
  isSessionRefused.mockReturnValueOnce(true).mockReturnValueOnce(true);
  const start = Date.now();
  expect((await run({ error: lost, find })).outcome.status).toBe('done');
  expect([find.mock.calls.length, Date.now() - start]).toEqual([2, 9000]);
});

test('it asks again until the service can say, but only while the page is open', async () => {
  const find = vi.fn(found).mockRejectedValueOnce(lost).mockRejectedValueOnce(lost);
  expect(await run({ error: lost, find })).toEqual({
    outcome: { status: 'done', result: 'order 7' },
    told: 1,
  });
  expect(find).toHaveBeenCalledTimes(3);

  const refresh = vi.fn(async () => false);
  await run({ error: lost, refresh, isWaitedFor: () => refresh.mock.calls.length < 2 });
  expect(refresh).toHaveBeenCalledTimes(2);
});
