import { type APIRequestContext, expect } from '@playwright/test';
import type { ListedLink } from '../../sandbox/service/sampleLinks';

/** `ROUTES=RepairPage,house,mall` keeps the links of these routes, sandbox features or bundles. */
export const wanted = process.env.ROUTES?.split(',');
export const SHARDS = wanted ? 1 : 6;

const namesOf = ({ link, feature }: ListedLink) => [feature, ...link.split('?')[0].split('/').slice(2)];

/** All sample links, and those that are this shard's to visit. */
export async function readLinks(request: APIRequestContext, world: string, shard: number) {
  const all: ListedLink[] = await (await request.get(`/worlds/${world}/links`)).json();
  for (const name of wanted ?? []) expect(all.flatMap(namesOf)).toContain(name);
  const links = all
    .filter((sample) => !wanted || namesOf(sample).some((name) => wanted.includes(name)))
    .filter((_, index) => index % SHARDS === shard);
  expect(links).not.toEqual([]);
  return { all, links };
}

export const titleOf = ({ link, user = 'owner' }: ListedLink) => `${link} as ${user}`;
