import { Video, type VideoHandle } from '@kelvra/platform/video';
import { PreStrings } from 'pre_box';
import { useLayoutEffect, useRef, useState } from 'react';
import { useEvent } from '@/services/bus/useEvent';
import { useMessage } from '@/services/bus/useMessage';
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
  const [timesEnded, setTimesEnded] = useState(0);
  const info = useRef<MediaInfo>({});
  const pause = () => isPlay && setPlaying(false, info.current);
  useEvent('videoPlayLift', (next) => {
    info.current = next;
  });
  useEvent('changeVideoProcess', (fraction) => player.current?.seek(PreStrings.duration * fraction));
  const [oldest = player] = players;
  const isUsed = Boolean(videoSource) && oldest === player;
  useMessage('message.sound.pause', () => isUsed && pause());
  if (!isUsed) return null;
  return (
    <Video
      // A player stays at its end, and an iPhone's reports it once more. The next time takes a new one.
      key={`${timesEnded} ${videoSource}`}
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
      onEnd={() => {
        setTimesEnded(timesEnded + 1);
        VideoAction.getPlayTime(0);
        pause();
      }}
      onError={VideoAction.postVideoError}
      onInterrupt={pause}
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
