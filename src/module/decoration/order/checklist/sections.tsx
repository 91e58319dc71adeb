/*
 * Turns the checklist data into the titled sections that a page can list. Small helpers build each
 * body from rows, and they pass emptiness upwards: a list without items gives null, a block around
 * null gives null, and a section with such a body is dropped. So a heading doesn't need its own
 * check of the data. This holds only while the helpers return a falsy value, and not an empty
 * element, for nothing.
 */
import { PreColors, PreStyles } from 'pre_box';
import { Fragment, type ReactNode } from 'react';
import { View } from 'react-native';
import type { Checklist, HardOption, SoftProduct } from './Checklist';
import {
  ChecklistGiftComponent,
  ChecklistProductComponent,
  ChecklistTableHeadComponent,
  ChecklistTableRowComponent,
  ChecklistTitleComponent,
} from './rows';

export interface Section {
  title: string;
  body: ReactNode;
  /** The gifts have a band of their own. */
  hasHeader: boolean;
}

const { orange_1: headColor } = PreColors.Orange;
/**
 * One element reused by all blocks, which works because React elements are immutable.
 */
const separator = <View style={PreStyles.itemSeprator} />;

/** Renders each item, or returns null for a list that is missing or empty. */
const each = <Item,>(items: Item[] | null | undefined, render: (item: Item, index: number) => ReactNode) =>
  // biome-ignore lint/suspicious/noArrayIndexKey: the items have no id, and the list never changes its order
  items?.length ? items.map((item, index) => <Fragment key={index}>{render(item, index)}</Fragment>) : null;

/** Rows under their head, closed by a separator; null without rows. */
const block = (head: ReactNode, rows: ReactNode) =>
  rows && (
    <>
      {head}
      {rows}
      {separator}
    </>
  );

/**
 * Returns null for an empty list, through each, so it can serve directly as a section body.
 */
const products = (list?: SoftProduct[]) =>
  each(list, (product) => (
    <>
      <ChecklistProductComponent {...product} />
      <View style={PreStyles.line} />
    </>
  ));

const tableHead = (rightText: string) => (
  <ChecklistTableHeadComponent leftText="硬装" rightText={rightText} bgColor={headColor} />
);

/**
 * Title and column head go in as the block's head, so they vanish together when the list has no
 * rows.
 */
const options = (title: string, column: string, list?: HardOption[]) =>
  block(
    <>
      <ChecklistTitleComponent type={1} title={title} txtColor={PreColors.light_orange} />
      {tableHead(column)}
    </>,
    each(list, ({ category, name }) => <ChecklistTableRowComponent leftText={category} rightText={name} />),
  );

/** The sections that the order has, from top to bottom. */
export function sectionsOf({ orderHardItem: hard, orderSoftItem: soft, activeGift }: Checklist): Section[] {
  const standard = options('- 标准选配项 -', '品牌/材质', hard?.upgradeInfo?.standardUpgradeList);
  const nonstandard = options('- 非标准选配项 -', '描述', hard?.upgradeInfo?.nonstandardUpgradeList);
  // '灯、、桌' becomes ['灯', '桌']. The filter also matters for an empty text, since splitting it gives
  // one empty entry, which would count as a gift.
  const gifts = activeGift?.split('、').filter(Boolean) ?? [];

  // The keys are the titles shown, and their order here is the order on the page, as objects keep
  // the insertion order of such keys. In 硬装清单 the first item of a room is drawn as the table head
  // and the others as plain rows.
  const bodies: Record<string, ReactNode> = {
    硬装清单: each(hard?.hardSpaceList, ({ spaceName, itemList }) =>
      block(
        <ChecklistTitleComponent type={1} title={spaceName} />,
        each(itemList, ({ subjectName, material }, index) =>
          index === 0 ? (
            <ChecklistTableHeadComponent
              leftText={subjectName}
              rightText={material}
              bgColor={PreColors.Grey.grey_5}
            />
          ) : (
            <ChecklistTableRowComponent leftText={subjectName} rightText={material} />
          ),
        ),
      ),
    ),
    硬装选配项: (standard || nonstandard) && (
      <>
        {standard}
        {nonstandard}
      </>
    ),
    硬装高级选配包: block(
      null,
      each(hard?.hardAddBagList, ({ imgUrl, name }) => (
        <ChecklistProductComponent imgUrl={imgUrl} furnitureName={name} />
      )),
    ),
    硬装增减项: block(
      tableHead('数量'),
      each(hard?.hardIncrementList, ({ itemDesciption, quantity, unit }) => (
        <ChecklistTableRowComponent
          leftText={itemDesciption}
          rightText={`${quantity ?? ''}${unit ?? ''}`}
          isCentered
        />
      )),
    ),
    软装清单: each(soft?.spaceList, ({ spaceName, furnitureList }) =>
      block(<ChecklistTitleComponent type={2} title={spaceName} />, products(furnitureList)),
    ),
    活动赠品: gifts.length > 0 && block(null, <ChecklistGiftComponent gifts={gifts} />),
    软装高级选配包: products(soft?.softAddBagList),
    软装增减项: products(soft?.softIncrementList),
  };
  // The filter removes null, undefined and false alike. The gift title is compared as text, so
  // renaming its key above means changing it here too, or the gifts would get a second header.
  return Object.entries(bodies)
    .filter(([, body]) => body)
    .map(([title, body]) => ({ title, body, hasHeader: title !== '活动赠品' }));
}
