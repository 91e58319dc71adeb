import { phoneOS } from '@kelvra/platform';
import type { Navigation } from 'pre_box';
import { AppUtils } from '../common/utils/AppUtils';
import { CameraImagePicker } from './CameraImagePicker';
import type { ChosenPicture } from './PhotoGrid';
import { withPhotos } from './withPermission';

interface PictureChoice {
  /** The pictures chosen before. */
  imageSave: ChosenPicture[];
  maximum: number;
  /** Called with the whole selection; not called when the user cancels. */
  callBack: (selection: ChosenPicture[]) => void;
}

/** Has the user choose pictures of the album: with the host's picker where it has one, else on our own page. */
export function choosePictures(navigation: Pick<Navigation, 'navigate'>, choice: PictureChoice): void {
  const openPage = () => navigation.navigate('CameraPicker', choice);
  withPhotos(() => {
    if (phoneOS() !== 'ios') return openPage();
    AppUtils.getAppVersion((version = '') => {
      if (!AppUtils.compareVersion(version, '6.0.3')) return openPage();
      CameraImagePicker.showPicker(choice.maximum, choice.imageSave).then(choice.callBack, () => {});
    });
  });
}
