import { askedItem } from '@sandbox/service/solution/designs/solutions';
import { asked, startHost } from '@sandbox/testing';
import fc from 'fast-check';
import { expect, test, vi } from 'vitest';
import { sum } from '@/component/common/money/sum';
import { deepCopy } from '@/component/common/utils/deepCopy';
import { ask } from '@/services';
import '../../decorate/models';
import { DraftService } from '../../decorate/api/DraftService';
import { choiceFor, hardSkuFor, pick } from '../../decorate/choices.testing';
import { DraftError } from '../../decorate/DecorateConst';
import { editing, editor, editorPage, openEditor, richVersion, shown } from '../../decorate/decorate.testing';
import { countRecords, mapNames } from '../../decorate/draft/selectionMaps';
import { hardItemsOf, softItemsOf } from '../../decorate/draft/spaces';
import type { Item } from '../../decorate/types';
import { ProgramOrderService } from '../../order/ProgramOrderService';
import { select, store } from '../../store';
import { editorOf } from '../editorStore';
import { summaryOf } from '../SelectionDetailSummary';
import { hardRows } from './hardRows';
import { type RowModel, type RowPage, type RowState, recordsOfItem } from './RowModel';
import { onVisualSelectionAction } from './softActions';
import { softRows } from './softRows';

// Vitest hoists this call above the imports, so the replacement is in place before they load the
// module.
vi.mock('@sandbox/service/World', () => ({ worldPart: () => () => [] }));

const SAVE = '/solutionVersion/addSolutionVersion';
const offeredVersion = '7300000000000003042';

// biome-ignore lint/suspicious/noExplicitAny: the params of many pages
type Opened = { route: string; params: any };
/**
 * The page that waits for an answer. The next navigation overwrites it, and `respond` empties it.
 */
let opened: Opened | undefined;
const page: RowPage = {
  editor: editorOf(store),
  navigation: {
    navigate(route: string, params: unknown) {
      opened = { route, params };
    },
  } as RowPage['navigation'],
};

/**
 * Rebuilds the rows from the store at every call, space by space with hard items before soft ones.
 * One item may give several rows or none. The item's records are spread last, so `state` can set
 * flags such as `readingMode` but cannot replace the records.
 */
function allRows(state: Partial<RowState> = {}) {
  const base = { readingMode: false, isOrder: false, orderSubStatus: 0, spaceBedNotFit: false, ...state };
  return (editing().data?.spaceDesignList ?? []).flatMap((space) =>
    (['hard', 'soft'] as const).flatMap((side) =>
      (side === 'hard' ? hardItemsOf(space) : softItemsOf(space)).flatMap((item: Item) =>
        (side === 'hard' ? hardRows : softRows)(
          { page, space, item },
          { ...base, ...recordsOfItem(editing(), space, item, side) },
        ).map((row) => ({ row, item, space })),
      ),
    ),
  );
}

/**
 * Gives the first row of the room whose name, or else title, begins with `name`, so '吊灯' also
 * finds '吊灯 x2'. It is undefined when the row is not shown.
 */
const rowOf = (room: string, name: string, state?: Partial<RowState>) =>
  allRows(state).find(
    ({ space, row }) => space.spaceUsageName === room && (row.name ?? row.product.title)?.startsWith(name),
  );

