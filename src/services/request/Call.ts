import type { ResponseEnvelope } from 'pre_box';

export type Path = `/${string}`;

/** The fields of a request body; null for a call without any. */
export type Fields = object | null;

/** `Beside` holds the fields that stand next to `obj`. A failure has none of them. */
export type Envelope<Payload = unknown, Beside = unknown> = ResponseEnvelope<Payload> & Partial<Beside>;

/** The declaration of a service call. The `operation` of each request client creates one. */
export interface Call<Params = never, Payload = unknown, Beside = unknown, P extends Path = Path> {
  readonly path: P;
  /** Sends the request the way its client does. Never rejects: a local failure has the code -1. */
  readonly send: (params: Params) => Promise<Envelope<Payload, Beside>>;
  /** Only for the compiler. */
  readonly types?: { params: (params: Params) => void; payload: Payload; beside: Beside };
}

/** Makes the argument optional for a call without params. */
export type ParamsArgument<Params> = null extends Params ? [params?: Params] : [params: Params];

declare global {
  /**
   * Each file that declares calls adds the object or class that holds them. The sandbox's handlers are
   * checked against all of them:
   *
   *     declare global {
   *       interface ServiceCalls {
   *         RepairService: typeof RepairService;
   *       }
   *     }
   */
  interface ServiceCalls {}
}
