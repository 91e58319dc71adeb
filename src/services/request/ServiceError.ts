import type { ResponseEnvelope } from 'pre_box';

/** A call that brought no payload. Its message can be shown to the user. */
export class ServiceError extends Error {
  override name = 'ServiceError';

  constructor(
    readonly envelope: ResponseEnvelope,
    message: string,
  ) {
    super(message);
  }
}