/** Calls back as the opened page would after a choice. */
function respond(item: Item, picks: number[]): void {
  // A press that only ticks or clears a box may open no page, and then there is nothing to answer.
  if (!opened) return;
  const { route, params } = opened;
  // Emptied before the callback runs; otherwise the next press that opens nothing would be
  // answered with this page again.
  opened = undefined;
  // Such an item gets its answer from the item that the host returns for `hardItemId`, and uses
  // only the first two picks.
  if (item.putieHardItemList) {
    params.hardSelectionChangeCallBack(hardSkuFor(askedItem(params.hardItemId).item, picks[0], picks[1]));
    return;
  }
  const { furniture, group, switchGroup, sku, floorList, cabinet } = choiceFor(item, picks);
  // Renames `priceDiff` to the `priceDifferences` that the callback is given, and leaves out
  // entries without a selected group. It is a function, so it is built only when the cabinet page
  // is answered.
  const cabinetResult = () => ({
    totalPriceDifferences: cabinet?.priceDiff,
    appGroupSimpleInfoList: cabinet?.replaceBomList?.flatMap(({ bomGroupDefault, bomGroupSelect }) =>
      bomGroupSelect
        ? {
            ...bomGroupSelect,
            defaultGroupId: bomGroupDefault?.groupId,
            priceDifferences: bomGroupSelect.priceDiff,
          }
        : [],
    ),
  });
  // The callback's name and arguments differ by page, so each route has its own entry.
  const pages: Record<string, () => void> = {
    DecorateHardSelectionItemPage: () => params.hardSelectionChangeCallBack(sku),
    CustomGroundPage: () => params.hardSelectionChangeCallBack(sku, floorList),
    CustomCeilingPage: () => params.hardSelectionChangeCallBack(group),
    CustomAmbryPage: () => params.hardSelectionChangeCallBack(cabinetResult()),
    CombinationSwitchList: () => params.hardPackageReplaceMapCallBack(switchGroup),
    CurtainMaterialsPage: () => params.curtainSelectionChangeCallBack(group),
    DecorateSoftSelectionItemPage: () => params.softSelectionChangeCallBack(furniture),
    SoftCustomSelectPage: () => params.softSelectionChangeCallBack(furniture),
    MoreSoftSelectPage: () => params.selectCallBack(furniture),
    LampMoreSoftSelectPage: () => params.selectCallBack(furniture),
  };
  // A route without an entry throws here, so a row that opens a new page fails the test until the
  // page is added above.
  pages[route]();
}

/**
 * `sort` and `row` are any natural numbers that `pick` turns into a choice from a list whose
 * length is known only at the time of the press. Mixing in the constant 0 makes the first choice
 * far more frequent than `nat(500)` alone would.
 */
const press = fc.record({
  sort: fc.nat(),
  row: fc.nat(),
  isToggle: fc.boolean(),
  picks: fc.array(fc.oneof(fc.constant(0), fc.nat(500)), { minLength: 3, maxLength: 3 }),
});
const presses = fc.array(press, { minLength: 1, maxLength: 24, size: 'max' });
/**
 * Taken from the generator, so the type follows when a field is added to it.
 */
type Press = typeof press extends fc.Arbitrary<infer Value> ? Value : never;

/** Picks the sort of row first, so the rare ones are pressed as often as furniture. */
function apply({ sort, row: at, isToggle, picks }: Press): void {
  // Joins the four traits into one string, because a Set would treat equal arrays as different.
  // For example, [3, 1, undefined, false] becomes '3,1,,false'.
  const sortOf = ({ item }: { item: Item }) =>
    String([item.itemType, item.isStandardItem, item.contain, !!item.floorPavePasteDto]);
  // Read again for each press, as the press before may have changed the rows and their callbacks.
  const rows = allRows();
  const chosenSort = pick([...new Set(rows.map(sortOf))], sort);
  const { row, item } = pick(
    rows.filter((each) => sortOf(each) === chosenSort),
    at,
  );
  // `isToggle` is only a preference: a row with just a box or just an action gets that one
  // pressed, and a row with neither is left alone.
  (isToggle ? (row.toggle ?? row.action?.press) : (row.action?.press ?? row.toggle))?.();
  respond(item, picks);
}

const total = () => select.decorateModel.runningTotal(store.getState());
const isChanged = () => select.decorateModel.hasAjustment(store.getState());
/**
 * A missing price becomes NaN, which equals no real total, whereas 0 could pass for one.
 */
const designedPrice = () => shown().solutionData?.originalSolutionTotalSalePrice ?? Number.NaN;
/**
 * Keeps only what must survive saving and undoing. The picture is cut to its file name, so
 * 'a/b/sofa.png' counts as 'sofa.png'. Callbacks are left out because they are new functions at
 * every build and would never compare as equal.
 */
