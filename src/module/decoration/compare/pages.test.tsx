/*
 * Runs the comparison pages and the linked scroll strips in a browser. A page test starts a host,
 * sets the answers for certain paths, and then checks both what the screen shows and which
 * requests `asked` reports. An answer has to be set before the step that sends its request, be
 * that opening the screen or pressing a cell. The strip tests need no host and compare scroll
 * positions instead.
 */
import { asked, host, startHost } from '@sandbox/testing';
import { eventually, hides, shows } from '@sandbox/testing/eventually';
import { mount } from '@sandbox/testing/mount';
import { openScreen } from '@sandbox/testing/openScreen';
import { View } from 'react-native';
import { expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import SelectedDraftContrastPage from './drafts/SelectedDraftContrastPage';
import DraftContrastSelectPage from './drafts/select/DraftContrastSelectPage';
import type { CompareSpace } from './drafts/types';
import { Strip, Strips } from './solutions/Strip';

const CURTAIN = 105001020;
const SOFA = 1101020;
const BASE_CABINET = 2401020;
/**
 * Without `exact`, a name would also match buttons that merely contain it.
 */
const tap = (name: string) => page.getByRole('button', { name, exact: true }).click();
const idsAsked = async (path: string, field: string) => (await asked(path)).map((body) => body[field]);

/**
 * Sets up three drafts, while the tests send entries for one or two. The third column therefore
 * stands for a draft that has nothing in the row.
 */
async function openComparison(space: CompareSpace) {
  const host = await startHost();
  const obj = {
    draftSimpleInfoList: [{ draftName: '甲' }, { draftName: '乙' }, { draftName: '丙' }],
    spaceInfoList: [space],
  };
  await host.answers({ path: '/draftProgram/compareDraftList', answer: { code: 1, obj } });
  return openScreen(SelectedDraftContrastPage, { params: {}, isAbove: true });
}

// The last text belongs to a draft in a loaded list, so seeing it shows that the press on the
// error text asked again.
test('a failed draft list offers a retry', async () => {
  const host = await startHost();
  await host.answers({ path: '/productprogram/v529/queryDraftList', status: 500, text: '' });
  await openScreen(DraftContrastSelectPage, { params: { orderId: 10013633 } });
  await page.getByText('网络不好，小Kel迷路啦！').click();
  await shows('所选方案已下架，不支持加入对比');
});

// One press loads the pop-up for all drafts: the group with `bomFlag` 1 is asked for as a curtain,
// the piece with 0 as a SKU, and the third draft shows the text for nothing chosen.
test('each draft of a soft row opens in its own kind, and back closes only the pop-up', async () => {
  const softResponseClassList = [
    { skuId: CURTAIN, furnitureName: '组合帘', bomFlag: 1 },
    { skuId: SOFA, furnitureName: '成品', bomFlag: 0, furnitureType: 3 },
  ];
  const routes = await openComparison({ softResponseList: [{ softResponseClassList }] });
  await tap('组合帘');
  for (const text of ['罗马杆', '尺寸', '该空间未搭配此类商品']) await shows(text);
  expect(await idsAsked('/customGoods/curtain/queryGroupDetail', 'groupId')).toEqual([CURTAIN]);
  expect(await asked('/sku/detail')).toMatchObject([{ skuId: SOFA, productType: 7 }]);

  // The comparison lies above another route, hence index 1. Its `backPressed` parameter is what a
  // back press would run.
  const { backPressed } = routes()[1].params as { backPressed(): void };
  backPressed();
  await hides('所属方案：');
  // Still two routes, so the pop-up closed and the page stayed.
  expect(routes()).toHaveLength(2);
});

test('a curtain that has been withdrawn ends its loading, and can be asked for again', async () => {
  const softResponseClassList = [{ skuId: CURTAIN, furnitureName: '组合帘', bomFlag: 1 }];
  await openComparison({ softResponseList: [{ softResponseClassList }] });
  // Set after the table has opened but before the press. The answer has a success code and no
  // `obj`, and the retry below can only pass if it is used up by the first request.
  await host.answers({ path: '/customGoods/curtain/queryGroupDetail', answer: { code: 1 } });
  await tap('组合帘');
  await page.getByText('网络不好，小Kel迷路啦！').click();
  await shows('罗马杆');
});

// The press on "衣柜" is stopped in the table. The press on "成品柜" then opens the whole row, and
// there the cabinet is asked for by its SKU id too.
test('a soft cabinet opens nothing, and beside a plain piece it opens as a SKU', async () => {
  const softResponseClassList = [
    { skuId: BASE_CABINET, furnitureName: '衣柜', bomFlag: 102 },
    { skuId: SOFA, furnitureName: '成品柜', bomFlag: 0 },
  ];
  await openComparison({ softResponseList: [{ softResponseClassList }] });
  await tap('衣柜');
  await tap('成品柜');
  await shows('该空间未搭配此类商品');
  // The two requests may come in either order, hence the sort. It compares the ids as text, which
  // puts 1101020 before 2401020.
  await eventually(async () =>
    expect((await idsAsked('/sku/detail', 'skuId')).sort()).toEqual([SOFA, BASE_CABINET]),
  );
  expect(await idsAsked('/customGoods/curtain/queryGroupDetail', 'groupId')).toEqual([]);
});

// The cabinet beside the pressed piece must not be asked for as a SKU, although both are in the
// list handed to the pop-up.
test('a plain SKU beside a hard cabinet opens as a SKU', async () => {
  const guiBomList = [{ groupId: BASE_CABINET }];
  const hardItemClassList = [
    { hardSelectionId: BASE_CABINET, hardSelectionName: '定制柜', bomFlag: 102, guiBomList },
    { hardSelectionId: SOFA, hardSelectionName: '成品柜', bomFlag: 0 },
  ];
  await openComparison({ hardItemList: [{ hardItemClassList }] });
  await tap('成品柜');
  for (const text of ['门板', '亮点']) await shows(text);
  expect(await idsAsked('/sku/detail', 'skuId')).toEqual([SOFA]);
});

/**
 * Content of 2000 in strips of 200 leaves 1800 to scroll, so the positions up to 300 used below
 * are not cut off at the end.
 */
function mountStrips() {
  mount(
    <Strips>
      {[0, 1, 2].map((number) => (
        <Strip key={number} number={number} testID={`strip${number}`} style={{ width: 200, flexGrow: 0 }}>
          <View style={{ width: 2000, height: 50 }} />
        </Strip>
      ))}
    </Strips>,
  );
  const strip = (number: number) => page.getByTestId(`strip${number}`);
  // Polls, because the other strips follow with a delay, and rounds, because a browser may report
  // fractions.
  const allAt = (x: number) =>
    eventually(() =>
      expect([0, 1, 2].map((number) => Math.round(strip(number).element().scrollLeft))).toEqual([x, x, x]),
    );
  return { strip, allAt };
}

// The vertical wheel passes over strip 2 without scrolling it sideways, and must not leave it in
// the lead. Strip 0, moved so far only by the others, then goes on from 200 to 300.
test('whichever strip is scrolled moves the others, even one that the wheel passed before', async () => {
  const { strip, allAt } = mountStrips();
  await userEvent.wheel(strip(2), { delta: { y: 40 } });
  await userEvent.wheel(strip(1), { delta: { x: 100 } });
  await allAt(100);
  await userEvent.wheel(strip(1), { delta: { x: 100 } });
  await allAt(200);
  await userEvent.wheel(strip(0), { delta: { x: 100 } });
  await allAt(300);
});

test('a strip that still coasts when a finger touches another one ends where the others are', async () => {
  const { strip, allAt } = mountStrips();
  await userEvent.wheel(strip(0), { delta: { x: 100 } });
  // Strip 2 must have arrived at 100 before it is touched, or it would lead from an earlier
  // position.
  await eventually(() => expect(strip(2).element().scrollLeft).toBe(100));
  strip(2)
    .element()
    .dispatchEvent(new TouchEvent('touchstart', { bubbles: true }));
  // Plays the part of the coasting: strip 0 moves to 160 after the touch on strip 2, and has to
  // return to 100.
  strip(0).element().scrollLeft = 160;
  await allAt(100);
});
