import { host } from '@kelvra/platform';
import { redact } from 'pre_box';

const write = (level: 'debug' | 'info' | 'error') => (tag: string, message: string) => {
  const text = redact(message);
  host.LogCoreModule?.[level](1, text);
  host.LoganModule?.[level](tag, text);
};

/** Lines for the host's own logs, which keep what the silenced console of a release would lose. */
export const LogCore = { debug: write('debug'), info: write('info'), error: write('error') };

/** The chat's log. */
export const ImLogger = LogCore;
