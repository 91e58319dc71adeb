/*
 * Checks the text and the page target of checklist rows, from hand-made items up to a draft that
 * was edited and stored. Two readers do the comparing: read flattens a row to one string joined by
 * bars, and target opens an entry against a mock and returns what navigate received. The builders
 * are tested through tables of items and expected texts, and the last two tests run draftList on
 * whole drafts.
 */
import { startHost } from '@sandbox/testing';
import { expect, test, vi } from 'vitest';
import { editing, openEditor, richVersion, shown } from '../../decorate/decorate.testing';
import { draftToSpaceDesignReplaceMap } from '../../decorate/draft/roomChoices';
import { storedDraft } from '../../decorate/draft/storedDraft';
import type { HardSku, Item, SoftSku } from '../../decorate/types';
import type { ChecklistHardItem, ChecklistSoftItem } from '../types';
import { basicHardRows } from './basicRows';
import { contractHardRow, contractSoftRow } from './contractRows';
import { draftHardRow, draftList, draftSoftRow, replacementTexts } from './draftRows';
import { openSkuEntry, type SkuRow } from './SkuRow';

/** A row as it reads: its small title, then each entry's name, count and price. */
const read = ({ titleSmallText, skuList }: SkuRow) =>
  [titleSmallText, ...skuList.flatMap((entry) => [entry.skuName, entry.itemCount, entry.skuPrice])]
    .filter(Boolean)
    .join('|');

/**
 * Opens the last entry, which in a replaced row is the chosen one, and returns the first call as
 * page and parameters.
 */
function target({ detailPage, skuList }: SkuRow) {
  const navigate = vi.fn();
  openSkuEntry({ navigate }, detailPage, skuList.at(-1)!);
  return navigate.mock.calls[0];
}

const tile = (id: number, price = 0, processId = 1): HardSku => ({
  hardSelectionId: id,
  hardSelectionName: `砖${id}`,
  processSelected: { processId, processName: `铺${processId}`, price },
});
const pack = (id: number, totalPrice: number) => ({
  id,
  packageName: `包${id}`,
  totalPrice,
  hardSelectionId: id,
});
const pictures = [{ pictureUrl: 'room.png' }];
/**
 * The spread replaces the whole process of tile(1), so no process name is left and the text reads
 * 砖1 without 铺1.
 */
const withChild = { ...tile(1), processSelected: { hardItemSelection: [tile(2)] } };

// Flag 104 adds a count, and a missing productCount reads 0件. Flag 1 opens the curtain page with
// the selection id as group id, and 102 makes a cabinet headed by the room's first picture.
test.each<[ChecklistHardItem, string, string, object]>([
  [{ hardItemSelected: tile(1) }, '砖1 铺1', 'HardSkuDetailPage', { skuId: 1 }],
  [{ bomFlag: 104, hardItemSelected: tile(1) }, '砖1 铺1|0件', 'HardSkuDetailPage', { skuId: 1 }],
  [{ hardItemSelected: withChild }, '砖1|砖2', 'HardSkuDetailPage', { skuId: 2 }],
  [{ bomFlag: 1, hardItemSelected: tile(3) }, '砖3 铺1', 'CurtainSkuDetailPage', { groupId: 3, type: 1 }],
  [{ hardPackageSelected: pack(4, 9) }, '包4', 'HardSkuDetailPage', { skuId: 4 }],
  [{ bomFlag: 102, hardItemDesc: '橱柜' }, '橱柜|1件', 'CustomAmbryDetailPage', { headerImage: 'room.png' }],
])('contract hard row %#', (item, text, page, params) => {
  const row = contractHardRow(item, pictures);
  expect(read(row)).toBe(text);
  expect(target(row)).toMatchObject([page, params]);
});

const sofa = { skuId: 5, brand: '木朴', furnitureName: '沙发', itemCount: 2 };

