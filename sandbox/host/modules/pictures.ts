/*
 * Lets a bundle pick or take pictures and draws still images from videos. The picker methods share
 * `pick` and `shoot`, which reject if the phone's permission is missing; the `launch` methods turn
 * a rejection into a callback with `undefined`, while the others pass it on. A video travels as
 * its thumbnail, with the playable address in `videoUri`.
 */
import type { AlbumPicture, CameraImagePickerModule, PickedPicture } from '@kelvra/platform';
import { drawn } from '../device/Album';
import type { Host } from '../Host';
import { request } from '../network';

type PickedVideo = AlbumPicture & PickedPicture;

/** The one video of the phone's album, as a local file. */
async function ownVideo(address: string): Promise<PickedVideo> {
  const file = await (await request(address)).blob();
  const videoUri = URL.createObjectURL(file);
  // The blob address must stay valid, since it is also returned as `videoUri` after the thumbnail
  // is drawn.
  const { path, width, height } = await thumbnails.get(videoUri);
  return { uri: path, filename: 'VID_0001', videoUri, width, height, fileSize: file.size };
}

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
  const pick = async (most: number, videos: PickedVideo[] = []) => {
    if (!phone.permissions.photos) throw new Error('没有相册权限');
    const pictures = screen.pickPictures
      ? await screen.pickPictures(most, videos)
      : (await album.read({ first: 1 })).items;
    // Compared by identity, so the page must hand back the very object it was offered. A chosen
    // video is returned alone, even if pictures were chosen with it.
    const video = videos.find((candidate) => pictures.includes(candidate));
    return video ? [video] : pictures.map(picked);
  };
  const pickMixed = async (most: number): Promise<PickedPicture[]> =>
    pick(most, screen.pickPictures && [await ownVideo(host.service.media('building.webm'))]);
  const shoot = async () => {
    if (!phone.permissions.camera) throw new Error('没有相机权限');
    await album.save(drawn(host.service, Date.now()));
    // Relies on the album listing the newest picture first, so that the one just saved is read
    // back.
    return (await album.read({ first: 1 })).items.map(picked);
  };

  return {
    showPicker: async (most, chosen) => {
      const before = Array.isArray(chosen) ? (chosen as PickedPicture[]) : [];
      // With a limit of 9 and 3 already chosen, 6 more may be picked; the earlier ones stay in
      // front.
      return [...before, ...(await pick(most - before.length))];
    },
    showPickerForIM: pickMixed,
    showCamera: shoot,
    launchImageLibrary: (options, callback) => {
      const { maxNum = 1, mediaType } = options as { maxNum?: number; mediaType?: string };
      const answer = (data: PickedPicture[]) => {
        // Only the first item is examined: a `videoUri` there gives type 1, pictures give type 0,
        // and an empty choice gives `undefined`.
        const { videoUri, fileSize } = data[0] ?? {};
        if (videoUri) callback({ type: 1, data: [{ uri: videoUri, fileSize }] });
        else callback(data.length ? { type: 0, data } : undefined);
      };
      void (mediaType === 'mixed' ? pickMixed : pick)(maxNum).then(answer, () => callback(undefined));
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
    // Without `crossOrigin`, a video from another origin would taint the canvas and `toDataURL`
    // would throw.
    Object.assign(video, { src: path, muted: true, crossOrigin: 'anonymous' });
    await new Promise((resolve, reject) => {
      // No frame can be drawn until a seek has decoded one.
      video.onloadeddata = () => {
        video.currentTime = 0.5;
      };
      video.onseeked = resolve;
      video.onerror = () => reject(new Error('the video cannot be read'));
    });
    const canvas = document.createElement('canvas');
    Object.assign(canvas, { width: video.videoWidth, height: video.videoHeight });
    canvas.getContext('2d')!.drawImage(video, 0, 0);
    return { path: canvas.toDataURL('image/jpeg'), width: canvas.width, height: canvas.height };
  },
};
