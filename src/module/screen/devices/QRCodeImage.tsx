import { host } from '@kelvra/platform';
import { Image, PixelRatio, View } from 'react-native';
import { useLoad } from '@/component/load';

export function QRCodeImage({ url, size }: { url: string; size: number }) {
  const pixels = PixelRatio.getPixelSizeForLayoutSize(size);
  const { data } = useLoad(async () => host.NativeUtil?.getQRCode?.(url, pixels, pixels), [url, pixels]);
  const style = { width: size, height: size };
  return data ? (
    <Image source={{ uri: `data:image/png;base64,${data}` }} style={style} />
  ) : (
    <View style={style} />
  );
}
