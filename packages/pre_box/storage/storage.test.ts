/*
 * Runs the two kinds of store against the same device storage: `CacheUtil`, which answers from
 * memory first, and `otherStore`, which reads the storage each time. Many saves and removals are
 * not awaited on purpose, because the stores share one queue and a later read waits for them. Each
 * test starts with a frozen date and ends by removing all expiring entries, so that counts and
 * keys don't carry over.
 */
import { textStore } from '@kelvra/platform';
import { DeviceStore } from '@sandbox/host/device/DeviceStore';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { CacheUtil } from './CacheUtil';
import { ExpiringStore } from './ExpiringStore';
import { PersistentUtils } from './PersistentUtils';

const day = 24 * 60 * 60 * 1000;
const otherStore = new ExpiringStore({ readsMemory: false });
/**
 * Resolves with the first value the callback gets, null included.
 */
const read = (key: string) => new Promise((resolve) => void CacheUtil.read(key, resolve));

// Only the date is faked. Promises and timers run as usual, so the storage queue still makes
// progress.
beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'] }));
afterEach(async () => {
  vi.useRealTimers();
  await otherStore.removeAll();
});

test.each([
  ['left out', undefined, 6 * day, 'v'],
  ['left out', undefined, 8 * day, null],
  ['1 s', 1000, 2000, null],
  ['null', null, 800 * day, 'v'],
])('with a lifetime of %s (%s) an entry reads after %s ms as %s', async (_, lifetime, later, value) => {
  // The expiry is computed before `save` first waits, so moving the clock right after it counts in
  // full: 8 days is past the default 7, while 6 is not.
  CacheUtil.save('k', 'v', lifetime);
  vi.setSystemTime(Date.now() + later);
  expect(await read('k')).toBe(value);
});

test('the stores share their entries, and memory follows both', async () => {
  CacheUtil.save('k', { a: 1 });
  expect(await otherStore.read('k')).toEqual({ a: 1 });
  // This store doesn't read memory but still writes to it. Otherwise the next read would find the
  // old { a: 1 } there.
  otherStore.save('k', { a: 2 });
  expect(await read('k')).toEqual({ a: 2 });
  otherStore.remove('k');
  expect(await read('k')).toBeNull();
});

test('a value is a copy: changing it changes nothing that is kept', async () => {
  const value = { list: [1] };
  CacheUtil.save('k', value);
  // The value was already serialized when `save` returned, so this push comes too late to be
  // stored. Each read parses the text anew, which keeps the next push out as well.
  value.list.push(2);
  ((await read('k')) as typeof value).list.push(3);
  expect(await read('k')).toEqual({ list: [1] });
});

test('a callback that fails on the stored value is called again with null', async () => {
  CacheUtil.save('draft', '{broken');
  const parsed = vi.fn((text: string | null) => text && JSON.parse(text));
  await CacheUtil.read('draft', parsed);
  expect(parsed.mock.calls).toEqual([['{broken'], [null]]);
});

test('a record keeps its value under data', async () => {
  PersistentUtils.saveCache('k', 5);
  expect(await new Promise((resolve) => PersistentUtils.loadCache('k', resolve))).toEqual({ data: 5 });
  PersistentUtils.remove('k');
  expect(await new Promise((resolve) => PersistentUtils.loadCache('k', resolve))).toBeNull();
});

test('the 1001st entry pushes out the one that expires first, and removeAll leaves plain texts alone', async () => {
  await textStore.setItem('im_chat_owner', 'me');
  await otherStore.save('short', 1, day);
  // Every save checks the count. The last one makes 1001 entries, a surplus of one, and "short"
  // goes because it ends after 1 day and the others after 7.
  for (let index = 0; index < 1000; index++) await otherStore.save(`entry${index}`, index);
  expect(await otherStore.read('short')).toBeNull();
  expect(await otherStore.read('entry0')).toBe(0);
  // Only keys with the store's prefix are removed; the chat text was written without it.
  await otherStore.removeAll();
  expect(await otherStore.read('entry0')).toBeNull();
  expect(await textStore.getItem('im_chat_owner')).toBe('me');
});

test('a value that the full storage refuses leaves no older one behind', async () => {
  await otherStore.save('draft', 'old');
  const set = vi.spyOn(DeviceStore.prototype, 'setItem').mockRejectedValue(new Error('The database is full'));
  CacheUtil.save('draft', 'new');
  // The new value still comes from memory, although its write failed and the old row was removed.
  expect(await read('draft')).toBe('new');
  set.mockRestore();
  // Empties the memory, as after a restart, so that the next read shows what the storage really
  // holds.
  ExpiringStore.forgetRead();
  expect(await read('draft')).toBeNull();
});

test("a row that can't be read doesn't keep the others from being removed", async () => {
  for (const key of ['house', 'draft', 'payment']) await otherStore.save(key, 'mine');
  await otherStore.save('guide', true, null);
  // Taken before the spy is set, so that the mock can call the real method for the other keys.
  const { getItem } = DeviceStore.prototype;
  const get = vi.spyOn(DeviceStore.prototype, 'getItem').mockImplementation(function (
    this: DeviceStore,
    key,
  ) {
    return key.endsWith('draft') ? Promise.reject(new Error('Row too big')) : getItem.call(this, key);
  });
  // The unreadable row counts as no entry and is removed with the expiring ones. "guide" stays
  // because its expiry is null.
  await CacheUtil.removeExpiring();
  get.mockRestore();
  const kept = await Promise.all(['house', 'draft', 'payment', 'guide'].map((key) => otherStore.read(key)));
  expect(kept).toEqual([null, null, null, true]);
});
