/*
 * Draws the bars that lie over a video's top and bottom edges, and the picture buttons in them.
 * One animated value from 0 to 1 drives both the fade and the slide, so the two can't drift apart.
 * The owner decides through `isShown`; a hidden bar stays mounted, moved out and hidden from
 * assistive technology.
 */
import { nativeDriver, sideInset } from '@kelvra/platform';
import { Press } from 'dovra-design/core';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Image, StyleSheet, View } from 'react-native';
import bottomVignette from './images/bottom_vignette.png';
import topVignette from './images/top_vignette.png';

/**
 * The keys double as style properties: the bar is pinned with `[edge]: 0`. `hiddenAt` is the
 * vertical shift of a hidden bar, negative for upwards.
 */
const edges = {
  top: { vignette: topVignette, hiddenAt: -100 },
  bottom: { vignette: bottomVignette, hiddenAt: 100 },
};

interface ControlBarProps {
  edge: keyof typeof edges;
  isShown: boolean;
  /** Space between the edge and the controls. */
  inset?: number;
  isSideways?: boolean;
  children: ReactNode;
}

/** A shaded row of controls that slides out over its edge of the video. */
export function ControlBar({ edge, isShown, inset = 0, isSideways, children }: ControlBarProps) {
  const { vignette, hiddenAt } = edges[edge];
  // Kept in state so that renders share one value. It starts at its final position, so a bar shown
  // from the start doesn't slide in.
  const [opacity] = useState(() => new Animated.Value(Number(isShown)));
  // For the top bar an opacity of 0.5 gives a shift of -50.
  const [translateY] = useState(() =>
    opacity.interpolate({ inputRange: [0, 1], outputRange: [hiddenAt, 0] }),
  );

  useEffect(() => {
    const animation = Animated.timing(opacity, {
      toValue: Number(isShown),
      duration: 300,
      useNativeDriver: nativeDriver,
    });
    animation.start();
    // Stopping leaves the value where it is, so a bar that is called back halfway turns round from
    // there.
    return () => animation.stop();
  }, [isShown, opacity]);

  return (
    <Animated.View
      aria-hidden={!isShown}
      style={[styles.bar, { [edge]: 0, opacity, transform: [{ translateY }] }]}
    >
      <Image source={vignette} resizeMode="stretch" style={styles.vignette} />
      <View
        style={[
          styles.row,
          edge === 'top' ? { marginTop: inset } : { marginBottom: inset },
          isSideways && { marginHorizontal: sideInset() },
        ]}
      >
        {children}
      </View>
    </Animated.View>
  );
}

/**
 * The picture has no text of its own, so `label` is the name by which screen readers and the tests
 * find the button.
 */
export function ControlButton({
  label,
  picture,
  onPress,
}: {
  label: string;
  picture: number;
  onPress(): void;
}) {
  return (
    <Press aria-label={label} onPress={onPress} style={styles.button}>
      <Image source={picture} resizeMode="contain" style={styles.icon} />
    </Press>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0 },
  vignette: { position: 'absolute', width: '100%', height: '100%' },
  row: { height: 44, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 4 },
  button: { width: 40, height: 44, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 18, height: 18 },
});
