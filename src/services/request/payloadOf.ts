import type { Envelope } from './Call';

/** The payload of a call whose failure counts as an empty response. */
export const payloadOf = <Payload>(response?: Envelope<Payload>) =>
  (response?.code === 1 && response.obj) || undefined;
