/*
 * Pages through full-height slides, one above the other, and shows bobbing arrows where there is
 * more to see. The pager first measures itself, since slide height, scroll target and page number
 * all derive from that height. Scrolling by finger or through `setPage` ends up in `follow`, which
 * updates the arrows and tells the parent.
 */
import { nativeDriver } from '@kelvra/platform';
import { PreDimens } from 'pre_box';
import { Children, type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Animated, Easing, ScrollView, StyleSheet, View } from 'react-native';
import down from './images/arrow_down.png';
import up from './images/arrow_up.png';

export interface SlidePager {
  /**
   * Counts from 0 and scrolls there with an animation; `onPage` then follows from the scrolling
   * itself.
   */
  setPage(index: number): void;
}

interface SlidePagerProps {
  children: ReactNode;
  /** The slide in view has changed. */
  onPage: (index: number) => void;
  ref?: Ref<SlidePager>;
}

/** Runs from 0 to 1 again and again. */
function useBeat(duration: number): Animated.Value {
  // The initializer runs once, so renders share one animated value and the movement does not start
  // over.
  const [value] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const beat = Animated.loop(
      Animated.timing(value, { toValue: 1, duration, easing: Easing.linear, useNativeDriver: nativeDriver }),
    );
    beat.start();
    // Stops the endless loop when the pager goes away or the duration changes.
    return () => beat.stop();
  }, [value, duration]);
  return value;
}

/** Slides one above the other; arrows that bob tell that there are more. */
export function SlidePager({ children, onPage, ref }: SlidePagerProps) {
  const scroll = useRef<ScrollView>(null);
  // Stays 0 until the first layout. The ScrollView is left out until then, so `follow` never
  // divides by 0.
  const [height, setHeight] = useState(0);
  const [page, setPage] = useState(0);
  // The arrow moves down by p5 in the first second and back in the next. Both ends are 0, so the
  // loop restarts without a jump.
  const translateY = useBeat(2000).interpolate({
    inputRange: [0, 0.5, 1],
    outputRange: [0, PreDimens.p5, 0],
  });
  // `toArray` leaves out null and booleans, so the length counts real slides and the last one
  // shows no down arrow.
  const slides = Children.toArray(children);

  // Without a dependency list the handle is renewed on each render and so uses the latest height.
  // At a height of 600, page 2 is at offset 1200; before the layout a call does nothing.
  useImperativeHandle(ref, () => ({
    setPage: (index) => scroll.current?.scrollTo({ y: index * height, animated: true }),
  }));

  const follow = (offset: number) => {
    // The page changes halfway: at a height of 600, offset 290 is still page 0 and 310 is page 1.
    const next = Math.round(offset / height);
    // Scroll events come in quick succession; the parent hears only of a change.
    if (next === page) return;
    setPage(next);
    onPage(next);
  };
  const bobbing = { transform: [{ translateY }] };
  return (
    <View style={styles.pager} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      {height ? (
        <ScrollView
          ref={scroll}
          pagingEnabled
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.y)}
        >
          {slides.map((slide, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a slide is its place
            <View key={index} style={{ height }}>
              {slide}
            </View>
          ))}
        </ScrollView>
      ) : null}
      <View style={styles.hints}>
        {page > 0 ? <Animated.Image source={up} style={[styles.arrow, styles.up, bobbing]} /> : null}
        {page < slides.length - 1 ? (
          <Animated.Image source={down} style={[styles.arrow, styles.down, bobbing]} />
        ) : null}
      </View>
    </View>
  );
}

/**
 * `hints` covers the whole pager, so it must let touches through or the slides could not be
 * scrolled.
 */
const styles = StyleSheet.create({
  pager: { flex: 1 },
  hints: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  arrow: {
    position: 'absolute',
    left: (PreDimens.fill_width - PreDimens.p48) / 2,
    width: PreDimens.p48,
    height: PreDimens.p48,
  },
  up: { top: PreDimens.p16 },
  down: { bottom: PreDimens.p24 },
});
