import { tsImport } from 'tsx/esm/api';

/** The sandbox's service for plain Node. */
export const { startService } = await tsImport('../sandbox/service/index.ts', import.meta.url);
