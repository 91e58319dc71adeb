import { setting } from '@kelvra/platform';

export const ENV_ENUM = { DEV: 'dev', CHECK: 'check', RELEASE: 'release' } as const;

/** Which environment this build is for. */
export const Config = {
  get env(): string {
    return setting('environment') || ENV_ENUM.DEV;
  },
};
