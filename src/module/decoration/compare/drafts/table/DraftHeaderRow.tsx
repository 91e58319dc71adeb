/*
 * Renders one card for each draft, in the order given, to stand over the columns of the comparison
 * table. The row's left padding is as wide as the table's name column, so the first card begins
 * where the first draft's cells begin. A card lays its background picture absolutely, which keeps
 * the picture out of the flow of the name, price and state badge drawn over it.
 */
import { PreDimens } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { compareStyles } from '../../compareStyles';
import { DraftContrastImages } from '../../DraftContrastImages';
import { DraftStateBadge, totalText } from '../draftState';
import type { CompareDraft } from '../types';
import { sizes } from './sizes';

export const DraftHeaderRow = ({ drafts }: { drafts: CompareDraft[] }) => (
  <View style={[compareStyles.row, compareStyles.underlined, styles.header]}>
    {drafts.map(({ draftName, totalPrice, draftSignStatus }, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the columns have no ids and keep their order
      <View key={index} style={styles.cell}>
        <Image source={DraftContrastImages.shadow_background} style={styles.ground} />
        <Text numberOfLines={2} style={compareStyles.heading}>
          {draftName}
        </Text>
        <Text style={[compareStyles.heading, compareStyles.gold]}>{totalText(totalPrice)}</Text>
        <DraftStateBadge status={draftSignStatus} />
      </View>
    ))}
  </View>
);

const { p8, p14, p20, p32, p256, p284 } = PreDimens;

/**
 * A card and its two side margins take 284 + 2 × 8 = 300, the step of `sizes.column`. Changing one
 * of them alone would push the cards off their columns, further with each draft.
 */
const styles = StyleSheet.create({
  header: { height: sizes.header, paddingTop: p20, paddingLeft: sizes.firstColumn },
  cell: { width: p284, height: p256, gap: p14, marginHorizontal: p8, padding: p32, paddingRight: p20 },
  ground: { position: 'absolute', top: 0, left: 0, width: p284, height: p256 },
});
