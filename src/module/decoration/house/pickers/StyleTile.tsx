/*
 * Draws a square tile: the picture fills it and the name lies over its lower edge. Presses and the
 * sign for a chosen style come from the component around it.
 */
import { Picture } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import type { Style } from '../HomeBuildingService';
import * as HouseImages from '../HouseImages';

/**
 * Adds the state of the choice to the service's style. The tile takes a plain `Style` and does not
 * read it.
 */
export interface SelectableStyle extends Style {
  isSelect: boolean;
}

/** A room in one decoration style, with the style's name on a dark strip. */
export const StyleTile = ({ style, size }: { style: Style; size: number }) => (
  <View style={[styles.tile, { width: size, height: size }]}>
    <Picture
      source={{ uri: style.filterImgUrl }}
      placeholder={HouseImages.default_img}
      resizeMode="cover"
      style={styles.picture}
    />
    <View style={styles.strip}>
      <Picture source={HouseImages.style_bg} resizeMode="stretch" style={StyleSheet.absoluteFill} />
      <Text numberOfLines={1} style={styles.name}>
        {style.filterName}
      </Text>
    </View>
  </View>
);

/**
 * The hidden overflow clips picture and strip to the round corners. The strip is placed
 * absolutely, so the picture keeps the full height.
 */
const styles = StyleSheet.create({
  tile: { borderRadius: PreDimens.p12, overflow: 'hidden' },
  picture: { flex: 1 },
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: PreDimens.p48,
    alignItems: 'center',
    justifyContent: 'center',
  },
  name: { fontSize: PreDimens.p24, color: PreColors.white },
});
