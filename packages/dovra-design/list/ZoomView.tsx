import { freeGesture, swallowClick, useWheel } from '@kelvra/platform';
import { type ReactNode, useEffect, useMemo, useRef } from 'react';
import {
  Animated,
  type GestureResponderEvent,
  PanResponder,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

export interface ZoomViewProps {
  /** When false the content returns to its own size and takes no gesture. */
  enabled?: boolean;
  maxScale?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Relative to the view's centre. */
interface Point {
  x: number;
  y: number;
}

const ownSize = { scale: 1, x: 0, y: 0 };
/** Points of movement that tell a drag from a press. */
const slop = 8;
/** How far the wheel turns to make the content e times as large. */
const wheelStep = 400;

const within = (value: number, end: number) => Math.min(end, Math.max(-end, value));

/** The touches' midpoint in the window, and their distance. */
function readFingers({ nativeEvent: { touches } }: GestureResponderEvent) {
  const [one, other = one] = touches;
  return {
    count: touches.length,
    x: (one.pageX + other.pageX) / 2,
    y: (one.pageY + other.pageY) / 2,
    spread: Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY),
  };
}

/** Content that two fingers or the mouse wheel enlarge, and that can then be moved about. */
export function ZoomView({ enabled = true, maxScale = 4, style, children }: ZoomViewProps) {
  const view = useRef<View>(null);
  const box = useRef({ width: 0, height: 0, middle: { x: 0, y: 0 } }).current;
  const place = useRef(ownSize);
  const drawn = useRef({
    scale: new Animated.Value(1),
    x: new Animated.Value(0),
    y: new Animated.Value(0),
  }).current;

  const { show, change, canMove } = useMemo(() => {
    const room = (length: number, scale: number) => (length * (scale - 1)) / 2;
    const show = (next: typeof ownSize) => {
      place.current = next;
      for (const name of ['scale', 'x', 'y'] as const) drawn[name].setValue(next[name]);
    };
    return {
      show,
      /** Zooms so that the content at `from` ends up at `to`, clamped so that it still fills the view. */
      change(factor: number, from: Point, to: Point) {
        const { scale, x, y } = place.current;
        const next = Math.min(maxScale, Math.max(1, scale * factor));
        const move = (at: number, start: number, end: number) => end - (start - at) * (next / scale);
        show({
          scale: next,
          x: within(move(x, from.x, to.x), room(box.width, next)),
          y: within(move(y, from.y, to.y), room(box.height, next)),
        });
      },
      canMove(across: number): boolean {
        const { scale, x } = place.current;
        return Math.abs(x + Math.sign(across)) <= room(box.width, scale);
      },
    };
  }, [box, drawn, maxScale]);

  useEffect(() => {
    if (!enabled) show(ownSize);
  }, [enabled, show]);

  useWheel(
    view,
    enabled ? (distance, point) => change(Math.exp(distance / wheelStep), point, point) : undefined,
  );

  const gestures = useMemo(() => {
    let last: ReturnType<typeof readFingers>;
    const seen = ({ x, y }: Point) => ({ x: x - box.middle.x, y: y - box.middle.y });
    return PanResponder.create({
      onMoveShouldSetPanResponder: (event, { dx, dy }) => {
        if (!enabled) return false;
        if (event.nativeEvent.touches.length > 1) return true;
        if (place.current.scale === 1 || Math.hypot(dx, dy) < slop) return false;
        // At the content's edge, leave horizontal drags to the surrounding pager.
        return Math.abs(dy) > Math.abs(dx) || canMove(dx);
      },
      onPanResponderGrant: (event) => {
        last = readFingers(event);
        view.current?.measureInWindow((x, y, width, height) => {
          box.middle = { x: x + width / 2, y: y + height / 2 };
        });
      },
      onPanResponderMove: (event) => {
        const fingers = readFingers(event);
        if (fingers.count === last.count) {
          change(fingers.spread && last.spread ? fingers.spread / last.spread : 1, seen(last), seen(fingers));
        }
        last = fingers;
      },
      onPanResponderRelease: swallowClick,
      onPanResponderTerminationRequest: () => false,
    });
  }, [enabled, box, canMove, change]);

  return (
    <View
      ref={view}
      {...gestures.panHandlers}
      onLayout={({ nativeEvent: { layout } }) => {
        const { width, height } = layout;
        Object.assign(box, { width, height, middle: { x: width / 2, y: height / 2 } });
      }}
      style={[styles.window, freeGesture, style]}
    >
      <Animated.View
        style={[
          styles.content,
          { transform: [{ translateX: drawn.x }, { translateY: drawn.y }, { scale: drawn.scale }] },
        ]}
      >
        {children}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ window: { overflow: 'hidden' }, content: { flexGrow: 1, flexShrink: 1 } });
