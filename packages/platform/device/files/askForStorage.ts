import { Platform } from 'react-native';
import { isAllowed } from '../isAllowed';

/** Older Androids write to the album (up to API 28) and to the downloads (up to 29) only with the person's leave. */
export async function askForStorage(newest: 28 | 29): Promise<void> {
  if (Platform.OS !== 'android' || Number(Platform.Version) > newest) return;
  if (!(await isAllowed('WRITE_EXTERNAL_STORAGE'))) throw new Error('The storage was refused.');
}
