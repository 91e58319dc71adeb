import { useRef } from 'react';
import { CameraImagePicker } from '@/component/camera/CameraImagePicker';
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

/** The camera returns the picture itself, the library a list. */
type Picked = { uri?: string; data?: { uri?: string }[] } | undefined;

/** Lets the user take or choose a photo. The page renders `sheet`; a cancelled choice calls nothing. */
export function usePhotoSource() {
  const sheet = useRef<BottomActionSheet>(null);
  const choosePhoto = (onPhoto: (uri: string) => void) =>
    sheet.current?.show('选择图片', ['拍照', '图片库'], '#0084ff', (index) =>
      CameraImagePicker[index ? 'launchImageLibrary' : 'launchCamera'](ScreenPickerOptions, (response) => {
        const picked = response as Picked;
        const uri = picked?.uri ?? picked?.data?.[0]?.uri;
        if (uri) onPhoto(uri);
      }),
    );
  return { choosePhoto, sheet: <BottomActionSheet ref={sheet} /> };
}
