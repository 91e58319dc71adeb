import type { User } from './account/people';
import type { World } from './World';

/** The fields of a request, as they came: ids may be numbers or texts. Read them with `text` and `number`. */
export type Body = Record<string, unknown>;

export interface Call {
  world: World;
  /** The signed-in person. Taking it asks for one: a missing or expired token is refused with "log in again". */
  readonly user: User;
  /** The signed-in person or nobody, for what a visitor may see too. */
  readonly visitor: User | undefined;
  /** A text for the person, which goes along with the answer. */
  say(msg: string): void;
  /** Grants points, which the client announces as "<task>Kel积分+<points>". */
  award(task: string, points: number): void;
}

/** Answers the payload (`obj`), or throws a refusal. */
export type Handler = (body: Body, call: Call) => unknown;

/** Path to handler. */
export type Endpoints = Record<string, Handler>;

export const LOG_IN_AGAIN = 102697;

export class Refusal extends Error {
  constructor(
    readonly msg: string,
    readonly code = 0,
  ) {
    super(msg);
  }
}

export function text(value: unknown): string {
  return value === undefined || value === null ? '' : String(value);
}

export function number(value: unknown, otherwise = 0): number {
  const read = typeof value === 'string' && value.trim() === '' ? Number.NaN : Number(value ?? Number.NaN);
  return Number.isFinite(read) ? read : otherwise;
}
