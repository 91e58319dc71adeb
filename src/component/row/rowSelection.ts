export type RowId = string | number | null;

/** What a list hands to a row of which one can be chosen. */
export interface RowSelectionProps {
  rowId?: RowId;
  /** The row's section. */
  headerId?: RowId;
  /** No selector, but its margin. */
  isHideSelectCase?: boolean;
  /** The row cannot be chosen at present. */
  isSelectLimit?: boolean;
  /** The chosen row and its section. */
  sSingleSelectId?: RowId;
  sHeaderId?: RowId;
}

/** Lists pass indexes as strings, which callers keep as numbers. */
const isSameId = (a?: RowId, b?: RowId) => String(a ?? '') === String(b ?? '');

export const isChosenRow = ({ rowId, headerId, sSingleSelectId, sHeaderId }: RowSelectionProps): boolean =>
  isSameId(sSingleSelectId, rowId) && isSameId(sHeaderId, headerId);

export const selectorOf = ({ isHideSelectCase, isSelectLimit }: RowSelectionProps) =>
  isHideSelectCase || isSelectLimit ? 'margin' : 'shown';
