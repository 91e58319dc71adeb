/*
 * Converts between the stored properties of a screen and what the settings pages show and edit.
 * The readers parse JSON text and fill in defaults, so the pages need no checks of their own.
 * textsOf and fieldsOf turn a schedule into labels and back, and withChange puts the result into a
 * copy of the list.
 */
import { readJson } from '@/component/common/utils/readJson';
import { twoDigits } from '@/component/time/splitTime';
import { listOf } from '@/services';
import type { DeviceProperties, PowerSchedule } from '../records';

export const intervals = [
  { label: '30秒', time: 30_000 },
  { label: '1分钟', time: 60_000 },
  { label: '2分钟', time: 120_000 },
  { label: '5分钟', time: 300_000 },
  { label: '10分钟', time: 600_000 },
  { label: '半小时', time: 1_800_000 },
  { label: '一小时', time: 3_600_000 },
  { label: '二小时', time: 7_200_000 },
];

export function loopSettingOf({ loopSetting }: DeviceProperties) {
  const { open, time } = readJson<{ open?: number; time?: number }>(loopSetting) ?? {};
  // Only the number 1 counts as on. `||` also replaces a time of 0, so the interval is never zero.
  return { open: open === 1 ? 1 : 0, time: time || intervals[0].time };
}

export function lightOf(properties: DeviceProperties) {
  const { open, light } = readJson<{ open?: number; light?: number }>(properties.light) ?? {};
  // A brightness of 0 becomes 50 just like a missing one; the slider starts at 1.
  return { brightState: open === 1, brightness: light || 50 };
}

export const schedulesOf = ({ time }: DeviceProperties) => listOf(readJson<PowerSchedule[]>(time));

/** By `type`. */
const modeNames = ['每天', '周末', '工作日'];
/**
 * Sets only the order on the wheel. The number saved is the position in `modeNames`, so both lists
 * must spell the names alike.
 */
export const modeChoices = ['工作日', '每天', '周末'];

export interface ScheduleTexts {
  mode: string;
  boot: string;
  off: string;
}

export const textsOf = ({ type, startHour, startMin, endHour, endMin }: PowerSchedule): ScheduleTexts => ({
  mode: modeNames[type] ?? '工作日',
  boot: `${twoDigits(startHour)}:${twoDigits(startMin)}`,
  off: `${twoDigits(endHour)}:${twoDigits(endMin)}`,
});

export function fieldsOf({ mode, boot, off }: ScheduleTexts): PowerSchedule {
  // '07:30' and '22:00' are joined to '07:30:22:00' and split into 7, 30, 22 and 0.
  const [startHour, startMin, endHour, endMin] = `${boot}:${off}`.split(':').map(Number);
  // `isOpen` is left out, so withChange keeps the old one. A name outside `modeNames` would give
  // -1.
  return { type: modeNames.indexOf(mode), startHour, startMin, endHour, endMin };
}

/** Every other field goes back to the screen as it came. */
export const withChange = (list: PowerSchedule[], index: number, change: Partial<PowerSchedule>) =>
  list.map((schedule, at) => (at === index ? { ...schedule, ...change } : schedule));
