import { feature } from '../feature';
import type { Handlers, UndeclaredHandlers } from '../handlers';

/** Reports for staff. The world's log of requests is where they can be read. */
const note = () => ({});

const handlers: Handlers = {
  '/pay/warnDingTalk': note,
};

const undeclaredHandlers: UndeclaredHandlers = {
  '/app-collector/appcollector/uploadCollectorData': note,
  '/event-collect/sandbox': note,
};

export default feature({ undeclaredHandlers, handlers });
