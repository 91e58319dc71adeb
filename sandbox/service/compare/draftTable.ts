/*
 * Builds the comparison's table, in which each version is one column and keeps its place in every
 * list of values. baseRows computes facts about whole versions, while spaceRows goes down from
 * rooms to the lines within them. Both levels of spaceRows rely on align, which leaves a gap where
 * a version lacks a room or an item. The entry functions then turn each gap into an empty object,
 * so no column shifts.
 */
import type {
  CompareBaseRow,
  CompareHardEntry,
  CompareSoftEntry,
  CompareSpace,
} from '@/module/decoration/compare/drafts/types';
import { bomFlagOf, cabinetQueryOf, isCabinet, type Line, linesOf, nameOf } from '../checklist/lines';
import { layoutText, plans } from '../house/plans';
import { goodsOf, pieceCount } from '../solution/changes';
import { isSoft } from '../solution/designs/items';
import { askedSolution, type Design, designsOf } from '../solution/designs/solutions';
import { toCents } from '../solution/money';
import { basePriceOf } from '../solution/prices';
import type { Version } from '../solution/Version';
import { softSkuView } from '../solution/views/skus';
import { spaceSummary } from '../solution/views/spaces';
import type { World } from '../World';

/**
 * With 'exceptZero', 1200 from toCents reads +1,200元 and a zero reads 0元, without a sign.
 */
const yuan = (amount: number, signDisplay?: 'exceptZero') =>
  `${toCents(amount).toLocaleString('zh-CN', { signDisplay })}元`;

/** In a comparison, 1 would mark a custom item. */
const STANDARD_FURNITURE = 1;

export function baseRows(world: World, versions: Version[]): CompareBaseRow[] {
  const solutionOf = ({ solutionId }: Version) => askedSolution(solutionId);
  const planOf = (version: Version) => plans[solutionOf(version).plan];
  const pieces = ({ rooms, changes }: Version) =>
    pieceCount(designsOf(rooms).flatMap((design) => goodsOf(world, design, changes)));
  // The keys are the row titles, and their order here is the order of the rows. Each function is
  // run once for each version.
  const facts: Record<string, (version: Version) => string> = {
    设计风格: (version) => solutionOf(version).style.name,
    户型: (version) => layoutText(planOf(version).counts),
    面积: (version) => `${planOf(version).area}㎡`,
    方案原价: ({ rooms }) => yuan(basePriceOf(rooms)),
    选配差价: ({ rooms, price }) => yuan(price - basePriceOf(rooms), 'exceptZero'),
    选配调整: ({ changes }) => `${changes.length}处`,
    软装件数: (version) => `${pieces(version)}件`,
  };
  return Object.entries(facts).map(([columnName, fact]) => ({ columnName, valueList: versions.map(fact) }));
}

/** Lines up the columns' values by key. A key that a column repeats gets a row for each time. */
function align<Value>(columns: Value[][], keyOf: (value: Value) => unknown) {
  // A value takes the first row with its key whose cell in this column is still free. For columns
  // [A, A] and [A], the second A finds its cell taken and opens a row, and the other column's A
  // joins the first one, giving [A, A] and [A, none]. Values must be truthy, since an empty cell
  // is what marks a free place.
  const rows: { first: Value; cells: (Value | undefined)[] }[] = [];
  columns.forEach((values, column) => {
    for (const value of values) {
      const row = rows.find(({ first, cells }) => keyOf(first) === keyOf(value) && !cells[column]);
      if (row) row.cells[column] = value;
      else rows.push({ first: value, cells: columns.map((_, at) => (at === column ? value : undefined)) });
    }
  });
  return rows;
}

const commonFields = ({ item, goods, priceDiff }: Line) => ({
  priceDiff,
  bomFlag: bomFlagOf(item),
  skuCompareStatus: goods.some(({ sku }) => sku.isOffShelf) ? 1 : 0,
});

function hardEntry(line?: Line): CompareHardEntry {
  // This comes before the check for goods: a removed line without goods would otherwise become an
  // empty cell and lose its price difference, and the column would no longer add up.
  if (line?.isRemoved) return { hardSelectionName: `去除${line.item.name}`, priceDiff: line.priceDiff };
  if (!line?.goods.length) return {};
  const [{ sku, craft }] = line.goods;
  // The category's first craft counts as the default and goes unmentioned; another one is added to
  // the name in brackets.
  const ownCraft = craft === sku.category.crafts[0] ? '' : `（${craft?.name}）`;
  return {
    ...commonFields(line),
    hardSelectionId: sku.skuId,
    hardSelectionName: nameOf(line) + ownCraft,
    guiBomList: isCabinet(line.item) ? cabinetQueryOf(line) : undefined,
  };
}

function softEntry(line?: Line): CompareSoftEntry {
  if (!line?.goods.length) return {};
  const [{ item, sku }] = line.goods;
  const { furnitureType } = softSkuView(item, sku);
  return {
    ...commonFields(line),
    skuId: sku.skuId,
    furnitureName: nameOf(line),
    brand: sku.brand,
    furnitureType: furnitureType === STANDARD_FURNITURE ? 0 : furnitureType,
  };
}

function spaceDesign(design: Design | undefined, version: Version) {
  if (!design) return {};
  // A room's design may come from another solution than the version does; without an id of its own
  // it belongs to the version's.
  const solution = askedSolution(design.solutionId || version.solutionId);
  const standard = askedSolution(version.solutionId).designs.find(
    ({ room }) => room.roomNo === design.room.roomNo,
  );
  // The difference is against the same room in the version's own solution: 5200 against 5000 gives
  // 200. If that solution has no such room, the design is measured against itself, which gives 0.
  return {
    solutionName: solution.name,
    spaceDesignPriceDiff: toCents(design.price - (standard ?? design).price),
  };
}

export function spaceRows(world: World, versions: Version[]): CompareSpace[] {
  const rooms = align(
    versions.map(({ rooms }) => designsOf(rooms)),
    ({ room }) => room.roomNo,
  );
  return rooms.map(({ first: { room }, cells: designs }) => {
    // A version without this room gets an empty list, not a missing one, so that the position
    // still matches its column.
    const lines = designs.map((design, column) =>
      design ? linesOf(world, design, versions[column].changes) : [],
    );
    // Aligns hard or soft lines by item name, then drops the rows in which no version has goods or
    // a removal to show.
    const rowsOf = (wantsSoft: boolean) =>
      align(
        lines.map((column) => column.filter(({ item }) => isSoft(item) === wantsSoft)),
        ({ item }) => item.name,
      ).filter(({ cells }) => cells.some((line) => line?.goods.length || line?.isRemoved));
    return {
      spaceUsageName: room.name,
      spaceUsageList: [room.usageId],
      spaceSelected: designs.map((design, column) => spaceDesign(design, versions[column])),
      spaceImageList: designs.map((design, column) => ({
        spaceImage: design && spaceSummary(world, design, versions[column]).headImage,
      })),
      hardItemList: rowsOf(false).map(({ first: { item }, cells }) => ({
        hardItemName: item.name,
        hardItemClassList: cells.map(hardEntry),
      })),
      softResponseList: rowsOf(true).map(({ first: { item }, cells }) => ({
        lastCategoryName: item.name,
        lastCategoryId: item.category.id,
        softResponseClassList: cells.map(softEntry),
      })),
    };
  });
}
