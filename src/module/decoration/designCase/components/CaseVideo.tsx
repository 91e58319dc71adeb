import { phoneOS } from '@kelvra/platform';
import { Video, type VideoHandle } from '@kelvra/platform/video';
import { DialogWindow, PageInFront, Press } from 'dovra-design/core';
import { useContext, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { VideoFailure, VideoPlayer } from '@/component/video';
import { useMessage } from '@/services/bus/useMessage';
import { ofPerson } from '@/services/session/ofPerson';

interface CaseVideoProps {
  uri: string;
  /** Called when the user leaves a full-screen video that has ended; on an iPhone also when a recording begins. */
  onFinish(): void;
}

/** Who has muted one video wants to hear nothing of the next one either. */
const sound = ofPerson(() => ({ isMuted: false }));

function PlatformVideo({ uri, onFinish }: CaseVideoProps) {
  const isInFront = useContext(PageInFront);
  const [isVideoLoading, setIsVideoLoading] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  useMessage('message.sound.pause', onFinish);
  return (
    <>
      <Video
        controls
        source={{ uri }}
        paused={!isInFront || hasFailed}
        onLoadStart={() => setIsVideoLoading(true)}
        onLoad={() => setIsVideoLoading(false)}
        onError={() => {
          setIsVideoLoading(false);
          setHasFailed(true);
        }}
        style={[StyleSheet.absoluteFill, !isVideoLoading && styles.black]}
      />
      {isVideoLoading && <ActivityIndicator color="white" style={StyleSheet.absoluteFill} />}
      {hasFailed && (
        <Press onPress={() => setHasFailed(false)} style={styles.failure}>
          <VideoFailure text="视频无法播放，点击重试" />
        </Press>
      )}
    </>
  );
}

/** The player moves between the card and a modal, so the video is never loaded twice. */
function ControlledVideo({ uri, onFinish }: CaseVideoProps) {
  const isInFront = useContext(PageInFront);
  const player = useRef<VideoHandle>(null);
  const currTime = useRef(0);
  const hasEnded = useRef(false);
  const [paused, setPaused] = useState(false);
  const [muted, setMuted] = useState(sound.current.isMuted);
  const [isFullscreen, setIsFullscreen] = useState(false);

  const play = () => {
    if (hasEnded.current) player.current?.seek(0);
    hasEnded.current = false;
    setPaused(false);
  };
  const requestFullscreen = () => {
    play();
    setIsFullscreen(true);
  };
  const exitFullscreen = () => {
    setIsFullscreen(false);
    if (hasEnded.current) onFinish();
    else setPaused(false);
  };

  const toggleSound = () => {
    sound.current.isMuted = !muted;
    setMuted(!muted);
  };

  const video = (
    <VideoPlayer
      ref={player}
      source={{ uri }}
      paused={paused || !isInFront}
      muted={muted}
      fullscreen={isFullscreen}
      fullscreenOrientation="landscape"
      showOnStart={isFullscreen}
      onPlay={play}
      onPause={() => setPaused(true)}
      onMuted={toggleSound}
      onEnterFullscreen={requestFullscreen}
      onExitFullscreen={exitFullscreen}
      onLoad={() => player.current?.seek(currTime.current)}
      onProgress={({ currentTime }) => {
        currTime.current = currentTime;
      }}
      onSeek={() => {
        hasEnded.current = false;
      }}
      onEnd={() => {
        hasEnded.current = true;
        setPaused(true);
      }}
      style={StyleSheet.absoluteFill}
    />
  );
  if (!isFullscreen) return video;
  return (
    <DialogWindow visible shade="black" label="全屏视频" onBack={exitFullscreen}>
      {video}
    </DialogWindow>
  );
}

/** Fills its parent and plays from mounting on: with the phone's own controls on iOS, with ours on Android. */
export const CaseVideo = (props: CaseVideoProps) =>
  phoneOS() === 'ios' ? <PlatformVideo {...props} /> : <ControlledVideo {...props} />;

const styles = StyleSheet.create({
  black: { backgroundColor: 'black' },
  // Covers the phone's own controls, which can't begin anew.
  failure: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'black',
  },
});
