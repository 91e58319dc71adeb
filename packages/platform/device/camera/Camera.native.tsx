/*
 * Wraps the phone's camera view and gives its owner a `capture` that asks repeatedly until a photo
 * comes, saves it to the album and returns its URI. Codes are scanned only when `onReadCode` is
 * given.
 */
import { type RefObject, useImperativeHandle, useRef } from 'react';
import { type CameraApi, CameraType, type CaptureData, Camera as PhoneCamera } from 'react-native-camera-kit';
import { album } from '../files/album.native';
import type { CameraProps } from './Camera.types';

/**
 * Milliseconds between two requests for the same photo.
 */
const ASK_AGAIN = 2000;

/** Android's camera never answers when it isn't ready yet. If it was only slow, the second photo is dropped. */
function takePhoto(camera: RefObject<CameraApi | null>): Promise<CaptureData> {
  let timer: ReturnType<typeof setInterval>;
  const photo = new Promise<CaptureData>((resolve, reject) => {
    const ask = () => {
      // The ref is empty once the view is unmounted, so a pending capture rejects at the next
      // request instead of asking on without end.
      if (camera.current) camera.current.capture().then(resolve, reject);
      else reject(new Error('The camera was closed.'));
    };
    timer = setInterval(ask, ASK_AGAIN);
    ask();
  });
  return photo.finally(() => clearInterval(timer));
}

export function Camera({ style, onReadCode, onError, ref }: CameraProps) {
  const camera = useRef<CameraApi>(null);
  useImperativeHandle(ref, () => ({
    async capture() {
      const { uri } = await takePhoto(camera);
      // If saving rejects, so does `capture`, and the caller gets no URI.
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
      allowedBarcodeTypes={['qr']}
      onReadCode={({ nativeEvent }) => onReadCode?.(nativeEvent.codeStringValue)}
      onError={onError}
      style={style}
    />
  );
}
