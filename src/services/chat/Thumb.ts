import { host } from '@kelvra/platform';

export const Thumb = {
  /** The thumbnail of a video on the device. */
  get: (videoPath: string) => host.RNThumbnailModule?.get(videoPath),
};
