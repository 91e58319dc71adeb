import { BarPicture, BottomSheet } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { SolutionType } from '../../decorate/DecorateConst';
import { DraftUtils } from '../../decorate/DraftUtils';
import { DecorateImages } from '../../res/DecorateImages';
import { SelectionDetailList } from '../components/SelectionDetailList';
import { priceProtectionTexts } from '../priceProtectionTexts';
import { useSolution } from '../solutionStore';

interface SheetProps {
  visible: boolean;
  onClose(): void;
}

/** Rises from the bottom bar, which stays in reach. */
export const Sheet = ({
  title,
  height,
  children,
  ...sheet
}: SheetProps & { title: string; height: number; children: ReactNode }) => (
  <BottomSheet {...sheet} covers="view" swipeToClose={false} style={{ height }}>
    <View style={styles.titleRow}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <BarPicture label="关闭" source={DecorateImages.close} style={styles.close} onPress={sheet.onClose} />
    </View>
    <View style={PreStyles.line} />
    {children}
  </BottomSheet>
);

function Changes() {
  const { isOrder, solutionData, draftData, hasSet } = useSolution((state) => ({
    isOrder: state.dataType === SolutionType.order,
    solutionData: state.solutionData,
    draftData: state.draftData,
    hasSet: state.hasSet,
  }));
  // Only with `isSave` does a heating's row count its boiler, so that the rows add up to the price on the bar.
  const spaces = isOrder
    ? DraftUtils.filterSelectionDetailFromSolutionData(solutionData)
    : DraftUtils.filterDraftToSelectionDetail({ ...draftData, isSave: true });
  return <SelectionDetailList spaces={spaces} hidesPrices={isOrder || hasSet} />;
}

export function SelectionDetailSheet({ visible, onClose }: SheetProps) {
  const hasDraft = useSolution((state) => !!state.draftData);
  return (
    <Sheet title="选配明细" height={PreDimens.p700} visible={visible && hasDraft} onClose={onClose}>
      <Changes />
    </Sheet>
  );
}

export const PriceProtectionSheet = (props: SheetProps) => (
  <Sheet title="什么是保价优惠？" height={PreDimens.p740} {...props}>
    <ScrollView>
      {priceProtectionTexts.map((text, index) => (
        <View key={text} style={styles.row}>
          <Text style={[styles.text, styles.number]}>{`${index + 1}. `}</Text>
          <Text style={[styles.text, styles.paragraph]}>{text}</Text>
        </View>
      ))}
    </ScrollView>
  </Sheet>
);

const styles = StyleSheet.create({
  titleRow: {
    height: PreDimens.p120,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: PreDimens.p30,
  },
  title: { flex: 1, fontSize: PreDimens.p34, fontWeight: 'bold', color: PreColors.tvBlack4 },
  close: { width: PreDimens.p48, height: PreDimens.p48, margin: PreDimens.p30 },
  row: { flexDirection: 'row', paddingHorizontal: PreDimens.p30, paddingTop: PreDimens.p30 },
  text: { fontSize: PreDimens.p28, lineHeight: PreDimens.p40, color: '#404040' },
  number: { width: PreDimens.p40 },
  paragraph: { flex: 1 },
});