const look = ({ mark, product, child }: RowModel) => [
  mark,
  product.picture?.split('/').at(-1),
  product.price,
  child?.price,
];
const looks = () => allRows().map(({ row }) => look(row));
const summarySum = () =>
  sum(
    summaryOf({ maps: editing(), spaceDesignList: editing().data?.spaceDesignList ?? [] })
      .flatMap(({ content }) => content)
      .map(({ priceDiff }) => priceDiff),
  );

test('whatever is pressed, the summary adds up to the total, and the saved version has that price and the same rows', async () => {
  await startHost({ user: 'owner' });
  await fc.assert(
    fc.asyncProperty(fc.constantFrom(offeredVersion, richVersion), presses, async (versionId, steps) => {
      await openEditor(versionId);
      steps.forEach(apply);
      // Taken before saving, because reopening the saved version replaces the state they are read
      // from.
      const [price, rows] = [total(), looks()];
      expect(sum([designedPrice(), summarySum()])).toBe(price);

      const back = vi.fn();
      await editor.saveSelectionDraft(editorPage(back));
      expect(back).toHaveBeenCalledOnce();
      // The host serves all runs of this property, so the latest save is the one that belongs to
      // this run.
      const first = (await asked(SAVE)).at(-1);
      await openEditor(shown().solutionVersionId);
      // The choices are now part of the design: the price stays the same, but nothing counts as an
      // adjustment any more.
      expect([shown().solutionData?.totalPrice, total(), isChanged()]).toEqual([price, price, false]);
      expect(looks()).toEqual(rows);
      expect(first?.solutionVersionPrice).toBe(price);
    }),
    { numRuns: 12 },
  );
});

test('an undo after any presses brings back the rows and the total, and the held draft never changed', async () => {
  await startHost({ user: 'owner' });
  await openEditor(richVersion);
  const outcome = () => [looks(), total(), shown().draftData, editing().data];
  // The copy is essential: a draft changed in place would otherwise be compared with itself and
  // pass.
  const before = deepCopy(outcome());
  fc.assert(
    fc.property(presses, (steps) => {
      steps.forEach(apply);
      // Also prepares the next run, since the version is opened only once.
      editor.resetSelection(editorPage());
      expect(outcome()).toEqual(before);
    }),
    { numRuns: 10 },
  );
});

test('the order that is made of an edited version asks for the total that the editor showed', async () => {
  const ids = { programId: 3031, orderId: 10013902 };
  await fc.assert(
    fc.asyncProperty(presses, async (steps) => {
      // Started anew in each run, because every run orders with the same two ids.
      await startHost({ user: 'partner' });
      await openEditor(null, ids);
      steps.forEach(apply);
      const solutionVersionPrice = total();
      await editor.saveSelectionDraft(editorPage());
      // Discards the run if the save ended with an error code, as there is then no saved version
      // to order.
      fc.pre(shown().draftErrorCode === DraftError.none);
      const { solutionVersionId } = shown();
      await ask(DraftService.createFamilyOrder, {
        orderNum: ids.orderId,
        solutionId: ids.programId,
        solutionVersionId,
        solutionVersionPrice,
      });
      const order = await ask(ProgramOrderService.queryAllProductOrderDetailById, { orderId: ids.orderId });
      expect(sum([order.paidMoney, order.unpaidMoney])).toBe(solutionVersionPrice);
    }),
    { numRuns: 3 },
  );
});

test('a second press on any box leaves no record', async () => {
  await startHost({ user: 'owner' });
  await openEditor(offeredVersion);
  // Serves as the list of items only. The rows in it go stale after the first press, so the loop
  // looks up a fresh row by its item.
  const boxes = allRows().filter(({ row }) => row.toggle);
  // Guards against a loop that passes because it had hardly any boxes to press.
  expect(boxes.length).toBeGreaterThan(8);
  for (const { item } of boxes) {
    for (const round of [1, 2]) {
      allRows()
        .find((each) => each.item === item)
        ?.row.toggle?.();
      respond(item, [1, 0, 0]);
      // Round 1 must leave 2 - 1 = 1 record and round 2 must leave 0. The name is compared with
      // itself just to show in a failure which item it was.
      expect([item.hardItemName, countRecords(...mapNames.map((name) => editing()[name]))]).toEqual([
        item.hardItemName,
        2 - round,
      ]);
    }
  }
  expect(total()).toBe(designedPrice());
});

