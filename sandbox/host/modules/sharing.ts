import type { NativeUtilModule } from '@kelvra/platform';
import encodeQR from 'qr';
import type { Host } from '../Host';

const MEGABYTE = 1024 * 1024;
const places: Record<number, string> = { 1: '微信好友', 2: '朋友圈', 3: 'QQ', 4: '微博' };

/** The code's squares in a picture of the asked size, as the base64 of a PNG. */
function drawCode(text: string, width: number, height: number) {
  const rows = encodeQR(text, 'raw');
  const canvas = document.createElement('canvas');
  Object.assign(canvas, { width: width || rows.length, height: height || rows.length });
  const pen = canvas.getContext('2d')!;
  pen.fillStyle = '#FFFFFF';
  pen.fillRect(0, 0, canvas.width, canvas.height);
  pen.scale(canvas.width / rows.length, canvas.height / rows.length);
  pen.fillStyle = '#000000';
  rows.forEach((row, y) => {
    row.forEach((isDark, x) => {
      // A little over the edge, else hairlines stay between the squares.
      if (isDark) pen.fillRect(x, y, 1.02, 1.02);
    });
  });
  return canvas.toDataURL('image/png').split(',')[1];
}

export function sharing(host: Host) {
  const { phone, screen } = host;
  const share = (place: string) => {
    screen.toast?.(phone.shareSucceeds ? `已分享到${place}` : '已取消分享');
    return phone.shareSucceeds;
  };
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
    getFileSize: (path, callback) =>
      void fetch(path)
        .then((file) => file.blob())
        .then(({ size }) => callback(size / MEGABYTE))
        .catch(() => callback(0)),
    compressImage: (uri, callback) => callback(uri),
    // Picked pictures lie in the browser's memory; there is no folder of copies to clear.
    deleteFolder: () => {},
    getQRCode: async (text, width, height) => drawCode(text, width, height),
  } satisfies Partial<NativeUtilModule>;
}
