import { useImperativeHandle, useRef } from 'react';
import { type CameraApi, CameraType, Camera as PhoneCamera } from 'react-native-camera-kit';
import { album } from '../files/album.native';
import type { CameraProps } from './Camera.types';

export function Camera({ style, onReadCode, ref }: CameraProps) {
  const camera = useRef<CameraApi>(null);
  useImperativeHandle(ref, () => ({
    async capture() {
      const { uri } = await camera.current!.capture();
      await album.save(uri);
      return uri;
    },
  }));
  return (
    <PhoneCamera
      ref={camera}
      cameraType={CameraType.Back}
      focusMode="on"
      scanBarcode={Boolean(onReadCode)}
      onReadCode={({ nativeEvent }) => onReadCode?.(nativeEvent.codeStringValue)}
      style={style}
    />
  );
}
