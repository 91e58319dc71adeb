export { formatPlayTime } from './formatPlayTime';
export { StandaloneVideoPlayer, type StandaloneVideoPlayerHandle } from './StandaloneVideoPlayer';
export { VideoFailure } from './VideoFailure';
export { VideoPlayer } from './VideoPlayer';