test('a removed item comes back as designed, not as it was replaced', async () => {
  await startHost({ user: 'owner' });
  await openEditor(richVersion);
  // This version opens with the ceiling already replaced, which is the choice that removing and
  // restoring must forget.
  expect(rowOf('客厅', '吊顶')?.row.product.price).toBe('-330元');
  rowOf('客厅', '吊顶')?.row.toggle?.();
  expect(rowOf('客厅', '吊顶')?.row).toMatchObject({ mark: 'unchecked', action: undefined });
  expect(rowOf('客厅', '吊顶', { readingMode: true })).toBeUndefined();
  rowOf('客厅', '吊顶')?.row.toggle?.();
  expect(rowOf('客厅', '吊顶')?.row).toMatchObject({
    mark: 'checked',
    product: { hint: ' 标配包含，可以去除' },
  });
});

test.each([
  [{ priceDiff: 12.34 }, { price: '+12.3元', warning: undefined }],
  [{ priceDiff: undefined }, { price: '+0元', warning: undefined }],
  [
    { priceDiff: -30, compareStatus: 1 },
    { price: undefined, warning: '此商品已下架，请重新选择' },
  ],
  [
    { priceDiff: -30, compareStatus: 1, showFreeFlag: 2 },
    { price: '-30元', warning: '此商品已下架，请重新选择' },
  ],
])('a sofa replaced by %o reads %o', async (sku, product) => {
  await startHost({ user: 'owner' });
  await openEditor(offeredVersion);
  rowOf('客厅', '沙发')?.row.action?.press();
  // The page is answered by hand to control the exact fields. 12.34 is shown with one decimal, and
  // an off-shelf sofa loses its price unless `showFreeFlag` is 2.
  opened?.params.softSelectionChangeCallBack({ skuId: 1, ...sku });
  expect(rowOf('客厅', '沙发')?.row.product).toMatchObject(product);
});

test("two lamps stay two when the catalogue's entry counts one", async () => {
  await startHost({ user: 'owner' });
  await openEditor(offeredVersion);
  const lamps = () => rowOf('餐厅', '吊灯')?.row;
  lamps()?.action?.press();
  opened?.params.selectCallBack({ skuId: 1, itemCount: 1, priceDiff: 120 });
  // The title keeps the designed count of two, while the difference of 120 is taken as it stands
  // and not doubled.
  expect(lamps()?.product).toMatchObject({ title: '吊灯 x2', price: '+120元' });
});

test('the thin records of the room view are priced, its defaults dropped, and what it cannot show is kept', async () => {
  await startHost({ user: 'owner' });
  await openEditor(richVersion);
  const [sofa, table] = ['沙发', '茶几'].map((name) => rowOf('客厅', name)!);
  onVisualSelectionAction(page, sofa.space);
  // Carries a price but no `priceDiff`, so the difference of 30.1 has to be worked out from the
  // default's price.
  const dearer = { skuId: 1, price: (table.item.furnitureDefault?.price ?? 0) + 30.1 };
  opened?.params.onSpaceSelectionReplaceCallback(
    new Map([
      [sofa.item.superKey, { furnitureSelected: sofa.item.furnitureDefault }],
      [table.item.superKey, { furnitureSelected: dearer }],
    ]),
  );
  const prices = ['沙发', '茶几', '定制窗帘'].map((name) => rowOf('客厅', name)?.row.product.price);
  // The sofa came back as its default and has no price, the table has its computed one, and the
  // curtain, which was not among the records, keeps its earlier -220.
  expect(prices).toEqual([undefined, '+30.1元', '-220元']);
});
