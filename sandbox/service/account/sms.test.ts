import { afterEach, expect, test, vi } from 'vitest';
import type { World } from '../World';
import { testWorld } from '../world.testing';
import { type SmsTarget, sendSms, verifySms } from './sms';

// The real class needs Node; the inbox only uses a world as a key.
vi.mock('@sandbox/service/World', () => ({
  worldPart: (seed: () => unknown) => {
    const parts = new WeakMap();
    return (world: object) => parts.get(world) ?? parts.set(world, seed()).get(world);
  },
}));
afterEach(() => void vi.useRealTimers());

const target: SmsTarget = { mobile: '13800138001', kind: 'bankCard', subject: '6222' };

test('a code holds once, and only for its own phone, kind and subject', () => {
  const world = {} as World;
  const { code } = sendSms(world, target);
  for (const other of [{ mobile: '13800138002' }, { kind: 'demand' as const }, { subject: '6333' }]) {
    expect(() => verifySms(world, { ...target, ...other }, code)).toThrow('已失效');
  }
  expect(() => verifySms(world, target, '')).toThrow('验证码错误');
  verifySms(world, target, code);
  expect(() => verifySms(world, target, code)).toThrow('已失效');
});

test('a code dies after five wrong tries, and after ten minutes', () => {
  vi.useFakeTimers();
  const world = {} as World;
  const guessed = sendSms(world, target);
  for (let count = 0; count < 5; count++) expect(() => verifySms(world, target, '0')).toThrow('验证码错误');
  expect(() => verifySms(world, target, guessed.code)).toThrow('已失效');
  const late = sendSms(world, target);
  vi.advanceTimersByTime(600_001);
  expect(() => verifySms(world, target, late.code)).toThrow('已失效');
});

test('a requested code reaches the inbox and not the response', async () => {
  const world = testWorld();
  const { ask } = await world.signIn('owner');
  expect((await ask('/account/sendlogsms', { mobile: '138', smsType: 3 })).code).toBe(0);
  const response = await ask('/account/sendlogsms', { mobile: target.mobile, smsType: 3 });
  const inbox = await (await fetch(`${world.url}/sms`)).json();
  expect(inbox).toMatchObject([{ mobile: target.mobile, kind: 'demand' }]);
  expect(JSON.stringify(response)).not.toContain(inbox[0].code);
});
