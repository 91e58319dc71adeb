export { formatPlayTime } from './formatPlayTime';
export { StandaloneVideoPlayer, type StandaloneVideoPlayerHandle } from './StandaloneVideoPlayer';
export { VideoPlayer } from './VideoPlayer';
