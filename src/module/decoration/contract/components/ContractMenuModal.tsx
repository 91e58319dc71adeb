/*
 * Shows a dialog that lists the online and offline contracts of an order under their own headings,
 * with the total price below. Both lists share one run of indexes, which the rows use as keys, to
 * find the marked row and to report a choice. The dialog keeps no state: its visibility and the
 * marked row come from the parent.
 */
import { DialogWindow, Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { amount } from '@/component/common/money/amount';
import { AfterSalesImages } from '@/component/res';
import type { ContractSet } from '../EContractAction';
import type { Contract } from '../EContractService';

interface ContractMenuModalProps
  extends Pick<ContractSet, 'contractList' | 'offlineContractList' | 'activeIndex'> {
  visible?: boolean;
  /**
   * Null, undefined and 0 all hide the total.
   */
  contractAmount?: number | null;
  /** Indexes count through the online contracts, then the offline ones. */
  onPress(index: number): void;
  /**
   * Called for a press on the shade and for back, but not when a row is chosen; closing after a
   * choice is up to `onPress`.
   */
  onClose(): void;
}

export function ContractMenuModal(props: ContractMenuModalProps) {
  const { contractList, offlineContractList, contractAmount, activeIndex, onClose } = props;
  // An empty list gives false, which React does not render, so its heading disappears too.
  const section = (heading: string, contracts: Contract[], firstIndex: number) =>
    contracts.length > 0 && (
      <>
        <Text style={styles.heading}>{heading}</Text>
        {contracts.map(({ typeName }, offset) => {
          // With two online contracts the offline ones start at 2, so the second offline row has
          // index 3. An undefined `activeIndex` matches no row.
          const index = firstIndex + offset;
          return (
            <Press
              key={index}
              role="radio"
              aria-checked={index === activeIndex}
              onPress={() => props.onPress(index)}
              style={styles.row}
            >
              <Text numberOfLines={1} style={[styles.name, index === activeIndex && styles.active]}>
                {typeName}
              </Text>
              {index === activeIndex && (
                <Image source={AfterSalesImages.icon_check} resizeMode="contain" style={styles.check} />
              )}
            </Press>
          );
        })}
      </>
    );
  // The total stands outside the scroll view, so it stays in sight while a long list scrolls. The
  // first index of the offline section must remain the length of the online list, or its rows
  // would report the wrong contracts.
  return (
    <DialogWindow
      visible={props.visible}
      label="合同目录"
      shade={PreColors.modal_transparent}
      onShadePress={onClose}
      onBack={onClose}
    >
      <View style={styles.panel}>
        <ScrollView contentContainerStyle={styles.list}>
          {section('线上合同', contractList, 0)}
          {section('线下合同', offlineContractList, contractList.length)}
        </ScrollView>
        {contractAmount ? (
          <View style={styles.total}>
            <Text style={styles.name}>当前合同总价</Text>
            <Text style={styles.amount}>￥{amount(contractAmount, { grouped: true })}</Text>
          </View>
        ) : null}
      </View>
    </DialogWindow>
  );
}

/**
 * `maxHeight` bounds the panel, and `overflow` clips the coloured total to its rounded corners.
 * `name` also serves the total's caption, where its flex pushes the amount to the right edge.
 */
const styles = StyleSheet.create({
  panel: {
    width: PreDimens.p600,
    maxHeight: '70%',
    borderRadius: PreDimens.p16,
    overflow: 'hidden',
    backgroundColor: PreColors.white,
  },
  list: { paddingHorizontal: PreDimens.p36, paddingBottom: PreDimens.p16 },
  heading: {
    marginTop: PreDimens.p32,
    marginBottom: PreDimens.p8,
    fontSize: PreDimens.p24,
    color: PreColors.warmGrey,
  },
  row: { flexDirection: 'row', alignItems: 'center', height: PreDimens.p88 },
  name: { flex: 1, fontSize: PreDimens.p28, color: PreColors.tvBlack4 },
  active: { fontWeight: 'bold', color: PreColors.Orange.orange_4 },
  check: { width: PreDimens.p32, height: PreDimens.p32 },
  total: {
    flexDirection: 'row',
    alignItems: 'center',
    height: PreDimens.p100,
    paddingHorizontal: PreDimens.p36,
    backgroundColor: PreColors.Orange.orange_17,
  },
  amount: { fontWeight: 'bold', fontSize: PreDimens.p32, color: PreColors.Orange.orange_4 },
});
