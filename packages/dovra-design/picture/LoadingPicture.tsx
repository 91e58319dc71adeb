/*
 * Shows pictures that take turns, all driven by one animated value that runs evenly from 0 to the
 * number of pictures and then starts over. Each picture owns one unit of that range and derives
 * its height and opacity from it. The effect runs the loop and the memo builds the interpolations,
 * so a new size rebuilds the pieces without restarting the loop.
 */
import { nativeDriver } from '@kelvra/platform';
import { useEffect, useMemo, useRef } from 'react';
import {
  Animated,
  Easing,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import lamp from './images/loading_lamp.png';
import plant from './images/loading_plant.png';
import sofa from './images/loading_sofa.png';

interface LoadingPictureProps {
  size: number;
  /** Defaults to the furniture pictures. */
  pictures?: readonly ImageSourcePropType[];
  speed?: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * Kept outside the component so that the default is the same array on each render; a new array
 * would restart the loop.
 */
const furniture = [lamp, sofa, plant];
/**
 * Milliseconds for one picture's turn. Three pictures at speed 1 take 2100 for a round, at speed 2
 * half of that.
 */
const hopTime = 700;

/** The waiting animation: pictures that hop in one after the other. */
export function LoadingPicture({ size, pictures = furniture, speed = 1, style }: LoadingPictureProps) {
  const time = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    const hops = Animated.loop(
      Animated.timing(time, {
        toValue: pictures.length,
        duration: (hopTime * pictures.length) / speed,
        easing: Easing.linear,
        useNativeDriver: nativeDriver,
      }),
    );
    hops.start();
    return () => hops.stop();
  }, [time, pictures, speed]);

  const pieces = useMemo(() => {
    const height = size * 0.22;
    return pictures.map((source, turn) => {
      // The second picture, with turn 1, hops at 1, 1.2, 1.5, 1.8 and 2. For a size of 100 it then
      // stands 0, 14.08, 22, 14.08 and 0 above its place, a rough parabola.
      const hop = [0, 0.2, 0.5, 0.8, 1].map((part) => turn + part);
      const translateY = time.interpolate({
        inputRange: hop,
        outputRange: [0, -0.64, -1, -0.64, 0].map((part) => part * height),
        extrapolate: 'clamp',
      });
      // The fade-in overlaps the last 0.04 of the turn before, so one picture replaces the other
      // without a gap. For the first one it lies below 0, so it is there at once when a round
      // starts.
      const opacity = time.interpolate({
        inputRange: [turn - 0.04, turn, turn + 0.96, turn + 1],
        outputRange: [0, 1, 1, 0],
        extrapolate: 'clamp',
      });
      return { source, style: { opacity, transform: [{ translateY }] } };
    });
  }, [size, time, pictures]);

  return (
    <View role="progressbar" aria-label="加载中" style={[{ width: size, height: size }, style]}>
      <View style={[styles.shadow, { width: size * 0.5, height: size * 0.06, left: size * 0.25 }]} />
      {pieces.map((piece) => (
        <Animated.Image
          key={String(piece.source)}
          source={piece.source}
          style={[
            styles.piece,
            { width: size * 0.72, height: size * 0.72, left: size * 0.14, bottom: size * 0.04 },
            piece.style,
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  piece: { position: 'absolute' },
  shadow: { position: 'absolute', bottom: 0, borderRadius: 99, backgroundColor: 'rgba(160,125,75,0.2)' },
});
