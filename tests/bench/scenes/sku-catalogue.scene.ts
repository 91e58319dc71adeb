/*
 * Serves a catalogue of 1,000 SKUs in pages of ten, built from the first page's SKUs, and scrolls
 * until the list says that it has ended.
 */
import { expect, repeat, scene } from '../scene';

const sofa = { skuId: 1101020, itemCount: 1, lastCategoryId: 1101 };
const open = `rn://decoration/MoreSoftSelectPage?jsonObj=${JSON.stringify({ softItemDefault: sofa })}`;

scene('1,000 SKUs in the catalogue scroll evenly', async ({ phone, bench }) => {
  let firstPage: object[] | undefined;
  await bench.rewrite<{ skuList: object[] }>(
    '/sku/v540/queryReplaceSkuByConditions',
    ({ skuList }, { pageNo }) => {
      firstPage ??= skuList;
      // Page 1 gets the ids 1 to 10 and page 100 gets 991 to 1000. For page 101 this is 1000, and
      // the empty list tells the page to stop.
      const before = (Number(pageNo) - 1) * 10;
      return {
        skuList: before < 1000 ? repeat(firstPage, 10, (index) => ({ skuId: before + index + 1 })) : [],
      };
    },
  );
  await phone.start({ open });
  const app = phone.bundle('decoration');
  const cells = '[role=radio]';
  const scroll = await bench.scrollToEnd(app.locator(cells), { cells });
  await app.see('我也是有底线的');
  expect(scroll.over50ms).toBe(0);
});
