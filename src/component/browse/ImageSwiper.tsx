/*
 * Shows pictures in a pager of fixed size with a counter in the corner. The pager reports the page
 * in view, which is kept as state and feeds both the counter and the second argument of
 * `didSelectItem`.
 */
import { Image, ViewPager } from 'dovra-design';
import { PreColors, PreDimens } from 'pre_box';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

interface ImageSwiperProps {
  /** The addresses of the pictures. */
  dataSource?: string[] | null;
  /** Called with the index of the pressed picture and that of the picture in view. */
  didSelectItem?: (index: number, currentIndex: number) => void;
}

/** A card with pictures to swipe through. */
export function ImageSwiper({ dataSource, didSelectItem }: ImageSwiperProps) {
  // Counts from 0, so after a swipe to the second of three pictures it is 1 and the counter reads
  // 2/3.
  const [index, setIndex] = useState(0);
  // A missing list counts as empty; the counter needs at least two pictures.
  const count = dataSource?.length ?? 0;
  return (
    <View style={styles.card}>
      <ViewPager
        dataSource={dataSource}
        style={styles.card}
        renderItem={({ item }) => <Image source={{ uri: item }} resizeMode="cover" style={styles.card} />}
        onPageSelected={setIndex}
        onPageClick={(pressed) => didSelectItem?.(pressed, index)}
      />
      {count > 1 ? (
        <View style={styles.counter}>
          <Text style={styles.number}>{`${index + 1}/${count}`}</Text>
        </View>
      ) : null}
    </View>
  );
}

/**
 * `card` sizes the frame, the pager and each picture alike, so they must change together. The
 * counter ignores touches, which lets a press on it reach the picture below.
 */
const styles = StyleSheet.create({
  card: { width: PreDimens.p630, height: PreDimens.p350, overflow: 'hidden' },
  counter: {
    position: 'absolute',
    right: PreDimens.p20,
    bottom: PreDimens.p20,
    width: PreDimens.p68,
    height: PreDimens.p48,
    borderRadius: PreDimens.p24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.8)',
    pointerEvents: 'none',
  },
  number: { fontSize: PreDimens.p24, color: PreColors.white },
});
