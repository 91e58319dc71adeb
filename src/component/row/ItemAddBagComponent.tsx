/*
 * Shows an article with picture, name, count and total price in a selectable row. In single mode
 * the row only reports its record, and the parent decides what is chosen through the selection
 * props. In multiple mode the rows share one selection at module level: a tap toggles the row in
 * it, redraws that row and reports all chosen records.
 */
import { PreDimens, PreStyles } from 'pre_box';
import { useReducer, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ImageView } from '../basic/ImageView';
import { AppUtils } from '../common/utils/AppUtils';
import { PriceText } from './PriceText';
import { isChosenRow, type RowId, type RowSelectionProps, selectorOf } from './rowSelection';
import { SelectableRow } from './SelectableRow';

export interface SkuRecord {
  skuId?: string | number;
  skuImgUrl?: string | null;
  skuName?: string | null;
  skuCount?: string | number | null;
  skuTotalPrice?: string | number | null;
}

type SelectProps<Sku> =
  | { isMulti?: false; onSelected?: (sku: Sku, headerId?: RowId) => void }
  /** Any number of rows can be chosen; all chosen records are reported. */
  | { isMulti: true; onSelected?: (skus: Sku[]) => void };

type ItemAddBagComponentProps<Sku extends SkuRecord> = RowSelectionProps &
  SelectProps<Sku> & {
    rowData?: Sku | null;
    onItemClick?: (sku: Sku) => void;
    disableClick?: boolean;
    /** No selector and no margin for one. */
    isHideSelect?: boolean;
  };

/** The one multiple selection of the bundle: ids of the rows and, in the same order, their records. */
const chosen: { ids: (RowId | undefined)[]; skus: SkuRecord[] } = { ids: [], skus: [] };

/**
 * Empties the arrays in place, so a parent still holding the reported list sees it become empty
 * too.
 */
function clearChosen(): void {
  chosen.ids.length = 0;
  chosen.skus.length = 0;
}

/**
 * A row that is not yet chosen goes to the end of both arrays, so records are reported in the
 * order of tapping. With A and B chosen, tapping A again leaves only B.
 */
function toggleChosen(rowId: RowId | undefined, sku: SkuRecord): void {
  if (!chosen.ids.includes(rowId)) {
    chosen.ids.push(rowId);
    chosen.skus.push(sku);
    return;
  }
  AppUtils.spliceArrElement(chosen.ids, rowId);
  // Matches by skuId rather than by object identity, so a reloaded record of the same article
  // still finds its entry.
  const index = chosen.skus.findIndex(({ skuId }) => skuId === sku.skuId);
  if (index >= 0) chosen.skus.splice(index, 1);
}

/** A priced article of an add-on package. */
export function ItemAddBagComponent<Sku extends SkuRecord>(props: ItemAddBagComponentProps<Sku>) {
  const { rowData: sku, rowId, onItemClick } = props;
  // Each new row, and so each new list, begins with nothing chosen.
  useState(clearChosen);
  const [, redraw] = useReducer((drawings: number) => drawings + 1, 0);
  // Stands after the hooks, which React requires to run in the same order on every render.
  if (!sku) return null;

  const select = () => {
    if (!props.isMulti) {
      props.onSelected?.(sku, props.headerId);
      return;
    }
    toggleChosen(rowId, sku);
    // The shared arrays are not React state, so without this the selector would keep its old look.
    // Other rows keep their status and need no redraw.
    redraw();
    // Hands over the shared array itself, which later taps change. A parent that needs a lasting
    // snapshot has to copy it.
    props.onSelected?.(chosen.skus as Sku[]);
  };
  return (
    <SelectableRow
      height={PreDimens.p200}
      lineHeight={PreDimens.p160}
      selector={props.isHideSelect ? 'none' : selectorOf(props)}
      isChosen={props.isMulti ? chosen.ids.includes(rowId) : isChosenRow(props)}
      onSelect={select}
      onPress={onItemClick && (() => onItemClick(sku))}
      isPressDisabled={props.disableClick}
    >
      <ImageView uri={sku.skuImgUrl} style={styles.picture} />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={PreStyles.tvBlack28}>
          {sku.skuName}
        </Text>
        <Text style={PreStyles.tvSmallGrayLight}>{sku.skuCount == null ? '' : `x${sku.skuCount}`}</Text>
        <PriceText label="合计" amount={sku.skuTotalPrice} />
      </View>
    </SelectableRow>
  );
}

const styles = StyleSheet.create({
  picture: { width: PreDimens.p160, height: PreDimens.p160 },
  texts: { width: PreDimens.p366, marginLeft: PreDimens.p20, justifyContent: 'space-between' },
});
