/*
 * Builds the mall's two looping banners on one `Carousel`, which remembers the selected page to
 * brighten its dot. The two differ in how a press travels: a mall banner wraps its page in a press
 * of its own, opens the link and reports the click, while the artist banner leaves presses to the
 * pager and looks up the record by the index it gets. Sizes and dot spacing come in as props.
 */
import { ViewPager } from 'dovra-design';
import { Picture, Press, p } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FunNativeUtils } from '@/services';
import { EventFunc } from '@/services/tracking';
import type { ArtistRecommendation, Banner } from './records';

/**
 * Goes to the pager as `autoScroll`, where 0 takes its place when turning is off.
 */
export const TURN_TIME = 2500;

interface CarouselProps<Item> {
  data: Item[];
  height: number;
  dotMargin: number;
  /** Blank space under the pictures; the white dots stand above it. */
  blank?: number;
  isTurning?: boolean;
  renderPage(item: Item): ReactNode;
  /**
   * The index has to be one into `data`, as `ArtistBanner` finds its record by it.
   */
  onPageClick?(index: number): void;
}

function Carousel<Item>({
  data,
  height,
  dotMargin,
  blank = 0,
  isTurning = true,
  renderPage,
  onPageClick,
}: CarouselProps<Item>) {
  // Follows the pager's selection and serves the dots alone; it doesn't steer the pager.
  const [shown, setShown] = useState(0);
  // Stands after the hook, since React needs the same hooks on every render, also when an empty
  // list is filled later. The bare view takes no height, so an empty carousel leaves no gap.
  if (!data.length) return <View />;
  const dot = (_: Item, index: number) => (
    <View
      key={index}
      style={[styles.dot, { marginHorizontal: dotMargin, opacity: index === shown ? 1 : 0.3 }]}
    />
  );
  return (
    <View style={{ height }}>
      <ViewPager
        dataSource={data}
        loop
        autoScroll={isTurning ? TURN_TIME : 0}
        renderItem={({ item }) => renderPage(item)}
        onPageSelected={setShown}
        onPageClick={onPageClick}
        style={{ height }}
      />
      {data.length > 1 ? <View style={[styles.dots, { marginBottom: blank }]}>{data.map(dot)}</View> : null}
    </View>
  );
}

/** In design units. */
export interface BannerLook {
  height: number;
  /**
   * Space above the picture. It is padding of the press, so a touch there opens the banner too.
   */
  top: number;
  eventId: string;
}

export function MallBanner({ data, height, top, eventId }: BannerLook & { data: Banner[] }) {
  // A banner without a link opens nothing, but its press is still reported, with the missing or
  // empty `bannerUrl`.
  const open = ({ bannerUrl }: Banner) => {
    if (bannerUrl) FunNativeUtils.skipToBannerDetail(bannerUrl);
    EventFunc({ id: eventId, name: 'Kel商城首页bannar点击' })({ bannerUrl });
  };
  const renderPage = (banner: Banner) => (
    <Press aria-label="活动" guard={500} onPress={() => open(banner)} style={{ paddingTop: p(top) }}>
      <Picture source={{ uri: banner.picUrl }} resizeMode="cover" style={styles.banner} />
    </Press>
  );
  // `blank` is what remains under the picture. In design units, a height of 360 and a top of 20
  // leave 340, and the picture's 300 leave 40, by which the dots are raised to stay on the
  // picture.
  return (
    <Carousel
      data={data}
      height={p(height)}
      blank={p(height - top) - PreDimens.p300}
      dotMargin={2}
      renderPage={renderPage}
    />
  );
}

interface ArtistBannerProps {
  data: ArtistRecommendation[];
  /**
   * Undefined counts as true, through the default in `Carousel`.
   */
  isTurning?: boolean;
  onPress(artist: ArtistRecommendation): void;
}

export const ArtistBanner = ({ data, isTurning, onPress }: ArtistBannerProps) => (
  <Carousel
    data={data}
    height={PreDimens.p320}
    dotMargin={PreDimens.p8}
    isTurning={isTurning}
    renderPage={({ recommendImage }) => (
      <Picture
        aria-label="艺术家"
        source={{ uri: recommendImage }}
        resizeMode="contain"
        style={styles.artist}
      />
    )}
    onPageClick={(index) => onPress(data[index])}
  />
);

const styles = StyleSheet.create({
  dots: {
    position: 'absolute',
    bottom: PreDimens.p20,
    alignSelf: 'center',
    flexDirection: 'row',
    pointerEvents: 'none',
  },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: PreColors.white },
  banner: {
    height: PreDimens.p300,
    marginHorizontal: PreDimens.p30,
    borderRadius: PreDimens.p20,
    overflow: 'hidden',
  },
  artist: { width: PreDimens.fill_width, height: PreDimens.p320 },
});
