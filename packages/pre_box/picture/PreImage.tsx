import { emptyRoom, Picture, type PictureProps } from 'dovra-design/core';
import type { ImageSourcePropType } from 'react-native';
import { PlatformUtils } from '../utils/PlatformUtils';

export interface PreImageProps extends Omit<PictureProps, 'source' | 'placeholder' | 'fallback'> {
  uri?: string | null;
  /** Shows until the picture is there, and in its place when it never comes. */
  defaultImage?: ImageSourcePropType;
}

const packaged = PlatformUtils.isWeb() ? undefined : emptyRoom;

export const PreImage = ({ uri, defaultImage = packaged, ...props }: PreImageProps) => (
  <Picture {...props} source={uri ? { uri } : defaultImage} placeholder={defaultImage} fallback={null} />
);
