import { test } from './journey';

/** Pages that load nothing: they show what the page before them has loaded. */
const roads: [page: string, open: string, taps: (string | RegExp)[], shows: string | RegExp][] = [
  [
    'the services of a solution',
    'rn://decoration/SolutionDetailPage?programId=3042&orderId=10013633&solutionVersionId=7300000000000000004',
    ['知道了', /^包含\d+个服务项/],
    '工艺：监理',
  ],
  [
    'the packages of a room',
    'rn://decoration/VisualSchemeChoosePage',
    ['都市简约硬装包', '下一步', '森林晨光软装包', '下一步', '我知道了', /选择软硬装/],
    '米兰轻奢硬装包',
  ],
  ['the pictures of a case', 'rn://decoration/SpecialSubjectPage?id=701', ['更多效果图'], '家具清单'],
  [
    'the furniture of a room',
    'rn://decoration/DecorateSelectionPage?programId=3041&orderId=10013633',
    ['软装', '可视化选配', '继续'],
    /^选配$/,
  ],
];

test('a page about what the page before it shows has its content', async ({ phone }) => {
  const app = phone.bundle('decoration');
  for (const [page, open, taps, shows] of roads) {
    await test.step(page, async () => {
      await phone.start({ open });
      for (const name of taps) {
        const [button, tab, radio] = (['button', 'tab', 'radio'] as const).map((role) =>
          app.getByRole(role, { name, exact: true }),
        );
        await button.or(tab).or(radio).first().click();
      }
      await app.see(shows);
    });
  }
});
