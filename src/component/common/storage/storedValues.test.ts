/*
 * Saves and reads values through the two wrappers around device storage and checks defaults, round
 * trips and expiry. Each test writes its own entries, and the cleanup after it empties the store,
 * so the defaults do not depend on test order.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { CacheStorage } from './CacheStorage';
import { PersistentUtils } from './PersistentUtils';
import { StoredFlags } from './StoredFlags';

const day = 24 * 60 * 60 * 1000;
/**
 * The promise's `resolve` serves as the getter's callback, so a test can await the value.
 */
const ask = <T>(get: (callback: (value: T) => void) => void) => new Promise<T>(get);

afterEach(() => {
  vi.useRealTimers();
  CacheStorage.removeAll();
});

test('what was never stored reads as its default', async () => {
  expect(await ask(PersistentUtils.isValetOrder)).toBe(null);
  expect(await ask(StoredFlags.getPayFlag)).toBe('false');
  expect(await ask(StoredFlags.getScreenPage)).toBe(true);
  expect(await ask(StoredFlags.getNewWelfareTimes)).toBe('false');
});

test('stored values come back, false among them', async () => {
  // False is a stored value, not a missing one: the getter falls back with `??`, where `||` would
  // turn it into null.
  PersistentUtils.saveIsValetOrder(false);
  PersistentUtils.saveLastPayAmount('1200.5');
  StoredFlags.savePayFlag();
  StoredFlags.saveScreenPage();
  expect(await ask(PersistentUtils.isValetOrder)).toBe(false);
  // Reads past the getter to fix the stored shape, a record with the single field `data`.
  expect(await CacheStorage.get('lastPayAmout')).toEqual({ data: '1200.5' });
  expect(await ask(StoredFlags.getPayFlag)).toBe('true');
  expect(await ask(StoredFlags.getScreenPage)).toBe(false);
  StoredFlags.clearPayFlag();
  expect(await ask(StoredFlags.getPayFlag)).toBe('false');
});

test('the adjustment flag belongs to the order that was saved last', async () => {
  const flag = (orderId: number) => ask<string>((callback) => StoredFlags.getAdjustFlag(orderId, callback));
  StoredFlags.saveAdjustFlag('7');
  expect([await flag(7), await flag(8)]).toEqual(['true', 'false']);
  StoredFlags.saveAdjustFlag(8);
  // Saving for order 8 overwrote the only entry, so order 7 is back at the default.
  expect([await flag(7), await flag(8)]).toEqual(['false', 'true']);
  // Clearing writes a 'false' record for the order and does not remove the entry.
  StoredFlags.clearAdjustFlag(8);
  expect(await flag(8)).toBe('false');
});

test.each([
  [undefined, null],
  [null, '到访过'],
  [9 * day, '到访过'],
])('a value saved for %s ms reads %j after eight days', async (expires, value) => {
  // Only the date is faked, so timers that the storage may wait for still run.
  vi.useFakeTimers({ toFake: ['Date'] });
  CacheStorage.save('guide', '到访过', expires);
  expect(await CacheStorage.get('guide')).toBe('到访过');
  // Eight days lie past the default of seven, but within the nine of the last row.
  vi.setSystemTime(Date.now() + 8 * day);
  expect(await CacheStorage.get('guide')).toBe(value);
});
