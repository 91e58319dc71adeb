import { RefreshLayout } from 'dovra-design';
import { PreDimens } from 'pre_box';
import { ScrollView, StyleSheet } from 'react-native';
import { LoadView, useLoad } from '@/component/load';
import { asPreloaded, type PreloadedProps } from '@/component/load/preloaded';
import { listOf } from '@/services';
import { ScreenPage } from '../components/ScreenPage';
import { GalleryService } from '../service/GalleryService';
import { AlbumCard, GalleryTextArtCard, PaintingRow } from './cards';
import { GallerySection } from './GallerySection';
import { usePaintingCards } from './usePaintingCards';

export const preload = () => asPreloaded(GalleryService.queryArtHomePage());

export default function ArtGalleryPage({
  navigation,
  preloaded,
}: PreloadedProps<typeof preload, { fromLocal?: string }>) {
  const home = useLoad(GalleryService.queryArtHomePage, [], { preloaded });
  const { openPainting } = usePaintingCards();
  return (
    <ScreenPage navigation={navigation} title="艺术画廊">
      <LoadView {...home}>
        {({ hostList, albumList, recommendList }) => (
          <ScrollView
            refreshControl={<RefreshLayout refreshing={home.isRefreshing} onRefresh={home.refresh} />}
          >
            <GallerySection
              title="热门作品"
              iconName="hp_hot"
              action={() => navigation.navigate('PopularLiteraturePage')}
            >
              <PaintingRow paintings={listOf(hostList)} action={openPainting} />
            </GallerySection>
            <GallerySection
              title="精选画集"
              iconName="hp_pic"
              action={() => navigation.navigate('SelectedAlbumPage')}
              contentStyle={styles.albums}
            >
              {listOf(albumList).map((album) => (
                <AlbumCard
                  key={album.groupId}
                  item={album}
                  action={(item) => navigation.navigate('AlbumDetailsPage', { item })}
                />
              ))}
            </GallerySection>
            {recommendList?.length ? (
              <GallerySection title="为您推荐" iconName="hp_popular" contentStyle={styles.recommended}>
                {listOf(recommendList).map((item) => (
                  <GalleryTextArtCard key={item.artId} item={item} action={openPainting} />
                ))}
              </GallerySection>
            ) : null}
          </ScrollView>
        )}
      </LoadView>
    </ScreenPage>
  );
}

const styles = StyleSheet.create({
  albums: { flexDirection: 'row', flexWrap: 'wrap', gap: PreDimens.p27 },
  recommended: { gap: PreDimens.p48 },
});
