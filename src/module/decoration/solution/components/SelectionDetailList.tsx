/*
 * Lists the changes made to a solution, grouped by space, with the category, operation, product
 * and price difference of each. The spaces come ready grouped from the caller and are drawn in the
 * order given. When there are none, a picture and a short text take the place of the list.
 * `hidesPrices` is handed down to the rows and removes their price column.
 */
import { PreColors, PreDimens } from 'pre_box';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { amount } from '@/component/common/money/amount';
import type { SelectionDetailRow, SelectionDetailSpace } from '../../decorate/types';
import { DecorateImages } from '../../res/DecorateImages';

/**
 * A row whose operation is '已去除' leaves its product blank but keeps the cell, so the price stays
 * at the right edge.
 */
function Row({ row, hidesPrices }: { row: SelectionDetailRow; hidesPrices?: boolean }) {
  // Rows with `skuType` 1 make their category and operation transparent instead of leaving them
  // out. Both texts still take up their fixed widths, so the product stays in line with the rows
  // above. For other types this is false, which React Native ignores in a style array.
  const continued = row.skuType === 1 && styles.unseen;
  return (
    <View style={styles.row}>
      <Text style={[styles.category, continued]}>{row.categoryName}</Text>
      <Text style={[styles.operation, continued]}>{row.operate}</Text>
      <Text style={styles.product}>{row.operate === '已去除' ? '' : row.productName}</Text>
      {!hidesPrices && (
        <Text style={styles.price}>{amount(row.priceDiff, { sign: 'always', unit: '元' })}</Text>
      )}
    </View>
  );
}

/** What was replaced, added and removed, space by space. */
export function SelectionDetailList(props: { spaces: SelectionDetailSpace[]; hidesPrices?: boolean }) {
  // Only the list of spaces is tested: a space with empty `content` still gets its header, with no
  // rows under it.
  if (!props.spaces.length) {
    return (
      <View style={styles.empty}>
        <Image source={DecorateImages.hard_soft_empty} style={styles.emptyPicture} />
        <Text style={styles.emptyText}>您没有做过软硬装选配的操作</Text>
      </View>
    );
  }
  return (
    <ScrollView>
      {props.spaces.map(({ spaceName, content }, spaceIndex) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: changes have no id and no state
        <View key={spaceIndex}>
          <View style={styles.header}>
            <Text style={styles.space}>{spaceName}</Text>
            <View style={styles.underline} />
          </View>
          {content.map((row, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: changes have no id and no state
            <Row key={index} row={row} hidesPrices={props.hidesPrices} />
          ))}
        </View>
      ))}
    </ScrollView>
  );
}

const gold = PreColors.Brown.brown_1;

/**
 * The category and operation columns have fixed widths and the product takes what is left, which
 * keeps the columns aligned across separate rows.
 */
const styles = StyleSheet.create({
  header: {
    height: PreDimens.p92,
    justifyContent: 'center',
    paddingHorizontal: PreDimens.p30,
    backgroundColor: PreColors.Grey.grey_16,
  },
  space: { fontSize: PreDimens.p30, fontWeight: 'bold', color: gold },
  underline: { width: PreDimens.p32, height: PreDimens.p4, marginTop: PreDimens.p6, backgroundColor: gold },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: PreDimens.p16,
    paddingHorizontal: PreDimens.p30,
    paddingVertical: PreDimens.p20,
  },
  category: { width: PreDimens.p112, fontSize: PreDimens.p28, fontWeight: 'bold', color: PreColors.tvBlack4 },
  operation: { width: PreDimens.p80, fontSize: PreDimens.p24, color: gold },
  unseen: { opacity: 0 },
  product: { flex: 1, fontSize: PreDimens.p24, color: PreColors.warmGrey },
  price: { fontSize: PreDimens.p28, color: PreColors.Orange.orange_4 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: PreDimens.p80 },
  emptyPicture: { width: PreDimens.p300, height: PreDimens.p300 },
  emptyText: { fontSize: PreDimens.p34, color: PreColors.warmGrey },
});
