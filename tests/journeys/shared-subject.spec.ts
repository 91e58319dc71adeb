/*
 * Walks from one page to another that builds on it, and checks that the second has its content.
 * Each entry of `roads` gives a link to start at, the names to tap in order and a locator for what
 * must be visible at the end. One test takes them in turn, so the first road that fails ends it.
 */
import type { FrameLocator, Locator } from '@playwright/test';
import { expect, test } from './journey';

/** Pages that show what the page before them has loaded, or has chosen. */
const roads: {
  page: string;
  open: string;
  taps: (string | RegExp)[];
  shows: (app: FrameLocator) => Locator;
}[] = [
  {
    page: 'the services of a solution',
    open: 'rn://decoration/SolutionDetailPage?programId=3042&orderId=10013633&solutionVersionId=7300000000000000004',
    taps: ['知道了', /^包含\d+个服务项/],
    shows: (app) => app.getByText('工艺：监理'),
  },
  {
    page: 'the panorama of a solution',
    open: 'rn://decoration/VisualExperiencePage?experienceVirtual=true',
    taps: ['我知道了', '全景图'],
    // The panorama sits in a frame within the bundle's frame, so its text is looked for one level
    // deeper.
    shows: (app) => app.frameLocator('iframe').getByText('森林晨光').first(),
  },
  {
    page: 'the pictures of a case',
    open: 'rn://decoration/SpecialSubjectPage?id=701',
    taps: ['更多效果图'],
    shows: (app) => app.getByRole('button', { name: '家具清单' }),
  },
  {
    page: 'the furniture of a room',
    open: 'rn://decoration/DecorateSelectionPage?programId=3041&orderId=10013633',
    taps: ['软装', '可视化选配', '继续'],
    shows: (app) => app.getByRole('button', { name: '选配', exact: true }),
  },
];

test('a page about what the page before it shows has its content', async ({ phone }) => {
  const app = phone.bundle('decoration');
  for (const { page, open, taps, shows } of roads) {
    await test.step(page, async () => {
      await phone.start({ open });
      for (const name of taps) {
        const tab = app.getByRole('tab', { name, exact: true });
        // A name may belong to a button or to a tab, so either will do; `first` prevents a strict
        // mode error when several match.
        await app.button(name).or(tab).first().click();
      }
      await expect(shows(app)).toBeVisible();
    });
  }
});
