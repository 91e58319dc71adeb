import { bottomInset } from '@kelvra/platform';
import { BottomSheet } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles, PreTouchLayout } from 'pre_box';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { DashLine } from '@/component/basic/DashLine';
import { amount } from '@/component/common/money/amount';
import { withKeys } from '@/component/list/withKeys';
import { useWizardRun } from '../CaseWizardState';
import { MainButton } from '../components/BottomBar';
import * as DnaModuleImages from '../DnaModuleImages';
import { type PriceLine, priceLines } from './priceLines';
import type { WizardPage } from './WizardPage';

const notes = {
  SpaceCollocationPage: '不同的空间设计，价格可能存在差异。',
  SelectFurniPage: '替换不同的家具，价格可能存在差异。',
  SelectHardPage: '选配项目可能会支出额外的费用，系统会自动计算差价',
};

interface PriceBarProps {
  page: WizardPage;
  fromName: keyof typeof notes;
  totalPrice: number;
  onNextToStepPress(): void;
}

const Lines = ({ lines, isDivided }: { lines: PriceLine[]; isDivided?: boolean }) => (
  <>
    {withKeys(lines).map(({ item: { label, text }, key }) => (
      <View key={key} style={styles.line}>
        <Text style={styles.amount}>{text} 元</Text>
        <Text numberOfLines={1} style={styles.label}>
          {label}
        </Text>
      </View>
    ))}
    {isDivided && lines.length > 0 ? <DashLine len={48} /> : null}
  </>
);

function BuildUp() {
  const { base, rooms, furniture, extras } = priceLines(useWizardRun().state);
  return (
    <ScrollView contentContainerStyle={styles.buildUp}>
      <Lines lines={base} isDivided />
      <Lines lines={rooms} isDivided />
      <Lines lines={furniture} isDivided />
      <Lines lines={extras} />
    </ScrollView>
  );
}

/** The last child of a step page. Its sheet covers the page, but not the bar itself. */
export function PriceBarComponent({ page, fromName, totalPrice, onNextToStepPress }: PriceBarProps) {
  const { isShowActionSheet = false } = page.state;
  const setShowActionSheet = (isShown: boolean) => page.setState({ isShowActionSheet: isShown });
  const note = <Text style={styles.note}>{notes[fromName]}</Text>;
  const next = () => {
    setShowActionSheet(false);
    onNextToStepPress();
  };
  return (
    <>
      <View style={PreStyles.line} />
      {isShowActionSheet ? null : note}
      <View pointerEvents="box-none" style={styles.above}>
        <BottomSheet
          visible={isShowActionSheet}
          covers="view"
          swipeToClose={false}
          onClose={() => setShowActionSheet(false)}
          style={styles.sheet}
        >
          {note}
          <BuildUp />
        </BottomSheet>
      </View>
      <View style={styles.row}>
        <View style={styles.total}>
          <Text style={PreStyles.tvSmallGrayLight}>全屋价</Text>
          <Text style={styles.price}>
            {amount(totalPrice, { decimals: 2, padsWhole: true, zero: '0' })}
            <Text style={PreStyles.tvH4}>元</Text>
          </Text>
        </View>
        <PreTouchLayout
          delay={300}
          aria-expanded={isShowActionSheet}
          onPress={() => setShowActionSheet(!isShowActionSheet)}
          style={styles.toggle}
        >
          <View style={PreStyles.rowCenter}>
            <Text style={PreStyles.tvGray28}>明细</Text>
            <Image
              source={isShowActionSheet ? DnaModuleImages.arrow_down_result : DnaModuleImages.arrow_up}
              style={styles.arrow}
            />
          </View>
        </PreTouchLayout>
        <MainButton text="下一步" onPress={next} style={styles.next} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  note: {
    paddingHorizontal: PreDimens.p30,
    lineHeight: PreDimens.p48,
    fontSize: PreDimens.p22,
    color: PreColors.tvOrange3,
    backgroundColor: PreColors.bgOrange3,
  },
  above: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    bottom: PreDimens.p118 + bottomInset(),
    overflow: 'hidden',
    zIndex: 1,
  },
  sheet: { height: PreDimens.p710 },
  buildUp: { paddingHorizontal: PreDimens.p30, paddingBottom: PreDimens.p30 },
  line: { ...PreStyles.space_between, alignItems: 'center', height: PreDimens.p84, gap: PreDimens.p20 },
  amount: { ...PreStyles.tvBlack28, fontWeight: 'bold' },
  label: { ...PreStyles.tvGray28, flexShrink: 1 },
  row: { flexDirection: 'row', height: PreDimens.p118, marginBottom: bottomInset() },
  total: { width: PreDimens.p320, paddingLeft: PreDimens.p30, justifyContent: 'center' },
  price: { fontSize: PreDimens.p38, fontWeight: 'bold', color: PreColors.tvOrange },
  toggle: { ...PreStyles.center, width: PreDimens.p150 },
  arrow: { width: PreDimens.p24, height: PreDimens.p24, marginLeft: PreDimens.p8 },
  next: { flex: 1 },
});
