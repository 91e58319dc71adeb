import { ImageBackground } from 'dovra-design';
import { Picture, type PictureProps, useLost } from 'dovra-design/core';
import { PreColors } from 'pre_box';
import { type Ref, useImperativeHandle, useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';

export interface ImageViewProps extends Omit<PictureProps, 'source' | 'placeholder' | 'fallback' | 'ref'> {
  uri?: string | null;
  /** Shown when the picture is missing. */
  defaultImage?: ImageSourcePropType | '';
  /** A mark over the picture; only one with a `defaultImage` can have it. */
  labelImage?: ImageSourcePropType;
  labelImageStyle?: StyleProp<ImageStyle>;
  ref?: Ref<ImageView>;
}

export interface ImageView {
  setImage(uri: string): void;
}

/** A picture from the network on a grey background. */
export function ImageView({
  uri,
  defaultImage,
  labelImage,
  labelImageStyle,
  style,
  ref,
  ...props
}: ImageViewProps) {
  const [shown, setShown] = useState({ given: uri, uri });
  if (shown.given !== uri) setShown({ given: uri, uri });
  useImperativeHandle(ref, () => ({ setImage: (next) => setShown({ given: uri, uri: next }) }), [uri]);
  // Once a picture has failed, the view keeps its placeholder for another address, too.
  const [isLost, setIsLost] = useLost<true>();

  const source = shown.uri ? { uri: shown.uri } : null;
  const box = StyleSheet.flatten<ImageStyle>([styles.ground, style]);
  if (!defaultImage) return <Picture {...props} source={source} fallback={null} style={box} />;
  const sources = isLost || !source ? { source: defaultImage } : { source, defaultSource: defaultImage };
  return (
    <ImageBackground
      {...props}
      {...sources}
      onError={() => setIsLost(true)}
      style={box as ViewStyle}
      imageStyle={{ borderRadius: box.borderRadius }}
    >
      {labelImage ? <Image source={labelImage} style={labelImageStyle} /> : null}
    </ImageBackground>
  );
}

const styles = StyleSheet.create({ ground: { backgroundColor: PreColors.gray_five } });
