import { redact } from './redact';

type Level = 'log' | 'info' | 'warn' | 'error';

const ignore = () => {};

/** Keeps lines of these levels out of the phone's log, also those of libraries. */
export function silenceConsole(levels: Level[]): void {
  for (const level of levels) console[level] = ignore;
}

/** The one way to the console: a line that nobody sees isn't built, and one that can't be built is dropped. */
export function writeLine(level: Level, line: () => string): void {
  if (console[level] === ignore) return;
  try {
    console[level](line());
  } catch {}
}

export const log = (...values: unknown[]): void => writeLine('info', () => values.map(redact).join(' '));
export const warn = (...values: unknown[]): void => writeLine('warn', () => values.map(redact).join(' '));
