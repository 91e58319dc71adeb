/*
 * Lays out the part of a mall home that stands above its artworks, from the banner down to the
 * heading with the link to more of them. The lists come in one `sections` record, while looks and
 * handlers come as separate props, so nothing here holds state or navigates. The category grid
 * reports only an index, which is turned back into the record at that place; the artist carousel
 * hands over the record itself.
 */
import { Gradually } from 'dovra-design/core';
import { PreDimens, PreTouchView } from 'pre_box';
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { ArtistBanner, type BannerLook, MallBanner } from './carousels';
import homeRightIcon from './images/homeRightIcon.png';
import { looks } from './looks';
import { MallCategoryGrid, type Tile } from './MallCategoryGrid';
import type { ArtistRecommendation, FrontCategory, MallSections } from './records';

/**
 * The row pushes its children apart, so `more` ends up at the right edge; without it the title
 * stands alone at the left.
 */
const MallSectionTitle = ({ title, more }: { title: string; more?: ReactNode }) => (
  <View style={[looks.spread, looks.hairline, styles.title]}>
    <Text role="heading" style={looks.heading}>
      {title}
    </Text>
    {more}
  </View>
);

const MoreLink = ({ onPress }: { onPress(): void }) => (
  <PreTouchView onPress={onPress} style={[looks.spread, styles.band]}>
    <Text style={looks.note}>{'查看更多 '}</Text>
    <Image source={homeRightIcon} style={styles.arrow} />
  </PreTouchView>
);

export const AllArtworksLink = ({ onPress }: { onPress(): void }) => (
  <PreTouchView onPress={onPress} style={[looks.center, styles.band]}>
    <Text style={looks.note}>查看全部艺术原作</Text>
  </PreTouchView>
);

interface HomeSectionsProps {
  sections: MallSections;
  banner: BannerLook;
  /**
   * Drawn only when there are more than eight categories, as the eighth tile.
   */
  moreTile: Tile;
  /**
   * Left undefined, it falls through to the carousel's default of true, so the artists turn unless
   * this is false.
   */
  areArtistsTurning?: boolean;
  /**
   * Gets the whole record. The grid cuts its list only at the end, so its index still fits
   * `frontCategoryInfoList`.
   */
  onCategoryPress(category: FrontCategory): void;
  onArtistPress(artist: ArtistRecommendation): void;
  onMoreArtworks(): void;
}

/** Everything above the artworks of a mall home. */
export const HomeSections = ({ sections, ...props }: HomeSectionsProps) => (
  <View>
    <Gradually first={3}>
      <MallBanner data={sections.bannerList} {...props.banner} />
      <MallSectionTitle title="艺术定制专区" />
      <MallCategoryGrid
        categorys={sections.frontCategoryInfoList}
        more={props.moreTile}
        onItemClick={(index) => props.onCategoryPress(sections.frontCategoryInfoList[index])}
      />
      <MallSectionTitle title="艺术家推荐" />
      <ArtistBanner
        data={sections.artistRecommendInfoList}
        isTurning={props.areArtistsTurning}
        onPress={props.onArtistPress}
      />
      <MallSectionTitle title="艺术原作" more={<MoreLink onPress={props.onMoreArtworks} />} />
    </Gradually>
  </View>
);

const styles = StyleSheet.create({
  title: { height: PreDimens.p100, paddingHorizontal: PreDimens.p30 },
  band: { height: PreDimens.p100 },
  arrow: { width: PreDimens.p22, height: PreDimens.p22 },
});
