/*
 * Compares the route tables of the app's bundles with the links that the server lists, in both
 * directions, so a new route without a link fails as surely as a link to a removed route.
 */
import { expect, test } from 'vitest';
import type { ListedLink } from './sampleLinks';
import { testWorld } from './world.testing';

const tables = import.meta.glob<object>('../../src/module/*/routes.ts', { eager: true, import: 'routes' });

test('every route of every bundle has a sample link, and every link a route', async () => {
  const routes = Object.entries(tables).flatMap(([file, table]) =>
    Object.keys(table).map((name) => `rn://${file.split('/').at(-2)}/${name}`),
  );
  const links: ListedLink[] = await (await fetch(`${testWorld().url}/links`)).json();
  const linked = links.map(({ link }) => link.split('?')[0]);
  // Guards against two empty lists, which would match each other and pass.
  expect(routes).toContain('rn://home/HomeTab');
  expect({
    withoutLink: routes.filter((route) => !linked.includes(route)),
    withoutRoute: linked.filter((route) => !routes.includes(route)),
  }).toEqual({ withoutLink: [], withoutRoute: [] });
});
