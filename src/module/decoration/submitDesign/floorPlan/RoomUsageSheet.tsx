/*
 * Offers the possible uses of a room as a grid of pills in an action sheet. The parent owns the
 * sheet's ref and opens it; a tap on a pill hands the usage to `onPick` and closes the sheet,
 * while the heading's button closes it without a choice.
 */
import { Press } from 'dovra-design/core';
import { PreActionSheet, PreColors, PreDimens } from 'pre_box';
import type { RefObject } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { RoomUsage } from '../api/DemandHouse';
import { amber, looks } from '../components/demandLooks';
import { SheetHeading } from '../components/SheetHeading';

interface RoomUsageSheetProps {
  modalRef: RefObject<PreActionSheet | null>;
  usages: RoomUsage[];
  /**
   * A position in `usages`, not a usage id. An index outside the list highlights no pill.
   */
  currentIndex: number;
  onPick(usage: RoomUsage): void;
}

export function RoomUsageSheet({ modalRef, usages, currentIndex, onPick }: RoomUsageSheetProps) {
  const close = () => modalRef.current?.close();
  const renderContent = () => (
    <>
      <SheetHeading title="选择房间用途" onClose={close} />
      <View style={[looks.wrap, styles.area]}>
        {usages.map((usage, index) => (
          <View key={usage.roomUsageId} style={[looks.centered, styles.cell]}>
            <Press
              aria-selected={index === currentIndex}
              onPress={() => {
                // Runs for the highlighted pill too, so picking the current use again still
                // reaches the parent.
                onPick(usage);
                close();
              }}
              style={[looks.centered, styles.pill, index === currentIndex && styles.current]}
            >
              <Text style={[looks.text, index === currentIndex && looks.white]}>{usage.roomUsageName}</Text>
            </Press>
          </View>
        ))}
      </View>
    </>
  );
  // The height is the heading's p102 plus the area's p410, so the three have to change together.
  return <PreActionSheet ref={modalRef} modalHeight={PreDimens.p512} renderContent={renderContent} />;
}

const styles = StyleSheet.create({
  area: { height: PreDimens.p410, paddingHorizontal: PreDimens.p20, paddingBottom: PreDimens.p40 },
  cell: { width: '33.33%', height: '33.33%' },
  pill: {
    width: PreDimens.p200,
    height: PreDimens.p76,
    borderRadius: PreDimens.p38,
    backgroundColor: PreColors.gray_five,
  },
  current: { backgroundColor: amber },
});
