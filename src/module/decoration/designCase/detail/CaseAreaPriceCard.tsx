/*
 * Draws a dark translucent card with the area and price of a case, floating over the page that
 * hosts it. The card keeps no state: its opacity and bottom offset come from the caller's floating
 * card, which moves and fades it.
 */
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { Animated, StyleSheet, Text, View } from 'react-native';
import type { Solution } from '../../decorate/types';
import type { FloatingCard } from '../../dnaCase/components/useFloatingCard';

/**
 * With pointerEvents "none" touches pass through to the content below, so the card never blocks a
 * scroll or a press, even while it is visible.
 */
export const CaseAreaPriceCard = ({ solution, card }: { solution: Solution; card: FloatingCard }) => (
  <Animated.View pointerEvents="none" style={[styles.card, { opacity: card.opacity, bottom: card.bottom }]}>
    <View style={styles.column}>
      <Text style={styles.label}>面积</Text>
      <Text style={styles.value}>{solution.size}</Text>
    </View>
    <View style={styles.column}>
      <Text style={styles.label}>价格</Text>
      <Text style={[styles.value, styles.price]}>{solution.solutionPrice}</Text>
    </View>
  </Animated.View>
);

/**
 * A left offset of p30 and a width p60 short of the screen leave equal margins on both sides.
 */
const styles = StyleSheet.create({
  card: {
    ...PreStyles.rowCenter,
    position: 'absolute',
    left: PreDimens.p30,
    width: PreDimens.fill_width - PreDimens.p60,
    height: PreDimens.p180,
    borderRadius: PreDimens.p16,
    backgroundColor: 'rgba(0, 0, 0, 0.8)',
  },
  column: { flex: 1, alignItems: 'center', gap: PreDimens.p12 },
  label: { fontSize: PreDimens.p26, color: PreColors.gray_four },
  value: { fontSize: PreDimens.p44, fontWeight: 'bold', color: PreColors.white },
  price: { color: PreColors.Orange.orange_2 },
});
