import { useImperativeHandle, useRef } from 'react';
import NativeVideo, { type VideoRef } from 'react-native-video';
import type { VideoProps } from './Video.types';

export function Video({ ref, resizeMode = 'contain', ...props }: VideoProps) {
  const video = useRef<VideoRef>(null);
  useImperativeHandle(ref, () => ({ seek: (seconds) => video.current?.seek(seconds) }), []);
  return <NativeVideo {...props} ref={video} resizeMode={resizeMode} />;
}
