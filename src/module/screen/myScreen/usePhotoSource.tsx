import { useRef } from 'react';
import { CameraImagePicker, preparedCopy } from '@/component/camera/CameraImagePicker';
import { BottomActionSheet } from '@/component/sheet/BottomActionSheet';

const ScreenPickerOptions = {
  mediaType: 'photo',
  cameraType: 'back',
  maxNum: 1,
  maxWidth: 4000,
  maxHeight: 4000,
  quality: 1,
  allowsEditing: false,
  storageOptions: { skipBackup: true, path: 'images' },
};

/** Lets the user take or choose a photo. The page renders `sheet`; a cancelled choice calls nothing. */
export function usePhotoSource() {
  const sheet = useRef<BottomActionSheet>(null);
  const choosePhoto = (onPhoto: (uri: string) => void) =>
    sheet.current?.show('选择图片', ['拍照', '图片库'], '#0084ff', (index) =>
      CameraImagePicker[index ? 'launchImageLibrary' : 'launchCamera'](ScreenPickerOptions, (picked) => {
        // The camera returns the picture itself, the library a list.
        const photo = preparedCopy(picked?.data?.[0] ?? picked ?? {});
        if (photo) onPhoto(photo);
      }),
    );
  return { choosePhoto, sheet: <BottomActionSheet ref={sheet} /> };
}
