/*
 * Checks the draft functions on small literal objects: applying a version to default spaces,
 * choosing an error code, building rows and version records, comparing drafts and pricing them.
 * Builders such as `draftOf`, `bedding` and `heating` supply common fields, and each case adds the
 * ones it is about. Some fixtures are shared between tests, so the functions must leave their
 * arguments unchanged. The last test runs the whole chain from version to spaces, draft and total,
 * and counts property reads along the way.
 */
import { expect, test } from 'vitest';
import { checkUsedRightAmount, checkUserRightHint } from '../SolutionApi';
import type { Change, DraftContent, DraftSpace, HardItem, SoftSku, Solution, Space } from '../types';
import { mapSpaceDesignListBySolutionData } from './applyVersion';
import { bedToMattressCompare, checkBedFitWithDraftSync } from './bedFit';
import { draftErrorCode } from './draftErrors';
import { draftOfSolution } from './draftOfSolution';
import { replaceItem } from './edits';
import { foldSelection, isDraftChangedSoftHardItem } from './fold';
import { getSpaceImageList } from './pictures';
import { mapSpaceDesignListToSoftHardArr } from './productList';
import { filterDraftToSelectionDetail, getInfoFromSolutionItemData, versionRooms } from './selectionDetail';
import { emptyMaps, selectionMapsOf } from './selectionMaps';

/**
 * A price flag of 0 keeps `draftErrorCode` from stopping at a price change. `fields` is spread
 * last, so even an explicit undefined replaces that 0.
 */
const draftOf = (space: DraftSpace, fields?: DraftContent): DraftContent => ({
  totalPriceChangeFlag: 0,
  spaceDesignSelected: [space],
  ...fields,
});

const sofa = (itemId: number) => ({
  superKey: String(itemId),
  itemType: 0,
  furnitureDefault: { itemId, skuId: 1 },
});
/**
 * The difference of 0.1 is deliberate input for the total: adding it 100 times in plain floating
 * point gives slightly less than 10.
 */
const otherSofa = (defaultItemId: number): Change => ({
  itemType: 0,
  operationType: 3,
  defaultItemId,
  newItemFrontDto: { furnitureSelected: { skuId: 2, priceDiff: 0.1 } },
});

// Both rooms have usage 3, so only the id tells them apart. Matching by usage from the end would
// give room 1 the record of room 2, whose kind 99 has no rules, and its status would be undefined
// instead of 3.
test('two rooms of one usage each keep their own changes, and an unknown kind is passed over', () => {
  const spaces = [1, 2].map((id) => ({
    spaceDesignId: id,
    newRoomId: id,
    spaceUsageId: 3,
    optionalSoftResponseList: [sofa(id)],
  }));
  const solutionRoomDetailVoList = [
    { newRoomId: 1, roomUsageId: 3, solutionVersionRecordList: [otherSofa(1)] },
    { newRoomId: 2, roomUsageId: 3, solutionVersionRecordList: [{ ...otherSofa(2), itemType: 99 }] },
  ];
  const mapped = mapSpaceDesignListBySolutionData(spaces, { solutionRoomDetailVoList });
  expect(mapped.map((space) => space.optionalSoftResponseList?.[0].status)).toEqual([3, undefined]);
  // The default spaces are copied before the changes are applied, so the input still holds the
  // plain sofa.
  expect(spaces[0].optionalSoftResponseList).toEqual([sofa(1)]);
});

