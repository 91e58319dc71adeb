/*
 * Checks that unusable settings fall back to defaults and that a schedule survives the way into
 * texts and back.
 */
import { expect, test } from 'vitest';
import { fieldsOf, loopSettingOf, schedulesOf, textsOf, withChange } from './settings';

test.for(['', 'not json', 'null', '7', '{}'])('unreadable settings %j count as the defaults', (text) => {
  expect(loopSettingOf({ loopSetting: text })).toEqual({ open: 0, time: 30_000 });
  expect(schedulesOf({ time: text })).toEqual([]);
});

test('saving a schedule rewrites its mode and times, and nothing else', () => {
  // Type 7 has no name, so it shows as '工作日' and is saved as 2, that name's position. The `id`
  // must come through untouched.
  const odd = { type: 7, startHour: 7, startMin: 5, endHour: 18, endMin: 0, isOpen: 1, id: 'x' };
  expect(textsOf(odd)).toEqual({ mode: '工作日', boot: '07:05', off: '18:00' });
  expect(withChange([odd, odd], 1, fieldsOf({ ...textsOf(odd), off: '06:09' }))).toEqual([
    odd,
    { ...odd, type: 2, endHour: 6, endMin: 9 },
  ]);
});
