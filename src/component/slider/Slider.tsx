import { freeGesture, swallowClick } from '@kelvra/platform';
import { type ReactNode, useRef, useState } from 'react';
import { PanResponder, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface SliderProps {
  /** Shown while the thumb is not held. */
  value: number;
  min?: number;
  max?: number;
  /** Reported values are multiples of it above `min`. */
  step?: number;
  /** The thumb moves this many times as far as the finger, and turns back with it at once at either end. */
  dragRate?: number;
  label: string;
  /** Of the filled part and of the plain thumb. */
  color: string;
  trackStyle?: StyleProp<ViewStyle>;
  thumb?: ReactNode;
  style?: StyleProp<ViewStyle>;
  onGrab?(): void;
  onChange?(value: number): void;
  /** Also after a touch without a move. */
  onRelease(value: number): void;
}

const THUMB_AREA = 36;
const clamp = (share: number) => Math.min(1, Math.max(0, share));

/** A track whose thumb is dragged by finger or mouse. */
export function Slider(props: SliderProps) {
  const { value, min = 0, max = 1, step, color } = props;
  const [width, setWidth] = useState(0);
  const [heldShare, setHeldShare] = useState<number>();
  const share = heldShare ?? (max > min ? clamp((value - min) / (max - min)) : 0);

  const valueAt = (at: number) => {
    if (at === 1) return max;
    const offset = at * (max - min);
    return Math.min(max, min + (step ? Math.round(offset / step) * step : offset));
  };
  // The responder outlives renders: a new one would lose the gesture in progress.
  const latest = useRef({ props, share, width, valueAt });
  latest.current = { props, share, width, valueAt };

  const [responder] = useState(() => {
    let [start, current, lastDx] = [0, 0, 0];
    const release = () => {
      setHeldShare(undefined);
      latest.current.props.onRelease(latest.current.valueAt(current));
    };
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onMoveShouldSetPanResponder: () => true,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant() {
        start = latest.current.share;
        current = start;
        lastDx = 0;
        setHeldShare(current);
        latest.current.props.onGrab?.();
      },
      onPanResponderMove(_, { dx }) {
        const { dragRate } = latest.current.props;
        const length = latest.current.width || 1;
        current = clamp(dragRate ? current + (dragRate * (dx - lastDx)) / length : start + dx / length);
        lastDx = dx;
        setHeldShare(current);
        latest.current.props.onChange?.(latest.current.valueAt(current));
      },
      onPanResponderRelease() {
        swallowClick();
        release();
      },
      onPanResponderTerminate: release,
    });
  });

  return (
    <View
      style={[styles.slider, props.style]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <View style={[styles.track, props.trackStyle]}>
        <View style={{ width: `${share * 100}%`, height: '100%', backgroundColor: color }} />
      </View>
      <View
        {...responder.panHandlers}
        role="slider"
        aria-label={props.label}
        aria-valuemin={Math.round(min)}
        aria-valuemax={Math.round(max)}
        aria-valuenow={Math.round(valueAt(share))}
        style={[styles.thumbArea, freeGesture, { left: `${share * 100}%` }]}
      >
        <View style={styles.thumbContent}>
          {props.thumb ?? <View style={[styles.thumb, { backgroundColor: color }]} />}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  slider: { height: THUMB_AREA, justifyContent: 'center' },
  track: { height: 2, borderRadius: 1, overflow: 'hidden', backgroundColor: 'rgba(255, 255, 255, 0.35)' },
  thumbArea: {
    position: 'absolute',
    top: 0,
    width: THUMB_AREA,
    height: THUMB_AREA,
    marginLeft: -THUMB_AREA / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // A mouse would otherwise drag a picture out of the page.
  thumbContent: { pointerEvents: 'none' },
  thumb: { width: 12, height: 12, borderRadius: 6 },
});
