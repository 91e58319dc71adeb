export { Video } from './Video';
export type { VideoHandle, VideoProps } from './Video.types';
