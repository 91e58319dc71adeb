/*
 * Draws the rows of one designed item. A store selector joins the item's records with flags shared
 * by the page, the builder for the given side turns them into row models, and each model is drawn
 * as a SelectionRow.
 */
import '../../decorate/models';
import { memo } from 'react';
import { SolutionType } from '../../decorate/DecorateConst';
import { useStore } from '../../store';
import { hardRows } from './hardRows';
import { type RowTarget, recordsOfItem } from './RowModel';
import { SelectionRow } from './SelectionRow';
import { softRows } from './softRows';

interface ItemRowsProps extends RowTarget {
  side: 'hard' | 'soft';
  spaceBedNotFit?: boolean;
}

/** Subscribes to its own item's records only, so an edit re-renders one row however long the list is. */
export const ItemRows = memo(function ItemRows({ side, spaceBedNotFit = false, ...target }: ItemRowsProps) {
  const state = useStore(({ decorateModel, solutionDetailModel }) => ({
    ...recordsOfItem(decorateModel, target.space, target.item, side),
    readingMode: decorateModel.readingMode,
    isOrder: solutionDetailModel.dataType === SolutionType.order,
    orderSubStatus: solutionDetailModel.orderSubStatus,
  }));
  const rows = (side === 'hard' ? hardRows : softRows)(target, { ...state, spaceBedNotFit });
  // Names are the keys, so they must differ among the rows of one item, such as the parts of a
  // tiling.
  return rows.map((row) => <SelectionRow key={row.name ?? ''} row={row} readingMode={state.readingMode} />);
});
