import { type Ref, useState } from 'react';
import {
  Image,
  type ImageProps,
  type ImageSourcePropType,
  type ImageStyle,
  PixelRatio,
  type StyleProp,
  StyleSheet,
  View,
} from 'react-native';
import { Press } from '../core/Press';
import emptyRoom from './images/default_img.png';
import { useLost } from './useLost';

type Source = ImageSourcePropType | null;

export interface PictureProps extends Omit<ImageProps, 'source' | 'src' | 'defaultSource' | 'style'> {
  source?: Source;
  /** Shown until the picture has loaded, and if it fails. */
  placeholder?: Source;
  /** Shows when the picture's address is empty or fails and there is no placeholder. */
  fallback?: Source;
  onPress?: () => void;
  onLongPress?: () => void;
  style?: StyleProp<ImageStyle>;
  ref?: Ref<View>;
}

/** Props for the inner image; all others go to its container. */
const pictureProps = [
  'blurRadius',
  'capInsets',
  'fadeDuration',
  'onLoadEnd',
  'onLoadStart',
  'onPartialLoad',
  'onProgress',
  'progressiveRenderingEnabled',
] as const;

/** In pixels. Android makes no side of a resized picture longer, which would blur a long one. */
const longestResized = 2048;

/** By default Android decodes a remote picture at the size of its file, however small it is shown. */
const savesMemory = (address: unknown, { height }: ImageStyle): boolean =>
  /^https?:/.test(String(address)) && !(Number(height) * PixelRatio.get() > longestResized);

/** The URI of a remote picture; a bundled asset identifies itself. */
function addressOf(source: Source | undefined): unknown {
  const first = Array.isArray(source) ? source[0] : source;
  return typeof first === 'object' ? first?.uri : first;
}

/** The base of all pictures in dovra-design and pre_box. Its size comes from `style`. */
export function Picture({
  source,
  placeholder,
  fallback = emptyRoom,
  style,
  resizeMethod,
  resizeMode,
  tintColor,
  onLoad,
  onError,
  ...props
}: PictureProps) {
  const address = addressOf(source);
  const [isLoaded, setIsLoaded] = useState(false);
  const [lost, setLost] = useLost<unknown>();
  // Keeps the fallback in place while the picture is asked for again.
  const [lastLost, setLastLost] = useState<unknown>();
  const isShown = Boolean(address) && address !== lost;
  const isMissing = source && (!isShown || address === lastLost);
  const standIn = isShown && isLoaded ? undefined : (placeholder ?? (isMissing ? fallback : undefined));

  const own: Partial<ImageProps> = Object.fromEntries(
    pictureProps.filter((name) => name in props).map((name) => [name, props[name]]),
  );
  const { resizeMode: styledMode, tintColor: styledTint, ...box } = StyleSheet.flatten(style) ?? {};
  const Box = props.onPress || props.onLongPress ? Press : View;
  return (
    <Box {...props} style={[box as object, styles.box]}>
      {standIn && addressOf(standIn) ? (
        <Image source={standIn} resizeMode="cover" style={styles.picture} />
      ) : null}
      {isShown ? (
        <Image
          {...own}
          source={source!}
          resizeMethod={resizeMethod ?? (savesMemory(address, box) ? 'resize' : 'auto')}
          resizeMode={resizeMode ?? styledMode}
          tintColor={tintColor ?? styledTint}
          style={styles.picture}
          onLoad={(event) => {
            setIsLoaded(true);
            onLoad?.(event);
          }}
          onError={(event) => {
            setIsLoaded(false);
            setLost(address);
            setLastLost(address);
            onError?.(event);
          }}
        />
      ) : null}
    </Box>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  // Without a width and height, React Native gives a bundled picture its own.
  picture: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
});
