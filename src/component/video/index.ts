export { formatPlayTime } from './formatPlayTime';
export {
  StandaloneVideoPlayer,
  type StandaloneVideoPlayerHandle,
  type StandaloneVideoPlayerProps,
} from './StandaloneVideoPlayer';
export { VideoPlayer, type VideoPlayerProps } from './VideoPlayer';
