import type { AlbumPicture, CameraImagePickerModule, PickedPicture } from '@kelvra/platform';
import { drawn } from '../Album';
import type { Host } from '../Host';

/** The picture pickers that the host offers beside the client's own. */
export function picker(host: Host): CameraImagePickerModule {
  const { screen, album, phone } = host;
  const picked = ({ uri, width, height }: AlbumPicture): PickedPicture => ({
    uri,
    uploadUri: uri,
    width,
    height,
  });

  /** Without a page to pick on, the newest picture is taken. */
  const pick = async (most: number) => {
    if (!phone.permissions.photos) throw new Error('没有相册权限');
    const pictures = screen.pickPictures
      ? await screen.pickPictures(most)
      : (await album.read({ first: 1 })).items;
    return pictures.map(picked);
  };
  const shoot = async () => {
    if (!phone.permissions.camera) throw new Error('没有相机权限');
    await album.save(drawn(host.service, Date.now()));
    return (await album.read({ first: 1 })).items.map(picked);
  };

  return {
    showPicker: async (most, chosen) => {
      const before = Array.isArray(chosen) ? (chosen as PickedPicture[]) : [];
      return [...before, ...(await pick(most - before.length))];
    },
    showPickerForIM: pick,
    showCamera: shoot,
    launchImageLibrary: (options, callback) => {
      const { maxNum = 1 } = options as { maxNum?: number };
      const answer = (pictures: PickedPicture[]) =>
        callback(pictures.length ? { type: 0, data: pictures } : undefined);
      void pick(maxNum).then(answer, () => callback(undefined));
    },
    launchCamera: (_options, callback) =>
      void shoot().then(
        ([picture]) => callback(picture),
        () => callback(undefined),
      ),
  };
}

export const thumbnails = {
  /** The first moment of a video, as a picture. */
  async get(path: string) {
    const video = document.createElement('video');
    Object.assign(video, { src: path, muted: true, crossOrigin: 'anonymous' });
    await new Promise((resolve, reject) => {
      video.onloadeddata = resolve;
      video.onerror = () => reject(new Error('the video cannot be read'));
    });
    const canvas = document.createElement('canvas');
    Object.assign(canvas, { width: video.videoWidth, height: video.videoHeight });
    canvas.getContext('2d')!.drawImage(video, 0, 0);
    return { path: canvas.toDataURL('image/jpeg'), width: canvas.width, height: canvas.height };
  },
};
