/*
 * Drives the model through its store against a sandbox host. The tests open rooms and categories
 * by their names, pick SKUs as the owner would, and then look at the prices, the counts and the
 * obstacle to saving. Where saving matters, they save, open the result again and compare the
 * changes in the stored draft. Answers prepared with `host.answers` stand for failing or slow
 * requests and have to be set before the action that sends them.
 */
import { asked, host, startHost } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { Toast } from 'dovra-design';
import fc from 'fast-check';
import { beforeEach, expect, test, vi } from 'vitest';
import {
  editing,
  editor,
  itemsIn,
  openEditor,
  richVersion,
  saveVersion,
  shown,
  solutions,
} from '../../decorate/decorate.testing';
import { foldSelection } from '../../decorate/draft/fold';
import { changedItemsOf, spacesOf } from '../../decorate/draft/spaces';
import { changePrice, rulesOf } from '../../decorate/kinds/itemKinds';
import { packageSolutionTable } from '../packages/packageSolutionTable';
import { itemClick, sortBy, switchNeed } from '../panels/panelActions';
import { getHardSkuListForDR } from '../render/renderRecords';
import {
  listed,
  openCategory,
  openItem,
  openRoom,
  openVisual,
  pickAnother,
  saveVisual,
} from '../visualSelect.testing';
import { bedOf, childrenOf, isAddOn, isEditable, labelOf, withChildren } from './categories';
import { getSelectedCount, heatedRoomIds, itemsOf, saveObstacle } from './spaces';
import { visualState as state, visual } from './visualSelectModel';
import { currentSpace, findTiling } from './visualState';

const SOFT_LIST = '/sku/v540/queryReplaceSkuByConditions';

/**
 * Reduces each changed item to what has to survive a save. Status 2 is an item that was removed,
 * so its choice is given as null and a SKU left on it can't upset a comparison.
 */
const savedChanges = () =>
  spacesOf(shown().draftData?.draftContent)
    .flatMap(changedItemsOf)
    .map((item) => ({
      itemId: item.itemId,
      status: item.status,
      choice: item.status === 2 ? null : rulesOf(item).choiceKey(item),
      price: changePrice(item),
    }));

/**
 * Opens exactly the version that was just saved, so later checks read the stored draft and not
 * what the visit left in memory.
 */
const saveAndReopen = async () => openVisual(await saveVisual());

// Each test gets a host and a loaded page of its own, so a price read in its first line is the
// price before any change.
beforeEach(async () => {
  await startHost({ user: 'owner' });
  await openVisual();
});

test('a version of the editor or of this page, changed in one item by the other, keeps its other changes', async () => {
  // The touched item is left out before and after, so the lists must agree in all the rest.
  const othersThan = (itemId: unknown) => savedChanges().filter((change) => change.itemId !== itemId);
  // The four numbers become indexes by remainder, so whatever is generated is a valid pick: 7
  // among 3 kinds takes the one at index 1.
  await fc.assert(
    fc.asyncProperty(fc.nat(), fc.nat(), fc.nat(), fc.nat(), async (kindAt, itemAt, skuAt, resetAt) => {
      await openVisual(richVersion);
      const all = state().spaceDesignList.flatMap((space) =>
        itemsOf(space)
          .filter(isEditable)
          .map((item) => ({
            space,
            item,
            kind: `${item.itemType}/${item.isStandardItem}/${!!item.floorPavePasteDto}`,
          })),
      );
      // The kind is drawn before the item. A kind with a single item thus gets its turn beside one
      // with twenty.
      const kinds = [...new Set(all.map(({ kind }) => kind))];
      const ofKind = all.filter(({ kind }) => kind === kinds[kindAt % kinds.length]);
      const { space, item } = ofKind[itemAt % ofKind.length];
      const before = othersThan(item.itemId);

      // The tab comes first, because the open category is looked up in the current room.
      visual.spaceTabClick(state().spaceDesignList.indexOf(space));
      // A tiling is chosen by its parts, so one of its first two is opened; an item without parts
      // is opened itself.
      if (item.isSoft) await visual.spaceSoftCategoryClick(item);
      else await visual.spaceHardCategoryClick(item.putieHardItemList?.[skuAt % 2] ?? item);
      const sku = listed()[skuAt % listed().length];
      const children = sku.processSelected?.hardItemSelection ?? [];
      // `skuAt` also decides about the children: an even number keeps none, an odd one the first.
      // An add-on is added, any other item has its SKU replaced.
      (isAddOn(item) ? visual.hardItemAdd : visual.skuItemSelect)(
        children.length ? withChildren(sku, children.slice(0, skuAt % 2)) : sku,
      );
      await openEditor(await saveVisual());
      expect(othersThan(item.itemId), labelOf(item)).toEqual(before);

      // Now the other direction: the editor resets one of the remaining changes. `kept` leaves out
      // only that one, so it can still hold the item changed on the page.
      const reset = before[resetAt % before.length].itemId;
      const kept = othersThan(reset);
      editor.resetItem(itemsIn().filter((each) => each.item.itemId === reset)[0]);
      const draft = foldSelection(
        shown().draftData?.draftContent ?? {},
        editing(),
        editing().data?.spaceDesignList ?? [],
      );
      await openVisual(await saveVersion({ saver: 'editor', draft }));
      expect(savedChanges()).toEqual(kept);
      // The editor's total comes from folding its draft, the page's from its own records after
      // loading; both ways must reach the same amount.
      expect(state().totalPrice).toBe(draft.totalPrice);
    }),
    { numRuns: 20 },
  );
}, 120_000);

