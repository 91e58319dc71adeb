import { setting } from '@kelvra/platform';

export const ENV_ENUM = { DEV: 'dev', CHECK: 'check', RELEASE: 'release' } as const;

/** The environment of this build. A shipped one shows customers no alerts, also when no setting names it. */
export const Config = {
  get env(): string {
    return setting('environment') || (__DEV__ ? ENV_ENUM.DEV : ENV_ENUM.RELEASE);
  },
};
