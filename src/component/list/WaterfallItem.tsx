import { nativeDriver } from '@kelvra/platform';
import { memo, type ReactNode, useEffect, useState } from 'react';
import { Animated } from 'react-native';

interface WaterfallItemProps {
  item: unknown;
  idx: number;
  renderContent(item: never, index: number): ReactNode;
  width: number;
  height?: number;
  /** Absent while the cell waits to be measured. */
  left?: number;
  top?: number;
  animated: boolean;
  onMeasure(index: number, height: number): void;
}

const PARKED = -1000;

function createFade() {
  const opacity = new Animated.Value(0);
  return {
    opacity,
    transform: [{ scale: opacity.interpolate({ inputRange: [0, 1], outputRange: [0.8, 1] }) }],
  };
}

export const WaterfallItem = memo(function WaterfallItem(props: WaterfallItemProps) {
  const { item, idx, width, height, left = PARKED, top = PARKED, animated, onMeasure } = props;
  const [fade] = useState(createFade);
  const shouldFade = animated && top !== PARKED;
  useEffect(() => {
    if (!shouldFade) return;
    const run = Animated.timing(fade.opacity, { toValue: 1, duration: 200, useNativeDriver: nativeDriver });
    run.start(() => fade.opacity.setValue(1));
    return run.stop;
  }, [shouldFade, fade]);
  return (
    <Animated.View
      testID="waterfall-cell"
      onLayout={
        height === undefined
          ? // A hidden page reports every size as 0.
            ({ nativeEvent: { layout } }) => layout.width && onMeasure(idx, layout.height)
          : undefined
      }
      style={[{ position: 'absolute', left, top, width, height }, animated && fade]}
    >
      {props.renderContent(item as never, idx)}
    </Animated.View>
  );
});
