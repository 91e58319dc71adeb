import { Platform } from 'react-native';
import { isAllowed } from '../isAllowed';

/** Older Androids write only with the person's leave: to the album up to API 28, to a path of their own up to 29. */
export async function askForStorage(newest: 28 | 29): Promise<void> {
  if (Platform.OS !== 'android' || Number(Platform.Version) > newest) return;
  if (!(await isAllowed('WRITE_EXTERNAL_STORAGE'))) throw new Error('The storage was refused.');
}
