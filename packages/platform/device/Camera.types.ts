import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface CameraHandle {
  /** Takes a picture, saves it to the album and resolves with its URI. */
  capture(): Promise<string>;
}

export interface CameraProps {
  style?: StyleProp<ViewStyle>;
  ref?: Ref<CameraHandle>;
}
