import { SealError } from 'pre_box';
import { ServiceError } from './ServiceError';

/** The request went out, but no usable response came back: the service may have done what it was asked. */
export function isUnanswered(error: unknown): boolean {
  if (!(error instanceof ServiceError)) return false;
  const { code, error: cause } = error.envelope;
  // With the code 1 only the payload was missing.
  return code === undefined || code === 1 || (code === -1 && !(cause instanceof SealError));
}
