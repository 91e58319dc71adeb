/*
 * Shows the album in a grid behind a camera cell and keeps the selection in order. `useAlbum`
 * delivers the pages and, after a shot, the photo; presses and photos both go through `select`,
 * which updates the grid and tells the caller. A shot travels from `openCamera` to the Photograph
 * page, back through `takenPhotoCallBack`, and into a fresh read of the album, whose first picture
 * is then put at the front of the selection.
 */
import type { AlbumPicture } from '@kelvra/platform';
import { Press } from 'dovra-design/core';
import type { Navigation } from 'pre_box';
import { type ReactNode, useRef, useState } from 'react';
import { type ColorValue, Image, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { GridView } from '../list/GridView';
import { ResImages } from '../res';
import { DURATION, ToastView } from '../toast/ToastView';
import { type CellSize, cellStyle, PhotoGridCell } from './PhotoGridCell';
import { useAlbum } from './useAlbum';
import { withCamera } from './withPermission';

/** A picture of the album, or one that the caller had before: its record or its address alone. */
export type ChosenPicture = string | { uri: string; uploadUri?: string };

interface PhotoGridProps extends CellSize {
  navigation: Pick<Navigation, 'navigate'>;
  /** Called after each press with the selection and the pressed picture. */
  callback?: (selection: ChosenPicture[], picture: AlbumPicture) => void;
  /**
   * A new array replaces the grid's own selection, so pass the same one until it should change.
   */
  selected?: ChosenPicture[];
  /** The most pictures that can be selected. */
  maximum?: number;
  /** Replaces the check mark. */
  selectedMarker?: ReactNode;
  backgroundColor?: ColorValue;
  /** Shows until the album has been read. */
  emptyText?: string;
  emptyTextStyle?: StyleProp<TextStyle>;
}

/**
 * Stands for the camera cell among the grid's items, where `renderItem` tells it from the album's
 * records.
 */
const camera = 'camera';
const uriOf = (picture: ChosenPicture) => (typeof picture === 'string' ? picture : picture.uri);

/** The phone's album to select pictures from, after a cell that takes a new one. */
export function PhotoGrid({
  navigation,
  callback,
  selected: given,
  maximum = 15,
  selectedMarker,
  backgroundColor = 'white',
  emptyText,
  emptyTextStyle,
  ...size
}: PhotoGridProps) {
  const toast = useRef<ToastView>(null);
  const [held, setHeld] = useState({ given, selected: given ?? [] });
  // Resets during render when the caller passes another array, so the cells aren't drawn with the
  // old selection. `select` stores the current `given` as well, so a caller that ignores the
  // callback doesn't lose the ticks.
  if (held.given !== given) setHeld({ given, selected: given ?? [] });
  const { selected } = held;

  const select = (selection: ChosenPicture[], picture: AlbumPicture) => {
    setHeld({ given, selected: selection });
    callback?.(selection, picture);
  };
  const isFull = selected.length >= maximum;
  const refuse = () => toast.current?.show(`最多可以添加${maximum}张图片哦！`, DURATION.LENGTH_SHORT);

  // While the album was read again, the last place may have been taken.
  const { pictures, reader } = useAlbum((photo) => (isFull ? refuse() : select([photo, ...selected], photo)));

  const press = (picture: AlbumPicture) => {
    // Compared by URI, as an earlier choice may be a bare string or another record of the same
    // picture.
    const others = selected.filter((other) => uriOf(other) !== picture.uri);
    if (others.length < selected.length) return select(others, picture);
    // A press for one more picture on a full grid still reports, with the selection unchanged.
    if (isFull) refuse();
    select(isFull ? selected : [...selected, picture], picture);
  };

  // The location only tells whether there is a photo; the record to select comes from the album,
  // read from the start.
  const takenPhotoCallBack = (location: string) => reader.restart(location !== '');
  const openCamera = () => {
    if (isFull) return refuse();
    withCamera(() => navigation.navigate('Photograph', { takenPhoto: takenPhotoCallBack }));
  };

  // The cells have only right and bottom margins, so the grid adds the left and top ones. With 5,
  // three cells bring three margins across and this padding is the fourth.
  const { imageMargin: padding = 5 } = size;
  const renderItem = (item: typeof camera | AlbumPicture) =>
    item === camera ? (
      <Press aria-label="拍照" onPress={openCamera} style={[cellStyle(size), styles.camera]}>
        <Image source={ResImages.icon_camera} style={styles.cameraIcon} />
      </Press>
    ) : (
      <PhotoGridCell
        {...size}
        key={item.uri}
        item={item}
        selected={selected.some((other) => uriOf(other) === item.uri)}
        selectedMarker={selectedMarker}
        onClick={press}
      />
    );

  return (
    <>
      {pictures ? (
        <GridView
          items={[camera, ...pictures]}
          itemsPerRow={3}
          renderItem={renderItem}
          onEndReached={() => reader.readMore()}
          style={[styles.grid, { paddingTop: padding, paddingLeft: padding, backgroundColor }]}
        />
      ) : (
        <View style={[styles.grid, styles.empty, { backgroundColor }]}>
          <Text style={emptyTextStyle}>{emptyText}</Text>
        </View>
      )}
      <ToastView ref={toast} position="center" />
    </>
  );
}

const styles = StyleSheet.create({
  grid: { flex: 1 },
  empty: { alignItems: 'center', justifyContent: 'center' },
  camera: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#eee' },
  cameraIcon: { width: 41, height: 32.5 },
});
