export { addressOf, isUploaded, type PictureEntry } from './pictureEntry';
export { type UploadProfile, uploadPicture, uploadPictures } from './uploadPicture';
export { uploadProfiles } from './uploadProfiles';