// Two identical texts without a `*` still do not fit, because each yields one NaN instead of two
// sides. The height rows keep the sizes equal, so that only the limit decides.
test.each<[string, SoftSku, SoftSku, boolean]>([
  ['equal sizes', { itemSize: '180*200' }, { itemSize: '180cm* 200' }, true],
  ['swapped sides', { itemSize: '180*200' }, { itemSize: '200*180' }, false],
  ['no standard size', { itemSize: '其他' }, { itemSize: '其他' }, false],
  ['too high', { itemSize: '1*2', suggestMattressMaxHeight: 25 }, { itemSize: '1*2', height: 28 }, false],
  [
    'as high as allowed',
    { itemSize: '1*2', suggestMattressMaxHeight: 25 },
    { itemSize: '1*2', height: 25 },
    true,
  ],
  ['no height', { itemSize: '1*2', suggestMattressMaxHeight: 25 }, { itemSize: '1*2' }, false],
  [
    'any height',
    { itemSize: '1*2', suggestMattressMaxHeight: 25, lastCategoryId: 5011 },
    { itemSize: '1*2', height: 28 },
    true,
  ],
])('bed and mattress: %s', (_, bed, mattress, fits) =>
  expect(bedToMattressCompare(bed, mattress)).toBe(fits),
);

const bedding = (itemType: number, itemSize: string) => ({
  superKey: String(itemType),
  itemType,
  furnitureDefault: { skuId: itemType, itemSize },
});
/**
 * The bed measures 1*2 and the mattress 2*2, so the first side differs. The items sit in
 * `softResponseList`, which is read when `optionalSoftResponseList` is absent.
 */
const misfit = { spaceDesignId: 7, softResponseList: [bedding(1, '1*2'), bedding(2, '2*2')] };

// The draft itself stays a misfit; only the map passed as second argument holds the 1*2 mattress,
// and it takes precedence over the one in the space.
test('a pending mattress mends a misfit', () => {
  const maps = replaceItem(emptyMaps(), 7, misfit.softResponseList[1], {
    furniture: { skuId: 9, itemSize: '1*2' },
  });
  expect(checkBedFitWithDraftSync(draftOf(misfit)).spaceArr).toEqual([7]);
  expect(checkBedFitWithDraftSync(draftOf(misfit), maps.softSelectionReplaceMap).spaceArr).toEqual([]);
});

const [goneChoice, goneDefault] = [
  { furnitureSelected: { skuStatus: 1 } },
  { furnitureDefault: { skuStatus: 1 } },
];
// The rows also fix the precedence. `misfit` alone gives 6, yet rows 1 and 5 return an earlier
// code. Among off-shelf items the last one decides, with hard items before soft ones, and in row 0
// an available choice hides a default that is gone.
test.each<[number, DraftContent]>([
  [0, draftOf({ softResponseList: [{ ...goneDefault, furnitureSelected: {} }] })],
  [1, draftOf(misfit, { solutionSelected: { compareStatus: 1 } })],
  [2, draftOf({ selected: { compareStatus: 1 } })],
  [3, draftOf({ softResponseList: [goneChoice, goneDefault] })],
  [4, draftOf({ hardItemList: [{ skuGroupVoDefault: { skuStatus: 1 } }], softResponseList: [goneChoice] })],
  [5, draftOf(misfit, { totalPriceChangeFlag: undefined })],
  [6, draftOf(misfit)],
])('error code %d', (code, draft) => expect(draftErrorCode(draft)).toBe(code));

const child = (id: number, price: number) => ({
  hardSelectionId: id,
  hardSelectionName: `锅炉${id}`,
  defaultSelection: true,
  processSelected: { processId: 1, price },
});
const heating = (fields: HardItem): HardItem => ({
  superKey: '1',
  itemType: 603,
  isStandardItem: 1,
  ...fields,
});
/**
 * The heating's own difference is 50, while its children carry prices, so a result shows whether
 * the children were added.
 */
const replacedHeating = (...selectChildHardItemList: object[]) =>
  heating({
    status: 3,
    hardItemSelected: {
      lastCategoryName: '地暖',
      processSelected: { processId: 1, priceDiff: 50, selectChildHardItemList },
    },
  });
const rowsOf = (item: HardItem, isSave?: boolean) =>
  filterDraftToSelectionDetail({ draftContent: draftOf({ hardItemList: [item] }), isSave })[0].content;

