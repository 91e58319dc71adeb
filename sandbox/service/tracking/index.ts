import type { Endpoints } from '../endpoint';

/** Reports for staff. The world's log of requests is where they can be read. */
const note = () => ({});

export const tracking: Endpoints = {
  '/app-collector/appcollector/uploadCollectorData': note,
  '/event-collect/sandbox': note,
  '/pay/warnDingTalk': note,
};
