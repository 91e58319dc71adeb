import { expect, test } from 'vitest';
import { getHardSkuListForDR } from './renderRecords';

test('a tile that covers two areas is rendered in both, and replaces the design only in its own', () => {
  const hardItemDefault = { hardSelectionId: 1, hardProcessList: [{ processId: 2 }] };
  const hardItemSelected = {
    hardSelectionId: 3,
    lastCategoryId: 9,
    putieReplaceList: [
      { itemId: 70, skuId: 3, craftId: 4 },
      { itemId: 71, skuId: 5, craftId: 6 },
    ],
  };
  const part = { superKey: 'floor', defaultItemId: 70, hardItemDefault, hardItemSelected };
  const floor = { isStandardItem: 1, putieHardItemList: [part, { superKey: 'wall', hardItemDefault }] };
  const common = { itemType: 602, superKey: 'floor', categoryId: 9 };
  expect(getHardSkuListForDR({ hardItemList: [floor], optionalSoftResponseList: [] })).toEqual([
    expect.objectContaining({ ...common, skuId: 1, craftId: 2, newSkuId: 3, newCraftId: 4 }),
    expect.not.objectContaining({ skuId: 1 }),
  ]);
});

test('a floor is rendered with the border that the editor chose', () => {
  const tile = { hardSelectionId: 3 };
  const floor = {
    superKey: 'floor',
    isStandardItem: 1,
    hardItemDefault: { hardSelectionId: 1 },
    hardItemSelected: tile,
    floorPavePasteDto: {
      hardItemDefaultList: [{ hardSelectionId: 1 }, { hardSelectionId: 2, skuType: 1 }],
      hardItemSelectedList: [tile, { hardSelectionId: 4, skuType: 1 }],
    },
  };
  expect(getHardSkuListForDR({ hardItemList: [floor], optionalSoftResponseList: [] })).toMatchObject([
    { skuId: 1, newSkuId: 3 },
    { skuId: 2, newSkuId: 4 },
  ]);
});
