/*
 * Builds the response envelope for both outcomes, success with a payload and refusal with a
 * message.
 */
import { type Refusal, Reply } from '../endpoint';

export interface Envelope {
  code: number;
  success: boolean;
  obj?: unknown;
  ext: { msg?: string; awardIntegral?: number; taskName?: string };
}

export function succeeded(result: unknown, ext: Envelope['ext']): Envelope {
  const fields: Partial<Envelope> = result instanceof Reply ? result.fields : { obj: result ?? {} };
  // Later spreads win: a Reply's fields.ext overrides equal names in ext but keeps the others.
  return { code: 1, success: true, ...fields, ext: { ...ext, ...fields.ext } };
}

export function refused({ code, msg }: Refusal): Envelope {
  return { code, success: false, ext: { msg } };
}
