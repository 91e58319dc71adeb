import { emptyRoom, Picture, type PictureProps, useFileRatio } from 'dovra-design/core';
import type { ImageSourcePropType, ImageStyle } from 'react-native';

export interface PreCustomerImageProps extends Omit<PictureProps, 'source' | 'width'> {
  uri?: string | null;
  width?: number | '';
  defaultImage?: ImageSourcePropType;
}

/** Of the packaged placeholder, and of a picture that is not measured yet. */
const defaultRatio = 1 / 1.39;

/** A picture as wide as told and as high as its own proportions ask. */
export function PreCustomerImage({
  uri,
  width = '',
  defaultImage = emptyRoom,
  style,
  ...props
}: PreCustomerImageProps) {
  const ratio = useFileRatio(uri);
  const size: ImageStyle = width ? { width, height: width * ((uri && ratio) || defaultRatio) } : {};
  return <Picture {...props} source={uri ? { uri } : defaultImage} style={[style, size]} />;
}
