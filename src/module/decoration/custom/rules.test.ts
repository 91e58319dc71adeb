import { expect, test } from 'vitest';
import type { CustomNode } from '../sku/types';
import { CabinetSelectionHelper as Cabinets } from './cabinet/CabinetSelectionHelper';
import { groupFlag } from './curtain/curtainParts';
import { sectionsOf, summaryOf, withOption } from './furniture/customTree';
import { isUnsaved, savedFloor, withWaveLine } from './ground/floorChoice';
import type { CabinetTypeData, FloorSku } from './types';

const floor = (id: number, skuType: number, priceDiff = 0, processId = skuType): FloorSku => ({
  hardSelectionId: id,
  skuType,
  processSelected: { processId, priceDiff },
});
const [tile, border] = [floor(1, 2), floor(2, 1)];
const [otherTile, otherBorder, wood] = [floor(3, 2, 100.1), floor(4, 1, 30.2), floor(5, 3, -50)];
const otherCraft = floor(1, 2, 8, 99);
const combination = (hardItemSelectedList?: FloorSku[]) => ({
  hardItemDefaultList: [tile, border],
  hardItemSelectedList,
});

test.each<[string, number, FloorSku[] | undefined, FloorSku | null, object, FloorSku[] | null]>([
  ['nothing chosen', 2, undefined, null, tile, null],
  ['a tile keeps the designed wave line', 2, undefined, otherTile, { priceDiff: 100.1 }, [otherTile, border]],
  ['another craft alone', 2, undefined, otherCraft, { priceDiff: 8 }, [otherCraft, border]],
  [
    'tile and wave line add up',
    2,
    [tile, otherBorder],
    otherTile,
    { hardSelectionId: 3, priceDiff: 130.3, waveLine: otherBorder },
    [otherTile, otherBorder],
  ],
  ['wood drops the wave line', 2, [tile, otherBorder], wood, { priceDiff: -50 }, [wood]],
  ['a tile after wood gets the designed wave line back', 2, [wood], tile, tile, [tile, border]],
  ['an earlier choice survives a save without a tick', 1, [wood], null, { hardSelectionId: 5 }, [wood]],
  ['the recommendation', 1, [wood], { defaultSelection: true }, tile, null],
])('saving the floor: %s', (_, replaceType, selected, pick, result, list) => {
  const saved = savedFloor(pick, {
    replaceType,
    defaultHardItem: tile,
    floorPavePasteDto: combination(selected),
  });
  expect(saved[0]).toMatchObject(result);
  expect(saved[1]).toEqual(list);
});

test('a designed tile without a craft does not count as changed', () => {
  const plainTile: FloorSku = { hardSelectionId: 6, skuType: 2 };
  const floorPavePasteDto = {
    hardItemDefaultList: [plainTile, border],
    hardItemSelectedList: [plainTile, otherBorder],
  };
  const [result] = savedFloor(null, { replaceType: 2, defaultHardItem: plainTile, floorPavePasteDto });
  expect(result).toMatchObject({ hardSelectionId: 4, priceDiff: 30.2 });
});

test.each([
  [undefined, [tile, otherBorder]],
  [[otherTile], [otherTile, otherBorder]],
  [
    [otherTile, border],
    [otherTile, otherBorder],
  ],
])('a wave line joins the selected list %#', (selected, list) => {
  expect(withWaveLine(combination(selected), otherBorder)).toEqual(list);
});

test.each([
  ['nothing', null, undefined, false],
  ['the floor as it is', tile, undefined, false],
  ['another floor', otherTile, undefined, true],
  ['another craft', otherCraft, undefined, true],
  ['a wave line alone', null, [tile, otherBorder], true],
])('leaving the floor after choosing %s loses something: %#', (_, pick, selected, isLost) => {
  expect(isUnsaved(pick, combination(selected), combination())).toBe(isLost);
});

const question = (id: number, name: string, ...attrs: CustomNode[]): CustomNode => ({
  id,
  name: `Q${id}`,
  nodeType: 2,
  optionId: id * 10,
  attrs: [
    { id: id * 10, name, parentId: id, attrs },
    { id: id * 10 + 1, name: 'other', parentId: id },
  ],
});
const title = (...attrs: CustomNode[]): CustomNode => ({ titleNode: true, name: 'T', attrs });

test.each([
  [[], ''],
  [[question(1, 'a', question(2, 'b', question(3, 'c')))], 'a/b/c'],
  [[question(1, 'a', title(question(2, 'b', title(question(3, 'c')))))], 'a/b/c等多项'],
  [[question(1, 'a', title(question(2, 'b', title(question(3, 'c'), question(4, 'd')))))], 'a/b/c d等多项'],
])('the summary of an attribute %#', (attrs, summary) => {
  expect(summaryOf({ attrs })).toBe(summary);
});

test('follow-up questions show only under the chosen option', () => {
  const nodes = [question(1, 'a', title(question(2, 'b')))];
  const titles = (list: CustomNode[]) => sectionsOf(list).map((section) => section.title);
  expect(titles(withOption(nodes, { id: 11, parentId: 1 }))).toEqual(['Q1']);
  expect(titles(nodes)).toEqual(['Q1', 'TQ2']);
});

test("the cabinet sheet's button is off again once the earlier option is picked again", () => {
  const cabinet = { cabinetTypeName: '地柜', componentDataList: [{ selectPropertyValueCode: 'a' }] };
  const pick = (list: CabinetTypeData[], propertyValueCode: string) =>
    Cabinets.onSelect(list, { propertyValueCode, type: 2, index: 0 }, cabinet);
  const changed = pick([cabinet], 'b');
  expect(Cabinets.selectModalActionIsDisabled(changed, [cabinet], cabinet, 2)).toBe(false);
  expect(Cabinets.selectModalActionIsDisabled(pick(changed, 'a'), [cabinet], cabinet, 2)).toBe(true);
});

test('a gift among the parts of a curtain counts before a recommendation', () => {
  const parts = (...flags: number[]) => flags.map((showFreeFlag) => ({ replaceMaterial: { showFreeFlag } }));
  expect([parts(4, 2), parts(0, 4), parts(0), []].map((list) => groupFlag(list, 7))).toEqual([2, 4, 0, 7]);
});