// Furniture type 3 takes its title from the root category. Category 105001 is a custom curtain,
// which drops the brand just as a group does. An item without furniture still gives a titled row.
test.each<[ChecklistSoftItem, string, string]>([
  [{ furnitureSelected: sofa }, '末级:木朴 沙发|2件', 'SoftSkuDetailPage'],
  [{ furnitureSelected: { ...sofa, furnitureType: 3 } }, '根:木朴 沙发|2件', 'SoftSkuDetailPage'],
  [{ furnitureSelected: sofa, lastCategoryId: 105001 }, '末级:沙发|2件', 'SoftSkuDetailPage'],
  [{ furnitureSelected: { ...sofa, bomFlag: 1 } }, '末级:沙发|2件', 'CurtainSkuDetailPage'],
  [{ bomFlag: 102, category: '衣柜', itemName: '平开门' }, '衣柜:平开门|1件', 'CustomAmbryDetailPage'],
  [{}, '末级:', 'SoftSkuDetailPage'],
])('contract soft row %#', (item, text, page) => {
  const row = contractSoftRow({ lastCategoryName: '末级', rootCategoryName: '根', ...item }, pictures);
  expect([`${row.titleName}:${read(row)}`, row.detailPage]).toEqual([text, page]);
});

const swapped = (basic: HardSku, chosen: HardSku) => ({ hardItemDefault: basic, hardItemSelected: chosen });
/**
 * Prices follow from the numbers: packs(3, 1) costs 3000 by default and 1000 as chosen, hence
 * -2,000元.
 */
const packs = (basic: number, chosen: number) => ({
  hardPackageDefault: pack(basic, basic * 1000),
  hardPackageSelected: pack(chosen, chosen * 1000),
});

// Cases without contain count as added, since isStandardItem is missing too. For these an
// unchanged tile shows +999元 in a whole-house space and no price elsewhere, and a differing pair
// shows its difference without 替换为.
test.each<[Item, boolean, string]>([
  [{ contain: true, ...swapped(tile(1), tile(1)) }, false, '砖1 铺1'],
  [{ contain: true, ...swapped(tile(1), tile(1, 0, 2)) }, false, '替换为|砖1 铺1|砖1 铺2|+0元'],
  [
    { contain: true, ...swapped(tile(1, 35600.3), tile(2, 36800.5)) },
    false,
    '替换为|砖1 铺1|砖2 铺1|+1,200.2元',
  ],
  [{ contain: true, ...packs(1, 1) }, false, '包1'],
  [{ contain: true, ...packs(3, 1) }, false, '替换为|包3|包1|-2,000元'],
  [{ contain: true, hardItemSelectionList: [tile(7), tile(8)] }, true, '砖7'],
  [swapped(tile(1, 999), tile(1, 999)), true, '砖1 铺1|+999元'],
  [swapped(tile(1, 999), tile(1, 999)), false, '砖1 铺1'],
  [swapped(tile(1, 400), tile(2, 50)), false, '砖1 铺1|砖2 铺1|-350元'],
  [packs(1, 2), false, '包2|+2,000元'],
])('draft hard row %#', (item, isWhole, text) => {
  // Item type 6 has to resolve to the material rules, since these texts come from hardContent and
  // packageContent and not from compositeRow.
  expect(read(draftHardRow({ itemType: 6, ...item }, isWhole))).toBe(text);
});

test.each<[SoftSku, string]>([
  [{ skuId: 1 }, '新|3件'],
  [{ price: 299.9 }, '替换为|旧|3件|新|3件|+600元'],
  [{ price: 599.9 }, '替换为|旧|3件|新|3件|+1500元'],
  [{ price: 287.45, itemCount: 1 }, '替换为|旧|3件|新|1件|-12.2元'],
  [{ furnitureType: 2 }, '替换为|旧|3件|新|3件'],
  [{ furnitureType: 3, furnitureName: '书桌', price: 99.9 }, '替换为|旧|3件|书桌|3件|+0元'],
])('draft soft row with %j', (chosen, text) => {
  // The default totals 3 × 99.9 = 299.7. Three at 299.9 make 899.7, hence +600元; a gift, type 2,
  // shows no price at all.
  const furnitureDefault = { skuId: 1, brand: '旧', price: 99.9, itemCount: 3 };
  const furnitureSelected = { skuId: 2, brand: '新', itemCount: 3, ...chosen };
  expect(read(draftSoftRow({ itemType: 0, furnitureDefault, furnitureSelected }))).toBe(text);
});

