import ReactNativeBlobUtil from 'react-native-blob-util';
import type { Download } from './download.types';

/** Fetches a file into the application's documents. */
export const download: Download = async (address, fileName) => {
  const path = `${ReactNativeBlobUtil.fs.dirs.DocumentDir}/${fileName}`;
  const file = await ReactNativeBlobUtil.config({ path }).fetch('GET', address);
  return { status: file.info().status, path: `file://${path}`, remove: () => file.flush() };
};
