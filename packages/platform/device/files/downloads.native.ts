import ReactNativeBlobUtil from 'react-native-blob-util';
import { askForStorage } from './askForStorage';
import type { Downloads } from './downloads.types';

export const downloads: Downloads = {
  async save(address, fileName, headers, onProgress) {
    await askForStorage(29);
    const { fs } = ReactNativeBlobUtil;
    const folder = `${fs.dirs.LegacySDCardDir}/Download`;
    if (!(await fs.exists(folder))) await fs.mkdir(folder);
    const path = `${folder}/${fileName}`;
    const file = await ReactNativeBlobUtil.config({ path })
      .fetch('GET', address, headers)
      .progress(
        { count: 20 },
        (written, length) => Number(length) > 0 && onProgress(Number(written) / Number(length)),
      );
    const { status } = file.info();
    if (status === 200) return path;
    await fs.unlink(path);
    throw new Error(`Download failed with status ${status}`);
  },
};
