import { inject } from 'vitest';

export interface Answer {
  code: number;
  // biome-ignore lint/suspicious/noExplicitAny: each path has a payload of its own
  obj: any;
  ext: { msg?: string; taskName?: string; awardIntegral?: number };
}

export type Ask = (path: string, body?: object) => Promise<Answer>;

/** A world of its own for a test of the service, and what its people ask there. */
export function testWorld() {
  const url = `${inject('service')}/worlds/${crypto.randomUUID()}`;
  const post = (path: string, body: object, headers?: Record<string, string>) =>
    fetch(url + path, { method: 'POST', headers, body: JSON.stringify(body) });
  return {
    url,
    post,
    async signIn(user: string) {
      const { accessToken }: { accessToken: string } = await (await post('/session', { user })).json();
      const ask: Ask = async (path, body) => (await post(`/api${path}`, { accessToken, ...body })).json();
      return { accessToken, ask };
    },
  };
}
