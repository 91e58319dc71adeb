import { bottomInset, statusBarHeight } from '@kelvra/platform';
import { Toast } from 'dovra-design';
import type { ScreenProps } from 'pre_box';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { leavePage } from '@/component/leavePage';
import { LightStatusBar } from '@/component/page';
import { usePageScope } from '@/component/page/usePageScope';
import { useBackAction } from '@/component/useBackAction';
import { StandaloneVideoPlayer } from '@/component/video';

export interface VideoPlayParams {
  url?: string;
}

export default function VideoPlay({ navigation }: ScreenProps<VideoPlayParams>) {
  const scope = usePageScope();
  const [isFullscreen, setIsFullscreen] = useState(false);
  function close() {
    // The page below must not appear sideways.
    setIsFullscreen(false);
    scope.leave(() => leavePage(navigation));
  }
  useBackAction(navigation, () => (isFullscreen ? setIsFullscreen(false) : close()));
  return (
    <View style={styles.page}>
      <LightStatusBar />
      <StandaloneVideoPlayer
        source={{ uri: navigation.state.params?.url ?? '' }}
        showOnStart
        isFullScreen={isFullscreen}
        fullscreenOrientation="landscape"
        toggleResizeModeOnFullscreen={false}
        insets={{ top: statusBarHeight(), bottom: bottomInset() }}
        style={styles.page}
        onEnterFullscreen={() => setIsFullscreen(true)}
        onExitFullscreen={() => setIsFullscreen(false)}
        onBack={close}
        onEnd={close}
        onError={() => {
          Toast.info('视频播放失败，请稍后再试');
          close();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'black' } });
