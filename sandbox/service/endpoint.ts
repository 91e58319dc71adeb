import type { User } from './account/people';
import type { World } from './World';

/** The fields of a request, as they came: ids may be numbers or texts. Read them with `text` and `number`. */
export type Body<Field extends string = string> = { readonly [Name in Field]?: unknown };

export interface Call {
  world: World;
  /** The signed-in user. Reading it requires one: a missing or expired token is refused with "log in again". */
  readonly user: User;
  /** The signed-in person or nobody, for what a visitor may see too. */
  readonly visitor: User | undefined;
  /** A text for the person, which goes along with the response. */
  say(msg: string): void;
  /** Grants points, which the client announces as "<task>Kel积分+<points>". */
  award(task: string, points: number): void;
}

/** Returns the payload (`obj`) or a `reply`, or throws a `Refusal`. Returning nothing sends an empty `obj`. */
export type Handler = (body: Body, call: Call) => unknown;

export class Reply<Fields extends object> {
  constructor(readonly fields: Fields) {}
}

/** A success with exactly these fields in its envelope: `reply({ obj, totalPage })`, or `reply({})` for no `obj`. */
export const reply = <Fields extends object>(fields: Fields) => new Reply(fields);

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
