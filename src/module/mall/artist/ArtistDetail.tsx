/*
 * Shows an artist's page: portrait, introduction and a waterfall list of the works, with a share
 * button in the bar. The artist id comes from the route, the load is dispatched to the store, and
 * the page draws whatever the store's artist state holds, including the indicator for loading or
 * failure. Artist details are the header of the list, so they scroll with the works.
 */
import { NavigationBar, PageContainer } from 'dovra-design';
import { BarPicture, Picture } from 'dovra-design/core';
import { PreDimens, type ScreenProps } from 'pre_box';
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useRefreshed } from '@/component/load';
import { appBarStyle } from '@/component/title';
import { useBack } from '@/component/useBack';
import type { Id } from '@/services';
import { Page } from '@/services/tracking';
import { ArtworkWaterfallList } from '@/shared/mall/ArtworkWaterfallList';
import { looks } from '@/shared/mall/looks';
import { HtmlView } from '../common/HtmlView';
import { exitOf, hideTabBar, type Origin, openArtwork, track } from '../common/navigation';
import { useShare } from '../common/useShare';
import { MallImages } from '../MallImages';
import type { Artist } from '../records';
import { useStore, useVisitStore } from '../store';
import './artist';

type Props = ScreenProps<Origin & { artistId?: Id }>;

/**
 * A count of 0 or a missing one leaves the works row out. The explicit null matters: with && a
 * count of 0 would itself be rendered, and React Native does not accept a bare number outside a
 * Text.
 */
const ArtistBlock = ({ personPicUrl, artistName, introduction, introductionHtml, totalWorksNum }: Artist) => (
  <View>
    <View style={[looks.center, styles.person]}>
      <Picture source={{ uri: personPicUrl }} style={styles.portrait} />
      <Text style={looks.heading}>{artistName}</Text>
      <Text style={looks.note}>{introduction}</Text>
    </View>
    <View style={looks.band} />
    <View style={styles.story}>
      <HtmlView html={introductionHtml} margin={PreDimens.p20} />
    </View>
    <View style={looks.band} />
    {totalWorksNum ? (
      <View style={[looks.row, looks.hairline, styles.works]}>
        <Text style={looks.name}>{'艺术作品 '}</Text>
        <Text style={looks.note}>(共{totalWorksNum}件)</Text>
      </View>
    ) : null}
  </View>
);

function ArtistDetail({ navigation }: Props) {
  // A page opened without params gets an empty object here, which leaves both values undefined
  // instead of throwing.
  const { artistId, fromHomePage } = navigation.state.params ?? {};
  const artist = useStore((root) => root.artist);
  const back = useBack({ navigation }, exitOf(fromHomePage));
  const { dispatch } = useVisitStore();
  // The same function serves as the retry when the page indicator is pressed, so a second attempt
  // asks for the same artist as the first.
  const retry = useRefreshed(() => dispatch.artist.loadArtist(artistId), [artistId]);
  // The host may still show it when a link starts the mall with this page.
  useEffect(hideTabBar, []);
  // The share data is built again at each render, so it follows the store as the artist arrives.
  // Until the store has an id, the link uses the one from the route.
  const share = useShare({
    page: `ArtistDetailWeb?artistId=${artist.artistId ?? artistId}`,
    title: artist.artistName,
    desc: artist.introduction,
    url: artist.personPicUrl,
  });
  // The tracking call records that the share sheet was opened, not that anything was shared, since
  // it runs without waiting for a result.
  function openShare() {
    share.open();
    track('action_mall_art_share', 'Kel商城-艺术家分享', { artistId });
  }
  return (
    <View style={looks.page}>
      <NavigationBar
        onLeftClick={back}
        rightView={
          <BarPicture
            label="分享"
            source={MallImages.blackShareIcon}
            onPress={openShare}
            areaStyle={appBarStyle.barButton}
            style={styles.share}
          />
        }
      />
      <PageContainer indicator={artist.pageIndicator} onIndicatorPress={retry}>
        <ArtworkWaterfallList
          data={artist.artworks}
          hasPrices={false}
          renderHeader={() => <ArtistBlock {...artist} />}
          onOpen={({ worksId }) => openArtwork(navigation, worksId)}
        />
      </PageContainer>
      {share.sheet}
    </View>
  );
}

export default Page<Props>({
  name: 'Kel商城-艺术家主页',
  // Read from the route rather than the store, so the id is available before the artist has
  // loaded. Without one, an empty string is sent.
  value: ({ navigation }) => ({ artistId: navigation.state.params?.artistId ?? '' }),
})(ArtistDetail);

/**
 * The portrait's radius is half its side, and the hidden overflow cuts the square picture to that
 * circle.
 */
const styles = StyleSheet.create({
  share: { width: PreDimens.p36, height: PreDimens.p36 },
  person: { gap: PreDimens.p16, padding: PreDimens.p40 },
  portrait: {
    width: PreDimens.p140,
    height: PreDimens.p140,
    borderRadius: PreDimens.p70,
    overflow: 'hidden',
  },
  story: { paddingVertical: PreDimens.p30 },
  works: { height: PreDimens.p100, paddingHorizontal: PreDimens.p30 },
});