// Unsaved, the row shows only the heating's own 50. Saved, it becomes 50 + 100 + 200 = 350.
// Removal gives back the default with its children: 2000 + 300 + 500 = 2800, as a negative amount.
test('the rows of a heating count its children when it is removed or saved', () => {
  const replaced = replacedHeating(child(1, 100), child(2, 200));
  expect(rowsOf(replaced)).toMatchObject([
    { operate: '替换为', productName: '地暖\n\n锅炉1\n\n锅炉2', priceDiff: 50 },
  ]);
  expect(rowsOf(replaced, true)).toMatchObject([{ priceDiff: 350 }]);
  const hardItemDefault = {
    hardProcessList: [{ price: 2000, hardItemSelection: [child(1, 300), child(2, 500)] }],
  };
  expect(rowsOf(heating({ status: 2, hardItemDefault }))).toMatchObject([
    { operate: '已去除', priceDiff: -2800 },
  ]);
});

// The item has status 3, but the record must carry operation 4. The child with a null id is left
// out, so one sub-item remains, and the room list comes from `heatedRoomIds` instead of the room's
// own 26.
test('a heating is saved with its rooms, and with operation 4 when its child is given up', () => {
  const item = replacedHeating({ hardSelectionId: null }, { ...child(1, 0), delChildren: true });
  const [room] = versionRooms(draftOf({ roomId: 26, hardItemList: [item] }), { heatedRoomIds: [5] });
  expect(room.solutionVersionRecordList).toMatchObject([
    {
      operationType: 4,
      newItemList: [{ newRoomIdList: [5], subSolutionVersionItemList: [{ skuId: 1, craftId: 1 }] }],
    },
  ]);
});

// The room has three different ids, so the result shows which were read: 27 and 28 with the pair,
// or `roomId` 26 for both without it.
test.each([
  [true, 27, 28],
  [false, 26, 26],
])('a version names its rooms by their pair of ids (%s): %i and %i', (usesRoomPair, newRoomId, oldRoomId) => {
  const room = { roomId: 26, newRoomId: 27, oldRoomId: 28, hardItemList: [heating({ status: 3 })] };
  expect(versionRooms(draftOf(room), { usesRoomPair })).toMatchObject([{ newRoomId, oldRoomId }]);
});

// Parts A and B must come out as 'B + A', while the price difference of 5 belongs to the tiling as
// a whole.
test('a signed tiling names its parts from the last to the first', () => {
  const hardItemSelectedList = ['A', 'B'].map((lastCategoryName) => ({
    hardItemSelected: { lastCategoryName },
  }));
  expect(getInfoFromSolutionItemData({ itemType: 602, priceDiff: 5, hardItemSelectedList }, 3)).toEqual({
    categoryName: '地面',
    operate: '已定制',
    productName: 'B + A',
    priceDiff: 5,
  });
});

// Each row varies a single id and leaves the rest equal, so a comparison that skips the craft, the
// group or the border list fails its own row.
test.each<[string, (id: number) => HardItem]>([
  [
    'craft',
    (processId) => ({
      itemType: 6,
      hardItemSelected: { hardSelectionId: 1, processSelected: { processId } },
    }),
  ],
  ['group', (groupId) => ({ itemType: 16, hardBomGroupSelect: { groupId } })],
  [
    'border',
    (hardSelectionId) => ({
      itemType: 6,
      floorPavePasteDto: { hardItemSelectedList: [{ hardSelectionId }] },
    }),
  ],
])('another %s is a change', (_, itemWith) => {
  const draft = (id: number) => draftOf({ hardItemList: [{ ...itemWith(id), status: 3 }] });
  // Draft 1 is compared with draft 2 and then with a freshly built draft 1. The second must count
  // as unchanged, so contents have to be compared, not object references.
  expect([2, 1].map((id) => isDraftChangedSoftHardItem(draft(1), draft(id)))).toEqual([true, false]);
});

