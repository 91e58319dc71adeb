import { Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { ImageView } from '@/component/basic/ImageView';
import { DecorateImages } from '../../res/DecorateImages';
import { skuStyles } from './skuStyles';

/** Three tiles to a row. */
export const TileGrid = ({ children }: { children?: ReactNode }) => (
  <View style={styles.grid}>{children}</View>
);

interface TileProps {
  picture?: string | null;
  name?: string;
  isChosen?: boolean;
  isStandard?: boolean;
  onPress?(): void;
  children?: ReactNode;
}

export const Tile = ({ picture, name, isChosen, isStandard, onPress, children }: TileProps) => (
  <Press
    aria-label={name}
    aria-selected={isChosen}
    disabled={!onPress}
    onPress={onPress}
    style={[styles.tile, isChosen && styles.chosen]}
  >
    <ImageView
      uri={picture}
      defaultImage={DecorateImages.default_img}
      resizeMode="cover"
      style={styles.picture}
    />
    {isStandard ? <Image source={DecorateImages.standard} style={styles.standard} /> : null}
    <View style={styles.texts}>
      <Text numberOfLines={1} style={[styles.name, isChosen && skuStyles.white]}>
        {name}
      </Text>
      {children}
    </View>
  </Press>
);

const { p4, p8, p12, p24, p30, p32, p44, p60, p192, p200 } = PreDimens;

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', columnGap: p44, rowGap: p30, paddingHorizontal: p30 },
  tile: { width: p200, padding: p4, borderRadius: p8, backgroundColor: PreColors.Grey.grey_10 },
  chosen: { backgroundColor: PreColors.orange_10 },
  picture: { width: p192, height: p192, borderRadius: p4 },
  standard: { position: 'absolute', top: p4, left: p4, width: p60, height: p32 },
  texts: { alignItems: 'center', paddingVertical: p12 },
  name: { fontSize: p24, color: PreColors.tvBlack4 },
});
