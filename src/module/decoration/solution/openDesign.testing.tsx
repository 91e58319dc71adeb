/*
 * Test helpers that put the pages of a design on screen in a simulated host. `openDesign` runs
 * `start`, loads the screens of its route table, opens the detail page through `openRoute` and
 * returns once the signing button shows. `openRoute` also works alone with another table, but does
 * not start the host itself.
 */
import { textStore } from '@kelvra/platform';
import { startHost, type TestHostOptions } from '@sandbox/testing';
import { shows } from '@sandbox/testing/eventually';
import { mount } from '@sandbox/testing/mount';
import { OverlayHost } from 'dovra-design/core';
import type { Params } from 'pre_box';
import { onTestFinished } from 'vitest';
import { RouteStack } from '@/shell/navigation/RouteStack';
import { loadScreen } from '@/shell/navigation/useScreen';
import type { ScreenTable } from '@/shell/routeTable';
import { owned } from '../decorate/decorate.testing';
import { routes as selectionRoutes } from '../selection/routes';
import { store } from '../store';
import { routes as visualRoutes } from '../visualSelect/routes';
import { routes as solutionRoutes } from './routes';

const { SolutionDetailPage, SolutionDetailShowBigImagePage } = solutionRoutes;
const routes = {
  SolutionDetailPage,
  SolutionDetailShowBigImagePage,
  DecorateSelectionPage: selectionRoutes.DecorateSelectionPage,
  VisualSelectPage: visualRoutes.VisualSelectPage,
};

/** Without the guide that lies over the first design. */
export async function start(options?: TestHostOptions) {
  // The host comes first and the mark second, both before a page mounts, so that the page already
  // finds the guide marked as seen.
  await startHost(options);
  await textStore.setItem('HAS_SHOW_SOLUTION_GUIDE', 'true');
}

/** Opens a page in a visit of its own. */
export function openRoute(table: ScreenTable, first: { routeName: string; params?: Params }) {
  const visit = store.open();
  // Registers the closing of the visit with the running test, so this can only be called from
  // inside one.
  onTestFinished(visit.close);
  mount(
    <>
      <RouteStack visit={visit} bundle="decoration" routes={table} first={first} handleBack={() => false} />
      <OverlayHost />
    </>,
    visit.store,
  );
}

/** Opens the page of a design, from which its editors open. */
export async function openDesign(ids = owned, user = 'owner') {
  await start({ user });
  await Promise.all(Object.values(routes).map(loadScreen));
  openRoute(routes, { routeName: 'SolutionDetailPage', params: ids });
  await shows('提交签约');
}
