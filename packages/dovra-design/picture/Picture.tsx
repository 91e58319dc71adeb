import { type Ref, useState } from 'react';
import {
  Image,
  type ImageProps,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
} from 'react-native';
import { Press } from '../core/Press';
import emptyRoom from './images/default_img.png';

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
  'resizeMethod',
] as const;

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
  resizeMode,
  tintColor,
  onLoad,
  onError,
  ...props
}: PictureProps) {
  const address = addressOf(source);
  const [isLoaded, setIsLoaded] = useState(false);
  const [failed, setFailed] = useState<unknown>();
  const isShown = Boolean(address) && address !== failed;
  const lost = source && !isShown ? fallback : undefined;
  const standIn = isShown && isLoaded ? undefined : (placeholder ?? lost);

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
          resizeMode={resizeMode ?? styledMode}
          tintColor={tintColor ?? styledTint}
          style={styles.picture}
          onLoad={(event) => {
            setIsLoaded(true);
            onLoad?.(event);
          }}
          onError={(event) => {
            setFailed(address);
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
