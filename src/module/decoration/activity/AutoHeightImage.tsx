import { Picture, type PictureProps, useFileRatio } from 'dovra-design/core';
import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import { GiftLabelImages } from './GiftLabelImages';

interface AutoHeightImageProps extends Omit<PictureProps, 'placeholder'> {
  /** A network picture, shown `width` wide. Without one, `source` is shown as wide as `style` says. */
  uri?: string;
  width?: number;
  defaultImage?: ImageSourcePropType | null;
}

function addressOf(source: AutoHeightImageProps['source']): string | undefined {
  if (!source) return undefined;
  const first = Array.isArray(source) ? source[0] : source;
  // A bundled picture is a number on a phone and an address in a browser.
  if (typeof first === 'number') return Image.resolveAssetSource(first).uri;
  return typeof first === 'string' ? first : first?.uri;
}

/** A picture whose height follows its own proportions. */
export function AutoHeightImage({
  uri,
  width = 0,
  source,
  defaultImage,
  style,
  ...rest
}: AutoHeightImageProps) {
  const box = StyleSheet.flatten(style) ?? {};
  const hwRatio = useFileRatio(uri || (box.width && box.height ? undefined : addressOf(source)));
  const { default_img } = GiftLabelImages;
  if (uri) {
    // One point less, so that pictures in a column join without a seam.
    const height = hwRatio ? width * hwRatio - 1 : 0;
    return (
      <Picture {...rest} source={{ uri }} placeholder={default_img} style={[style, { width, height }]} />
    );
  }
  const ownWidth = Number(box.width) || 0;
  const size = hwRatio ? { width: ownWidth, height: Math.trunc(ownWidth * hwRatio) } : undefined;
  return (
    <Picture
      {...rest}
      source={source ?? defaultImage ?? default_img}
      placeholder={default_img}
      style={[style, size]}
    />
  );
}
