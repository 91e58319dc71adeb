import type { ReactNode, Ref } from 'react';
import {
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type View as ViewHandle,
  type ViewStyle,
} from 'react-native';
import { View } from '../button/View';
import { Image, type ImageProps } from './Image';

export interface ImageBackgroundProps extends Omit<ImageProps, 'style' | 'imageStyle' | 'ref'> {
  /** The box. Its width and height are the picture's too. */
  style?: StyleProp<ViewStyle>;
  /** Its corner radius rounds the picture. */
  imageStyle?: StyleProp<ImageStyle>;
  imageRef?: Ref<ViewHandle>;
  children?: ReactNode;
}

/** A picture with views rendered over it. */
export function ImageBackground({ style, imageStyle, imageRef, children, ...props }: ImageBackgroundProps) {
  const { width, height } = (Array.isArray(style) ? undefined : StyleSheet.flatten(style)) ?? {};
  const radius = Array.isArray(imageStyle) ? 0 : StyleSheet.flatten(imageStyle)?.borderRadius;
  return (
    <View style={style}>
      <Image
        {...props}
        ref={imageRef}
        cornerRadius={Number(radius) || 0}
        style={[StyleSheet.absoluteFill, { width, height } as ImageStyle, imageStyle]}
      />
      {children}
    </View>
  );
}
