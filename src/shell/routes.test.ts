import { bundleNames } from '@kelvra/platform';
import { expect, test } from 'vitest';
import type { ScreenTable } from './routeTable';

type Module = { routes: ScreenTable };
const bundles = import.meta.glob<Module>('../module/*/routes.ts', { eager: true });
const features = import.meta.glob<Module>('../module/*/*/**/routes.ts', { eager: true });

test.for(bundleNames)(
  'the table of %s holds the pages of all its features, each under its own name',
  (bundle) => {
    const own = Object.entries(features)
      .filter(([path]) => path.startsWith(`../module/${bundle}/`))
      .flatMap(([, { routes }]) => Object.keys(routes));
    const table = Object.keys(bundles[`../module/${bundle}/routes.ts`].routes);

    expect(own.filter((name, place) => own.indexOf(name) !== place)).toEqual([]);
    expect(own.filter((name) => !table.includes(name))).toEqual([]);
  },
);
