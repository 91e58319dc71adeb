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

/** The service has succeeded, but sent no payload. For a list or a record that means that there is none. */
export const isNone = (error: unknown): boolean => error instanceof ServiceError && error.envelope.code === 1;

/** The service has succeeded, but said nothing of what there must be. */
export class MissingPayload extends Error {
  override name = 'MissingPayload';
}

/** Takes a success without a payload as a failure: what is shown stays, and nobody who has something reads "none". */
export const orMissing = <Value>(pending: Promise<Value>): Promise<Value> =>
  pending.catch((error) => {
    throw isNone(error) ? new MissingPayload() : error;
  });

/** Takes a success without a payload as `none`: somebody new has no houses, no demands and no family yet. */
export const orNone = <Value>(pending: Promise<Value>, none: NoInfer<Value>): Promise<Value> =>
  pending.catch((error) => {
    if (isNone(error)) return none;
    throw error;
  });
