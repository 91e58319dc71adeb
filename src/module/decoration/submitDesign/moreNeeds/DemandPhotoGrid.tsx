import { Picture, Press } from 'dovra-design/core';
import { type Navigation, PreDimens, PreTouchLayout } from 'pre_box';
import { Image, StyleSheet, View } from 'react-native';
import { choosePictures } from '@/component/camera/choosePictures';
import type { ChosenPicture } from '@/component/camera/PhotoGrid';
import { AfterSalesImages } from '@/component/res';
import { addressOf } from '@/services/upload';
import { uploadUriOf } from '@/services/upload/pictureEntry';
import { looks } from '../components/demandLooks';
import type { DemandDocument } from '../models/theFourStepModel';

interface DemandPhotoGridProps {
  navigation: Pick<Navigation, 'navigate'>;
  fileList?: DemandDocument[];
  /** The most pictures of one pick. */
  maxNumber?: number;
  /** Only chooses the picture of the add tile. */
  onlyImage?: boolean;
  onChange(fileList: DemandDocument[]): void;
  onPreview(index: number): void;
}

/** The `uploadUri` marks it as still to be uploaded, whatever its address looks like. */
const documentOf = (picture: ChosenPicture): DemandDocument => ({
  url: addressOf(picture),
  uploadUri: uploadUriOf(picture) ?? addressOf(picture),
});

export function DemandPhotoGrid({
  navigation,
  fileList = [],
  maxNumber = 999_999,
  onlyImage,
  onChange,
  onPreview,
}: DemandPhotoGridProps) {
  const add = () =>
    choosePictures(navigation, {
      imageSave: [],
      maximum: maxNumber,
      callBack: (picked) => onChange([...fileList, ...picked.map(documentOf)]),
    });
  return (
    <View style={[looks.wrap, styles.grid]}>
      {fileList.map(({ url }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a picture can be added twice
        <View key={`${index} ${url}`}>
          <PreTouchLayout aria-label={`图片${index + 1}`} onPress={() => onPreview(index)}>
            <Picture source={{ uri: url }} style={styles.tile} />
          </PreTouchLayout>
          <Press
            aria-label={`删除图片${index + 1}`}
            onPress={() => onChange(fileList.filter((_, other) => other !== index))}
            style={styles.delete}
          >
            <Image source={AfterSalesImages.icon_delete} style={styles.deleteMark} />
          </Press>
        </View>
      ))}
      <PreTouchLayout aria-label="添加图片" onPress={add}>
        <Image source={onlyImage ? AfterSalesImages.tupian : AfterSalesImages.add_pic} style={styles.tile} />
      </PreTouchLayout>
    </View>
  );
}

const side = (PreDimens.fill_width - PreDimens.p160) / 4;

const styles = StyleSheet.create({
  grid: { columnGap: 11, rowGap: 15, marginTop: 15 },
  tile: { width: side, height: side, borderRadius: PreDimens.p8 },
  delete: { position: 'absolute', top: -11, right: -11, padding: 5 },
  deleteMark: { width: 17, height: 17 },
});
