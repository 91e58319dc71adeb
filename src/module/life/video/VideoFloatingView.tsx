/*
 * Draws the small floating player that slides up from the bottom left corner, with a play button
 * that fills with progress, the title, the time and, while paused, a close button. It opens and
 * closes on events sent through VideoAction, so any screen can call for it without a reference.
 * What it shows comes from useNowPlaying and mediaInfo, and its buttons change the sound through
 * setPlaying and closeSound.
 */
import { hidden, nativeDriver } from '@kelvra/platform';
import { Press, useHasDialog } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { useState } from 'react';
import { Animated, Image, StyleSheet, Text, View } from 'react-native';
import { formatPlayTime } from '@/component/video/formatPlayTime';
import { useEvent } from '@/services/bus/useEvent';
import { lifeStyles } from '@/shared/life/lifeStyles';
import { LifeImages } from '../LifeImages';
import { closeSound, mediaInfo, setPlaying, useNowPlaying, VideoAction } from './VideoAction';

export function VideoFloatingView() {
  const { isPlay, currentTime, duration } = useNowPlaying();
  // The initializer function makes the animated value once and keeps it across renders. It starts
  // at the height of the clip, so the first slide begins out of sight.
  const [translateY] = useState(() => new Animated.Value(PreDimens.p180));
  const [isShown, setIsShown] = useState(false);
  const hasDialog = useHasDialog();
  // On the way in the view is mounted first, as there would be nothing to animate otherwise. On
  // the way out it stays mounted until the animation is done. An animation cut short by a newer
  // one reports finished as false, so a close overtaken by an open does not hide the view.
  const slide = (isIn: boolean) => {
    if (isIn) setIsShown(true);
    Animated.timing(translateY, {
      toValue: isIn ? 0 : PreDimens.p180,
      duration: 500,
      useNativeDriver: nativeDriver,
    }).start(({ finished }) => finished && setIsShown(isIn));
  };
  useEvent('openVideoView', () => slide(true));
  useEvent('closeVideoViewPlaying', () => slide(false));
  // This has to stay below the hooks. React needs them in the same order at each render, and the
  // listeners must be in place while nothing is drawn, or openVideoView would go unheard.
  if (!isShown) return null;
  // A whole percentage for the height of the fill: 20 of 60 seconds gives 33. A duration of 0, as
  // before the sound has loaded, gives 0 instead of a division by zero.
  const playRate = duration ? Math.trunc((currentTime / duration) * 100) : 0;
  return (
    <View style={[styles.clip, hasDialog && hidden]}>
      <Animated.View style={[styles.window, { transform: [{ translateY }] }]}>
        <Press
          aria-label={isPlay ? '暂停' : '播放'}
          onPress={() => setPlaying(!isPlay, mediaInfo)}
          style={styles.button}
        >
          <View style={[styles.progress, { height: `${playRate}%` }]} />
          <Image source={isPlay ? LifeImages.pause : LifeImages.play} style={styles.icon} />
        </Press>
        <Press guard={1000} onPress={VideoAction.floatViewClick} style={lifeStyles.fill}>
          <Text numberOfLines={1} style={lifeStyles.body}>
            {mediaInfo.title}
          </Text>
          <Text style={lifeStyles.note}>{formatPlayTime(currentTime)}</Text>
        </Press>
        {!isPlay && (
          <Press aria-label="关闭" onPress={closeSound}>
            <Image source={LifeImages.close} style={styles.icon} />
          </Press>
        )}
      </Animated.View>
    </View>
  );
}

/**
 * The clip cuts off what lies outside it, so the window is invisible while it is moved down by the
 * clip's full height.
 */
const styles = StyleSheet.create({
  clip: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    width: PreDimens.p416,
    height: PreDimens.p180,
    overflow: 'hidden',
  },
  window: {
    ...lifeStyles.line,
    flex: 1,
    marginVertical: PreDimens.p36,
    marginHorizontal: PreDimens.p16,
    paddingHorizontal: PreDimens.p24,
    borderRadius: PreDimens.p54,
    backgroundColor: PreColors.white,
    boxShadow: '0 1px 8px rgba(0, 0, 0, 0.2)',
  },
  button: {
    ...lifeStyles.centered,
    width: PreDimens.p68,
    height: PreDimens.p68,
    borderRadius: PreDimens.p34,
    overflow: 'hidden',
    backgroundColor: PreColors.Orange.orange_12,
  },
  progress: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    backgroundColor: PreColors.Orange.orange_15,
  },
  icon: { width: PreDimens.p32, height: PreDimens.p32 },
});