test('a swapped room names both designs, and an added one costs its whole price', () => {
  const defaultSpace = {
    spaceDesignId: 1,
    spaceUsageName: '客厅',
    solutionName: '甲',
    spaceStyle: '北欧',
    spaceDesignPrice: 3000,
  };
  const selected = { spaceDesignId: 2, solutionName: '乙', spaceStyle: '现代', spaceDesignPrice: 1800 };
  expect(replacementTexts({ defaultSpace, selected: defaultSpace })).toEqual({});
  expect(replacementTexts({ defaultSpace, selected })).toEqual({
    oldText: '客厅·甲·北欧 替换为',
    newText: '乙·现代',
    priceText: '-1,200元',
  });
  expect(replacementTexts({ selected })).toMatchObject({ oldText: '更换为', priceText: '+1,800元' });
  // The draft of another client.
  const spaceDesignReplaceMap = JSON.stringify({ 1: { default: defaultSpace, selected } });
  // The stored JSON names the first design default, and reading it has to turn that into
  // defaultSpace.
  const stored = draftToSpaceDesignReplaceMap({ spaceDesignReplaceMap }).get('1');
  expect(stored).toEqual({ defaultSpace, selected });
});

test('the basic list skips an empty row, and ends a space at a titled row without a selection', () => {
  const rows = basicHardRows({
    hardItemList: [
      { hardItemName: '地面', hardItemDefault: tile(1) },
      {},
      { hardItemName: '窗帘', hardItemDefault: { ...tile(2), bomGroup: { groupId: 20 } } },
      { hardItemName: '吊顶' },
      { hardItemName: '墙面', hardItemDefault: tile(3) },
    ],
  });
  // The curtain opens by its group id 20, not by its selection id 2. 墙面 is absent because 吊顶
  // before it ended the space.
  expect(rows.map(target)).toMatchObject([
    ['HardSkuDetailPage', { skuId: 1 }],
    ['CurtainSkuDetailPage', { groupId: 20, type: 1 }],
  ]);
});

test('a stored draft lists what the editor chose, also groups and cabinets, and nothing that it removed', async () => {
  await startHost();
  await openEditor(richVersion);
  const edited = shown().draftData!.draftContent!;
  const rooms = draftToSpaceDesignReplaceMap(edited);
  // The edited draft passes through storedDraft first, so the list is checked against the stored
  // form and not the editor's own.
  const { spaces, counts } = draftList(
    storedDraft(edited.solutionSelected!, rooms, editing().data!.spaceDesignList!, edited),
  );
  const found = (room: string, title: string) => {
    const { hardRows, softRows } = spaces.find(({ space }) => space.spaceUsageName === room)!;
    return [...hardRows, ...softRows].find(({ titleName }) => titleName === title);
  };
  const rowOf = (room: string, title: string) => {
    const row = found(room, title);
    // An absent row gives undefined instead of throwing, which the check for the removed door
    // below needs.
    return row && read(row);
  };
  expect(rowOf('客厅', '定制窗帘')).toBe('替换为|晨光布纱双层帘|晨光拼色布帘|-220元');
  // The pattern leaves room for further words and entries and fixes only the order: default,
  // chosen, then price.
  expect(rowOf('主卧', '定制衣柜')).toMatch(/^替换为\|晨光造型门衣柜.*\|晨光平开门衣柜.*\|\+1500元$/);
  expect(rowOf('餐厅', '吊顶')).toBe('晨光悬浮灯带吊顶|+2,379元');
  expect(rowOf('书房', '室内门')).toBeUndefined();
  // anything() refuses null and undefined, so a group must carry some id, whichever it is.
  const group = { groupId: expect.anything(), type: 1 };
  expect(target(found('客厅', '定制窗帘')!)).toMatchObject(['CurtainSkuDetailPage', group]);
  expect(target(found('餐厅', '吊顶')!)).toMatchObject(['CurtainSkuDetailPage', group]);
  expect(target(found('主卧', '定制衣柜')!)[0]).toBe('CustomAmbryDetailPage');
  expect(counts).toEqual({ spaceReplaceNum: 0, hardReplaceNum: 10, softReplaceNum: 4 });
});

test('a room of a trial draft is headed by the pictures of its chosen design', () => {
  const roomPictureDtoList = [{ pictureUrl: 'living' }];
  // The space has no pictures of its own here, so those of the selected design have to be used.
  const { spaces } = draftList({ spaceDesignSelected: [{ roomId: 1, selected: { roomPictureDtoList } }] });
  expect(spaces[0].pictures).toEqual(roomPictureDtoList);
});
