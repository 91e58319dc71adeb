import { album, download, phoneOS } from '@kelvra/platform';
import { Toast } from 'dovra-design';
import { log } from 'pre_box';

/** Android's album accepts files only. Resolves with nothing if the picture can't be fetched. */
async function fileOf(address: string): Promise<string | undefined> {
  try {
    const { status, path } = await download(address, `${Date.now()}文件名.png`);
    return status === 200 ? path : undefined;
  } catch (error) {
    log('The picture was not fetched:', error);
    return undefined;
  }
}

/** Puts a picture from the network into the phone's album and says how that went. */
export async function savePicture(address: string, savedText = '保存成功'): Promise<void> {
  const picture = phoneOS() === 'android' ? await fileOf(address) : address;
  if (!picture) return;
  try {
    await album.save(picture);
    Toast.info(savedText);
  } catch {
    Toast.info('保存失败');
  }
}
