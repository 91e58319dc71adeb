import { startHost } from '@sandbox/testing';
import { eventually, shows } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import { pendingCalls } from '@sandbox/testing/pendingCalls';
import { Toast } from 'dovra-design';
import { afterEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { DecorateFilterConst } from '../decorate/DecorateConst';
import { DecorateService } from '../decorate/DecorateService';
import { store } from '../store';
import MoreSoftSelectPage from './catalogue/MoreSoftSelectPage';
import HardSkuDetailPage from './detail/HardSkuDetailPage';
import SoftSkuDetailPage from './detail/SoftSkuDetailPage';
import DecorateHardSelectionItemPage from './item/DecorateHardSelectionItemPage';
import DecorateSoftSelectionItemPage from './item/DecorateSoftSelectionItemPage';
import { SkuService } from './SkuService';

const sofa = { skuId: 1101020, itemCount: 1, lastCategoryId: 1101 };
const tap = (name: string | RegExp, role: 'button' | 'radio' | 'checkbox' = 'button') =>
  page.getByRole(role, { name, exact: true }).first().click();

afterEach(() => {
  vi.restoreAllMocks();
});

test('a filter whose request fails keeps the list, and the page can be used again', async () => {
  const host = await startHost();
  const selectCallBack = vi.fn();
  const [info, stop] = [vi.spyOn(Toast, 'info'), vi.spyOn(Toast, 'stop')];
  await openScreen(MoreSoftSelectPage, { params: { softItemDefault: sofa, selectCallBack }, isAbove: true });
  await shows('晨光云朵沙发');
  await host.answers({
    path: SkuService.queryReplaceSkuByConditions.path,
    answer: { code: 0, ext: { msg: '搜索失败' } },
  });
  await tap(/^筛选/);
  await tap('确定');
  await eventually(() => expect(info).toHaveBeenCalledWith('搜索失败'));
  expect(stop).toHaveBeenCalledOnce();
  await tap('选择晨光云朵沙发', 'radio');
  await tap('保存');
  await eventually(() => expect(selectCallBack.mock.calls).toMatchObject([[{ priceDiff: -800 }, undefined]]));
});

test.each([
  ['hard', HardSkuDetailPage],
  ['soft', SoftSkuDetailPage],
])('a withdrawn %s product says so, and ends its spinner', async (_, Screen) => {
  const host = await startHost();
  const info = vi.spyOn(Toast, 'info').mockImplementation(() => {});
  await host.answers({ path: SkuService.detail.path, answer: { code: 2, ext: { msg: '商品已下架' } } });
  await openScreen(Screen, { params: { skuId: 1101020 } });
  await eventually(() => expect(info).toHaveBeenCalledWith('商品已下架'));
  await eventually(() => expect(page.getByRole('progressbar').elements()).toEqual([]));
});

test('after an order that fails to load, the heading tells the one that is shown', async () => {
  const host = await startHost();
  await openScreen(MoreSoftSelectPage, { params: { softItemDefault: sofa } });
  await shows('晨光云朵沙发');
  const [first, second] = DecorateFilterConst.sortList.map(({ name }) => name);
  const sortBy = async (from: string, to: string) => {
    await tap(from);
    await page.getByText(to, { exact: true }).last().click();
  };
  await host.answers({ path: SkuService.queryReplaceSkuByConditions.path, status: 500, text: '' });
  await sortBy(first, second);
  await expect.element(page.getByRole('button', { name: first, exact: true })).toBeVisible();
  await shows('晨光云朵沙发');
  await sortBy(first, second);
  await expect.element(page.getByRole('button', { name: second, exact: true })).toBeVisible();
  await shows('晨光云朵沙发');
});

test('the list of an earlier filter does not replace a newer one', async () => {
  await startHost();
  const first = pendingCalls<Awaited<ReturnType<typeof SkuService.queryReplaceSkuByConditions.send>>>();
  vi.spyOn(SkuService.queryReplaceSkuByConditions, 'send').mockImplementationOnce(first.request);
  await openScreen(MoreSoftSelectPage, { params: { softItemDefault: sofa } });
  await tap('木框沙发', 'checkbox');
  await shows('晨光木框沙发');
  await first.resolve(0, { code: 1, obj: { skuList: [{ skuId: 1, furnitureName: '过时的沙发' }] } });
  await new Promise(requestAnimationFrame);
  expect(document.body.textContent).not.toMatch(/过时的沙发|晨光云朵沙发/);
});

test('a failed redraw promises the picture for later, and the choice is still handed back', async () => {
  const host = await startHost();
  await host.answers({ path: '/visualFurnitureMatching/spaceImg', status: 500, text: '' });
  const softSelectionChangeCallBack = vi.fn();
  const softSelectionInfo = { spaceDesignId: 304201 };
  const params = {
    softItemDefault: sofa,
    softItemSelected: sofa,
    softSelectionInfo,
    supportDrawCategory: true,
    softSelectionChangeCallBack,
  };
  await openScreen(DecorateSoftSelectionItemPage, { params, store, isAbove: true });
  await tap('选择晨光云朵沙发', 'radio');
  await tap('保存');
  await shows('45分钟以内');
  expect(softSelectionChangeCallBack).not.toHaveBeenCalled();
  await tap('我知道了');
  await eventually(() =>
    expect(softSelectionChangeCallBack.mock.calls).toMatchObject([[{ skuId: 1101021 }]]),
  );
});

test('a saved choice of another category than designed opens among its own kind', async () => {
  await startHost();
  // The service takes the default SKU's id for the item's too.
  const item = { hardItemId: 2201020, lastCategoryId: 2201, spaceId: 304201 };
  const hardItemSelected = { hardSelectionId: 2202020, lastCategoryId: 2201, lastCategoryName: '墙布' };
  await openScreen(DecorateHardSelectionItemPage, {
    params: { ...item, hardItemSelected, supportFiltrate: true },
    store,
  });
  await expect.element(page.getByRole('checkbox', { name: '墙布' })).toBeChecked();
  await expect.element(page.getByRole('radio', { checked: true })).toHaveAccessibleName(/墙布/);

  // The page can be used meanwhile: it goes on loading until the products of the last press are there.
  const stop = vi.spyOn(Toast, 'stop');
  const ask = vi.spyOn(DecorateService, 'queryHardSelectionList').mockImplementation(() => {});
  for (const place of [0, 1]) await page.getByRole('checkbox').nth(place).click();
  await eventually(() => expect(ask).toHaveBeenCalledTimes(2));
  for (const [place, stops] of [0, 1].entries()) {
    ask.mock.calls[place][1]?.({ code: 1, obj: [] });
    expect(stop).toHaveBeenCalledTimes(stops);
  }
});

test("a saved choice from the catalogue is marked there, though the designer's list lacks it", async () => {
  await startHost();
  const params = {
    softItemName: '沙发',
    softItemDefault: sofa,
    softItemSelected: { ...sofa, skuId: 1101031 },
    softSelectionInfo: { spaceDesignId: 304201 },
  };
  const routes = await openScreen(DecorateSoftSelectionItemPage, {
    params,
    store,
    others: ['MoreSoftSelectPage'],
  });
  await shows('我的自选');
  await tap('查看全部');
  const softItemSelected = { skuId: 1101031, isCustomSku: true };
  await eventually(() => expect(routes().at(-1)?.params).toMatchObject({ softItemSelected }));
});
