// biome-ignore-all lint/suspicious/noArrayIndexKey: rows and columns have no ids and keep their order
import { Colors } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { BomFlag } from '../../../checklist/types';
import { compareStyles } from '../../compareStyles';
import type { CompareBaseRow, CompareSpace, PopUp } from '../types';
import { CompareCell } from './CompareCell';
import { type Cell, differ, hardCell, hasRows, perDraft, softCell, spaceDesignCell } from './cells';
import { sizes } from './sizes';

/**
 * `count` rules how many cells a row gets, even where the service sent a shorter or longer list.
 */
interface Columns {
  /** The number of drafts. */
  count: number;
  open(popUp: PopUp): void;
}

interface RowProps {
  /**
   * Without a name the column is still drawn, empty, and holds the cells in place.
   */
  name?: string;
  /** The strip before an item's name. */
  kind?: '硬装' | '软装';
  children: ReactNode;
}

/**
 * With a kind, the first column is split into a strip of 60 and a name of 100, which together make
 * the 160 of `sizes.firstColumn`. Without one, the name takes the full width in bold. Both forms
 * must stay equally wide, or the cells of item rows would no longer line up with those of the
 * other rows.
 */
const Row = ({ name, kind, children }: RowProps) => (
  <View role="row" style={[compareStyles.row, compareStyles.underlined]}>
    {kind && (
      <View style={[compareStyles.centered, styles.kind]}>
        <Text style={[compareStyles.text, compareStyles.bold, styles.label]}>{kind}</Text>
      </View>
    )}
    <View style={[compareStyles.centered, kind ? styles.itemName : styles.name]}>
      <Text numberOfLines={4} style={[compareStyles.text, !kind && compareStyles.bold, styles.label]}>
        {name}
      </Text>
    </View>
    {children}
  </View>
);

/**
 * Expects `cells` to hold one cell per draft already, and passes the column's index to `onPress`.
 * A row without `onPress`, such as "空间方案", hands its cells undefined instead of a function.
 */
function CellRow({
  cells,
  onPress,
  ...row
}: Omit<RowProps, 'children'> & { cells: Cell[]; onPress?(index: number): void }) {
  // Decided once for the whole row: for items with the ids 7, 7 and 8 all three cells are
  // highlighted, not just the third.
  const isHighlighted = differ(cells);
  return (
    <Row {...row}>
      {cells.map((cell, index) => (
        <CompareCell
          key={index}
          cell={cell}
          isHighlighted={isHighlighted}
          onPress={onPress && (() => onPress(index))}
        />
      ))}
    </Row>
  );
}

/**
 * Draws a link for each draft whether or not a picture was sent.
 */
const LinkRow = ({ name, count, onPress }: { name: string; count: number; onPress(index: number): void }) => (
  <Row name={name}>
    {Array.from({ length: count }, (_, index) => (
      <Press key={index} onPress={() => onPress(index)} style={styles.value}>
        <Text style={[compareStyles.text, styles.link]}>查看图片</Text>
      </Press>
    ))}
  </Row>
);

/**
 * The floor plans open with an empty `spaceImageList`, which is how the pop-up tells them from the
 * pictures of a space. In the other rows "-" stands in for a missing value, but an empty string is
 * shown as it is.
 */
export const BaseRows = ({ rows, count, open }: Columns & { rows?: CompareBaseRow[] }) => (
  <>
    <LinkRow
      name="平面设计图"
      count={count}
      onPress={(index) => open({ kind: 'picture', title: '平面设计图', index, spaceImageList: [] })}
    />
    {rows?.map(({ columnName, valueList }, position) => (
      <Row key={position} name={columnName}>
        {Array.from({ length: count }, (_, index) => (
          <View key={index} style={styles.value}>
            <Text style={compareStyles.text}>{valueList?.[index] ?? '-'}</Text>
          </View>
        ))}
      </Row>
    ))}
  </>
);

