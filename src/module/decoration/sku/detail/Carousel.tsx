import { ViewPager } from 'dovra-design';
import { PreColors, PreDimens } from 'pre_box';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SkuPicture } from '../components/ChoiceRow';
import { showSkuPictures } from './parts';

interface CarouselProps {
  urls: (string | undefined)[];
  height: number;
  openFrom?: string;
}

export function Carousel({ urls, height, openFrom }: CarouselProps) {
  const [current, setCurrent] = useState(0);
  const size = { width: PreDimens.fill_width, height };
  if (!urls.length) return null;
  return (
    <View style={size}>
      <ViewPager
        dataSource={urls}
        loop={false}
        style={size}
        renderItem={({ item }) => <SkuPicture uri={item} resizeMode="cover" style={size} />}
        onPageSelected={setCurrent}
        onPageClick={(index) => showSkuPictures(urls, index, openFrom)}
      />
      <View style={styles.dots}>
        {urls.map((url, index) => (
          <View key={String(url)} style={[styles.dot, index === current && styles.current]} />
        ))}
      </View>
    </View>
  );
}

const { p6, p10, p12, p24, p32 } = PreDimens;

const styles = StyleSheet.create({
  dots: {
    position: 'absolute',
    bottom: p24,
    alignSelf: 'center',
    flexDirection: 'row',
    gap: p10,
    pointerEvents: 'none',
  },
  dot: { width: p12, height: p12, borderRadius: p6, backgroundColor: 'rgba(255,255,255,0.7)' },
  current: { width: p32, backgroundColor: PreColors.Orange.orange_2 },
});