test('packages that fail to load without their furniture leave the furnished home as it is', async () => {
  solutions.setExperienceVirtual(true);
  visual.merge({ schemeIds: { hardBase: 100, softBase: 300 }, hardMode: false });
  // Starts from a furnished home that did load, so there is something to return to.
  await visual.reloadSolution(packageSolutionTable.get('100+300')!);
  const { solutionId, totalPrice } = state();
  const path = '/solutionVersion/querySolutionVersionDetail';
  // A refusal in the answer's body, not a failed request: its `msg` is what the owner must be
  // told.
  await host.answers({ path, answer: { code: 0, ext: { msg: '稍后再试' } } });
  const info = vi.spyOn(Toast, 'info');
  visual.solutionHardSoftChange(false);
  // The change isn't awaited, so the test waits for its visible effect before it compares the
  // state.
  await eventually(() => expect(info).toHaveBeenCalledWith('稍后再试'));
  expect(state()).toMatchObject({ solutionId, totalPrice, hardMode: false });
  // The prepared refusal is used up by now, so the same press goes through and `hardMode` turns
  // true.
  visual.solutionHardSoftChange(false);
  await eventually(() => expect(state().hardMode).toBe(true));
});

test('choosing the first SKU again is no change', async () => {
  const price = state().totalPrice;
  await openCategory('客厅', '沙发');
  const { priceDiff = 0 } = pickAnother();
  expect([getSelectedCount(state()), state().totalPrice]).toEqual([1, price + priceDiff]);
  // The first entry is the SKU the room came with. Comparing the price alone would miss a record
  // that stays behind at no cost, hence the count and `isSelected`.
  itemClick(openItem(), listed()[0]);
  expect([getSelectedCount(state()), state().totalPrice, openItem().isSelected]).toEqual([0, price, false]);
});

test('an item that is replaced and then switched off is saved as removed', async () => {
  await openCategory('主卧', '室内门');
  pickAnother();
  switchNeed(openItem(), 0);
  // The picture on screen may still show the replacement.
  const [{ skuId, newSkuId }, ...others] = getHardSkuListForDR(currentSpace(state())!);
  // One record with the same id on both sides: the picture goes back to the designed door, and the
  // earlier replacement leaves no second record.
  expect([newSkuId, others]).toEqual([skuId, []]);
  await saveAndReopen();
  expect(savedChanges().map(({ status }) => status)).toEqual([2]);
});

