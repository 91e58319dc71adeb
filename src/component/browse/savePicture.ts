import { album, download, phoneOS } from '@kelvra/platform';
import { Toast } from 'dovra-design';
import { log } from 'pre_box';

async function save(picture: string, savedText: string): Promise<void> {
  try {
    await album.save(picture);
    Toast.info(savedText);
  } catch {
    Toast.info('保存失败');
  }
}

/** Puts a picture from the network into the phone's album and says how that went. */
export async function savePicture(address: string, savedText = '保存成功'): Promise<void> {
  if (phoneOS() !== 'android') return save(address, savedText);
  // Android's album accepts files only.
  try {
    const file = await download(address, `${Date.now()}文件名.png`);
    if (file.status === 200) await save(file.path, savedText);
    file.remove();
  } catch (error) {
    log('The picture was not fetched:', error);
  }
}
