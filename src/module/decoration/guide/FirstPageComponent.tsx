import { Picture, Press } from 'dovra-design/core';
import { PreColors } from 'pre_box';
import { useRef, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import {
  StandaloneVideoPlayer,
  type StandaloneVideoPlayerHandle,
} from '@/component/video/StandaloneVideoPlayer';
import type { ProgramGuide } from '../decorate/types';
import { width } from './guideLook';
import icon_video_play from './images/icon_video_play.png';

interface FirstPageProps {
  data: ProgramGuide;
  paused: boolean;
  isFullscreen: boolean;
  requestFullscreen(isFullscreen: boolean): void;
}

function CaseVideo({
  uri,
  paused,
  isFullscreen,
  requestFullscreen,
}: Omit<FirstPageProps, 'data'> & { uri: string }) {
  const player = useRef<StandaloneVideoPlayerHandle>(null);
  const [isEnd, setIsEnd] = useState(false);
  const replay = () => {
    player.current?.seekTo(0);
    setIsEnd(false);
  };
  return (
    <View style={isFullscreen ? styles.share : styles.video}>
      <StandaloneVideoPlayer
        ref={player}
        source={{ uri }}
        paused={paused || isEnd}
        showOnStart
        isFullScreen={isFullscreen}
        fullscreenOrientation="landscape"
        onEnterFullscreen={() => requestFullscreen(true)}
        onExitFullscreen={() => requestFullscreen(false)}
        onPlay={() => setIsEnd(false)}
        onEnd={() => setIsEnd(true)}
      />
      {isEnd && (
        <Press aria-label="重新播放" onPress={replay} style={styles.replay}>
          <Image source={icon_video_play} style={styles.replayIcon} />
        </Press>
      )}
    </View>
  );
}

/** The owner's new home, with the video of the design or a picture of the living room. */
export function FirstPageComponent({ data, ...video }: FirstPageProps) {
  const { name, dnaVideoUrl, dnaBackgroundPic, livingRoomPic } = data;
  return (
    <View style={styles.card}>
      <Picture source={{ uri: dnaBackgroundPic }} fallback={null} style={StyleSheet.absoluteFill} />
      {!video.isFullscreen && (
        <View style={[styles.share, styles.top]}>
          {!!name && <Text style={styles.title}>{name}的新房</Text>}
        </View>
      )}
      {dnaVideoUrl ? (
        <CaseVideo uri={dnaVideoUrl} {...video} />
      ) : (
        <Picture source={{ uri: livingRoomPic, cache: 'reload' }} style={styles.share} />
      )}
      {!video.isFullscreen && <View style={styles.share} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, backgroundColor: PreColors.zepBlack },
  share: { flex: 1 },
  top: { justifyContent: 'flex-end' },
  title: { marginBottom: 40, fontSize: 24, fontWeight: 'bold', textAlign: 'center', color: PreColors.white },
  video: { width, height: (width * 9) / 16 },
  replay: { position: 'absolute', top: '50%', left: '50%', margin: -32 },
  replayIcon: { width: 64, height: 64 },
});
