import { Video, type VideoHandle } from '@kelvra/platform/video';
import { PreStrings } from 'pre_box';
import { useEffect, useRef, useState } from 'react';
import { type Id, sameId } from '@/services';
import { useEvent } from '@/services/bus/useEvent';
import { useMessage } from '@/services/bus/useMessage';
import { followHostControls } from './followHostControls';
import { closeSound, mediaInfo, setPlaying, useNowPlaying, VideoAction } from './VideoAction';
import { VideoFloatingView } from './VideoFloatingView';

interface PlaybackProps {
  /** The article that mounts the player; without one it belongs to a root. */
  articleId?: Id;
}

/** Two open articles have one each, and all hear the same events: only the oldest plays. */
const players = new Map<object, Id | undefined>();

function VideoPlayer({ articleId }: PlaybackProps) {
  const player = useRef<VideoHandle>(null);
  useEffect(() => {
    followHostControls();
    players.set(player, articleId);
    return () => {
      const [oldest] = players.keys();
      players.delete(player);
      const isOpen = [...players.values()].some((id) => sameId(id, PreStrings.articleId));
      if (PreStrings.videoSource && (oldest === player || !isOpen)) closeSound();
    };
  }, [articleId]);
  const { isPlay, videoSource } = useNowPlaying();
  const [timesEnded, setTimesEnded] = useState(0);
  const pause = () => isPlay && setPlaying(false, mediaInfo);
  useEvent('changeVideoProcess', (fraction) => player.current?.seek(PreStrings.duration * fraction));
  const [oldest = player] = players.keys();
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

export default function Playback({ articleId }: PlaybackProps) {
  return (
    <>
      <VideoPlayer articleId={articleId} />
      <VideoFloatingView />
    </>
  );
}
