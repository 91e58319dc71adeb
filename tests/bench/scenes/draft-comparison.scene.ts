import { expect, repeat, scene } from '../scene';

interface Space {
  spaceUsageName: string;
  hardItemList: object[];
  softResponseList: object[];
}

scene('three drafts of 12 rooms with 40 items each scroll evenly', async ({ phone, bench }) => {
  await bench.rewrite<{ spaceInfoList: Space[] }>('/draftProgram/compareDraftList', (record) => {
    const living = record.spaceInfoList[1];
    return {
      ...record,
      spaceInfoList: repeat([living], 12, (index) => ({
        spaceUsageName: `空间${index + 1}`,
        hardItemList: repeat(living.hardItemList, 10, () => ({})),
        softResponseList: repeat(living.softResponseList, 30, () => ({})),
      })),
    };
  });
  await phone.start({ open: 'rn://decoration/HardComparePage?orderId=10013633' });
  const app = phone.bundle('decoration');
  await app.see('合同签约方案');
  await bench.tapToText(app.button('开始对比'), '空间12');
  const cells = '[role=row]';
  const scroll = await bench.scrollToEnd(app.locator(cells), { cells });
  await expect(app.locator(cells).last()).toBeInViewport();
  expect(scroll.over50ms).toBe(0);
});
