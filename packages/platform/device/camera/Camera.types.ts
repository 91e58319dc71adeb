import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface CameraHandle {
  /** Takes a picture, saves it to the album and resolves with its URI. */
  capture(): Promise<string>;
}

export interface CameraProps {
  style?: StyleProp<ViewStyle>;
  /** Called with the text of a QR code, again and again while it is in view. */
  onReadCode?(text: string): void;
  /** It can't be opened. */
  onError?(): void;
  ref?: Ref<CameraHandle>;
}
