/*
 * Draws the mall's categories as a wrapping grid with four tiles to a row. Records are first
 * turned into tiles, then cut to the places there are, and one function draws categories and the
 * `more` tile alike. An empty list draws a full set of grey placeholders, so the grid has its full
 * height before there is data.
 */
import { Picture } from 'dovra-design/core';
import { PreDimens, PreTouchView } from 'pre_box';
import { type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { colors, looks } from './looks';
import type { FrontCategory } from './records';

/**
 * Two rows, since a tile is 25% wide. The placeholders are counted by it too.
 */
const TILES = 8;

export interface Tile {
  label?: string;
  picture: ImageSourcePropType;
  onPress(): void;
}

interface MallCategoryGridProps {
  categorys: FrontCategory[];
  /** Takes the last place when the categories don't fit. */
  more: Tile;
  onItemClick(index: number): void;
}

/**
 * Uses the tile and disc styles of a real tile, so discs keep their size when data arrives.
 */
const placeholder = (_: unknown, index: number) => (
  <View key={index} style={styles.tile}>
    <View style={styles.disc} />
    <View style={styles.bar} />
  </View>
);

/**
 * Keyed by place, as a category has no id. Only the picture takes presses, not the label below it.
 */
const renderTile = ({ label, picture, onPress }: Tile, index: number) => (
  <View key={index} style={styles.tile}>
    <PreTouchView aria-label={label} onPress={onPress}>
      <Picture source={picture} resizeMode="cover" style={styles.disc} />
    </PreTouchView>
    <Text numberOfLines={1} style={[looks.text, styles.label]}>
      {label}
    </Text>
  </View>
);

export function MallCategoryGrid({ categorys, more, onItemClick }: MallCategoryGridProps) {
  const tiles = categorys.map(
    (category, index): Tile => ({
      label: category.frontCategoryName,
      picture: { uri: category.frontCategoryIcon },
      // The place in the full `categorys`, fixed before the list is cut.
      onPress: () => onItemClick(index),
    }),
  );
  // Eight categories are all shown. With nine, the first seven stay and `more` makes the eighth
  // tile, so the last two are not drawn.
  const shown = tiles.length > TILES ? [...tiles.slice(0, TILES - 1), more] : tiles;
  return (
    <View style={styles.grid}>
      {shown.length ? shown.map(renderTile) : Array.from({ length: TILES }, placeholder)}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingVertical: PreDimens.p16 },
  tile: {
    width: '25%',
    height: PreDimens.p196,
    alignItems: 'center',
    justifyContent: 'center',
    gap: PreDimens.p12,
  },
  disc: {
    width: PreDimens.p120,
    height: PreDimens.p120,
    borderRadius: PreDimens.p60,
    backgroundColor: colors.ground,
    overflow: 'hidden',
  },
  bar: { width: PreDimens.p80, height: PreDimens.p24, backgroundColor: colors.ground },
  label: { fontSize: PreDimens.p24 },
});
