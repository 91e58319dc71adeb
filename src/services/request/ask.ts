import type { ResponseEnvelope } from 'pre_box';
import type { Call } from './Call';
import { failText } from './failText';
import { ServiceError } from './ServiceError';

export interface AskOptions<MayBeEmpty extends boolean = boolean> {
  /** The error's message when the service gives no text. */
  otherwise?: string;
  /** A message that takes precedence over the service's text. */
  explain?(envelope: ResponseEnvelope): string | undefined;
  /** The code 1 is a success even without `obj`. Set it for a write whose payload nobody reads. */
  mayBeEmpty?: MayBeEmpty;
}

/** Resolves with the call's payload. Rejects with a `ServiceError` for any code but 1, and without a payload. */
export async function ask<Params, Payload, MayBeEmpty extends boolean = false>(
  call: Call<Params, Payload>,
  params: NoInfer<Params>,
  { otherwise, explain, mayBeEmpty }: AskOptions<MayBeEmpty> = {},
): Promise<Payload | (MayBeEmpty extends true ? undefined : never)> {
  const envelope = await call.send(params);
  const payload = envelope.obj ?? undefined;
  if (envelope.code === 1 && (payload !== undefined || mayBeEmpty)) return payload as Payload;
  throw new ServiceError(envelope, explain?.(envelope) ?? failText(envelope, otherwise));
}
