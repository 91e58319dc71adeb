import type { Endpoints } from '../endpoint';
import { feature } from '../feature';

/** Reports for staff. The world's log of requests is where they can be read. */
const note = () => ({});

const handlers: Endpoints = {
  '/app-collector/appcollector/uploadCollectorData': note,
  '/event-collect/sandbox': note,
  '/pay/warnDingTalk': note,
};

export default feature({ handlers });