test('an add-on without a SKU blocks saving, and keeps its SKU while it is off', async () => {
  const price = state().totalPrice;
  await openCategory('全屋', '新风系统');
  switchNeed(openItem(), 1);
  // Switched on but without a SKU, the add-on only waits, and that alone must hold up saving.
  expect(saveObstacle(state())).toBe(
    '是否确定需要添加全屋下的新风系统？如果确定，请去对应空间下的商品分类处选择具体的商品。',
  );
  pickAnother();
  const withAddOn = state().totalPrice;
  expect([saveObstacle(state()), withAddOn > price]).toEqual([undefined, true]);
  switchNeed(openItem(), 0);
  expect(state().totalPrice).toBe(price);
  // No SKU is picked this time, so the price can return to `withAddOn` only if the earlier choice
  // was remembered.
  switchNeed(openItem(), 1);
  expect(state().totalPrice).toBe(withAddOn);
});

test.each([
  ['another boiler', 1],
  ['no boiler', 0],
])('the default heating with %s is paid and saved', async (_, count) => {
  await openCategory('全屋', '地暖');
  const [sku] = listed();
  // Skips the first child, so a count of 1 gives the second one and a count of 0 an empty list.
  const children = (sku.processSelected?.hardItemSelection ?? []).slice(1, 1 + count);
  // The SKU itself stays the default and only its children differ, which must still count as a
  // change.
  visual.skuItemSelect(withChildren(sku, children));
  await saveAndReopen();
  await openCategory('全屋', '地暖');
  expect(savedChanges()).toHaveLength(1);
  expect(childrenOf(openItem()).map((child) => child.hardSelectionId)).toEqual(
    children.map((child) => child.hardSelectionId),
  );
});

test.each([
  ['loads again', openVisual],
  // As after a failure: the next room starts with what the models hold.
  ['cannot be loaded again', () => visual.querySpaceDesignList({})],
])(
  'other heated rooms alone are saved at the same price, and come back when the design %s',
  async (_, reopen) => {
    // The first heated room is dropped, so the rooms differ from the design while the heating
    // keeps its SKU.
    const [price, rooms] = [state().totalPrice, heatedRoomIds(state().spaceDesignList).slice(1)];
    await openCategory('全屋', '地暖');
    visual.setHeatedRooms(rooms);
    await visual.spaceHardCategoryClick(openItem());
    expect(getSelectedCount(state())).toBe(1);
    // The save is finished before `reopen` runs. The second case ignores the saved version and
    // builds the rooms from what is already in the state.
    await reopen(await saveVisual());
    expect([heatedRoomIds(state().spaceDesignList), state().totalPrice]).toEqual([rooms, price]);
  },
);

test.each(['fails', 'comes late'])(
  'a heating gets the price of its new rooms though the list %s',
  async (outcome) => {
    await openCategory('全屋', '地暖');
    const [sku] = listed();
    // The second child makes this a choice that differs from the default.
    visual.skuItemSelect(withChildren(sku, (sku.processSelected?.hardItemSelection ?? []).slice(1, 2)));
    const price = state().totalPrice;
    const path = '/productprogram/v529/queryHardSkuList';
    // Each craft costs 500 more than in the first list, so the expected total is exactly `price +
    // 500`, whichever craft is in use.
    const list = listed().map((each) => ({
      ...each,
      hardProcessList: each.hardProcessList?.map((craft) => ({
        ...craft,
        priceDiff: (craft.priceDiff ?? 0) + 500,
      })),
    }));
    const dearer = { path, answer: { code: 1, obj: list } };
    // In the failing case two answers are queued: the first request gets the 500 status, the next
    // one the dearer list.
    if (outcome === 'fails') await host.answers({ path, status: 500 }, dearer);
    else await host.answers({ ...dearer, delay: 50 });
    visual.setHeatedRooms(heatedRoomIds(state().spaceDesignList).slice(1));
    // Not awaited yet, so that the room can be left while the list is on its way.
    const listing = visual.spaceHardCategoryClick(openItem());
    expect(getSelectedCount(state())).toBe(1);
    if (outcome === 'comes late') openRoom('客厅');
    await listing;
    // Asks for the price again after the failure. In the late case the answer alone must do it,
    // although its room is no longer open.
    if (outcome === 'fails') await visual.priceHeating();
    expect([state().totalPrice, state().floorHeatingRefresh]).toEqual([price + 500, false]);
  },
);

