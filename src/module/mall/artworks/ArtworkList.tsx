import { BarPicture } from 'dovra-design/core';
import { PreDimens, type ScreenProps } from 'pre_box';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import type { WaterfallList } from '@/component/list/Waterfall';
import { useRefreshed } from '@/component/load';
import { useRecovery } from '@/component/page/useRecovery';
import { AppBar, appBarStyle } from '@/component/title';
import { useBack } from '@/component/useBack';
import { Page } from '@/services/tracking';
import { ArtworkWaterfallList } from '@/shared/mall/ArtworkWaterfallList';
import { looks } from '@/shared/mall/looks';
import { NoRows } from '../common/NoData';
import { exitOf, hideTabBar, type Origin, openArtwork, track } from '../common/navigation';
import { MallImages } from '../MallImages';
import { store, useStore } from '../store';
import { ArtworkFilterBar } from './ArtworkFilterBar';
import { FilterDrawer } from './FilterDrawer';
import './artwork';

const { artwork } = store.dispatch;

function ArtworkList({ navigation }: ScreenProps<Origin>) {
  const rows = useStore((root) => root.artwork.artworkList);
  const { data, isRefreshing, isLoadingMore } = rows;
  const [isDrawerOpen, setIsDrawerOpen] = useState(false);
  const list = useRef<WaterfallList>(null);
  const back = useBack({ navigation }, exitOf(navigation.state.params?.fromHomePage));
  useRefreshed(artwork.loadArtFilterTypes, [], { renews: false });
  useEffect(() => void artwork.refresh(), []);
  useRecovery(artwork.refresh, artwork.failure);

  const scrollToTop = () => list.current?.scrollToTop();
  function openSearch() {
    navigation.navigate('ArtWorkSearchModal');
    track('action_mall_art_work_list_search', 'Kel商城-艺术原作列表-艺术品搜索');
  }
  function confirmFilter() {
    scrollToTop();
    setIsDrawerOpen(false);
    artwork.clearList();
    artwork.refresh();
    track('action_mall_art_work_list_screen', 'Kel商城-艺术原作列表-筛选');
  }

  return (
    <View style={looks.page}>
      <AppBar
        title="艺术原作"
        leftClick={back}
        rightView={
          <BarPicture
            label="搜索"
            source={MallImages.search}
            onPress={openSearch}
            areaStyle={appBarStyle.barButton}
            style={{ width: PreDimens.p40, height: PreDimens.p40 }}
          />
        }
      />
      <View style={looks.fill}>
        <ArtworkFilterBar
          isOpenModel={isDrawerOpen}
          beforeClick={scrollToTop}
          onCheckPress={() => setIsDrawerOpen(!isDrawerOpen)}
        />
        <ArtworkWaterfallList
          ref={list}
          data={data}
          revision={data[0]}
          renderHeader={() =>
            data.length || isRefreshing || isLoadingMore ? null : (
              <NoRows list={rows} onRetry={artwork.refresh} />
            )
          }
          refreshing={isRefreshing}
          onRefresh={() => artwork.refresh()}
          onEndReached={() => artwork.loadMore()}
          onEndReachedThreshold={2000}
          onOpen={({ worksId }) => {
            hideTabBar();
            openArtwork(navigation, worksId);
          }}
        />
        {isDrawerOpen ? (
          <FilterDrawer onClose={() => setIsDrawerOpen(false)} onConfirm={confirmFilter} />
        ) : null}
      </View>
    </View>
  );
}

export default Page({ name: 'Kel商城-艺术原作列表' })(ArtworkList);
