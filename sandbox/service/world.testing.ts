import { inject } from 'vitest';
import type { BesideOf, BodyOf, DeclaredPath, PayloadOf } from './handlers';
import type { StaffOffer, StaffQuery } from './staffActions';

// biome-ignore lint/suspicious/noExplicitAny: the client declares no type for this payload
type Untyped = any;

/** Tests read fields without checking for them first: a missing one fails the test anyway. */
type Present<Value> = unknown extends Value
  ? Untyped
  : Value extends readonly (infer Item)[]
    ? Present<NonNullable<Item>>[]
    : Value extends object
      ? { [Field in keyof Value]-?: Present<NonNullable<Value[Field]>> }
      : NonNullable<Value>;

export interface Answer<Payload = unknown> {
  code: number;
  obj: Present<Payload>;
  ext: { msg?: string; taskName?: string; awardIntegral?: number };
}

export type Ask = <P extends string>(
  path: P,
  body?: P extends DeclaredPath ? BodyOf<P> : object,
) => Promise<P extends DeclaredPath ? Answer<PayloadOf<P>> & BesideOf<P> : Answer>;

/** A world of its own for a test of the service, and what its people ask there. */
export function testWorld() {
  const url = `${inject('service')}/worlds/${crypto.randomUUID()}`;
  const post = (path: string, body: object, headers?: Record<string, string>) =>
    fetch(url + path, { method: 'POST', headers, body: JSON.stringify(body) });
  return {
    url,
    post,
    /** Runs a staff action by its label, or without one the order's next step. Throws unless it is offered. */
    async staff(label?: string, query: StaffQuery = {}): Promise<StaffOffer> {
      const response = await post('/actions', { ...query, label });
      if (!response.ok) throw new Error(await response.text());
      return response.json();
    },
    async signIn(user: string) {
      const { accessToken }: { accessToken: string } = await (await post('/session', { user })).json();
      const ask: Ask = async (path, body) => (await post(`/api${path}`, { accessToken, ...body })).json();
      return { accessToken, ask };
    },
  };
}