test.each(['without', 'with'])(
  'an added heating %s a SKU is gone when restoring another room takes its rooms',
  async (sku) => {
    // Makes a home without any heated room, where the heating is an add-on instead of a standard
    // item.
    const spaceDesignList = state().spaceDesignList.map((space) => ({
      ...space,
      floorHeatingSelected: false,
      hardItemList: space.hardItemList.map((item) =>
        labelOf(item) === '地暖' ? { ...item, isStandardItem: 0 } : item,
      ),
    }));
    // Both lists get the same rooms; otherwise the missing heating would itself look like a
    // change.
    visual.merge({ spaceDesignList, defaultSpaceDesignList: spaceDesignList });
    const price = state().totalPrice;
    await openCategory('全屋', '地暖');
    switchNeed(openItem(), 1);
    // Heats a single room, so restoring that room leaves the heating with none.
    visual.setHeatedRooms([spaceDesignList[1].spaceDesignId ?? 0]);
    await visual.spaceHardCategoryClick(openItem());
    if (sku === 'with') visual.hardItemAdd(listed()[0]);
    expect(getSelectedCount(state())).toBe(1);

    openRoom('客厅');
    visual.restoreCurrentSpace({ keepsPicture: false });
    // The heating belongs to the whole house, not to the restored room, yet it must vanish from
    // the waiting add-ons, the count and the price.
    expect([saveObstacle(state()), getSelectedCount(state()), state().totalPrice]).toEqual([
      undefined,
      0,
      price,
    ]);
  },
);

test('the parts of a tiling are chosen one by one and restored together', async () => {
  const price = state().totalPrice;
  await openCategory('厨房', '地面铺贴');
  // A function, because every change makes a new state and a tiling read earlier would show old
  // choices.
  const floor = () => findTiling(state(), state().customGroundModalInfo.primaryKey) ?? {};
  let expected = price;
  for (const part of floor().putieHardItemList ?? []) {
    await visual.spaceHardCategoryClick(part);
    expected += pickAnother().priceDiff ?? 0;
  }
  // The expected sum is added up in floating point, so it is compared with a tolerance.
  expect(state().totalPrice).toBeCloseTo(expected);
  visual.hardItemReplaceRestore(floor());
  expect(state().totalPrice).toBe(price);
});

test('a restored room no longer blocks saving, and its mattresses are asked for its own bed', async () => {
  await openCategory('主卧', '床');
  const size = bedOf(currentSpace(state()))?.itemSize;
  // Any SKU of another size will do, since it no longer fits the mattress.
  itemClick(openItem(), listed().filter((sku) => sku.itemSize !== size)[0]);
  expect(saveObstacle(state())).toBe('主卧下的床和床垫尺寸不匹配，请替换后重新保存方案');
  visual.restoreCurrentSpace({ keepsPicture: false });
  expect([saveObstacle(state()), getSelectedCount(state())]).toEqual([undefined, 0]);
  await openCategory('主卧', '床垫');
  // The beds were listed from the same path, so only the last request is the one for mattresses.
  expect((await asked(SOFT_LIST)).at(-1)?.itemSize).toBe(size);
});

test('a restored room keeps what was saved before the visit', async () => {
  await openCategory('客厅', '沙发');
  pickAnother();
  await saveAndReopen();
  const [saved, price] = [savedChanges(), state().totalPrice];
  // A second item of the same room, so the restore has a saved change to keep and a new one to
  // drop.
  await openCategory('客厅', '茶几');
  pickAnother();
  visual.restoreCurrentSpace({ keepsPicture: false });
  expect(state().totalPrice).toBe(price);
  await saveAndReopen();
  // The length is checked too, as two empty lists would also be equal.
  expect([savedChanges(), saved.length]).toEqual([saved, 1]);
});

test('two lamps of one room are saved, each with its own choice', async () => {
  const choices = [];
  for (const lamp of ['吊灯', '落地灯']) {
    await openCategory('客厅', lamp);
    choices.push(String(pickAnother().skuId));
  }
  // If both lamps were filed under one key, the second would overwrite the first and only one
  // choice would come back.
  await saveAndReopen();
  expect(savedChanges().map(({ choice }) => choice)).toEqual(choices);
});

