import type { ResponseEnvelope } from 'pre_box';
import { ServiceError } from './ServiceError';

const systemError = '系统异常，请稍后再试...';

/**
 * What to tell the user about a failed envelope or a caught error: the service's own text, else `otherwise`.
 * The message of any error but a `ServiceError` is technical and never shown.
 */
export function failText(failure: unknown, otherwise = systemError): string {
  if (failure instanceof ServiceError) return failure.message === systemError ? otherwise : failure.message;
  const text = (failure as ResponseEnvelope | null | undefined)?.ext?.msg;
  return typeof text === 'string' && text ? text : otherwise;
}
