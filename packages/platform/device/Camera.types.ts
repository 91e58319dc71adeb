import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface CameraHandle {
  /** Takes a picture, which becomes the newest one of the phone's album, and answers where it is. */
  capture(): Promise<string>;
}

export interface CameraProps {
  style?: StyleProp<ViewStyle>;
  ref?: Ref<CameraHandle>;
}
