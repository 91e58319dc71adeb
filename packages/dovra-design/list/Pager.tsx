import { nativeDriver, sidewaysGesture, swallowClick } from '@kelvra/platform';
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useMemo, useRef, useState } from 'react';
import {
  Animated,
  PanResponder,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { isInStrip } from '../core/isInStrip';
import { useLater } from '../core/useLater';
import { watchFlick } from '../core/watchFlick';
import { Dimens } from '../resources/Dimens';

export interface Pager {
  /** Shows the page. A neighbour slides in by default; a page further away never does. */
  setPage(index: number, slides?: boolean): void;
}

export interface PagerProps {
  count: number;
  renderPage: (index: number, isCurrent: boolean) => ReactNode;
  initialPage?: number;
  /** Narrower than the pager: the pages beside the current one show at both edges. */
  pageWidth?: number;
  /** From the last page on to the first, and back. */
  loop?: boolean;
  /** Turns to the next page by itself after so many ms; 0 never. */
  autoTurn?: number;
  /** Milliseconds that a page takes to slide in. */
  slideTime?: number;
  /** Mounts every page at once instead of only the current one's neighbours. */
  mountsAll?: boolean;
  /** Only `setPage` turns the pages. */
  locked?: boolean;
  /** Called as soon as the next current page is decided, before it has slid in. */
  onPage?: (index: number) => void;
  onPagePress?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<Pager>;
}

/** Points of sideways movement that make a swipe. */
const slop = 8;

/** Pages side by side, turned by finger or mouse. Lists inside and around it keep their own scrolling. */
export function Pager(props: PagerProps) {
  const { count, renderPage, loop = false, autoTurn = 0, slideTime = 250, onPagePress, style, ref } = props;
  const last = Math.max(0, count - 1);
  const [width, setWidth] = useState(() => {
    const own = StyleSheet.flatten(style)?.width;
    return typeof own === 'number' ? own : Dimens.fill_width;
  });

  const pageWidth = props.pageWidth ?? width;
  const isLater = useLater();
  // How many pages on each side can come into sight before the next one is the current.
  const reach = props.pageWidth ? Math.ceil((width / props.pageWidth + 1) / 2) : Number(isLater);

  // An unbounded position when looping: 0 and `count` show the same page.
  const [place, setPlace] = useState(() => Math.max(0, Math.trunc(Number(props.initialPage)) || 0));
  const current = loop ? place : Math.min(place, last);
  const [isHeld, setIsHeld] = useState(false);
  const position = useRef(new Animated.Value(current)).current;
  const heading = useRef(current);
  const offset = useMemo(() => Animated.multiply(position, -pageWidth), [position, pageWidth]);
  const pageAt = (at: number) => (count ? ((at % count) + count) % count : 0);

  // Adding or removing pages can change the current one.
  useEffect(() => {
    if (heading.current === current) return;
    heading.current = current;
    position.setValue(current);
  }, [current, position]);

  const turnTo = (next: number, slides = true) => {
    const target = loop ? next : Math.min(last, Math.max(0, next));
    heading.current = target;
    if (!slides || Math.abs(target - current) > 1) position.setValue(target);
    else
      Animated.timing(position, {
        toValue: target,
        duration: slideTime,
        useNativeDriver: nativeDriver,
      }).start();
    if (target === current) return;
    setPlace(target);
    props.onPage?.(pageAt(target));
  };
  const latest = useRef({ props, turnTo, current, last, loop, pageWidth });
  useEffect(() => {
    latest.current = { props, turnTo, current, last, loop, pageWidth };
  });

  const swipe = useMemo(() => {
    let from = 0;
    const { move, isFlick } = watchFlick();
    const release = (target: number) => {
      setIsHeld(false);
      latest.current.turnTo(target);
    };
    return PanResponder.create({
      onMoveShouldSetPanResponder: (event, { dx, dy, numberActiveTouches }) => {
        const { props, last } = latest.current;
        // Two fingers enlarge what a page shows.
        if (props.locked || last === 0 || numberActiveTouches > 1) return false;
        return Math.abs(dx) > slop && Math.abs(dx) > 1.5 * Math.abs(dy) && !isInStrip(event);
      },
      onPanResponderGrant: () => {
        setIsHeld(true);
        // The native driver reports the exact value some frames later.
        from = latest.current.current;
        position.stopAnimation((value) => {
          from = value;
        });
      },
      onPanResponderMove: (_, { dx }) => {
        const { pageWidth, last, loop } = latest.current;
        const to = from - dx / pageWidth;
        move();
        const end = Math.min(last, Math.max(0, to));
        // Rubber band: past either end the row moves a third of the drag distance.
        position.setValue(loop ? to : end + (to - end) / 3);
      },
      onPanResponderRelease: (_, gesture) => {
        swallowClick();
        const { current, pageWidth } = latest.current;
        const { dx } = gesture;
        // A quick swipe turns the page however short it is.
        const turns = isFlick(gesture) || Math.abs(dx) > pageWidth / 2;
        release(turns ? current - Math.sign(dx) : current);
      },
      onPanResponderTerminate: () => release(latest.current.current),
      onPanResponderTerminationRequest: () => false,
    });
  }, [position]);

  useImperativeHandle(ref, () => ({
    setPage(index, slides) {
      if (!Number.isFinite(index)) return;
      const away = index - pageAt(current);
      const rounds = loop && Math.abs(away) > count / 2 ? count * Math.sign(away) : 0;
      turnTo(current + away - rounds, slides);
    },
  }));

  useEffect(() => {
    const hasNext = count > 1 && (loop || current < last);
    if (!(autoTurn > 0) || !hasNext || isHeld) return;
    const timer = setTimeout(() => latest.current.turnTo(current + 1), autoTurn);
    return () => clearTimeout(timer);
  }, [autoTurn, count, current, isHeld, last, loop]);

  // Pages that were shown keep their state; in a loop, where they are many, only the neighbours stay.
  const shown = useRef(new Set<number>()).current;
  if (loop) shown.clear();
  for (let at = current - reach; at <= current + reach; at++) shown.add(at);
  if (props.mountsAll) for (let at = 0; at < count; at++) shown.add(at);
  const places = [...shown].filter(
    (at) => count > 0 && (loop ? count > 1 || at === current : at >= 0 && at <= last),
  );

  // Android hands a touch to a list only within the bounds of every view around it, so the row is as long as its pages.
  const further = loop ? 0 : last * pageWidth;

  return (
    <View
      {...swipe.panHandlers}
      onLayout={({ nativeEvent }) => nativeEvent.layout.width && setWidth(nativeEvent.layout.width)}
      style={[styles.window, sidewaysGesture, style]}
    >
      <Animated.View
        style={[
          styles.row,
          { width: width + further, marginRight: -further, transform: [{ translateX: offset }] },
        ]}
      >
        {places.map((at) => {
          const index = pageAt(at);
          const isCurrent = at === current;
          const page = renderPage(index, isCurrent);
          return (
            <View
              key={at}
              aria-hidden={!isCurrent}
              // The current page gives the pager its height where the style has none.
              style={[
                isCurrent ? styles.current : styles.neighbour,
                { left: (width - pageWidth) / 2 + at * pageWidth, width: pageWidth },
              ]}
            >
              {onPagePress ? (
                <Pressable style={styles.page} onPress={() => onPagePress(index)}>
                  {page}
                </Pressable>
              ) : (
                page
              )}
            </View>
          );
        })}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  row: { flexGrow: 1, flexShrink: 1 },
  current: { flexGrow: 1, flexShrink: 1 },
  neighbour: { position: 'absolute', top: 0, bottom: 0 },
  page: { flexGrow: 1, flexShrink: 1 },
});
