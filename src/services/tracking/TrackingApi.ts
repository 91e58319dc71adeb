import { type AnalyticsModule, host } from '@kelvra/platform';

const call =
  <Name extends keyof AnalyticsModule>(name: Name) =>
  (...values: Parameters<AnalyticsModule[Name]>): void => {
    const analytics = host.RNAnalyticsModule as Partial<Record<Name, (...values: unknown[]) => void>>;
    analytics?.[name]?.(...values);
  };

const caughtCall =
  <Name extends keyof AnalyticsModule>(name: Name) =>
  (...values: Parameters<AnalyticsModule[Name]>): void => {
    try {
      call(name)(...values);
    } catch (error) {
      console.error(error);
    }
  };

/** The host's analytics. On a host without it, or without one of its operations, nothing happens. */
export const TrackingApi = {
  get RNAnalyticsModule() {
    return host.RNAnalyticsModule;
  },
  login: call('login'),
  logout: call('logout'),
  profileSet: call('profileSet'),
  profileSetOnce: call('profileSetOnce'),
  track: caughtCall('track'),
  trackEvent: caughtCall('trackEvent'),
  trackPageEvent: caughtCall('trackPageEvent'),
  trackEventName: (name: string, properties: object) => caughtCall('trackEventName')('', name, properties),
  trackViewScreen: call('trackViewScreen'),
  registerSuperProperties: call('registerSuperProperties'),
  clearSuperProperties: () => call('clearSuperProperties')(),
  trackTimerStart: call('trackTimerStart'),
  trackTimerEnd: call('trackTimerEnd'),
};
