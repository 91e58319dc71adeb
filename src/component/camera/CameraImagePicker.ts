import { type CameraImagePickerModule, host, type PickedPicture } from '@kelvra/platform';

const missing = () => Promise.reject(new Error('The host has no picture picker.'));

/** The copy that the picker made for an upload, where there is one. */
export const preparedCopy = ({ uploadUri, uploadUrl, uri }: Partial<PickedPicture>): string | undefined =>
  uploadUri || uploadUrl || uri;

/** The host's own picture picker and camera. A cancelled choice rejects or resolves with nothing. */
export const CameraImagePicker: CameraImagePickerModule = {
  showPicker: (max, chosen) => host.CameraImagePicker?.showPicker?.(max, chosen) ?? missing(),
  showPickerForIM: (max) => host.CameraImagePicker?.showPickerForIM?.(max) ?? missing(),
  showCamera: () => host.CameraImagePicker?.showCamera?.() ?? missing(),
  launchImageLibrary(options, callback) {
    if (host.CameraImagePicker?.launchImageLibrary) {
      host.CameraImagePicker.launchImageLibrary(options, callback);
    } else callback(undefined);
  },
  launchCamera(options, callback) {
    if (host.CameraImagePicker?.launchCamera) host.CameraImagePicker.launchCamera(options, callback);
    else callback(undefined);
  },
};
