import { redact } from './redact';

/** The one way to the console: a line that can't be built or written is dropped. */
export function writeLine(level: 'log' | 'info' | 'warn', line: () => string): void {
  try {
    console[level](line());
  } catch {}
}

export const log = (...values: unknown[]): void => writeLine('info', () => values.map(redact).join(' '));
export const warn = (...values: unknown[]): void => writeLine('warn', () => values.map(redact).join(' '));
