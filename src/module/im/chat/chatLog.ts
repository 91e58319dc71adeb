import { ImLogger } from '@/services';

const TAG = 'IMLog';

export const chatLog = {
  debug: (line: string) => ImLogger.debug(TAG, line),
  info: (line: string) => ImLogger.info(TAG, line),
  error: (line: string, error?: unknown) =>
    ImLogger.error(TAG, line + (error instanceof Error ? error.message : String(error ?? ''))),
};
