import { statusBarHeight } from '@kelvra/platform';
import { BarPicture, DialogWindow, PictureViewer } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { savePicture } from '@/component/browse/savePicture';
import { LightStatusBar } from '@/component/page';
import { DecorateImages } from '../../res/DecorateImages';
import { GoSelectBar } from '../pictures/GoSelectBar';

interface SpaceViewerProps {
  pictures: string[];
  first: number;
  onClose(): void;
  onGoSelect?(): void;
}

/** The pictures of one space, over the whole window. */
export function SpaceViewer({ pictures, first, onClose, onGoSelect }: SpaceViewerProps) {
  const [current, setCurrent] = useState(first);
  return (
    <DialogWindow visible onBack={onClose} label="空间效果图" style={styles.window}>
      <LightStatusBar />
      <PictureViewer pictures={pictures} initialPage={first} onPage={setCurrent} onPress={onClose} />
      <BarPicture
        label="保存图片"
        source={DecorateImages.downIconNew}
        style={styles.icon}
        areaStyle={styles.save}
        onPress={() => savePicture(pictures[current])}
      />
      {onGoSelect && <GoSelectBar onPress={onGoSelect} />}
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  window: { alignItems: 'stretch' },
  save: {
    position: 'absolute',
    right: PreDimens.p20,
    top: statusBarHeight() + PreDimens.p80,
    padding: PreDimens.p26,
  },
  icon: { width: PreDimens.p36, height: PreDimens.p36 },
});
