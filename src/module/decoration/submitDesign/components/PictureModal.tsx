import { DialogWindow, PictureViewer } from 'dovra-design/core';
import { StyleSheet } from 'react-native';
import { savePicture } from '@/component/browse/savePicture';
import { LightStatusBar } from '@/component/page';

interface PictureModalProps {
  pictures: string[];
  /** The picture to open at; without one the modal is closed. */
  index?: number;
  savesOnLongPress?: boolean;
  onClose(): void;
}

export function PictureModal({ pictures, index, savesOnLongPress, onClose }: PictureModalProps) {
  if (index === undefined) return null;
  return (
    <DialogWindow visible label="大图" onBack={onClose}>
      <LightStatusBar />
      <PictureViewer
        pictures={pictures}
        initialPage={index}
        onPress={onClose}
        onLongPress={savesOnLongPress ? (pressed) => savePicture(pictures[pressed]) : undefined}
        style={StyleSheet.absoluteFill}
      />
    </DialogWindow>
  );
}
