import { Video, type VideoHandle } from '@kelvra/platform/video';
import { PreStrings } from 'pre_box';
import { useLayoutEffect, useRef } from 'react';
import { useEvent } from '@/services/bus/useEvent';
import { type MediaInfo, setPlaying, useNowPlaying, VideoAction } from './VideoAction';
import { VideoFloatingView } from './VideoFloatingView';

/** Two open articles have one each, and all hear the same events: only the oldest plays. */
const players: object[] = [];

function VideoPlayer() {
  const player = useRef<VideoHandle>(null);
  useLayoutEffect(() => {
    players.push(player);
    return () => {
      players.splice(players.indexOf(player), 1);
    };
  }, []);
  const { isPlay, videoSource } = useNowPlaying();
  const info = useRef<MediaInfo>({});
  useEvent('videoPlayLift', (next) => {
    info.current = next;
  });
  useEvent('changeVideoProcess', (fraction) => player.current?.seek(PreStrings.duration * fraction));
  const [oldest = player] = players;
  if (!videoSource || oldest !== player) return null;
  return (
    <Video
      key={videoSource}
      ref={player}
      source={{ uri: videoSource }}
      paused={!isPlay}
      playInBackground
      ignoreSilentSwitch="ignore"
      progressUpdateInterval={250}
      onLoad={({ duration }) =>
        duration < 0 ? VideoAction.postVideoError() : VideoAction.getDuration(duration)
      }
      onProgress={({ currentTime }) => VideoAction.getPlayTime(currentTime)}
      onEnd={() => player.current?.seek(0)}
      onError={VideoAction.postVideoError}
      onInterrupt={() => isPlay && setPlaying(false, info.current)}
      style={{ position: 'absolute', width: 0, height: 0 }}
    />
  );
}

export default function Playback() {
  return (
    <>
      <VideoPlayer />
      <VideoFloatingView />
    </>
  );
}
