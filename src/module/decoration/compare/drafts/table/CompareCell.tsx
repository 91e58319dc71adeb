/*
 * Draws one cell of the comparison table: a name and, under it, a price difference, an off-shelf
 * notice and a badge where the cell has them. It is pressable only if a handler is given.
 */
import { Colors } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { compareStyles } from '../../compareStyles';
import { DraftContrastImages } from '../../DraftContrastImages';
import type { Cell } from './cells';
import { sizes } from './sizes';

interface CompareCellProps {
  cell: Cell;
  isHighlighted: boolean;
  onPress?(): void;
}

/**
 * The keys also name an image in `DraftContrastImages` and a style below, so a new kind of badge
 * needs an entry in all three.
 */
const badgeLabels = { gifts: '赠品', custom: '定制品' };

export function CompareCell({ cell, isHighlighted, onPress }: CompareCellProps) {
  // The row of marks is left out if there are none, since its top margin would push the name off
  // the cell's centre.
  const { name, priceDiff, isGrey, isOffShelf, badge } = cell;
  const style = [styles.cell, isHighlighted && styles.highlighted];
  const content = (
    <>
      <Text style={[compareStyles.text, isGrey && compareStyles.grey]}>{name}</Text>
      {priceDiff || isOffShelf || badge ? (
        <View style={styles.marks}>
          {priceDiff ? <Text style={[compareStyles.text, compareStyles.gold]}>{priceDiff}</Text> : null}
          {isOffShelf && <Image source={DraftContrastImages.attention} style={styles.attention} />}
          {isOffShelf && <Text style={styles.offShelf}>此商品已下架</Text>}
          {badge && (
            <Image
              aria-label={badgeLabels[badge]}
              source={DraftContrastImages[badge]}
              style={styles[badge]}
            />
          )}
        </View>
      ) : null}
    </>
  );
  // Both forms share content and style, so a cell looks the same with or without a handler.
  return onPress ? (
    <Press onPress={onPress} style={style}>
      {content}
    </Press>
  ) : (
    <View style={style}>{content}</View>
  );
}

const { p4, p6, p20, p32, p86, p96, p140, PIXEL } = PreDimens;

/**
 * Fixed width and height keep the cells aligned across drafts and rows, whatever they contain.
 */
const styles = StyleSheet.create({
  cell: {
    width: sizes.column,
    height: p140,
    justifyContent: 'center',
    paddingHorizontal: p20,
    borderLeftWidth: PIXEL,
    borderColor: Colors.Thin,
    backgroundColor: Colors.White,
  },
  highlighted: { backgroundColor: '#FDF0E5' },
  marks: { flexDirection: 'row', alignItems: 'center', gap: p4, marginTop: p6 },
  attention: { width: p32, height: p32 },
  offShelf: { fontSize: p20, color: Colors.Orange },
  gifts: { width: p86, height: p32 },
  custom: { width: p96, height: p32 },
});
