import { PreDimens } from 'pre_box';
import { listOf } from '@/services';
import type { Sized } from '../records';
import type { ListOf } from './api';

export const COLUMN_WIDTH = (PreDimens.fill_width - PreDimens.p66) / 2;

/** A record laid out for a two-column list: `height` is that of the whole cell. */
export type Cell<Row> = Row & { width: number; imageHeight: number; height: number };

/** Stands in for a side that the record lacks. */
const USUAL_SIDE = (PreDimens.fill_width - 3 * PreDimens.p30) / 2;

function toCell<Row extends Sized>(row: Row, captionHeight: number): Cell<Row> {
  const imageHeight = (COLUMN_WIDTH * (row.height || USUAL_SIDE)) / (row.width || USUAL_SIDE);
  return { ...row, width: COLUMN_WIDTH, imageHeight, height: imageHeight + captionHeight };
}

export const pageOfCells = <Row extends Sized>({ list, totalCount }: ListOf<Row>, captionHeight = 0) => ({
  rows: listOf(list).map((row) => toCell(row, captionHeight)),
  totalCount,
});
