/*
 * Draws the six stages of an order in a row, each with a filled mark once the order has reached it
 * and an empty ring before that. Whether a stage is reached is decided by the shared stage helper,
 * not here.
 */
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { Code } from '@/component/common/constants/Code';
import { ResImages } from '@/component/res';
import { hasReached } from '../stage/orderStage';

/**
 * Array order is display order, and labels double as keys, so they must be unique. The last entry
 * gets no connecting line because its code is not below state_after_sale.
 */
const stages = [
  ['创建', Code.state_touch],
  ['意向', Code.state_trend],
  ['定金', Code.state_payment],
  ['签约', Code.state_sign],
  ['交付', Code.state_pay],
  ['售后', Code.state_after_sale],
] as const;

export const OrderStageBar = ({ nodeState }: { nodeState?: number | null }) => (
  <View style={styles.bar}>
    {stages.map(([label, stage]) => (
      <View key={label} style={styles.stage}>
        {hasReached(nodeState, stage) ? (
          <Image source={ResImages.step_active} aria-label={`已到${label}`} style={styles.mark} />
        ) : (
          <View style={[styles.mark, styles.ring]} />
        )}
        {stage < Code.state_after_sale ? <View style={styles.line} /> : null}
        <Text style={styles.label}>{label}</Text>
      </View>
    ))}
  </View>
);

const { p2, p20, p36 } = PreDimens;

/**
 * Each line reaches p28, half its p56 width, into the next stage, so it is centred on the border
 * between two equal columns. Its top of p17 puts the p2 line at the middle of the p36 mark.
 */
const styles = StyleSheet.create({
  bar: {
    ...PreStyles.row,
    paddingHorizontal: p20,
    paddingVertical: PreDimens.p30,
    backgroundColor: PreColors.white,
  },
  stage: { flex: 1, alignItems: 'center', gap: PreDimens.p12 },
  mark: { width: p36, height: p36 },
  ring: { borderWidth: p2, borderRadius: p20, borderColor: PreColors.orange_10 },
  line: {
    position: 'absolute',
    top: PreDimens.p17,
    right: -PreDimens.p28,
    width: PreDimens.p56,
    height: p2,
    backgroundColor: PreColors.orange_10,
  },
  label: { fontSize: PreDimens.p24, color: PreColors.tvBlack4 },
});