// A reminder is due while less than the full 300 is used: 100 is reminded and 300 is not. Grade 0
// gets none, and neither does a choice whose price difference is unknown.
test.each([
  [2, 100, true],
  [0, 100, false],
  [2, 300, false],
  [2, undefined, false],
])('grade %d with %s of 300 yuan used is reminded: %s', (gradeId, priceDiff, isDue) => {
  expect(
    checkUserRightHint(
      draftOf({ softResponseList: [{ status: 3, furnitureSelected: { priceDiff } }] }),
      gradeId,
      300,
    ),
  ).toBe(isDue);
});

// A total of -800 counts as 0 used, not as a negative amount, and 0 used out of 0 leaves nothing
// to remind of.
test('a design that was made cheaper has used none of the upgrade coupon', () => {
  const draft = draftOf({ softResponseList: [{ status: 3, furnitureSelected: { priceDiff: -800 } }] });
  expect([checkUsedRightAmount(draft), checkUserRightHint(draft, 1, 0)]).toEqual([0, false]);
});

// The video takes position 0, so the room's first picture stands at position 1. The second room of
// that name points to 1 as well, although its own pictures start at position 3; the room without
// pictures adds no entry.
test('rooms of one name point at the first picture of that name', () => {
  const room = { roomUsageName: '次卧', solutionRoomPicVoList: [{}, {}] };
  const { images, spaces } = getSpaceImageList({
    solutionVideo: 'v',
    solutionRoomDetailVoList: [room, {}, room],
  });
  expect(images.map(({ index }) => index)).toEqual([0, 1, 1, 2, 2]);
  expect(spaces.map(({ initIndex }) => initIndex)).toEqual([0, 1, 1]);
});

test('a solution that costs 1,300 after 1,000 has gone up by 300', () => {
  const solution = { solutionTotalSalePrice: 1300, oldSolutionTotalSalePrice: 1000 };
  expect(draftOfSolution(solution, []).totalPriceChangeFlag).toBe(300);
});

// Counts reads instead of measuring time, so the result does not depend on the machine.
test('building a draft and its total reads each item a fixed number of times', () => {
  function readsFor(count: number): number {
    let reads = 0;
    // Each object read through the proxy is wrapped in turn, so reads at any depth are counted. A
    // Map stays bare because its methods fail when called on a proxy.
    const counted = <Value>(value: Value): Value =>
      typeof value === 'object' && value && !(value instanceof Map)
        ? new Proxy(value, {
            get(target, key) {
              reads += 1;
              return counted(Reflect.get(target, key));
            },
          })
        : value;
    const ids = Array.from({ length: count }, (_, id) => id);
    const list: Space[] = [{ spaceDesignId: 1, optionalSoftResponseList: ids.map(sofa) }];
    const solution: Solution = {
      originalSolutionTotalSalePrice: 1000,
      solutionRoomDetailVoList: [{ newRoomId: 1, solutionVersionRecordList: ids.map(otherSofa) }],
    };
    // The mapped spaces are wrapped again, so that building the draft, the product list and the
    // total are counted as well.
    const spaces = counted(mapSpaceDesignListBySolutionData(counted(list), counted(solution)));
    const draft = draftOfSolution(solution, spaces);
    mapSpaceDesignListToSoftHardArr(spaces);
    // Each of the `count` sofas adds 0.1 to the base of 1000, so 100 sofas must give exactly 1010,
    // with no rounding drift.
    expect(foldSelection(draft, selectionMapsOf(draft), spaces).totalPrice).toBe(1000 + count / 10);
    return reads;
  }
  // Sixteen times the items may cost at most sixteen times the reads. A search through the whole
  // list for each item would grow about 256-fold and fail.
  expect(readsFor(1600)).toBeLessThanOrEqual(readsFor(100) * 16);
});
