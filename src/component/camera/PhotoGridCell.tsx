/*
 * Draws one square album picture as a checkbox and works out its size. The cell keeps no tick of
 * its own: a press goes to `onClick`, and the mark follows `selected` from the grid. `cellStyle`
 * also sizes the camera cell there.
 */
import type { AlbumPicture } from '@kelvra/platform';
import { Press } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { type ReactNode, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import check from './images/circle_check.png';

export interface CellSize {
  containerWidth?: number;
  imagesPerRow?: number;
  imageMargin?: number;
}

interface PhotoGridCellProps extends CellSize {
  item: AlbumPicture;
  selected?: boolean;
  /** Replaces the check mark. */
  selectedMarker?: ReactNode;
  onClick?: (item: AlbumPicture) => void;
}

/** A square of which so many, with the space around them, fill a row. */
export function cellStyle({
  containerWidth = PreDimens.fill_width,
  imagesPerRow = 3,
  imageMargin = 5,
}: CellSize) {
  // A width of 380 with three pictures and margins of 5 gives (380 - 20) / 3 = 120. The fourth
  // margin is the row's left edge, which the container has to add.
  const side = (containerWidth - (imagesPerRow + 1) * imageMargin) / imagesPerRow;
  return { width: side, height: side, marginRight: imageMargin, marginBottom: imageMargin };
}

/** A picture of the album, to be ticked. */
export function PhotoGridCell({
  item,
  selected = false,
  selectedMarker,
  onClick,
  ...size
}: PhotoGridCellProps) {
  // Fixed at mount; later size props don't change it.
  const [style] = useState(() => cellStyle(size));
  return (
    <Press
      role="checkbox"
      aria-checked={selected}
      aria-label={item.filename}
      onPress={() => onClick?.(item)}
      style={style}
    >
      <Image source={{ uri: item.uri }} style={styles.picture} />
      {selected ? (selectedMarker ?? <Image source={check} style={styles.check} />) : null}
    </Press>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%' },
  check: { position: 'absolute', top: 5, right: 5, width: 25, height: 25 },
});
