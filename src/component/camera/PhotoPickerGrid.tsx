import { phoneOS } from '@kelvra/platform';
import { Picture, Press } from 'dovra-design/core';
import { useState } from 'react';
import { Image, PixelRatio, StyleSheet, useWindowDimensions, View } from 'react-native';
import { addressOf } from '@/services/upload';
import { AfterSalesImages } from '../res';
import { choosePictures } from './choosePictures';
import type { ChosenPicture } from './PhotoGrid';

export interface PhotoPickerGridProps {
  navigation: Parameters<typeof choosePictures>[0];
  maximum?: number;
  /** 1 starts the grid with `maintainUrls`; otherwise it starts empty. */
  type?: number;
  maintainUrls?: string[] | null;
  /** Called with the whole list after every change. */
  onImageSelectCallBack(pictures: ChosenPicture[]): void;
}

/** Milliseconds for the picker to open. A second one, opened meanwhile, would undo what is chosen in the first. */
const openingTime = 1500;

function useTileFrame() {
  const { width } = useWindowDimensions();
  const ratio = PixelRatio.get();
  // On such screens the rounding to pixels would push the fourth tile into the next row.
  const isTight = phoneOS() === 'android' && ratio % 2 !== 0 && ratio % 3 !== 0;
  const side = (width - (isTight ? 62.55 : 63)) / 4;
  return { width: side, height: side, marginLeft: 2, marginTop: 15, marginRight: isTight ? 10.36 : 11 };
}

/** The pictures chosen for a request, four to a row, with a tile to add more. */
export function PhotoPickerGrid({
  navigation,
  maximum = 9,
  type,
  maintainUrls,
  onImageSelectCallBack,
}: PhotoPickerGridProps) {
  const [pictures, setPictures] = useState<ChosenPicture[]>((type === 1 && maintainUrls) || []);
  const frame = useTileFrame();

  const change = (next: ChosenPicture[]) => {
    setPictures(next);
    onImageSelectCallBack(next);
  };
  const choose = () => choosePictures(navigation, { imageSave: pictures, maximum, callBack: change });

  return (
    <View style={styles.grid}>
      {pictures.map((picture, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the host's picker can add a picture a second time
        <View key={`${index} ${addressOf(picture)}`} style={frame}>
          <Press aria-label={`图片${index + 1}`} onPress={choose} guard={openingTime} style={styles.fill}>
            <Picture
              fallback={null}
              source={{ uri: addressOf(picture) }}
              resizeMode="cover"
              style={styles.fill}
            />
          </Press>
          <Press
            aria-label={`删除图片${index + 1}`}
            onPress={() => change(pictures.filter((_, other) => other !== index))}
            style={styles.delete}
          >
            <Image source={AfterSalesImages.icon_delete} style={styles.deleteMark} />
          </Press>
        </View>
      ))}
      {pictures.length < maximum && (
        <Press aria-label="添加图片" onPress={choose} guard={openingTime} style={frame}>
          <Image source={AfterSalesImages.tupian} style={styles.fill} />
        </Press>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { width: '100%', flexDirection: 'row', flexWrap: 'wrap' },
  fill: { width: '100%', height: '100%' },
  delete: { position: 'absolute', top: -12, right: -11, padding: 5 },
  deleteMark: { width: 17, height: 17 },
});
