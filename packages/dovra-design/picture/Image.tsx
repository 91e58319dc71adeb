/*
 * Translates the kit's picture props into those of `Picture`, which does the loading and the
 * fallback, and adds saving by a long press, whose outcome a toast tells.
 */
import { album } from '@kelvra/platform';
import {
  type ImageSourcePropType,
  type ImageStyle,
  Image as PlatformImage,
  type StyleProp,
} from 'react-native';
import { Toast } from '../toast/Toast';
import { Picture, type PictureProps } from './Picture';

export interface ImageProps extends Omit<PictureProps, 'placeholder' | 'fallback' | 'onLongPress'> {
  defaultSource?: ImageSourcePropType;
  cornerRadius?: number;
  roundAsCircle?: boolean;
  imageStyle?: StyleProp<ImageStyle>;
  /** A long press puts the picture into the phone's album. */
  saveToLocalByLongPress?: boolean;
  /** Lets some phones decode a large picture at its displayed size. */
  resize?: boolean;
}

async function saveToAlbum(source: ImageProps['source']): Promise<void> {
  // Also resolves a bundled asset to an address. Without one the press ends silently, with no
  // toast.
  const address = source && PlatformImage.resolveAssetSource(source)?.uri;
  if (!address) return;
  try {
    await album.save(address);
    Toast.info('图片已保存到相册');
  } catch {
    Toast.info('图片保存失败');
  }
}

export function Image({
  defaultSource,
  cornerRadius,
  roundAsCircle,
  style,
  imageStyle,
  saveToLocalByLongPress,
  resize,
  ...props
}: ImageProps) {
  // The circle wins over `cornerRadius`. Being last in the style list, a radius also beats the one
  // in `imageStyle`; 0 or none leaves that one in force.
  const borderRadius = roundAsCircle ? 9999 : cornerRadius;
  return (
    <Picture
      resizeMethod={resize ? 'resize' : undefined}
      {...props}
      placeholder={defaultSource}
      onLongPress={saveToLocalByLongPress ? () => saveToAlbum(props.source) : undefined}
      style={[style, imageStyle, borderRadius ? { borderRadius } : null]}
    />
  );
}
