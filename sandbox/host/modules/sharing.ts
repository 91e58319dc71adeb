/*
 * Simulates sharing and handles saving, measuring and encoding of pictures. Nothing is really
 * sent: `phone.shareSucceeds` decides both the toast and the result that `share` hands to its
 * callback.
 */
import type { NativeUtilModule } from '@kelvra/platform';
import { codeCanvas } from '../device/codeCanvas';
import type { Host } from '../Host';

const MEGABYTE = 1024 * 1024;
const places: Record<number, string> = { 1: '微信好友', 2: '朋友圈', 3: 'QQ', 4: '微博' };

export function sharing(host: Host) {
  const { phone, screen } = host;
  const share = (place: string) => {
    screen.toast?.(phone.shareSucceeds ? `已分享到${place}` : '已取消分享');
    return phone.shareSucceeds;
  };
  // The toast waits until the album has stored or refused the picture, so it names the real
  // outcome.
  const save = (uri: string) =>
    void host.album.save(uri).then(
      () => screen.toast?.('已保存到相册'),
      () => screen.toast?.('保存失败'),
    );

  return {
    share: (target, _json, callback) => callback(share(places[target])),
    shareImage: () => void share('微信好友'),
    shareImageToFriend: () => void share('微信好友'),
    showShareView: () => void share('微信好友'),
    shareDozVoucherPic: () => void share('微信好友'),
    save,
    // The callback gets megabytes, not bytes: 524288 bytes give 0.5. A failed read gives 0.
    getFileSize: (path, callback) =>
      void fetch(path)
        .then((file) => file.blob())
        .then(({ size }) => callback(size / MEGABYTE))
        .catch(() => callback(0)),
    compressImage: (uri, callback) => callback(uri),
    // Picked pictures lie in the browser's memory; there is no folder of copies to clear.
    deleteFolder: () => {},
    // Drops the data URL's prefix up to the comma, so the caller receives bare base64.
    getQRCode: async (text, width, height) =>
      codeCanvas(text, width, height).toDataURL('image/png').split(',')[1],
  } satisfies Partial<NativeUtilModule>;
}