/**
 * The title strip is drawn even for a space without rows. The solution and picture rows depend on
 * the space as a whole, not on their own lists: a space with hard items alone still gets a "空间方案"
 * row full of "-".
 */
export function SpaceRows({ space, count, open }: Columns & { space: CompareSpace }) {
  // Never an empty list, which would stand for the floor plans.
  const spaceImageList = perDraft(space.spaceImageList, count);
  return (
    <>
      <View style={[compareStyles.underlined, styles.strip]}>
        <Text role="heading" style={styles.title}>
          {space.spaceUsageName}
        </Text>
      </View>
      {hasRows(space) && (
        <>
          <CellRow name="空间方案" cells={perDraft(space.spaceSelected, count).map(spaceDesignCell)} />
          <LinkRow
            name="效果图"
            count={count}
            onPress={(index) => open({ kind: 'picture', title: space.spaceUsageName, index, spaceImageList })}
          />
        </>
      )}
      {space.hardItemList?.map(({ hardItemName: title, hardItemClassList: sent }, position) => {
        // Padded before anything reads it, so that a press on a draft without an entry finds an
        // empty object. With one entry for three drafts, index 2 gives `{}` where the sent list
        // would give undefined and `show` would throw.
        const hardItemClassList = perDraft(sent, count);
        const show = (index: number) => {
          // The pressed draft's own entry decides, so a plain SKU beside a cabinet opens as a SKU.
          const isCabinet = hardItemClassList[index].bomFlag === BomFlag.cabinet;
          open({ kind: 'hard', title, index, hardItemClassList, isCabinet });
        };
        return (
          <CellRow
            key={position}
            kind="硬装"
            name={title}
            cells={hardItemClassList.map(hardCell)}
            onPress={show}
          />
        );
      })}
      {space.softResponseList?.map(
        ({ lastCategoryName: title, lastCategoryId, softResponseClassList: sent }, position) => {
          const softResponseClassList = perDraft(sent, count);
          // The category belongs to the row, not to its entries, so it is passed by hand. Giving
          // `softCell` straight to `map` would pass the column's index as the category id.
          const cells = softResponseClassList.map((entry) => softCell(entry, lastCategoryId));
          const show = (index: number) => {
            // A number in spite of its name: the pressed entry's `bomFlag`, or 0 when it has none.
            const isBom = softResponseClassList[index].bomFlag ?? 0;
            // A press on a cabinet ends here. If the pressed entry is another kind, the whole list
            // goes along, cabinets included, with its indexes still matching the columns.
            if (isBom !== BomFlag.cabinet) open({ kind: 'soft', title, index, softResponseClassList, isBom });
          };
          return <CellRow key={position} kind="软装" name={title} cells={cells} onPress={show} />;
        },
      )}
    </>
  );
}

const { p10, p14, p20, p26, p60, p80, p100, PIXEL } = PreDimens;

/**
 * Value cells have a fixed width but only a minimum height, so a long text makes its row taller
 * and leaves the columns aligned.
 */
const styles = StyleSheet.create({
  name: { width: sizes.firstColumn, paddingHorizontal: p10, backgroundColor: Colors.Unimportant },
  kind: {
    width: p60,
    paddingHorizontal: p14,
    borderRightWidth: PIXEL,
    borderColor: Colors.Thin,
    backgroundColor: Colors.LightGrey,
  },
  itemName: { width: p100, paddingHorizontal: p20, backgroundColor: Colors.LightGrey },
  label: { textAlign: 'center' },
  value: {
    width: sizes.column,
    minHeight: p80,
    justifyContent: 'center',
    paddingHorizontal: p20,
    paddingVertical: p10,
    borderLeftWidth: PIXEL,
    borderColor: Colors.Thin,
  },
  link: { color: Colors.Orange },
  strip: { height: p60, justifyContent: 'center', paddingLeft: p20, backgroundColor: Colors.LightGrey },
  title: { fontSize: p26, fontWeight: 'bold', color: Colors.Dark },
});