test('a list grows by twenty, and a sort starts it again behind the current SKU', async () => {
  await openCategory('客厅', '沙发');
  const [first] = listed();
  await visual.loadMoreSkus();
  await visual.loadMoreSkus();
  expect(listed()).toHaveLength(state().skuList.totalRecords ?? 0);
  await visual.setBasisFilterParamsAndQuerySKuList({ data: 'PRICE', lift: true });
  // The current SKU leads the list whatever it costs, so the order is checked from the second
  // entry on.
  const prices = listed()
    .slice(1)
    .map(({ price = 0 }) => price);
  expect(prices).toEqual(prices.toSorted((a, b) => b - a));
  expect(listed()[0].skuId).toBe(first.skuId);
  // The second `loadMoreSkus` sent nothing because the list was complete at 40, and the sort went
  // back to 20.
  expect((await asked(SOFT_LIST)).map(({ pageSize }) => pageSize)).toEqual([20, 40, 20]);
  sortBy(openItem(), 'PRICE', '价格');
  expect(state().skuRequestData.soft?.searchCondition.priceSort).toBe(2);
});

test('an order that fails to load leaves the list with its own, and a category without a list can be pressed again', async () => {
  await openCategory('客厅', '沙发');
  // Kept from before the failure: list, order and request must stay together, or the panel would
  // name an order that its list doesn't have.
  const { skuList, basisFilterParams, skuRequestData } = state();
  await host.answers({ path: SOFT_LIST, status: 500, text: '' });
  await visual.setBasisFilterParamsAndQuerySKuList({ data: 'PRICE', lift: true });
  expect(state()).toMatchObject({ skuList, basisFilterParams, skuRequestData });

  await host.answers({ path: SOFT_LIST, status: 500, text: '' });
  await openCategory('客厅', '茶几');
  // With -1 no category is marked as open, so the same one can be pressed again.
  expect(state()).toMatchObject({ selectIndex: -1, skuList: { data: null } });

  await openCategory('厨房', '地面铺贴');
  const floor = findTiling(state(), state().customGroundModalInfo.primaryKey);
  await host.answers({ path: '/productprogram/v529/queryHardSkuList', status: 500, text: '' });
  await visual.spaceHardCategoryClick(floor?.putieHardItemList?.[0] ?? {});
  // For a part of a tiling only the open category is cleared; the dialog stays, so its parts can
  // still be chosen.
  expect([state().openCategory, state().customGroundModalInfo.customGroundModalVisible]).toEqual([
    null,
    true,
  ]);
});

test('a first load that fails is told, and the next try shows the rooms', async () => {
  await host.answers({ path: '/solutionVersion/querySolutionVersionDetail', status: 500, text: '' });
  await expect(openVisual()).rejects.toThrow();
  expect(state().failure?.status).toBe('business_error');
  await openVisual();
  expect([state().failure, currentSpace(state())?.spaceUsageName]).toEqual([undefined, '客厅']);
});

test('a list that comes after the room was left is dropped', async () => {
  await host.answers({ path: SOFT_LIST, answer: { code: 1, obj: { skuList: [{ skuId: 1 }] } } });
  const late = openCategory('客厅', '沙发');
  openRoom('主卧');
  // Waits until the answer has arrived, as the list would be empty before that in any case.
  await late;
  expect(state().skuList.data).toBeNull();
});

test('every combination of packages has its sample home, furnished only with a soft package', async () => {
  solutions.setExperienceVirtual(true);
  expect(packageSolutionTable.size).toBe(42);
  for (const [key, ids] of packageSolutionTable) {
    await visual.reloadSolution(ids);
    // A key such as '100+300' contains '+30' when it includes a soft package, and only then may
    // the default soft price be above 0. The key is passed as the message to name the combination
    // that fails.
    expect([state().solutionId, state().defaultSoftPrice > 0], key).toEqual([
      ids.solutionId,
      key.includes('+30'),
    ]);
  }
}, 120_000);
