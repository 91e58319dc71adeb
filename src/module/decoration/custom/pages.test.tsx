import { uncheckedRoute } from '@kelvra/platform';
import { asked, host, startHost } from '@sandbox/testing';
import { drag } from '@sandbox/testing/drag';
import { eventually, hides, shows } from '@sandbox/testing/eventually';
import { openScreen } from '@sandbox/testing/openScreen';
import { pendingCalls } from '@sandbox/testing/pendingCalls';
import { NavigatorStack } from 'pre_box';
import { afterEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { store } from '../store';
import { CustomGoodsService } from './CustomGoodsService';
import CustomCeilingPage from './ceiling/CustomCeilingPage';
import CurtainMaterialsPage from './curtain/CurtainMaterialsPage';
import CurtainMaterialsSelectPage from './curtain/CurtainMaterialsSelectPage';
import CurtainSkuDetailPage from './detail/CurtainSkuDetailPage';
import CustomGroundWaveLinePage from './ground/CustomGroundWaveLinePage';
import { customGroundApi } from './ground/customGroundApi';
import './ground/customGroundModel';
import { ground } from './ground/useGround';

afterEach(() => {
  vi.restoreAllMocks();
});

async function saveCurtain() {
  await startHost();
  const saves = pendingCalls<Awaited<ReturnType<typeof CustomGoodsService.saveGroup.send>>>();
  const send = vi.spyOn(CustomGoodsService.saveGroup, 'send').mockImplementation(saves.request);
  const report = vi.fn();
  const params = {
    defaultGroupId: 105001020,
    softItemDefault: { itemCount: 1 },
    curtainSelectionChangeCallBack: report,
  };
  const routes = await openScreen(CurtainMaterialsPage, { params, store, isAbove: true });
  await shows('罗马杆');
  const save = () => page.getByRole('button', { name: '保存' }).click();
  await save();
  return { save, send, report, routes, respond: () => saves.resolve(0, { code: 1, obj: { groupId: 9 } }) };
}

test('a curtain that is saved twice makes one group', async () => {
  const { save, send, report, routes, respond } = await saveCurtain();
  await save();
  await respond();
  await eventually(() => expect(routes()).toHaveLength(1));
  expect(send).toHaveBeenCalledOnce();
  expect(report.mock.calls).toMatchObject([[{ groupId: 9, itemCount: 1 }]]);
});

test('a curtain whose save ends after the user has left is not reported', async () => {
  const { report, routes, respond } = await saveCurtain();
  await page.getByRole('button', { name: '返回' }).click();
  await eventually(() => expect(routes()).toHaveLength(1));
  await respond();
  expect(report).not.toHaveBeenCalled();
});

test.each([
  ['ios', 2, 1],
  ['android', 1, 0],
] as const)('the way back that only %s has leaves %i pages open after a pick', async (os, open, prompts) => {
  await startHost({ os });
  const params = { spaceId: 304201, defaultGroupId: 2302020, furnitureType: 1 };
  const routes = await openScreen(CustomCeilingPage, { params, isAbove: true });
  const chosen = page.getByRole('radio', { checked: true });
  await page.getByRole('radio').nth(1).click();
  await eventually(() => expect(chosen.elements()).toHaveLength(1));
  if (os === 'ios') await drag(page.getByRole('radio').first().element(), 250, 0, 5);
  else {
    const backPressed = routes()[1].params?.backPressed as () => void;
    backPressed();
  }
  await eventually(() => expect(routes()).toHaveLength(open));
  await eventually(() => expect(page.getByText('是否保存刚刚所做的修改').elements()).toHaveLength(prompts));
});

test('a curtain that the service refuses says why', async () => {
  await startHost();
  const answer = { code: 2, ext: { msg: '该组合已下架' } };
  await host.answers({ path: '/customGoods/curtain/queryGroupDetail', answer });
  await openScreen(CurtainSkuDetailPage, { params: { type: 1, groupId: 105001020 } });
  await shows('该组合已下架');
});

test('sorting the materials of a curtain follows a filter that has been reset', async () => {
  await startHost();
  const params = { defaultGroupId: 105001020, info: { componentId: 10 } };
  await openScreen(CurtainMaterialsSelectPage, { params });
  const tap = (text: string) => page.getByText(text, { exact: true }).last().click();
  const queries = () => asked('/customGoods/curtain/querMaterialForPage');
  await tap('筛选');
  await tap('棉麻');
  await tap('确定');
  await tap('筛选');
  await tap('重置');
  await tap('价格从低到高');
  await tap('价格从高到低');
  await eventually(async () => expect(await queries()).toHaveLength(3));
  expect((await queries()).map(({ sortType, optionValueIdList }) => [sortType, optionValueIdList])).toEqual([
    [2, null],
    [2, [{ optionId: 1, attrIdList: [2] }]],
    [1, []],
  ]);
});

test("a floor design that fails to load does not show another room's", async () => {
  const host = await startHost();
  const design = () => store.getState().customGroundModel.areaSkuDetail;
  await ground.queryAreaSkuDetail({ spaceId: 304201 });
  expect(design()?.copyWriter).toContain('客厅');
  await host.answers({ path: '/sku/queryAreaSkuDetail', status: 500, text: '' });
  await ground.queryAreaSkuDetail({ spaceId: 304202 });
  expect(design()).toBeNull();
});

test('wave lines that had failed load like any others when their page opens again', async () => {
  const load = vi.spyOn(customGroundApi, 'queryHardSkuList').mockResolvedValueOnce({ code: 0 });
  await startHost();
  const params = { spaceId: 304201, floorPavePasteDto: {} };
  await openScreen(CustomGroundWaveLinePage, { params, store, isAbove: true });
  await shows('网络不好');
  NavigatorStack.currentNavigator()?.goBack();
  await hides('网络不好');
  load.mockReturnValueOnce(new Promise(() => {}));
  NavigatorStack.currentNavigator()?.navigate(uncheckedRoute('Screen'), params);
  await expect.element(page.getByLabelText('加载中')).toBeVisible();
});

test('a floor that is ticked while another category loads stays ticked', async () => {
  await startHost();
  const params = { spaceId: 304201, classifyId: 2102 };
  const floors = () => store.getState().customGroundModel.skuList;
  await ground.queryHardSkuList(params);
  const [, pick] = floors();
  const reload = ground.queryHardSkuList(params);
  ground.selectSku({ type: 'sku', data: pick });
  await reload;
  const ticked = floors().filter(({ selectSelection }) => selectSelection);
  expect(ticked.map(({ hardSelectionId }) => hardSelectionId)).toEqual([pick.hardSelectionId]);
});
