import { CameraRoll } from '@react-native-camera-roll/camera-roll';
import { Platform } from 'react-native';
import ReactNativeBlobUtil from 'react-native-blob-util';
import type { Album } from '../../host/adapter';
import { askForStorage } from './askForStorage';

/** The album takes files only. */
async function localFile(uri: string): Promise<{ path: string; release?: () => void }> {
  if (!/^https?:/i.test(uri)) return { path: uri };
  const extension = /\.(jpe?g|png|gif|webp)(?=$|\?)/i.exec(uri)?.[1] ?? 'jpg';
  const file = await ReactNativeBlobUtil.config({ fileCache: true, appendExt: extension }).fetch('GET', uri);
  const { status } = file.info();
  if (status >= 400) {
    file.flush();
    throw new Error(`HTTP ${status}`);
  }
  return { path: `file://${file.path()}`, release: () => file.flush() };
}

/**
 * An iPhone whose owner lets the app add pictures, but not see them, saves one and can't return it then. Errors of
 * the system itself have another domain.
 */
const isSavedUnseen = ({ code, domain }: { code?: string; domain?: string }) =>
  code === 'E_UNABLE_TO_SAVE' && domain === 'RCTErrorDomain';

export const album: Album = {
  async read({ first, after }) {
    const { edges, page_info } = await CameraRoll.getPhotos({
      first,
      after,
      assetType: 'Photos',
      include: ['filename', 'imageSize'],
      ...(Platform.OS === 'ios' ? { groupTypes: 'All' as const } : undefined),
    });
    const items = edges.map(({ node: { image } }) => ({
      uri: image.uri,
      width: image.width,
      height: image.height,
      filename: image.filename ?? '',
    }));
    return { items, endCursor: page_info.end_cursor, hasNext: page_info.has_next_page };
  },
  async save(uri) {
    await askForStorage(28);
    const { path, release } = await localFile(uri);
    try {
      await CameraRoll.saveAsset(path, { type: 'photo' });
    } catch (error) {
      if (!isSavedUnseen(error as object)) throw error;
    } finally {
      release?.();
    }
  },
};
