/*
 * Shows the camera's stream in a video element, which both the scanner and `capture` read their
 * frames from. The stream is opened once on mounting and stopped on unmounting; scanning has an
 * effect of its own and runs only while `onReadCode` is given.
 */
import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { album } from '../files/album.web';
import type { CameraProps } from './Camera.types';
import { readCode } from './readCode.web';

const SCAN_INTERVAL = 300;

/**
 * A host application's camera comes first; otherwise the browser is asked, preferably for the rear
 * one.
 */
const openCamera = (): Promise<MediaStream> =>
  window.kelvraHost?.openCamera?.() ??
  navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } });

async function takePicture(video: HTMLVideoElement): Promise<string> {
  const { videoWidth: width, videoHeight: height } = video;
  // The width is 0 until the stream's first data arrives, and a canvas of that size would give no
  // picture.
  if (!width) throw new Error('the camera shows nothing yet');
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  canvas.getContext('2d')!.drawImage(video, 0, 0);
  const file = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg', 0.9));
  return URL.createObjectURL(file!);
}

export function Camera({ style, onReadCode, onError, ref }: CameraProps) {
  const video = useRef<HTMLVideoElement>(null);

  // Lets the effect below, which runs only on mounting, call the latest `onError`.
  const onFailure = useRef(onError);
  onFailure.current = onError;
  useEffect(() => {
    const view = video.current!;
    let isShown = true;
    let stream: MediaStream | undefined;
    const close = () => {
      for (const track of stream?.getTracks() ?? []) track.stop();
    };
    openCamera().then(
      (opened) => {
        stream = opened;
        // The camera may open after the component has gone; the stream is then stopped at once, or
        // the camera would stay on.
        if (isShown) view.srcObject = stream;
        else close();
      },
      (error) => {
        console.warn('The camera did not open:', error);
        onFailure.current?.();
      },
    );
    return () => {
      isShown = false;
      close();
    };
  }, []);

  useEffect(() => {
    if (!onReadCode) return;
    let isScanning = true;
    // A read still under way when scanning stops is not reported.
    const report = (text?: string) => isScanning && text && onReadCode(text);
    const timer = setInterval(() => readCode(video.current!).then(report, console.warn), SCAN_INTERVAL);
    return () => {
      isScanning = false;
      // A new `onReadCode` function restarts the interval, so one made afresh on each render keeps
      // delaying the next read.
      clearInterval(timer);
    };
  }, [onReadCode]);

  useImperativeHandle(ref, () => ({
    async capture() {
      const uri = await takePicture(video.current!);
      await album.save(uri);
      return uri;
    },
  }));

  return (
    <View style={style}>
      <video
        ref={video}
        autoPlay
        muted
        playsInline
        style={{ width: '100%', height: '100%', objectFit: 'cover' }}
      />
    </View>
  );
}
