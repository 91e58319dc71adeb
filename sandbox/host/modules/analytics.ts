import type { AnalyticsModule, LoganModule, LogCoreModule, NativeUtilModule } from '@kelvra/platform';

/** Nothing to do: the bridge has already written the call to the host's log. */
export const noted = () => {};

export const trackers = {
  sendPageTracker: noted,
  sendEventTracker: noted,
  popTracker: noted,
  popString: noted,
  clearPagePath: noted,
} satisfies Partial<NativeUtilModule>;

export const analytics: AnalyticsModule = {
  login: noted,
  logout: noted,
  profileSet: noted,
  profileSetOnce: noted,
  registerSuperProperties: noted,
  clearSuperProperties: noted,
  track: noted,
  trackTimerStart: noted,
  trackTimerEnd: noted,
  trackViewScreen: noted,
  trackEvent: noted,
  trackPageEvent: noted,
  trackEventName: noted,
};

export const logCore: LogCoreModule = { debug: noted, info: noted, error: noted };
export const logan: LoganModule = { debug: noted, info: noted, error: noted };
