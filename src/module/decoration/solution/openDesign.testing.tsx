import { textStore } from '@kelvra/platform';
import { startHost } from '@sandbox/testing';
import { shows } from '@sandbox/testing/eventually';
import { mount } from '@sandbox/testing/mount';
import { OverlayHost } from 'dovra-design/core';
import { onTestFinished } from 'vitest';
import { RouteStack } from '@/shell/navigation/RouteStack';
import { loadScreen } from '@/shell/navigation/useScreen';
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

/** Opens the page of a design, from which its editors open. */
export async function openDesign(ids = owned, user = 'owner') {
  await startHost({ user });
  await textStore.setItem('HAS_SHOW_SOLUTION_GUIDE', 'true');
  await Promise.all(Object.values(routes).map(loadScreen));
  const visit = store.open();
  onTestFinished(visit.close);
  mount(
    <>
      <RouteStack
        visit={visit}
        bundle="decoration"
        routes={routes}
        first={{ routeName: 'SolutionDetailPage', params: ids }}
        handleBack={() => false}
      />
      <OverlayHost />
    </>,
    visit.store,
  );
  await shows('提交签约');
}
